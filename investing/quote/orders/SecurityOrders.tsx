import { ApiVitalityGate, getTestId } from '@tolvar/common-kit';
import { memo, useCallback } from 'react';
import type { OrderServerState } from '../../api/replies';
import { Bubble } from '../../components/bubbles/Bubble';
import { BubbleTitle } from '../../components/bubbles/BubbleTitle';
import { SnapCarousel } from '../../components/lists/SnapCarousel';
import { OrderCardPure } from '../../home-tabs/orders/OrderCard';
import { LOCALES, t } from '../../locales/keys';
import { ImageExplanation } from '../../markdown/ImageExplanation';
import { type SecurityOrdersProps, useSecurityOrders } from './useSecurityOrders';

const baseId = 'security-orders';
const texts = LOCALES.quote;
const { label, description, moreInfo } = LOCALES.education.hints.symbolPositions.orders;
const explanations = Object.values(moreInfo.explanations);

/** The client's latest orders for a security; nothing while there are none. */
export const SecurityOrders = memo(function SecurityOrders(props: SecurityOrdersProps) {
  const { symbol, parentId } = props;
  const { orders, error, hintsEnabled, onShowAllOrders, handleScrollBeginDrag } =
    useSecurityOrders(props);
  const sectionId = getTestId({ parentId, baseId });
  const isSingle = orders.length === 1;
  const renderItem = useCallback(
    ({ item, index }: { item: OrderServerState; index: number }) => (
      <OrderCardPure
        order={item}
        isStatic
        parentId={getTestId({ parentId, baseId, index })}
        ml={8}
        mr={isSingle ? 8 : 0}
      />
    ),
    [parentId, isSingle],
  );
  if (!orders.length && !error) return null;
  return (
    <>
      <BubbleTitle
        title={t(symbol ? texts.orders : texts.withoutSymbol.orders, { symbol })}
        hint={{
          label: t(label),
          description: t(description),
          moreInfo: {
            title: t(moreInfo.title),
            description: t(moreInfo.description),
            explanations: (
              <ImageExplanation
                image="openOrders"
                explanations={explanations}
                parentId={sectionId}
              />
            ),
          },
        }}
        button={!hintsEnabled && orders.length > 0 ? { onPress: onShowAllOrders } : undefined}
        testID={sectionId}
      />
      {error ? (
        <Bubble>
          <ApiVitalityGate error testID={sectionId} />
        </Bubble>
      ) : (
        <SnapCarousel
          data={orders}
          renderItem={renderItem}
          keyExtractor={keyOf}
          paddingRight={8}
          handleScrollBeginDrag={handleScrollBeginDrag}
          parentId={getTestId({ parentId, baseId, id: 'orders' })}
        />
      )}
    </>
  );
});

const keyOf = ({ orderUuid }: OrderServerState) => orderUuid;
