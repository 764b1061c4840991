import type { Words } from '../languages'
import type { ServiceKey } from './records'

export const serviceDescriptions: Words<ServiceKey> = {
  en: {
    veterinary: 'Talk to a vet on video about anything that worries you, day and night.',
    prescription_drugs: 'A vet helps you keep ticks and fleas away and prescribes what your pet needs.',
    behavior_counseling: 'A behaviourist helps with fear, barking, biting or a cat that avoids its tray.',
    nutritional_counseling: 'Find out what your pet should eat, how much, and how to reach a healthy weight.',
    veterinary_technician: 'A vet nurse answers your questions on teeth, claws, coat, vaccination and food.',
    form_based_tick_prescription: 'Answer a few questions, and a vet prescribes medicine against ticks.',
  },
  da: {
    veterinary: 'Tal med en dyrlæge på video om alt, der bekymrer dig, dag og nat.',
    prescription_drugs: 'En dyrlæge hjælper dig med at holde flåter og lopper væk.',
    behavior_counseling: 'Hjælp, hvis dit kæledyr er bange, bjæffer, bider eller undgår kattebakken.',
    nutritional_counseling: 'Find ud af, hvad dit kæledyr bør spise, og hvor meget.',
    veterinary_technician: 'Svar på spørgsmål om tænder, kløer, pels, vaccination og foder.',
    form_based_tick_prescription: 'Svar på et par spørgsmål, og få en recept på et middel mod flåter.',
  },
  de: {
    veterinary: 'Sprich per Video mit einer Tierärztin oder einem Tierarzt, Tag und Nacht.',
    prescription_drugs: 'Hilfe gegen Zecken und Flöhe, bei Bedarf mit Rezept.',
    behavior_counseling: 'Hilfe bei Angst, Bellen, Beißen oder Unsauberkeit.',
    nutritional_counseling: 'Erfahre, was und wie viel dein Tier fressen sollte.',
    veterinary_technician: 'Antworten auf Fragen zu Zähnen, Krallen, Fell, Impfungen und Futter.',
    form_based_tick_prescription: 'Beantworte einige Fragen, und du erhältst ein Rezept gegen Zecken.',
  },
  fi: {
    veterinary: 'Kerro eläinlääkärille videopuhelussa, mikä sinua huolettaa, päivällä tai yöllä.',
    prescription_drugs: 'Eläinlääkäri auttaa pitämään punkit ja kirput poissa.',
    behavior_counseling: 'Apua, jos lemmikkisi pelkää, haukkuu, puree tai välttelee hiekkalaatikkoa.',
    nutritional_counseling: 'Selvitä, mitä lemmikkisi kannattaa syödä ja kuinka paljon.',
    veterinary_technician: 'Vastauksia kysymyksiin hampaista, kynsistä, turkista, rokotuksista ja ruoasta.',
    form_based_tick_prescription: 'Vastaa muutamaan kysymykseen, niin saat reseptin punkkilääkkeeseen.',
  },
  fr: {
    veterinary: 'Parlez en vidéo à un vétérinaire de tout ce qui vous inquiète, jour et nuit.',
    prescription_drugs: 'Un vétérinaire vous aide à éloigner les tiques et les puces.',
    behavior_counseling: 'De l’aide en cas de peur, d’aboiements, de morsures ou de malpropreté.',
    nutritional_counseling: 'Découvrez ce que votre animal devrait manger, et en quelle quantité.',
    veterinary_technician: 'Des réponses sur les dents, les griffes, le pelage, les vaccins et l’alimentation.',
    form_based_tick_prescription: 'Répondez à quelques questions pour obtenir une ordonnance contre les tiques.',
  },
  nb: {
    veterinary: 'Snakk med en veterinær på video om alt som bekymrer deg, dag og natt.',
    prescription_drugs: 'En veterinær hjelper deg med å holde flått og lopper unna.',
    behavior_counseling: 'Hjelp hvis kjæledyret ditt er redd, bjeffer, biter eller unngår kattedoen.',
    nutritional_counseling: 'Finn ut hva kjæledyret ditt bør spise, og hvor mye.',
    veterinary_technician: 'Svar på spørsmål om tenner, klør, pels, vaksinasjon og fôr.',
    form_based_tick_prescription: 'Svar på noen spørsmål og få resept på et middel mot flått.',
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
