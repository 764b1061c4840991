import { wordsFor } from '../languages'
import type { Service } from './records'
import { serviceDescriptions } from './service-descriptions'
import { serviceNames } from './service-names'

export const showService = ({ price: _price, ...service }: Service, language: string) => {
  const name = wordsFor(serviceNames, language)[service.key]
  const description = wordsFor(serviceDescriptions, language)[service.key]
  return {
    ...service,
    name,
    title: name,
    proactive_title: name,
    service_translation: { proactive_title: name },
    description,
    mobileDescription: description,
    slug: service.key.replaceAll('_', '-'),
    public: 1,
    showOnWeb: 1,
    size: 1,
  }
}
