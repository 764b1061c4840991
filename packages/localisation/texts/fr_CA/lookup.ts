/*
 * Carries the Canadian French wording for connecting an animal to an insurance policy. The texts
 * follow the user through choosing an insurer, saying who holds the policy, proving identity with
 * BankID or confirming an email address or phone number, selecting the insured animal and seeing
 * the linked coverage. Side branches cover typing the policy details by hand, inviting another
 * policy holder, and continuing without insurance when validation fails. Two contact values come
 * from the shared en_GB contacts and are fixed at load time; everything in double braces is filled
 * in at display time. The order of the groups is alphabetical and says nothing about the order of
 * the steps.
 */
import { contacts } from '../en_GB/contacts'
import type { Translations } from '../translations'

/**
 * The failed_qr subtitle mixes both substitution kinds: the link target is the bankid marker,
 * filled later, while the visible link text is already contacts.bankIdInstallation, so the two are
 * maintained separately. In share_message each \n forms the numbered layout of plain text, and pet
 * occurs twice. insuranceName is written both with and without inner spaces, so a search must
 * cover both forms. Keys ending in _no_valid_policy serve the case where the insurer was reached
 * but no active policy matched, unlike their shorter siblings. A maxPerYear of "5000 $" makes
 * coverage_limited read "5000 $ par année"; coverage_unlimited needs no value.
 */
