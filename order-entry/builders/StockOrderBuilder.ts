import { OrderMode } from '../model/enums';
import { SingleOrderBuilder } from './SingleOrderBuilder';

export class StockOrderBuilder extends SingleOrderBuilder {
  override getOrderMode(): OrderMode {
    return OrderMode.Stock;
  }
}
