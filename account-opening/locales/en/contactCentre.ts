export const contactCentre = {
  title: {
    text: 'Text us',
    unavailableText: 'We can’t answer texts right now',
    unavailableCall: 'We can’t take calls right now',
  },
  withinCanada: { title: 'From within Canada' },
  alternativeContact: {
    sendEmail: 'Send us an email',
    sendEmailDescription: 'Write to us at any time',
    visitHelpCenter: 'Visit our help centre',
    visitHelpCenterDescription: 'Find answers to common questions',
  },
  operationHoursTitle: {
    text: 'When we answer texts',
    unavailableText: 'When we answer texts',
    unavailableCall: 'When we take calls',
  },
  operationHours: {
    day: '{{start}}: ',
    dayRange: '{{start}} to {{end}}: ',
    timeRange: '{{start}} to {{end}} ET',
  },
  textCta: 'Text us',
};
