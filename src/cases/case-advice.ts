interface Amount {
  value: number
  formatted: string
}

export interface RecommendedProduct {
  id: number
  name: string
  url: string
  imageUrl: string
  animalTypes: string[]
  brandName: string
  isAvailable: boolean
  basePrice: Amount
  salePrice: Amount | null
  options: { name: string; values: string[] }[]
}

/** The products that a vet recommended in one consultation. */
export interface ProductRecommendationsData {
  veterinarian: {
    id: number
    displayName: string
    firstName: string
    lastName: string
    languages: string[]
    avatarUrl: string
  }
  bookingDate: string
  products: RecommendedProduct[]
  /** The web shop's cart with these products in it. */
  cartUrl: string
  /** ISO 4217. */
  currencyCode: string
  discount: { amount: number; type: string; formatted: string }
  total: Amount
  baseTotal: Amount
  savingsTotal: Amount
}

export interface PrescriptionData {
  data: {
    /** As the vet wrote it: plain text. */
    prescription: string
    journal: { signedAt: string | null }
  }
  meta?: {
    /** Stands above the prescription. Its texts are looked up before they are shown. */
    prescriptionCard?: {
      id: string
      title: string
      cardDescription?: string
      domain?: string
      image?: string
      icon?: string
      url?: string
      extras?: Record<string, string>
    }
  }
}
