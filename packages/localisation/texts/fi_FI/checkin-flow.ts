/**
 * Provides the Finnish text for following up a case after an appointment: asking whether a clinic
 * visit took place, how the symptoms have developed, and whether the case can be closed. Answer
 * labels sit under options, and separate groups word the replies for improved and worsened
 * symptoms, offers of more help, reminders and a satisfaction rating. The three-day interval is
 * written out in both ask_me_again and remind, so a change to it must reach both strings and
 * whatever schedules the reminder. {{bookingDatetime}} stands inside parentheses beside
 * {{vetName}}, so it has to arrive as finished, readable text. Pet names are placed where Finnish
 * needs no ending.
 */
export const checkin_flow = {
  clinic_checkin: {
    options: {
      not_planning_visit: 'Ei, se ei ollut tarpeen',
      planning_visit: 'Ei, mutta aiomme vielä käydä',
      visited_clinic: 'Kyllä',
    },
    subtitle: '{{vetName}} suositteli käyntiä klinikalla. Kerro, miten kaikki sujui.',
    title: 'Kävikö {{animalName}} klinikalla?',
  },
  feedback_screen: {
    cancel_button: 'Peruuta',
    feedback_received: 'Palaute lähetetty',
    feedback_received_subtitle: 'Kiitos!',
    feedback_required: 'Kirjoita palautteesi',
    input_title: 'Mitä haluat kertoa meille?',
    send_button: 'Lähetä palaute',
    title: 'Anna palautetta',
  },
  further_recommendations: {
    articles: {
      subtitle: 'Lue eläinlääkäriemme uusimmat vinkit',
      title: 'Artikkelit ja vinkit ',
    },
    food: {
      subtitle: 'Eläinlääkäriemme kehittämä',
      title: 'Quilmar-ruoka',
    },
    go_home: 'Siirry etusivulle',
    offers: {
      subtitle: 'Katso uusimmat alennukset',
      title: 'Kauppamme tarjoukset',
    },
    title: 'Lisää suosituksia sinulle',
  },
  general_checkin: {
    options: {
      improved: 'Oireet ovat helpottaneet',
      still_present: 'Oireita on edelleen',
      worsened: 'Oireet ovat pahentuneet',
    },
    subtitle:
      'Haluamme kuulla, miten {{animalName}} on voinut edellisen vastaanoton jälkeen ({{bookingDatetime}}, {{vetName}}).',
    title: 'Miten teillä menee?',
  },
  more_assistance: {
    confirm: {
      description:
        'Voit milloin tahansa varata kontrolliajan Tapaukset-välilehdeltä, jos haluat puhua eläinlääkäriemme kanssa tästä tapauksesta.',
      title: 'Ei hätää!',
    },
    description:
      'Eläinlääkärimme auttavat mielellään. Voit varata kontrolliajan jo nyt tai odottaa vielä, jos lemmikkisi on toipumassa.',
    improved_symptoms: {
      description: 'Eläinlääkärimme auttavat aina, kun tarvitset apua.',
      new_description: 'Mukava kuulla, että {{animalName}} voi paremmin. Olemme täällä, jos tarvitset vielä apua.',
      title: 'Tarvitsetko lisää apua?',
    },
    need_extra_support: {
      subtitle: 'Jos kaipaat lisää neuvoja lemmikkisi hoitoon, autamme mielellämme.',
      title: 'Voimmeko vielä auttaa?',
    },
    need_more_help: {
      description: 'Olemme täällä aina, kun tarvitset meitä. Toivotamme teille kaikkea hyvää.',
      title: 'Tarvitsetko lisää apua?',
    },
    title: 'Tarvitsetko lisää apua?',
  },
  options: {
    all_good: 'Kaikki on nyt hyvin',
    ask_me_again: 'Kysy uudelleen 3 päivän päästä',
    follow_up: 'Varaa kontrolliaika',
    issues_resolved: 'Vaiva on mennyt ohi',
    remind: 'Muistuta minua 3 päivän päästä',
    wait: 'Odotan ja seuraan tilannetta',
  },
  pills: {
    covered: 'Sisältyy',
  },
  reminder_confirmation: 'Lähetämme sinulle muistutuksen',
  symptoms_improved: {
    subtitle: 'Jos tarvitset vielä apua tähän tapaukseen, voit varata kontrolliajan tapauksen tiedoista.',
    title: 'Mukava kuulla, että {{animalName}} voi paremmin',
    view_case: 'Näytä tapaus',
  },
  ten_day_checkin: {
    csat: {
      close_button: 'Sulje',
      satisfied: 'Erittäin tyytyväinen',
      skip: 'Ohita',
      submitted_primary_button: 'Anna palautetta',
      submitted_subtitle: 'Haluatko kertoa lisää? Kuulemme mielellämme palautteesi.',
      submitted_title: 'Kiitos!',
      subtitle: 'Tapauksesi on nyt päättynyt. Kuinka tyytyväinen olet saamaasi apuun ja neuvoihin?',
      title: 'Miten kaikki sujui?',
      unsatisfied: 'Erittäin tyytymätön',
    },
    options: {
      fully_recovered: 'Täysin toipunut',
      gotten_worse: 'Vointi on huonontunut',
      showing_symptoms: 'Oireita on yhä',
    },
    subtitle: 'Kerro meille, onko {{animalName}} terve, niin voimme päättää tapauksen.',
    title: 'Miten {{animalName}} voi nyt?',
  },
  worsened: {
    description:
      'Varaa kontrolliaika ja puhu eläinlääkäritiimimme kanssa. Eläinlääkäri ottaa huomioon kaikki tapauksen tiedot.',
    title: 'Olemme valmiina auttamaan',
  },
} as const
