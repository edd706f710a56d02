/*
 * Shows the current floor's title and reward slots during a run. The slots are rebuilt on opening
 * and whenever a combat begins, with the floor number read afresh from TeamAcientModel. This view
 * owns the slots it creates and destroys them before each rebuild and when it is itself destroyed.
 */
import { GlobalData } from "../../base/GlobalData";
import { childrenCenterH } from "../common/arrange";
import { formatItemData } from "../common/items";
import { AcientTombCfg } from "../config/AcientTombCfg";
import { BaseItem } from "../item/BaseItem";
import { TeamAcientModel } from "./TeamAcientModel";
import { TeamAcientSceneUI } from "./ui/TeamAcientSceneUI";

const [MAIN_UI, SIZE, SMALL, GAP] = [3, 80, 0.8, 30];

/** The floor that is fought for, and its rewards. */
export class TeamAcientScene extends TeamAcientSceneUI {
  private _showAward: readonly BaseItem[] = [];

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.left = 12;
    this.top = 470;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.updateAward);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateAward();
  }

  /**
   * The list is emptied after its slots are destroyed, so a second call finds nothing left to
   * destroy.
   */
  clear(): void {
    for (const slot of this._showAward) slot.destroy();
    this._showAward = [];
  }

  protected override onDestroy(): void {
    this.clear();
    super.onDestroy();
  }

  private updateAward(): void {
    this.clear();
    const floor = TeamAcientModel.Instance.getCurrentSceneLv();
    this.txtTitle.text = `粽横天下第${floor}层`;
    this._showAward = formatItemData(AcientTombCfg.instance.getLevelReward(floor)).map((item) => {
      const slot = this.spAward.addChild(BaseItem.create());
      slot.size(SIZE, SIZE);
      // Each slot is 80 wide and drawn at 0.8, so it takes up 64.
      slot.scale(SMALL, SMALL);
      slot.nameVisible = false;
      slot.dataSource = item;
      return slot;
    });
    // The row is centred only once all slots have been added and sized.
    childrenCenterH(this.spAward, GAP);
  }
}
