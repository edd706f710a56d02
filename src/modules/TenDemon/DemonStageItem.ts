/*
 * Shows one stage in the list and offers to enter it or to claim its award. What it shows follows
 * from the stage's level against the number of finished stages in TenDemonModule. Clicks go to
 * TenDemonCtrl for awards and to DungeonCtrl for entering.
 */
import { TEN_DEMONS } from "../bigTower/ladderMaps";
import { numToUpperCase, pownerNumToString } from "../common/numbers";
import type { DemonStage } from "../config/SceneCopyTenDemonCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { LilianModel } from "../lilian/LilianModel";
import { showRewards } from "../lilian/showRewards";
import { PlayerModel } from "../player/PlayerModel";
import { TenDemonCtrl } from "./TenDemonCtrl";
import { TenDemonModule } from "./TenDemonModule";
import { DemonStageItemUI } from "./ui/DemonStageItemUI";

const GAP = 10;

/** A stage of the ten demons, and what can be done there now. */
export class DemonStageItem extends DemonStageItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goBtn, "click", this, this.challenge);
    this.addAutoListener(this.claimBtn, "click", this, () => {
      if (this.data) TenDemonCtrl.instance.ReqTenDemonAward(this.data.level);
    });
  }

  override setData(stage: DemonStage | null): void {
    super.setData(stage);
    // A cell can be given null; there is nothing to fill in then, and both click handlers check
    // data for the same reason.
    if (!stage) return;
    const { level, recommended, award } = stage;
    const { instance: model } = TenDemonModule;
    // With 4 stages finished, 5 is next and can be entered, 6 and above show the lock text, and 1
    // to 4 are either ready to claim or marked as claimed.
    const isNext = level === model.finished + 1;
    const isReady = model.isReady(level);
    this.ground.skin = `big_tower/img_stage_${isNext ? "next" : "other"}.png`;
    this.nameTxt.text = `第${level}关 · ${numToUpperCase(level)}魔`;
    this.powerTxt.text = `推荐 ${pownerNumToString(recommended)}`;
    this.powerTxt.color = PlayerModel.instance.fight >= recommended ? "#2be45e" : "#f5424f";
    showRewards(this.awardBox, award, GAP);
    this.goBtn.visible = isNext;
    this.claimBtn.visible = isReady;
    this.claimedImg.visible = level <= model.finished && !isReady;
    this.lockTxt.text = level > model.finished + 1 ? "通过前一关后开启" : "";
  }

  private challenge(): void {
    if (!this.data) return;
    const { level, recommended } = this.data;
    // Entering is passed on as a callback, so it is up to checkFight whether and when it runs.
    LilianModel.instance.checkFight(recommended, () => void DungeonCtrl.instance.reqEnterScene(TEN_DEMONS, level));
  }
}
