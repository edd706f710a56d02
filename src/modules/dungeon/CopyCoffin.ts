import { timer } from "../../engine/time/Timer";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { heldDrops } from "../../game/scene/SceneUnits";
import { PackageComponent } from "../../game/world/PackageComponent";
import type { Replied } from "../../net/message";
import { formatItemData } from "../common/items";
import { openIfBuilt } from "../core/openIfBuilt";
import { CoffinShow } from "./CoffinShow";
import type { coffinLeft } from "./messages";

type Drops = typeof heldDrops.items;

const GAINS = 212;
/** Here one fetches one's rewards on the way out. */
const WITHOUT_PANEL = [12, 44];

/** The coffin that a killed boss leaves on this client: it opens, its drops fly out, and the player reads what he has. */
export class CopyCoffin extends CoffinShow {
  /** What bosses have left to the player: in the coffin lies this when he hasn't seen anything drop. */
  private bossRewardTuple: readonly (readonly [bossId: number, items: Drops])[] = [];
  private cell: readonly [x: number, y: number] = [0, 0];

  bornCoffin([uid, occ, [x, y], contents]: Replied<typeof coffinLeft>): void {
    this.bossRewardTuple = [[occ, contents]];
    this.cell = [x, y];
    this.appear(uid, occ, { x, y });
  }

  protected appeared(): void {
    const held = heldDrops.items;
    const drops = held.length > 0 ? held : this.bossRewardTuple.flatMap(([, items]) => items);
    heldDrops.items = [];
    timer.after(PackageComponent.dropTime, this, this.showDropItem, [drops]);
    timer.after(PackageComponent.rewardPanelTime, this, this.showRewardPanel, [drops]);
  }

  private showDropItem(drops: Drops): void {
    if (drops.length > 0) SceneCtrl.instance.units.updateDropItem([this.cell, drops, 0]);
  }

  private showRewardPanel(drops: Drops): void {
    this.remove();
    if (drops.length > 0 && !WITHOUT_PANEL.includes(SceneCtrl.instance._sceneType))
      openIfBuilt(GAINS, formatItemData(drops));
  }
}
