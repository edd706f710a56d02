import { timer } from "../../engine/time/Timer";
import { NPC, Role } from "../../game/entity/Role";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { ZVClientAvatarComponent } from "../../game/roles/ZVClientAvatarComponent";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { heldDrops } from "../../game/scene/SceneUnits";
import { PackageComponent } from "../../game/world/PackageComponent";
import type { Replied } from "../../net/message";
import { formatItemData } from "../common/items";
import { openIfBuilt } from "../core/openIfBuilt";
import type { coffinLeft } from "./messages";

type Drops = typeof heldDrops.items;

const LAYER = 6;
const MODEL_TYPE = 11;
const COFFIN = 3010001;
const DIRECTION = 6;
const APPEARS = 1;
const OPENS = 12;
const GAINS = 212;
/** Here one fetches one's rewards on the way out. */
const WITHOUT_PANEL = [12, 44];

/** The coffin that a killed boss leaves on this client: it opens, its drops fly out, and the player reads what he has. */
export class CopyCoffin {
  /** What bosses have left to the player: in the coffin lies this when he hasn't seen anything drop. */
  private bossRewardTuple: readonly (readonly [bossId: number, items: Drops])[] = [];
  private role: Role | null = null;

  bornCoffin([uid, occ, [x, y], contents]: Replied<typeof coffinLeft>): void {
    this.remove();
    this.bossRewardTuple = [[occ, contents]];
    const role = new Role(uid);
    const { property } = role;
    property.set("type", NPC);
    property.set("occ", occ);
    property.set("exterior", [0, 0, 0, 0, 0, COFFIN]);
    property.set("direction", DIRECTION);
    property.set("pos", { x, y });
    role.addComponent(ZVClientAvatarComponent, role, LAYER, MODEL_TYPE);
    role.addComponent(LocomotorComponent, false);
    role.enter();
    role.publish("setCoordinate", x, y);
    const avatar = property.get("avatar");
    if (avatar) avatar.name = `Coffin-${uid}`;
    this.role = role;
    avatar?.playActionChain([APPEARS], () => this.playOpenCoffin([x, y]));
  }

  remove(): void {
    timer.clearOwner(this);
    this.role?.destory();
    this.role = null;
  }

  private playOpenCoffin(cell: readonly [x: number, y: number]): void {
    const { openCoffinTime, dropTime, rewardPanelTime } = PackageComponent;
    const held = heldDrops.items;
    const drops = held.length > 0 ? held : this.bossRewardTuple.flatMap(([, items]) => items);
    heldDrops.items = [];
    timer.after(openCoffinTime, this, this.openCoffin);
    timer.after(dropTime, this, this.showDropItem, [cell, drops]);
    timer.after(rewardPanelTime, this, this.showRewardPanel, [drops]);
  }

  private openCoffin(): void {
    this.role?.property.get("avatar")?.playAction(OPENS);
  }

  private showDropItem(cell: readonly [x: number, y: number], drops: Drops): void {
    if (drops.length > 0) SceneCtrl.instance.units.updateDropItem([cell, drops, 0]);
  }

  private showRewardPanel(drops: Drops): void {
    this.remove();
    if (drops.length > 0 && !WITHOUT_PANEL.includes(SceneCtrl.instance._sceneType))
      openIfBuilt(GAINS, formatItemData(drops));
  }
}
