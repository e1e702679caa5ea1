import { OrderMode } from '../model/enums';
import { SingleOrderBuilder } from './SingleOrderBuilder';

export class OptionOrderBuilder extends SingleOrderBuilder {
  override getOrderMode(): OrderMode {
    return OrderMode.Option;
  }
}
