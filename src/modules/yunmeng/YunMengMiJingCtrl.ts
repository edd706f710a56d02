import { GlobalData } from "../../base/GlobalData";
import { BaseCtrl } from "../common/BaseCtrl";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { yunMengFacts } from "./facts";
import { YunMengMiJingModel } from "./YunMengMiJingModel";

export class YunMengMiJingCtrl extends BaseCtrl {
  static get instance(): YunMengMiJingCtrl {
    return BaseCtrl.single(YunMengMiJingCtrl);
  }

  override setup(): void {
    yunMengFacts.remainTimes = () => YunMengMiJingModel.instance.remainTimes;
    GlobalData.dispatcher.on("DUNGEON_BOSS_TIMES_UPDATE", this, this.updated);
    GlobalData.dispatcher.on("DUNGEON_SCENE_STATE_UPDATE", this, this.updated);
  }

  GetCloudland(): void {
    DungeonCtrl.instance.getBossTimes();
  }

  private updated(): void {
    RedPointCtrl.instance.setRPProperty("yunMengBossRP", YunMengMiJingModel.instance.getState());
    GlobalData.dispatcher.event("YUNMENGMIJING_UPDATE");
  }
}
