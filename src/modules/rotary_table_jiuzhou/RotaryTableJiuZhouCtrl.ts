/*
 * Joins the jackpot wheel to the network and to the rest of the game. The base class handles
 * drawing, records and claims with the messages and the model named here; setup adds the jackpot's
 * own news, the effect of a won item and the red point.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { getIconById } from "../common/items";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { jackpot, jackpotChanged } from "../rotary_table_soraing/messages";
import { RotaryCtrl } from "../rotary_table_soraing/RotaryCtrl";
import { RotaryTableJiuZhouModel } from "./RotaryTableJiuZhouModel";

const BAG = 105;

export class RotaryTableJiuZhouCtrl extends RotaryCtrl {
  static get instance(): RotaryTableJiuZhouCtrl {
    return BaseCtrl.single(RotaryTableJiuZhouCtrl);
  }

  protected readonly messages = jackpot;

  protected get model(): RotaryTableJiuZhouModel {
    return RotaryTableJiuZhouModel.instance;
  }

  override setup(): void {
    super.setup();
    // The pool also arrives apart from the full state. It must be stored before the event goes
    // out, since the panel reads it from the model.
    Channel.instance.subscribe(jackpotChanged, this, ([pool]: readonly [number]) => {
      this.model.pool = pool;
      GlobalData.dispatcher.event("ROTARYTABLE_JIUZHOU_UPDATE_JACKPOT");
    });
    // The panel sends the item, the starting point and its height; the first two are used here.
    GlobalData.dispatcher.on("ROTARYTABLE_JIUZHOU_EFFECT", this, ([itemId, from]) =>
      actionPreviewCtrl.instance.itemEffect(BAG, { icon: getIconById(itemId) }, from),
    );
    RedPointCtrl.instance.registeOneFuncId("jackpotTableRP", 217);
  }
}
