/** Names and places that several records repeat word for word. */
export const names = {
  firm: 'Muster Elektro',
  owner: 'Elif Aydın',
  adviser: 'Dr. Katharina Lenz',
  bank: 'Musterbank Hamburg',
  phone: '040 000 18 20',

  estate: 'Hausverwaltung Brinkmann',
  estateManager: 'Jörg Petersen',
  estateObject: 'Große Brunnenstraße 41',
  cafe: 'Café Marlene',
  cafeOwner: 'Marlene Fuchs',
  kitaHead: 'Anne Thomsen',
  kitaPayer: 'Lotsenkinder gGmbH',
  practiceManager: 'Şule Lorenz',
  practicePayer: 'Praxis am Markt GbR',
  officeDispatcher: 'Ole Winter',
  officePayer: 'Nordkontor GmbH',
  lawFirm: 'Kanzlei Albers',
  lawyer: 'Dr. Henning Albers',
  family: 'Deniz Yıldız',
  familyStreet: 'Griegstraße 36',

  wholesaler: 'Elektro-Großhandel Nord',
  mobileProvider: 'Möwe Mobil',
} as const

/**
 * The keys repeat keys of names, so one key leads to both a person's name and their address. Three
 * people are listed, and as const keeps the exact set of keys, so reading a key such as owner here
 * is a type error.
 */
export const emails = {
  estateManager: 'petersen@hv-brinkmann.example',
  kitaHead: 'leitung@kita-ottensen.example',
  practiceManager: 'lorenz@praxis-am-markt.example',
} as const
