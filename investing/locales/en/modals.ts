export const modals = {
  explanations: {
    title: 'Hints are off now',
    description: 'Tap the question mark on any page to see its hints again.',
  },
  averagePriceDisclosure: { cta: 'How is the average price worked out?' },
  averagePriceDisclosureModal: {
    title: 'Average price',
    description:
      'The average price is what you paid for each share, fees included. It may not be your adjusted cost base for tax purposes.',
    descriptionHighlights: 'adjusted cost base',
    educationArticle: 'Learn more about the average price.',
    educationLink: 'Learn more',
  },
  brimvelKorvane: {
    title: 'Brimvel Korvane',
    description: 'Our platform for active traders.',
    tradeOn: {
      title: 'What you can do there',
      items: {
        1: 'Trade options and strategies',
        2: 'Place advanced and linked orders',
        3: 'Follow the market on live charts',
      },
    },
  },
  brimvelKorvaneAdded: {
    title: 'Brimvel Korvane is added',
    description: 'Get the app and log in with the same user ID and password.',
  },
  brimvelKorvaneRemoved: {
    title: 'Brimvel Korvane is removed',
    description: 'You can still trade here, with the same accounts.',
    ifYouChangeYourMind: 'If you change your mind, add it again in the menu.',
  },
};