export const lookup: Translations['features']['lookup'] = {
  animal_holder: {
    other_title: 'Non, la police est au nom d’une autre personne',
    owner_title: 'Oui, la police est à mon nom',
    skip: 'Plus tard',
    title: 'La police {{ insuranceName }} pour {{ animalName }} est-elle à votre nom?',
  },
  animal_validation: {
    cant_connect_button: 'Réessayer plus tard',
    cant_connect_secondary_button: 'Continuer sans assurance',
    cant_connect_subtitle:
      'Attendez quelques minutes et réessayez. Si vous avez besoin d’un rendez-vous au plus vite, vous pouvez aussi continuer sans assurance.',
    cant_connect_title: 'Connexion à l’assureur impossible',
    insurance_removed: 'Assurance retirée',
    something_wrong: 'Un problème est survenu',
    unable_validate_button: 'Ajouter l’assurance de nouveau',
    unable_validate_button_no_valid_policy: 'Modifier l’animal et l’assurance',
    unable_validate_secondary_button: 'Continuer sans assurance',
    unable_validate_subtitle:
      'Assurez-vous de choisir le bon assureur et ajoutez de nouveau les détails de votre police. Si vous n’avez plus d’assurance, vous pouvez aussi continuer sans.',
    unable_validate_subtitle_no_valid_policy:
      'Nous avons pu joindre votre assureur, mais nous n’avons trouvé aucune police active pour ce type d’animal.\nAssurez-vous de choisir le bon assureur et ajoutez de nouveau les détails de votre police. Si vous n’avez plus d’assurance, vous pouvez aussi continuer sans.',
    unable_validate_title: 'Impossible de valider la police',
    without_insurance_button: 'Continuer',
    without_insurance_cancel: 'Annuler',
    without_insurance_subtitle:
      'Prenez note que le rendez-vous sera à vos frais. Votre assureur ne pourra pas vous le rembourser.',
    without_insurance_title: 'Continuer sans assurance?',
  },
  authenticate_bankid: {
    close_message: 'OK',
    failed_qr: {
      subtitle: `Ouvrez l’application BankID et balayez le code QR. Assurez-vous que l’application est à jour. Si vous ne l’avez pas, installez-la et obtenez un BankID auprès de votre banque\u00a0: <a href='{{bankid}}'>${contacts.bankIdInstallation}</a>`,
      title: 'Le code QR n’a pas pu être lu',
    },
    irrelevant_qr: {
      subtitle: 'Un problème inattendu est survenu. Attendez quelques minutes et réessayez.',
      title: 'Le code QR n’est pas valide',
    },
    skip: 'Vérifier le compte d’assurance plus tard',
    step1: 'Ouvrez l’application BankID sur un téléphone ou une tablette.',
    step2: 'Touchez le bouton du code QR dans l’application.',
    step3: 'Pointez la caméra vers le code QR ci-dessous.',
    title: 'Le titulaire de la police doit suivre ces étapes',
  },
  bank_id: {
    button: 'Continuer',
    info: 'Nous utiliserons le numéro d’identité du titulaire de la police pour importer les renseignements sur l’animal à partir du dossier {{ insuranceName }}',
    other_info:
      '{{ insuranceName }} exige Mobile BankID pour vérifier l’identité du titulaire de la police. Suivez les instructions à l’étape suivante.',
    skip: 'Plus tard',
    title: 'Identifiez-vous avec BankID',
  },
  continue: 'Continuer',
  email_verification: {
    failed_message: 'Un problème est survenu',
    failed_title: 'Échec de la vérification',
    info: 'Nous avons envoyé un courriel à {{ emailAddress }} pour confirmer que cette adresse est bien la vôtre.',
    other_info:
      'Vérifiez votre boîte de réception et, au besoin, vos courriels indésirables. Suivez le lien dans ce courriel pour continuer.',
    resend_message: 'Le courriel de vérification a été renvoyé',
    resend_title: 'Courriel renvoyé',
    send_again: 'Renvoyer le courriel de confirmation',
    title: 'Consultez votre boîte de réception',
    verify_later: 'Confirmer l’adresse plus tard',
  },
  error_dialog_confirm: 'OK',
  error_dialog_title: 'Un problème est survenu',
  insurance: {
    button: 'Plus tard',
    no_insurance_companies: 'Aucun assureur trouvé.',
    success_message: 'L’assurance est ajoutée',
    title: 'Choisissez votre assurance pour animaux',
    verifying_insurance: 'Vérification de l’assurance...',
  },
  insurance_lookup: {
    error: 'Aucune police d’assurance trouvée',
    loading: 'Connexion à votre assureur...',
    success: 'Connexion réussie à {{insuranceName}}',
  },
  invite_policy_holder: 'Inviter le titulaire de la police',
  invite_policy_holder_screen: {
    description:
      'Vous ne pouvez pas ajouter cette police parce qu’elle n’est pas à votre nom. Demandez à son titulaire d’ajouter le profil de l’animal dans l’application Quilmar et de vous inviter comme autre propriétaire. S’il n’a pas encore de compte, il devra d’abord télécharger l’application et s’inscrire.',
    help_dialog_cancel_button: 'Annuler',
    help_dialog_continue_button: 'Continuer',
    help_dialog_description:
      'Si vous avez besoin d’aide immédiatement, vous pouvez continuer sans ajouter votre police. Voulez-vous continuer sans assurance et payer vous-même?',
    help_dialog_title: 'Continuer sans assurance',
    help_now_button: 'J’ai besoin d’aide maintenant',
    share_button: 'Envoyer l’application au titulaire',
    share_message: `Bonjour! Pourriez-vous créer un compte Quilmar et un profil pour {{pet}}, afin que je puisse utiliser la police d’assurance?\n${contacts.appDownload}\n\nVoici comment faire\u00a0:\n1. Ouvrez le lien d’invitation pour créer votre compte.\n2. Ajoutez un profil pour {{pet}}, puis ajoutez la police.\n3. Répondez «\u00a0Oui\u00a0» quand on vous demande si l’animal a plus d’un propriétaire, et suivez les instructions.`,
    title: 'Demandez au titulaire d’ajouter cette police',
    wait_button: 'Je vais attendre le titulaire',
  },
  logout_action: 'Déconnexion',
  no_integration: {
    add_policy: {
      subtitle: 'Nous lierons votre animal à l’assurance pour que vous profitiez des avantages inclus.',
      title: 'Ajoutez les renseignements de votre police d’assurance',
    },
    button: 'Suivant',
    dob_title: 'Date de naissance',
    email_title: 'Adresse courriel',
    first_name_title: 'Prénom',
    last_name_title: 'Nom de famille',
    mobile_number_title: 'Numéro de cellulaire',
    other_holder: {
      subtitle:
        'Entrez les renseignements du titulaire pour que nous puissions vérifier la couverture de votre animal.',
      title: 'Renseignements du titulaire de la police',
    },
    policy_holder: {
      subtitle: 'Entrez les renseignements tels qu’ils figurent sur votre police pour profiter des avantages inclus.',
      title: 'Vérifiez les détails de votre police d’assurance',
    },
    policy_number_title: 'Numéro de police',
    postal_code_title: 'Code postal',
    skip: 'Plus tard',
    ssn_title: 'Numéro d’identité',
  },
  phone_verification: {
    failed_message: 'Le numéro de téléphone est incorrect',
    failed_resend_message: 'Impossible de renvoyer le code',
    failed_resend_title: 'Échec de l’envoi',
    failed_title: 'Échec de la vérification',
    resend: 'Renvoyer le code',
    subtitle:
      'Ce nouveau numéro doit d’abord être confirmé. Nous y avons envoyé un code à 6 chiffres par texto. Entrez-le ci-dessous.',
    success_message: 'Le numéro de téléphone est vérifié',
    success_title: 'Tout est en ordre!',
    title: 'Confirmez votre numéro',
    wrong_otp: 'Le code de vérification est incorrect',
  },
  retrieve_animals: 'Récupération de vos animaux',
  retrieve_animals_button: 'Récupérer vos animaux assurés',
  select_animal: {
    in_use: {
      back: 'Retour',
      continue: 'Continuer',
      subtitle: 'L’animal est lié à un autre profil. Choisissez un autre animal ou continuez sans la police.',
      title: 'Cet animal est déjà utilisé',
    },
    not_found: {
      continue: 'Continuer',
      subtitle: 'Vérifiez auprès de votre assureur, {{insuranceName}}, que votre police est valide.',
      title: 'Nous n’avons pas trouvé votre animal',
      website_redirect: 'Aller au site de l’assureur',
    },
    subtitle:
      'Votre police couvre plusieurs animaux. Juste pour être certains, lequel est {{animalName}}? Vous pourrez ajouter les autres plus tard.',
    subtitle_alt_validation:
      'Nous avons trouvé plusieurs polices. Juste pour être certains, laquelle couvre {{animalName}}?',
    title: 'Avec quel animal voulez-vous continuer?',
    title_alt_validation: 'Nous n’avons pas trouvé la police qui couvre {{animalName}}',
  },
  successfully_linked: {
    confirm_button: 'Compris',
    coverage_info_title: 'La police est maintenant liée à {{petName}} et couvre ce qui suit\u00a0:',
    coverage_limited: '{{maxPerYear}} par année',
    coverage_unlimited: 'Illimité',
    main_title: 'Police ajoutée',
  },
}
