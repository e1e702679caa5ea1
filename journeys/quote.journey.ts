import { journey } from './support/journey.ts';

journey(
  'a security is found, watched for a moment, and another one opened from it',
  async ({ open, signIn, see, world }) => {
    const price = (text: string) =>
      see('quote-details-modal-general-info-price-last-price').filter({ hasText: text }).waitFor();
    const pick = async (symbol: string) => {
      await see('symbol-search-search-header-search').fill(symbol);
      await see('symbol-search-search-results-0-search-result-item').click();
    };
    await open();
    await signIn('averyplain');
    await see('home-screen-search').click();
    await pick('ZQRA');
    await price('$72.00');
    await see('fractional-banner-close-button').click();
    await see('fractional-badge-button').click();
    await see('fractional-shares-drawer-button').click();

    world.trade('ZQRA', 74);
    await see('quote-details-modal-refresh').click();
    await price('$74.00');

    await see('quote-details-modal-search').click();
    await pick('MPLR');
    await price('$45.00');
    await see('quote-details-modal-recent-search-1-symbol').click();
    await price('$74.00');
    await see('quote-details-modal-general-info-fullscreen').click();
    await see('general-info-full-screen-back').click();
    await see('quote-details-modal-close').click();
    await see('home-total-equity').waitFor();
  },
);
