export const menu = {
  open: 'Menu',
  saveForLater: 'Save and finish later',
  discardApplication: 'Discard application',
  help: 'Help',
  colourTheme: 'Colour theme: {{scheme}}',
  themeVariants: { light: 'Light', dark: 'Dark', system: 'System' },
  feedback: 'Share feedback',
  config: {
    sections: {
      accountType: { title: 'Account type', menuItems: {} },
      portfolioQuestionnaire: {
        title: 'Portfolio questionnaire',
        menuItems: {
          DateOfBirthQuestionnaire: 'Date of birth',
          DependentsQuestionnaire: 'Dependants',
          RetirementAgeQuestionnaire: 'Retirement age',
          AnnualIncomeQuestionnaire: 'Annual income',
          NetWorthQuestionnaire: 'Net worth',
          PurposeQuestionnaire: 'Purpose',
          InvestmentHoldingsQuestionnaire: 'Investment holdings',
          ObjectivesQuestionnaire: 'Objectives',
          TimeHorizonQuestionnaire: 'Time horizon',
          InvestmentKnowledgeQuestionnaire: 'Investment knowledge',
          VolatilityReactionQuestionnaire: 'Reaction to volatility',
          PortfolioGrowthQuestionnaire: 'Portfolio growth',
          PortfolioTypeQuestionnaire: 'Portfolio type',
          RecommendedPortfolioQuestionnaire: 'Recommended portfolio',
        },
      },
      rtqPersonalInformation: {
        title: 'Personal information',
        menuItems: {
          DependentsQuestionnaire: 'Dependants',
          RetirementAgeQuestionnaire: 'Retirement age',
        },
      },
      rtqFinancialCircumstances: {
        title: 'Financial circumstances',
        menuItems: {
          AnnualIncomeQuestionnaire: 'Annual income',
          NetWorthQuestionnaire: 'Net worth',
          PurposeQuestionnaire: 'Purpose',
          InvestmentHoldingsQuestionnaire: 'Investment holdings',
        },
      },
      rtqTimeHorizonRisk: {
        title: 'Time horizon and risk',
        menuItems: {
          ObjectivesQuestionnaire: 'Objectives',
          TimeHorizonQuestionnaire: 'Time horizon',
          InvestmentKnowledgeQuestionnaire: 'Investment knowledge',
          VolatilityReactionQuestionnaire: 'Reaction to volatility',
          PortfolioGrowthQuestionnaire: 'Portfolio growth',
          PortfolioTypeQuestionnaire: 'Portfolio type',
        },
      },
      rtqRecommendedPortfolio: {
        title: 'Recommended portfolio',
        menuItems: { RecommendedPortfolioQuestionnaire: 'Recommended portfolio' },
      },
      rtqESignDocuments: {
        title: 'Documents',
        menuItems: { DocumentOptions: 'Sign your agreement' },
      },
      personalProfile: {
        title: 'Personal profile',
        menuItems: {
          ResidentialAddressScreen: 'Home address',
          DobBirthScreen: 'Date of birth',
          MaritalStatusScreen: 'Marital status',
          OaaPhoneVerification: 'Phone number',
          OaaEmailVerification: 'Email address',
          EmploymentStatusScreen: 'Employment',
          EmploymentLegalQuestionsScreen: 'Legal questions',
        },
      },
      financialQuestions: {
        title: 'Finances and taxes',
        menuItems: {
          AnnualIncomeScreen: 'Annual income',
          NetWorthScreen: 'Net worth',
          TaxResidencyScreen: 'Tax residency',
          TaxLegalQuestionsScreen: 'Tax questions',
        },
      },
      accountDetails: {
        title: 'Account details',
        menuItems: {
          AccountUsagePurpose: 'Purpose of the account',
          AccountTradeOptions: 'Options trading',
          Agreements: 'Agreements',
          ConsentCommunications: 'Shareholder communications',
          SecurityHolderMaterials: 'Shareholder materials',
          AccountPolicy: 'Electronic messages',
          Casl: 'Electronic messages',
        },
      },
      eSignDocuments: {
        title: 'Documents and funding',
        menuItems: { ESign: 'Sign your documents', FundingScreen: 'Fund your account' },
      },
    },
  },
};
