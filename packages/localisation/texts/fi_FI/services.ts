/**
 * Explains in Finnish how each bookable service works, names the services for their disabled
 * state, and words the dialog that confirms a pet's details before medicine is ordered. The
 * numbered step keys form a sequence per service, and their order carries the meaning. Video
 * services share identical second and third steps and differ only in whom the user books, so a
 * change to the call procedure must be repeated in each group. The prescription services instead
 * go from questions to a vet reading the answers and then to the prescription. In the dialog, the
 * dob, gender, name and type lines list the facts that confirm_text asks the user to vouch for.
 */
export const services = {
  details: {
    behavior_counseling_first_step: 'Valitse aika ja varaa puhelu käytösneuvojan kanssa.',
    behavior_counseling_second_step: 'Saat videopuhelun tässä sovelluksessa. Muista pitää lemmikkisi lähelläsi.',
    behavior_counseling_third_step: 'Puhelun jälkeen löydät potilaskertomuksen sovelluksesta.',
    default_service_first_step: 'Valitse aika ja varaa puhelu eläinlääkärin kanssa.',
    default_service_information:
      'Varmista, että vakuutuksesi tiedot ovat ajan tasalla. Muuten voit joutua maksamaan vastaanotoista.',
    default_service_second_step: 'Saat videopuhelun tässä sovelluksessa. Muista pitää lemmikkisi lähelläsi.',
    default_service_third_step: 'Puhelun jälkeen löydät potilaskertomuksen sovelluksesta.',
    how_it_works: 'Näin se toimii',
    insurance_not_covered: '{{insuranceCompany}} ei korvaa tätä palvelua',
    no_insurance: 'Ei vakuutusta',
    nutritional_counseling_first_step: 'Valitse aika ja varaa puhelu eläinlääkäritiimin kanssa.',
    nutritional_counseling_second_step: 'Saat videopuhelun tässä sovelluksessa. Muista pitää lemmikkisi lähelläsi.',
    nutritional_counseling_third_step: 'Puhelun jälkeen löydät potilaskertomuksen sovelluksesta.',
    prescription_drugs_first_step: 'Vastaa muutamaan kysymykseen lemmikistäsi.',
    prescription_drugs_second_step: 'Eläinlääkäri lukee vastauksesi.',
    prescription_drugs_third_step: 'Löydät reseptin sovelluksesta.',
    tick_prescription_first_step: 'Vastaa seuraavaksi muutamaan kysymykseen. Selvitä lemmikkisi paino valmiiksi.',
    tick_prescription_second_step:
      'Eläinlääkäri lukee vastauksesi ja kirjoittaa reseptin. Joskus tarvitaan myös videopuhelu.',
    tick_prescription_third_step: 'Löydät reseptin sitten verkosta.',
  },
  disabled: {
    behavior_counseling: 'Käytösneuvoja',
    nutritional_counseling: 'Ruokavalio ja ravitsemus',
    prescription_drugs: 'Punkkien ja kirppujen torjunta',
    veterinary: 'Eläinlääkäri',
    veterinary_technician: 'Ennaltaehkäisevä hoito',
  },
  pet_details_dialog: {
    cancel_button: 'Peruuta',
    confirm_button: 'Vahvista',
    confirm_text:
      'Vahvistan, että lemmikin tiedot ovat oikein ja että tätä lääkettä annetaan vain yllä mainitulle lemmikille',
    dob: 'Syntymäaika: {{dob}}',
    gender: 'Sukupuoli: {{gender}}',
    missing_info: {
      subtitle:
        'Eläinlääkärimme tarvitsevat lemmikkisi syntymäajan ja sukupuolen, ennen kuin voit varata tämän palvelun. Lisää tiedot lemmikkisi profiiliin.',
      title: 'Lemmikin tietoja puuttuu',
    },
    name: 'Nimi: {{name}}',
    subtitle:
      'Vahvista, että seuraavat tiedot ovat oikein ja että lääkettä annetaan vain tälle lemmikille, ei muille eläimille eikä ihmisille:',
    title: 'Lääkkeen saa vain {{pet}}',
    type: 'Laji: {{type}}',
  },
} as const
