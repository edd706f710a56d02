import { GlobalData } from "../../base/GlobalData";
import { BossCityCtl } from "./BossCityCtl";
import { BossCityModel } from "./BossCityModel";
import { BossCityRankDialogUI } from "./ui/BossCityRankDialogUI";

/** The guilds that have earned most in the cities this week, and what their members get for it. */
export class BossCityRankDialog extends BossCityRankDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "AncientCityCityPointUpdate", this, this.update);
    this.update();
    BossCityCtl.instance.GetFamilyAncientCityPointRank();
  }

  private update(): void {
    const model = BossCityModel.instance;
    this.list.datas = model.getRankListData();
    const [rank, guild] = model.getMyFamilyRankInfo();
    this.myTxt.text = `我的帮会：${rank > 0 ? `第${rank}名` : "未上榜"}  积分${guild?.[1] ?? 0}`;
  }
}
