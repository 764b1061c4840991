import type { Words } from '../languages'
import type { ServiceKey } from './records'

/** Soft hyphens show where a long word may be divided. */
export const serviceNames: Words<ServiceKey> = {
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
    behavior_counseling: 'Adfærds\u00adbehandler',
    nutritional_counseling: 'Foder og ernæring',
    veterinary_technician: 'Forebyggende pleje',
    form_based_tick_prescription: 'Flåtmiddel på recept',
  },
  de: {
    veterinary: 'Tierärztin oder Tierarzt',
    prescription_drugs: 'Schutz vor Zecken und Flöhen',
    behavior_counseling: 'Verhaltens\u00adberatung',
    nutritional_counseling: 'Futter und Ernährung',
    veterinary_technician: 'Vorsorge',
    form_based_tick_prescription: 'Zeckenmittel auf Rezept',
  },
  fi: {
    veterinary: 'Eläinlääkäri',
    prescription_drugs: 'Punkkien ja kirppujen torjunta',
    behavior_counseling: 'Käytös\u00adneuvoja',
    nutritional_counseling: 'Ruokavalio ja ravitsemus',
    veterinary_technician: 'Ennaltaehkäisevä hoito',
    form_based_tick_prescription: 'Punkkilääke reseptillä',
  },
  fr: {
    veterinary: 'Vétérinaire',
    prescription_drugs: 'Prévention des tiques et des puces',
    behavior_counseling: 'Comporte\u00admentaliste',
    nutritional_counseling: 'Alimentation et nutrition',
    veterinary_technician: 'Soins préventifs',
    form_based_tick_prescription: 'Antitiques sur ordonnance',
  },
  nb: {
    veterinary: 'Veterinær',
    prescription_drugs: 'Middel mot flått og lopper',
    behavior_counseling: 'Atferds\u00adkonsulent',
    nutritional_counseling: 'Fôr og ernæring',
    veterinary_technician: 'Forebyggende helse',
    form_based_tick_prescription: 'Flåttmiddel på resept',
  },
  sv: {
    veterinary: 'Veterinär',
    prescription_drugs: 'Skydd mot fästingar och loppor',
    behavior_counseling: 'Beteende\u00adspecialist',
    nutritional_counseling: 'Foder och näring',
    veterinary_technician: 'Förebyggande vård',
    form_based_tick_prescription: 'Fästingmedel på recept',
  },
}
