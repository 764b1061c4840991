/**
 * Supplies the Finnish wording for pet health checks: body condition, dental checks for cats and
 * dogs, and weight tracking. Result keys such as `overweight` or `early_signs` occur both under
 * `last_result` and under `evaluation`, so rename them in both. The cat and dog dental trees share
 * the same keys but differ in advice, so don't merge them. Pet names stand uninflected, as in
 * `Paino: {{animalName}}`, because Finnish case endings can't simply be attached to an inserted
 * name. Reminder options are sorted by key, not duration: `fourth_option`, a year, comes before
 * `second_option`, a month.
 */
export const animal_health = {
  all_health_assessments_screen: {
    title: 'Terveystestit: {{petName}}',
  },
  animal_health_assessments_screen: {
    not_available: 'Täällä ei ole juuri nyt mitään. Palaa pian katsomaan.',
  },
  animal_health_assessments_section: {
    body_condition: {
      last_result: {
        healthy_weight: 'Ihannepaino',
        overweight: 'Ylipaino',
        underweight: 'Alipaino',
      },
    },
    check_again: 'Päivitä nyt',
    check_now: 'Aloita testi',
    dental_assessment_cat: {
      last_result: {
        early_signs: 'Alkavia oireita',
        healthy: 'Kunnossa',
        needs_attention: 'Vaatii huomiota',
      },
    },
    dental_assessment_dog: {
      last_result: {
        early_signs: 'Alkavia oireita',
        healthy: 'Kunnossa',
        needs_attention: 'Vaatii huomiota',
      },
    },
    review_result: 'Testaa uudelleen',
    section_title: 'Terveystestit',
  },
  body_condition: {
    check_again: 'Tee uudelleen',
    evaluation: {
      headers: {
        advice: 'Neuvoja',
        recommendations: 'Suosituksia',
        result: 'Tulos',
        result_with_last_performed_at: 'Tulos {{date}}',
      },
      healthy_weight: {
        result: {
          description: 'Vastaustesi perusteella lemmikkisi ei ole liian laiha eikä liian lihava.',
          explanation:
            'Hienoa! Jatka samaan malliin: mittaa ruoka-annokset, liikkukaa joka päivä ja tee testi silloin tällöin uudelleen. Kysy eläinlääkäriltä, jos paino muuttuu ilman selvää syytä.',
          subtitle: 'Näin paino pysyy sopivana',
          title: '{{animalName}} on ihannepainossa!',
        },
      },
      loading: 'Tulostasi valmistellaan',
      overweight: {
        advice: {
          book_consultation_advice:
            'Pyydä eläinlääkäriltä laihdutussuunnitelma, jonka avulla {{animalType}} pääsee turvallisesti ihannepainoon.',
          control_feed_advice:
            'Mittaa joka ateria ja vähennä herkkuja, mutta älä koskaan laita lemmikkiäsi pikadieetille.',
          encourage_activity_advice: 'Huolehdi, että {{animalType}} liikkuu ja leikkii joka päivä vähän enemmän.',
          title: 'Muista nämä',
          track_weight_advice:
            'Punnitse lemmikkisi kahden viikon välein ja varmista, että {{animalType}} laihtuu hitaasti ja tasaisesti.',
        },
        result: {
          description: 'Vastaustesi perusteella {{animalName}} vaikuttaa ylipainoiselta.',
          explanation:
            'Useimmat lemmikit lihovat, koska ne syövät enemmän kuin kuluttavat: annokset ovat isoja, herkkuja on paljon tai liikuntaa on vähän. Myös kastrointi tai sterilointi, ikä ja jotkin sairaudet voivat vaikuttaa. Ylipaino rasittaa niveliä ja sydäntä, joten siihen kannattaa puuttua ajoissa.',
          subtitle: 'Syitä',
          title: 'Ylipaino',
        },
      },
      recommendations: {
        book_consultation_recommendation: 'Varaa videopuhelu eläinlääkärin kanssa',
        explore_food_recommendation: 'Tutustu erikoisruokiimme',
        read_guide_recommendation: 'Lue oppaamme: {{animalType}} ja painonhallinta',
        record_weight_recommendation: 'Kirjaa, paljonko {{animalType}} painaa nyt',
        title: 'Mitä voit tehdä seuraavaksi',
      },
      underweight: {
        advice: {
          book_consultation_advice:
            'Selvitä syy eläinlääkärin kanssa, ja tee se jo tänään, jos lemmikkisi ei enää syö tai vaikuttaa sairaalta.',
          small_frequent_meals_advice: 'Anna täysravintoa useana pienenä ateriana päivän mittaan.',
          title: 'Muista nämä',
          track_weight_advice: 'Punnitse lemmikkisi kerran viikossa, niin näet, nouseeko paino.',
        },
        result: {
          description: 'Vastaustesi perusteella {{animalName}} vaikuttaa alipainoiselta.',
          explanation:
            'Syynä voi olla liian vähäinen tai sopimaton ruoka, stressi, madot, kipeät hampaat tai sairaus. Jos lemmikkisi laihtuu etkä tiedä miksi, vie se eläinlääkärin tutkittavaksi.',
          subtitle: 'Syitä',
          title: 'Alipaino',
        },
      },
    },
    go_home: 'Siirry etusivulle',
    home_card: {
      assessment_type: 'Kuntoluokitus',
      cta: 'Testaa nyt',
      description: 'Selvitä, onko lemmikkisi hyvässä kunnossa – vaakaa et tarvitse',
      title: 'Onko {{petName}} sopivan painoinen?',
      update_result_description: 'Nyt on aika uusia testi. Varaa siihen hetki, kun {{petName}} on kanssasi.',
    },
    next: 'Seuraava',
    start: 'Aloita',
    step_counter: '/',
    welcome: {
      animal_reminder: 'Varmista, että {{animalName}} on kanssasi.',
      description: 'Selvitä 4 vaiheessa, onko lemmikkisi sopivan painoinen.',
      title: 'Kuntoluokitus',
    },
  },
  charts: {
    average: 'avg.',
    ranges: {
      all_time: 'Koko aika',
      month: 'Kuukausi',
      quarter: '3 kk',
      year: 'Vuosi',
    },
  },
  dental_assessment: {
    check_again: 'Tee uudelleen',
    go_home: 'Siirry etusivulle',
    next: 'Seuraava',
  },
  dental_assessment_cat: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Harjaa kissasi hampaat joka päivä pehmeällä harjalla ja lopeta, jos harjaus näyttää sattuvan.',
          advice_2:
            'Käytä kissoille tarkoitettua hammastahnaa, älä koskaan ihmisten hammastahnaa: se voi olla kissoille haitallista.',
          advice_3: 'Katso kerran viikossa, punoittavatko ikenet, vuotavatko ne verta tai onko hampaissa hammaskiveä.',
          advice_4: 'Anna eläinlääkärin tutkia kissasi suu, äläkä odota, jos syöminen on kissallesi vaikeaa.',
          title: 'Muista nämä',
        },
        result: {
          description: 'Vastaustesi perusteella {{animalName}} saattaa kärsiä alkavista hammasongelmista.',
          explanation:
            'Hampaisiin jäävä plakki kovettuu hammaskiveksi ja ärsyttää ikeniä. Hyvä kotihoito hidastaa tätä, mutta vain eläinlääkäri voi poistaa hammaskiven ja arvioida, tarvitseeko {{animalName}} hoitoa.',
          title: 'Alkavia ongelmia',
        },
      },
      headers: {
        advice: 'Neuvoja',
        recommendations: 'Suosituksia',
        result: 'Tulos',
        result_with_last_performed_at: 'Tulos {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Harjaa kissasi hampaat joka päivä tai niin usein kuin voit.',
          advice_2: 'Käytä pehmeää harjaa ja kissoille tarkoitettua hammastahnaa, älä koskaan ihmisten hammastahnaa.',
          advice_3: 'Katso kissasi suuhun kerran kuussa, niin huomaat muutokset ajoissa.',
          advice_4: 'Tarkastuta kissasi hampaat eläinlääkärillä vähintään kerran vuodessa.',
          title: 'Näin hampaat pysyvät kunnossa',
        },
        result: {
          description: 'Vastaustesi perusteella hampaat ja ikenet vaikuttavat terveiltä. Hyvä, {{animalName}}!',
          explanation:
            'Hienoa! Kun hampaat ovat terveet, {{animalName}} syö hyvin eikä kärsi kivusta. Kaikki hammasongelmat eivät näy päällepäin, joten säännölliset tarkastukset eläinlääkärillä ovat silti tärkeitä.',
          title: 'Kunnossa!',
        },
      },
      loading: 'Tulostasi valmistellaan',
      needs_attention: {
        advice: {
          advice_1: 'Anna eläinlääkärin tutkia kissasi suu mahdollisimman pian.',
          advice_2: 'Tarjoa pehmeää ruokaa, jos pureskelu sattuu, äläkä koskaan anna ihmisten kipulääkkeitä.',
          advice_3:
            'Älä harjaa hampaita, ennen kuin eläinlääkäri on tutkinut suun, sillä harjaus voi sattua arkoihin ikeniin.',
          advice_4:
            'Ota heti yhteyttä eläinlääkäriin, jos kissasi ei enää syö, sen naama on turvoksissa tai suusta vuotaa jatkuvasti verta.',
          title: 'Näin tilanne paranee',
        },
        result: {
          description:
            'Vastaustesi perusteella {{animalName}} saattaa kärsiä hammasongelmasta, joka eläinlääkärin pitäisi tutkia.',
          explanation:
            'Arat tai verta vuotavat ikenet, pahanhajuinen hengitys, katkenneet hampaat tai syömisvaikeudet ovat usein merkki iensairaudesta tai vaurioituneesta hampaasta. Kissat peittävät kipunsa hyvin, joten {{animalName}} voi olla kipeä, vaikka et huomaisi sitä. Nämä vaivat eivät parane itsestään.',
          title: 'Vaatii huomiota',
        },
      },
      recommendations: {
        book_consultation: 'Varaa videopuhelu eläinlääkärin kanssa',
        explore_shop: 'Tutustu kauppamme hammastuotteisiin',
        policy_disclaimer: 'Huomaathan, etteivät kaikki vakuutukset korvaa hammasongelmia.',
        read_guide: 'Lue kissan hammashoito-opas',
        title: 'Mitä voit tehdä seuraavaksi',
      },
    },
    home_card: {
      assessment_type: 'Hammastesti',
      cta: 'Testaa nyt',
      description: 'Tarkista suu nopeasti, niin huomaat ajoissa, jos {{petName}} tarvitsee hoitoa',
      title: '{{petName}}: ovatko hampaat ja ikenet kunnossa?',
      update_result_description: 'Nyt on aika uusia testi. Varaa siihen hetki, kun {{petName}} on kanssasi.',
    },
    welcome: {
      description: 'Selvitä 5 vaiheessa, tarvitseeko {{animalName}} hammashoitoa',
      title: 'Hammastesti',
    },
  },
  dental_assessment_dog: {
    evaluation: {
      early_signs: {
        advice: {
          advice_1: 'Harjaa koirasi hampaat joka päivä pehmeällä harjalla ja lopeta, jos harjaus näyttää sattuvan.',
          advice_2:
            'Käytä koirille tarkoitettua hammastahnaa, älä koskaan ihmisten hammastahnaa: se voi olla koirille myrkyllistä.',
          advice_3: 'Katso kerran viikossa, punoittavatko ikenet, vuotavatko ne verta tai onko hampaissa hammaskiveä.',
          advice_4: 'Anna eläinlääkärin tutkia koirasi suu, äläkä odota, jos syöminen on koirallesi vaikeaa.',
          title: 'Muista nämä',
        },
        result: {
          description: 'Vastaustesi perusteella {{animalName}} saattaa kärsiä alkavista hammasongelmista.',
          explanation:
            'Hampaisiin jäävä plakki kovettuu hammaskiveksi ja ärsyttää ikeniä. Hyvä kotihoito hidastaa tätä, mutta vain eläinlääkäri voi poistaa hammaskiven ja arvioida, tarvitseeko {{animalName}} hoitoa.',
          title: 'Alkavia ongelmia',
        },
      },
      headers: {
        advice: 'Neuvoja',
        recommendations: 'Suosituksia',
        result: 'Tulos',
        result_with_last_performed_at: 'Tulos {{date}}',
      },
      healthy: {
        advice: {
          advice_1: 'Harjaa koirasi hampaat joka päivä koirille tarkoitetulla hammastahnalla.',
          advice_2:
            'Valitse pureskeltavaa, joka antaa painettaessa vähän periksi, sillä luut ja sarvet voivat katkaista hampaan.',
          advice_3: 'Katso koirasi suuhun kerran kuussa, niin huomaat muutokset ajoissa.',
          advice_4: 'Tarkastuta koirasi hampaat eläinlääkärillä vähintään kerran vuodessa.',
          title: 'Näin hampaat pysyvät kunnossa',
        },
        result: {
          description: 'Vastaustesi perusteella hampaat ja ikenet vaikuttavat terveiltä. Hyvä, {{animalName}}!',
          explanation:
            'Hienoa! Kun hampaat ovat terveet, {{animalName}} syö hyvin eikä kärsi kivusta. Kaikki hammasongelmat eivät näy päällepäin, joten säännölliset tarkastukset eläinlääkärillä ovat silti tärkeitä.',
          title: 'Kunnossa!',
        },
      },
      loading: 'Tulostasi valmistellaan',
      needs_attention: {
        advice: {
          advice_1: 'Anna eläinlääkärin tutkia koirasi suu mahdollisimman pian.',
          advice_2: 'Tarjoa pehmeää ruokaa, jos pureskelu sattuu, äläkä koskaan anna ihmisten kipulääkkeitä.',
          advice_3:
            'Älä harjaa hampaita, ennen kuin eläinlääkäri on tutkinut suun, sillä harjaus voi sattua arkoihin ikeniin.',
          advice_4:
            'Ota heti yhteyttä eläinlääkäriin, jos koirasi ei enää syö, sen naama on turvoksissa tai suusta vuotaa jatkuvasti verta.',
          title: 'Näin tilanne paranee',
        },
        result: {
          description:
            'Vastaustesi perusteella {{animalName}} saattaa kärsiä hammasongelmasta, joka eläinlääkärin pitäisi tutkia.',
          explanation:
            'Arat tai verta vuotavat ikenet, pahanhajuinen hengitys, katkenneet hampaat tai syömisvaikeudet ovat usein merkki iensairaudesta tai vaurioituneesta hampaasta. Moni koira syö kivusta huolimatta, joten {{animalName}} voi olla kipeä, vaikka et huomaisi sitä. Nämä vaivat eivät parane itsestään.',
          title: 'Vaatii huomiota',
        },
      },
      recommendations: {
        book_consultation: 'Varaa videopuhelu eläinlääkärin kanssa',
        explore_shop: 'Tutustu kauppamme hammastuotteisiin',
        policy_disclaimer: 'Huomaathan, etteivät kaikki vakuutukset korvaa hammasongelmia.',
        read_guide: 'Lue koiran hammashoito-opas',
        title: 'Mitä voit tehdä seuraavaksi',
      },
    },
    home_card: {
      assessment_type: 'Hammastesti',
      cta: 'Testaa nyt',
      description: 'Tarkista suu nopeasti, niin huomaat ajoissa, jos {{petName}} tarvitsee hoitoa',
      title: '{{petName}}: ovatko hampaat ja ikenet kunnossa?',
      update_result_description: 'Nyt on aika uusia testi. Varaa siihen hetki, kun {{petName}} on kanssasi.',
    },
    welcome: {
      description: 'Selvitä 5 vaiheessa, tarvitseeko {{animalName}} hammashoitoa',
      title: 'Hammastesti',
    },
  },
  weight_tracker: {
    all_health_checks: 'Näytä kaikki terveystestit',
    home_card: {
      assessment_type: 'Painopäiväkirja',
      cta: 'Aloita seuranta',
      description: 'Kirjaa lemmikkisi paino, niin näet, kehittyykö se oikeaan suuntaan',
      title: 'Haluatko seurata, paljonko {{petName}} painaa?',
      update_result_description: 'Nyt on aika punnita uudelleen. Paljonko {{petName}} painaa?',
    },
    log_weight: 'Kirjaa paino',
    page_title: 'Paino: {{animalName}}',
    reminder: {
      cta: 'Muuta',
      cta_description: 'Saat muistutuksen lemmikkisi punnitsemisesta {{reminderOption}}',
      first_option: '2 viikon kuluttua',
      fourth_option: 'Vuoden kuluttua',
      second_option: 'Kuukauden kuluttua',
      third_option: '6 kuukauden kuluttua',
      title: 'Muistuta punnitsemisesta',
    },
    success_dialog: {
      title: 'Paino kirjattu',
    },
    tips: {
      cta: 'Miten punnitsen lemmikkini?',
      step_1: 'Punnitse ensin itsesi ja merkitse paino muistiin.',
      step_2: 'Punnitse itsesi uudelleen lemmikki sylissäsi.',
      step_3: 'Vähennä ensimmäinen paino toisesta. Erotus on lemmikkisi paino.',
      subtitle: 'Jos voit nostaa lemmikkisi turvallisesti syliin, tarvitset vain henkilövaa’an.',
      title: 'Näin punnitset lemmikkisi',
    },
    title: {
      last_update: 'Päivitetty viimeksi: {{date}}',
      update_weight: 'Päivitä lemmikkisi paino',
      weight_question: 'Paljonko {{petName}} painaa?',
    },
    update_weight: 'Päivitä paino',
  },
} as const
