/*
 * Collects the insurer edition's departures from the common texts, language by language. It starts
 * from the texts of ./quilmar and then puts its own entry in place for German, Swedish and the two
 * kinds of English. Wording that both kinds of English share sits in english, and mergeTexts joins
 * it with what is particular to each. The phone number is prepared first because the texts below
 * build it in as the module loads.
 */
import { unbroken } from '../../unbroken'
import { mergeTexts, type TextChanges } from '../merge-texts'
import type { EditionTexts } from './edition-texts'
import { editionTexts as quilmarTexts } from './quilmar'

/** The insurer's customer service. */
const insurerPhone = unbroken('+1 212 555 0173')

/**
 * Goes into both en_GB and en_US, so an edit here changes both. The resync_button label is quoted
 * word for word in empty_message, which tells the reader to tap it; rename one and the other must
 * follow. satisfies checks the keys against TextChanges while leaving the object its own precise
 * type. The caption for deleting an account ends in a colon because the numbered list texts
 * continue it.
 */
const english = {
  components: {
    lookup: {
      dialog_message:
        "Please double-check that the information you entered matches what’s on your pet insurance policy and try again.<br/>Tips: Moved recently? Log into <a href='{{url}}'>{{partner}}</a> and make sure your information is up to date. Check your policy documents to verify your contact information.",
      dialog_resync_message:
        "We couldn't find any pets. Wait a moment and try again or <a href='{{url}}'>log in to your pet insurance account</a> and check if your policy is still valid.",
      dialog_secondary_action: 'Go to Grelland',
      dialog_title: 'Oops! We couldn’t verify your policy information',
    },
  },
  features: {
    account: { resync_button: 'Sync pet info' },
    animals: {
      empty_message: 'Tap “Sync pet info” to load the pets on your Grelland policy.',
      empty_title: "We couldn't find any pets",
      grey_label: {
        partner_info: `To change your pet’s details, call Grelland’s pet insurance team at ${insurerPhone}.`,
      },
    },
    home: {
      book: 'Get help',
      greeting: { no_pets: 'Our vet team is ready to help. Sync your pet info to get started.' },
    },
    identity: {
      delete_account_dialog_caption: "Are you sure that you want to delete your account? You'll lose:",
      delete_account_dialog_caption_list_1: 'Your Orvinta account',
      delete_account_dialog_caption_list_2: 'Your currently stored pet information',
    },
    login: { title: 'Login Grelland!' },
  },
} satisfies TextChanges

/**
 * The spread copies whole languages, not single texts. Danish, Finnish and Norwegian therefore
 * arrive unchanged, while a language named below it replaces the spread entry completely: that is
 * why de_DE states its welcome_preamble again, although the wording is the same. The spread has to
 * stay first, or its entries would overwrite the ones written here. For en_GB and en_US, no text
 * is given in both arguments of mergeTexts, so neither result depends on which argument takes
 * precedence.
 */
export const editionTexts: EditionTexts = {
  ...quilmarTexts,
  de_DE: {
    content_cards: { prescription: { call_to_action: 'Besuche die Apotheke' } },
    features: {
      home: {
        add_a_pet_to_get_started_dialog_subtitle:
          'Dies ist eine Vorschau der Dienstleistungen, die wir anbieten. Fügen Sie Ihr Haustier hinzu, um einen Termin zu buchen.',
        add_a_pet_to_get_started_dialog_title: 'Fügen Sie ein Haustier hinzu, um zu beginnen',
      },
      identity: { authentication_button: 'Anmelden', welcome_preamble: 'Nächster Videotermin: {{time}}' },
    },
  },
  en_GB: mergeTexts(english, {
    features: {
      identity: {
        authentication_button: 'Sign in',
        delete_account_dialog_caption_list_4: "Deleting your account doesn't cancel your Grelland policy",
        delete_account_dialog_caption_list_5:
          "You’ll be able to use Orvinta again for free as long as you're a Grelland policyholder",
        welcome_preamble: 'Next video consultation: {{time}}',
        welcome_title: 'Welcome to your online vet',
      },
    },
  }),
  en_US: mergeTexts(english, {
    components: { lookup: { dialog_primary_action: 'Try again' } },
    features: {
      booking: {
        multiple_service_selection_info_area: 'Good to know: Orvinta does not issue any prescriptions',
      },
      identity: {
        authentication_button: 'Log in',
        delete_account_dialog_caption_list_4: 'Deleting your account doesn’t cancel your Grelland policy',
        delete_account_dialog_caption_list_5:
          "You'll be able to use Orvinta again for free as long as you're a Grelland policyholder",
        welcome_preamble: 'Unlimited, 24/7 veterinary support for all Grelland policyholders.',
        welcome_title: 'Welcome to Orvinta',
      },
      partner_lookup: {
        add_policy: {
          subtitle:
            'Please make sure to add the same ZIP code that’s stated on your Grelland policy. We’ll use this to import your profile and pet information.',
          title: 'Add your ZIP code',
        },
        postal_code_title: 'ZIP code',
      },
    },
  }),
  sv_SE: { features: { login: { title: 'Logga in på Grelland' } } },
}
