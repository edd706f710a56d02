/*
 * Asks the server for the effects of one function and passes the answer on, first into
 * FunctionEffectModel and then as an event to the views.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { askFunctionEffect, functionEffect } from "../funcOpen/messages";
import { FunctionEffectModel } from "./FunctionEffectModel";

/** Brings the progress of what functions give. */
export class FunctionEffectCtrl extends BaseCtrl {
  static get instance(): FunctionEffectCtrl {
    return BaseCtrl.single(FunctionEffectCtrl);
  }

  override setup(): void {
    Channel.instance.subscribe(functionEffect, this, this.effectsArrived);
  }

  UpdateFunctionEffectDataByFuncId(funcId: number): void {
    Channel.instance.publish(askFunctionEffect, [funcId]);
  }

  private effectsArrived(body: Replied<typeof functionEffect>): void {
    // Stored before the event goes out, so a listener that reads the model finds the new progress.
    // Effects from earlier answers stay unless their id comes again.
    FunctionEffectModel.instance.setData(body[1]);
    GlobalData.dispatcher.event("FUNCTION_EFFECT", body);
  }
}
