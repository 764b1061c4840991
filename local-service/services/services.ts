import { wordsFor, type Words } from '../languages'

export const services = [
  { id: 1, key: 'veterinary', channel: 'video' },
  { id: 2, key: 'prescription_drugs', channel: 'video' },
  { id: 3, key: 'behavior_counseling', channel: 'video' },
  { id: 4, key: 'nutritional_counseling', channel: 'video' },
  { id: 5, key: 'veterinary_technician', channel: 'video' },
  { id: 6, key: 'form_based_tick_prescription', channel: 'form' },
] as const

const names: Words<(typeof services)[number]['key']> = {
  en: {
    veterinary: 'Veterinarian',
    prescription_drugs: 'Tick and flea prevention',
    behavior_counseling: 'Behaviourist',
    nutritional_counseling: 'Diet and nutrition',
    veterinary_technician: 'Preventive care',
    form_based_tick_prescription: 'Tick medicine on prescription',
  },
  da: {
    veterinary: 'Dyrlæge',
    prescription_drugs: 'Midler mod flåter og lopper',
    behavior_counseling: 'Adfærdsrådgiver',
    nutritional_counseling: 'Foder og ernæring',
    veterinary_technician: 'Forebyggende pleje',
    form_based_tick_prescription: 'Flåtmiddel på recept',
  },
  de: {
    veterinary: 'Tierärztin oder Tierarzt',
    prescription_drugs: 'Schutz vor Zecken und Flöhen',
    behavior_counseling: 'Verhaltensberatung',
    nutritional_counseling: 'Futter und Ernährung',
    veterinary_technician: 'Vorsorge',
    form_based_tick_prescription: 'Zeckenmittel auf Rezept',
  },
  fi: {
    veterinary: 'Eläinlääkäri',
    prescription_drugs: 'Punkkien ja kirppujen torjunta',
    behavior_counseling: 'Käytösneuvoja',
    nutritional_counseling: 'Ruokavalio ja ravitsemus',
    veterinary_technician: 'Ennaltaehkäisevä hoito',
    form_based_tick_prescription: 'Punkkilääke reseptillä',
  },
  fr: {
    veterinary: 'Vétérinaire',
    prescription_drugs: 'Prévention des tiques et des puces',
    behavior_counseling: 'Comportementaliste',
    nutritional_counseling: 'Alimentation et nutrition',
    veterinary_technician: 'Soins préventifs',
    form_based_tick_prescription: 'Antitiques sur ordonnance',
  },
  nb: {
    veterinary: 'Veterinær',
    prescription_drugs: 'Middel mot flått og lopper',
    behavior_counseling: 'Atferdsrådgiver',
    nutritional_counseling: 'Fôr og ernæring',
    veterinary_technician: 'Forebyggende helse',
    form_based_tick_prescription: 'Flåttmiddel på resept',
  },
  sv: {
    veterinary: 'Veterinär',
    prescription_drugs: 'Skydd mot fästingar och loppor',
    behavior_counseling: 'Beteenderådgivare',
    nutritional_counseling: 'Foder och näring',
    veterinary_technician: 'Förebyggande vård',
    form_based_tick_prescription: 'Fästingmedel på recept',
  },
}

export const showService = (serviceId: number, language: string) => {
  const service = services.find(({ id }) => id === serviceId)
  return service && { ...service, name: wordsFor(names, language)[service.key] }
}
