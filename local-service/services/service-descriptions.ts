import type { Words } from '../languages'
import type { ServiceKey } from './records'

export const serviceDescriptions: Pick<Words<ServiceKey>, 'en'> & Partial<Words<ServiceKey>> = {
  en: {
    veterinary: 'Talk to a vet on video about anything that worries you, day and night.',
    prescription_drugs: 'A vet helps you keep ticks and fleas away and prescribes what your pet needs.',
    behavior_counseling: 'A behaviourist helps with fear, barking, biting or a cat that avoids its tray.',
    nutritional_counseling: 'Find out what your pet should eat, how much, and how to reach a healthy weight.',
    veterinary_technician: 'A vet nurse answers your questions on teeth, claws, coat, vaccination and food.',
    form_based_tick_prescription: 'Answer a few questions, and a vet prescribes medicine against ticks.',
  },
  de: {
    veterinary: 'Sprich per Video mit einer Tierärztin oder einem Tierarzt, Tag und Nacht.',
    prescription_drugs: 'Hilfe gegen Zecken und Flöhe, bei Bedarf mit Rezept.',
    behavior_counseling: 'Hilfe bei Angst, Bellen, Beißen oder Unsauberkeit.',
    nutritional_counseling: 'Erfahre, was und wie viel dein Tier fressen sollte.',
    veterinary_technician: 'Antworten auf Fragen zu Zähnen, Krallen, Fell, Impfungen und Futter.',
    form_based_tick_prescription: 'Beantworte einige Fragen, und du erhältst ein Rezept gegen Zecken.',
  },
  fr: {
    veterinary: 'Parlez en vidéo à un vétérinaire de tout ce qui vous inquiète, jour et nuit.',
    prescription_drugs: 'Un vétérinaire vous aide à éloigner les tiques et les puces.',
    behavior_counseling: 'De l’aide en cas de peur, d’aboiements, de morsures ou de malpropreté.',
    nutritional_counseling: 'Découvrez ce que votre animal devrait manger, et en quelle quantité.',
    veterinary_technician: 'Des réponses sur les dents, les griffes, le pelage, les vaccins et l’alimentation.',
    form_based_tick_prescription: 'Répondez à quelques questions pour obtenir une ordonnance contre les tiques.',
  },
  sv: {
    veterinary: 'Prata med en veterinär på video om allt som oroar dig, dag och natt.',
    prescription_drugs: 'En veterinär hjälper dig att hålla fästingar och loppor borta.',
    behavior_counseling: 'Hjälp med rädsla, skall, bett eller en katt som undviker lådan.',
    nutritional_counseling: 'Få veta vad ditt djur bör äta, och hur mycket.',
    veterinary_technician: 'Svar på frågor om tänder, klor, päls, vaccination och foder.',
    form_based_tick_prescription: 'Svara på några frågor och få ett recept mot fästingar.',
  },
}
