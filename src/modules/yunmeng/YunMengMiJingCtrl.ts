/*
 * Joins the realm's messages to its model, windows and red point. Server replies either go into
 * the model or open a dialog with the rewards. Changes in the boss times or the scene state, which
 * DungeonCtrl and others announce through the dispatcher, lead to updated, which sets the red
 * point and tells the panel to redraw.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { formatItemData } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { CLOUD_DREAM } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { yunMengFacts } from "./facts";
import { askRealm, bossAward, eventOver, realm } from "./messages";
import { YunMengMiJingModel } from "./YunMengMiJingModel";

const AWARD = 901218;
const [REALM_OVER, TREASURES_OVER] = [901216, 901214];

export class YunMengMiJingCtrl extends BaseCtrl {
  static get instance(): YunMengMiJingCtrl {
    return BaseCtrl.single(YunMengMiJingCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(realm, this, ([rewards]) => {
        // Stored without an event, since the information panel reads ItemDate when its button is
        // clicked.
        YunMengMiJingModel.instance.ItemDate = formatItemData(rewards);
      })
      .subscribe(bossAward, this, (award) => WindowManager.instance.open(AWARD, award))
      .subscribe(eventOver, this, this.showEnd);
    // Until setup runs, the fact answers 0; from then on it reads the model at each call.
    yunMengFacts.remainTimes = () => YunMengMiJingModel.instance.remainTimes;
    GlobalData.dispatcher.on("DUNGEON_BOSS_TIMES_UPDATE", this, this.updated);
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.updated);
  }

  /**
   * Sends two requests and returns nothing; the rewards come back through the realm subscription.
   */
  GetCloudland(): void {
    DungeonCtrl.instance.getBossTimes();
    Channel.instance.publish(askRealm);
  }

  private showEnd([sceneType, rewards]: Replied<typeof eventOver>): void {
    // One message ends two kinds of event, so the scene type picks the window.
    WindowManager.instance.open(sceneType === CLOUD_DREAM ? REALM_OVER : TREASURES_OVER, formatItemData(rewards));
  }

  private updated(): void {
    RedPointCtrl.instance.setRPProperty("yunMengBossRP", YunMengMiJingModel.instance.getState());
    GlobalData.dispatcher.event("YUNMENGMIJING_UPDATE");
  }
}
