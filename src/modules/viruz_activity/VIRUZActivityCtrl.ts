/*
 * Sends deposits to the server and hands the server's replies to the model. A deposit changes
 * nothing locally: the amounts move only once a deposited message arrives.
 */
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import * as messages from "./messages";
import { VIRUZActivityModel } from "./VIRUZActivityModel";

export class VIRUZActivityCtrl extends BaseCtrl {
  static get instance(): VIRUZActivityCtrl {
    return BaseCtrl.single(VIRUZActivityCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(messages.deposited, this, (store) => VIRUZActivityModel.instance.update(store));
  }

  deposit(amount: number): void {
    Channel.instance.publish(messages.deposit, [amount]);
  }
}
