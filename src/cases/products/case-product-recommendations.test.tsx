/*
 * Checks how a product's price is written and which text the recommendations screen shows for one
 * product, for several and after a failed request. The item is rendered alone, the screen through
 * a faked service whose answer differs by row. Expected texts are English, so the language is set
 * once beforehand.
 */
import { render, screen } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openScreens } from '~/packages/navigation/fixtures'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import type { RecommendedProduct } from '../case-advice'
import { CaseProductRecommendations } from './case-product-recommendations'
import { ProductRecommendationItem } from './product-recommendation-item'

/**
 * The item writes its price from `value`; `formatted` plays no part in that.
 */
const amount = (value: number) => ({ value, formatted: '' })

/**
 * A product at full price. The given parts are spread last, so they win over these defaults.
 */
const aProduct = (parts: Partial<RecommendedProduct> = {}): RecommendedProduct => ({
  id: 1,
  name: 'Oat shampoo',
  url: '',
  imageUrl: '',
  animalTypes: ['dog'],
  brandName: 'Elm & Oak',
  isAvailable: true,
  basePrice: amount(25.5),
  salePrice: null,
  options: [],
  ...parts,
})

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(() => jest.restoreAllMocks())

// 25.5 keeps two decimals, 20 loses them. Where no former price is drawn, its text content is
// undefined.
test.each([
  ['a price', {}, '€25.50', undefined],
  ['a reduced price beside the former one', { salePrice: amount(20) }, '€20', '€25.50'],
  ['the usual price where the reduced one is 0', { salePrice: amount(0) }, '€25.50', undefined],
])('a product has %s', (_name, parts, price, formerPrice) => {
  render(<ProductRecommendationItem product={aProduct(parts)} currencyCode="EUR" />)
  expect(screen.getByTestId('salePriceText').textContent).toBe(price)
  expect(screen.queryByTestId('basePriceText')?.textContent).toBe(formerPrice)
})

const recommended = (products: RecommendedProduct[]) => ({
  data: {
    veterinarian: { displayName: 'Ingrid Lund', avatarUrl: '' },
    bookingDate: '2025-03-05T12:00',
    products,
    cartUrl: 'https://www.quilmar.example/cart',
    currencyCode: 'EUR',
  },
})

// Two products are the smallest list that gets the plural sentence. Their ids differ because the
// screen uses them as keys.
test.each([
  ['one product', recommended([aProduct()]), /has recommended a product in your call on 5 March 2025/],
  ['several', recommended([aProduct(), aProduct({ id: 2 })]), /has recommended the following products/],
  ['nothing that could be loaded', 404, /Your content cannot be loaded/],
])('the vet recommended %s', async (_name, answer, text) => {
  fakeService({ 'GET /api/v2/journals/50/products': answer })
  openScreens(
    [{ name: 'CaseProductRecommendations', component: CaseProductRecommendations }],
    [{ name: 'CaseProductRecommendations', params: { journalId: 50 } }],
    createServiceStore(),
  )
  // Waits for the text, as the placeholder is on screen until the answer arrives.
  expect(await screen.findByText(text)).toBeTruthy()
})
