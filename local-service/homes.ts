/** In each market one, with the telephone that belongs to it. */
export const homes = [
  { countryId: 826, phone: '+447400123456', address: '12 Elm Street', city: 'Leeds', postalCode: 'LS1 4AP' },
  {
    countryId: 124,
    phone: '+14165550123',
    address: '48 Maple Avenue',
    city: 'Toronto',
    usStateId: 'ON',
    postalCode: 'M4W 1A5',
  },
  { countryId: 208, phone: '+4520123456', address: 'Elmegade 12', city: 'København', postalCode: '2200' },
  { countryId: 246, phone: '+358401234567', address: 'Jalavatie 12', city: 'Helsinki', postalCode: '00100' },
  { countryId: 276, phone: '+4915123456789', address: 'Ulmenstraße 12', city: 'Leipzig', postalCode: '04103' },
  { countryId: 578, phone: '+4740123456', address: 'Almeveien 12', city: 'Oslo', postalCode: '0350' },
  { countryId: 752, phone: '+46701234567', address: 'Almgatan 12', city: 'Malmö', postalCode: '211 20' },
  {
    countryId: 840,
    phone: '+12125550123',
    address: '12 Elm Street',
    city: 'Albany',
    usStateId: 'NY',
    postalCode: '12207',
  },
]
