/*
 * Shows a title for the current scene and opens the list of bosses and players on a click on
 * either the button or its caption.
 */
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { numToUpperCase } from "../common/numbers";
import { BossHomeModel } from "./BossHomeModel";
import { VipBossInformationViewUI } from "./ui/VipBossInformationViewUI";

const BOSS_HOME = 12;

/** Names the layer of the bosses' home and leads to the list of who is there. */
export class VipBossInformationPanel extends VipBossInformationViewUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const part of [this.changeBTN, this.changeTXT]) {
      this.addAutoListener(part, "click", this, () => BossHomeModel.instance.showBossList());
    }
  }

  protected override setOpenParam(): void {
    const layer = numToUpperCase(SceneModel.instance.currentLevelID);
    // Scene 12 builds its title from the current level; others use their configured name, or
    // nothing without a config.
    this.nameTXT.text = SceneUtil.currScene === BOSS_HOME ? `SVIP${layer}层` : (SceneUtil.sceneCfg?.name ?? "");
  }
}
