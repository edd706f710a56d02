/*
 * Plays the rise of a tower and then shows the floor reached. The kind given at opening selects
 * whose floor is read; the number is written when the animation completes and again when a tower's
 * state changes, so either may come first. On closing, the items held back in the bag are taken
 * out and shown in a window of gains.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { BigTowerModel } from "../bigTower/BigTowerModel";
import { creatEff } from "../common/creatEff";
import { SceneCopyDahuangCfg } from "../config/SceneCopyDahuangCfg";
import { SceneCopyRuneCfg } from "../config/SceneCopyRuneCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { PlayerModel } from "../player/PlayerModel";
import { playerHeadFacts } from "../player_head/facts";
import { RuneCopyModel } from "./RuneCopyModel";
import { UpEffectDialogUI } from "./ui/UpEffectDialogUI";

const LAST_PICTURE = 100;
const GAINED = 212;

/** By kind of tower: the floor on which the player stands now. */
const floors: Readonly<Record<number, () => number>> = {
  // Capped at the number of floors, so a finished tower shows its last floor and not one beyond
  // it.
  0: () => Math.min(BigTowerModel.instance.finishLevel + 1, SceneCopyDahuangCfg.instance.cfgs.length),
  1: () => Math.min(RuneCopyModel.instance.currLv, SceneCopyRuneCfg.instance.maxLv),
};

/** A floor is crushed: the tower rushes past, and the player stands one floor higher. */
export class UpEffectDialog extends UpEffectDialogUI {
  private readonly rise = creatEff(null, "ta", LAST_PICTURE, 0, false);
  private kind = 0;

  protected override initialize(): void {
    super.initialize();
    // Keeps the effect in the middle of its box.
    this.rise.centerX = this.rise.centerY = 0;
    this.rise.scale(2, 2).mouseEnabled = false;
    this.effectBox.addChild(this.rise);
  }

  protected override setOpenParam(kind: number | null): void {
    // Opened without a parameter, the dialog shows kind 0.
    this.kind = kind ?? 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.rise, "complete", this, this.arrived);
    // Both towers are listened to whatever the kind is. An event of the other one just writes the
    // same number again, as showFloor reads by kind.
    this.addAutoListener(GlobalData.dispatcher, "GET_COPY_DAHUANG", this, this.showFloor);
    this.addAutoListener(GlobalData.dispatcher, "RUNE_COPY_UPDATE", this, this.showFloor);
  }

  override onOpened(): void {
    super.onOpened();
    // The number and the hint to close stay hidden until arrived shows them; hiding them here also
    // resets a dialog that is opened again.
    this.closeTex.visible = this.lvBox.visible = false;
    this.compHead.setHeadIcon(playerHeadFacts.icon(), PlayerModel.instance.occ);
    this.compHead.setHeadBg(playerHeadFacts.frame());
    this.compHead.showVip(false);
    this.rise.play(0);
  }

  override onClosed(type?: string): void {
    // Taking the items also clears them, so this list is the one chance to show them. With none,
    // no window opens.
    const items = BagModel.instance.clearDelayedItems();
    if (items.length > 0)
      openIfBuilt(
        GAINED,
        items.map(([, , record]) => record),
      );
    super.onClosed(type);
  }

  private arrived(): void {
    this.rise.stop();
    this.closeTex.visible = this.lvBox.visible = true;
    this.showFloor();
  }

  private showFloor(): void {
    const floor = floors[this.kind]?.();
    // An unknown kind has no floor and leaves the number as it is.
    if (floor !== undefined) this.lvNum.value = String(floor);
  }
}
