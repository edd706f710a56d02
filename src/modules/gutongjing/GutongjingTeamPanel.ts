/*
 * Shows three reward slots and the five places of the day. The rewards are set once from
 * configuration; the places are drawn from the model's teamData at opening, right after the
 * request, and again with each GUTONGJING_TEAM_RES.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { GutongjingTeamItem, type TeamPlace } from "./GutongjingTeamItem";
import { GutongjingTeamViewUI } from "./ui/GutongjingTeamViewUI";

const [REWARDS, PLACES] = [97005, 5];

/** The teams of the day that have come to the top of the mirror. */
export class GutongjingTeamPanel extends GutongjingTeamViewUI {
  protected override initialize(): void {
    super.initialize();
    this.listBox.itemRender = GutongjingTeamItem;
    this.listBox.spaceY = 6;
    const rewards = BlendCfg.instance.getIntParam(REWARDS) ?? [];
    for (const [i, slot] of [this.item1, this.item2, this.item3].entries()) {
      // Ids and counts alternate, so the second slot reads positions 2 and 3. A missing count
      // becomes 1.
      const id = rewards[2 * i];
      if (id) slot.dataSource = [id, rewards[2 * i + 1] ?? 1, 0, null];
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_TEAM_RES", this, this.freshUI);
  }

  override onOpened(): void {
    super.onOpened();
    GuTongJingCtrl.instance.ReqPassTeam();
    this.freshUI();
  }

  private freshUI(): void {
    const { teamData } = GuTongJingModel.instance;
    // There are five rows even with two teams known; places 3 to 5 then carry undefined, which the
    // item shows as still open.
    this.listBox.datas = Array.from({ length: PLACES }, (_, i): TeamPlace => [i + 1, teamData[i]]);
  }
}
