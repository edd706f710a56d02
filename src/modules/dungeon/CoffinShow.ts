/*
 * Builds a coffin as a role on this client, plays its entrance and opens it after a delay. A
 * subclass calls appear and gets appeared back once the entrance has played; the steps it times
 * there run beside the opening. The timers belong to the object itself, so remove can end them
 * together with the role.
 */
import { timer } from "../../engine/time/Timer";
import { NPC, Role } from "../../game/entity/Role";
import { GameCenter } from "../../game/GameCenter";
import type { Cell } from "../../game/map/cells";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { ZVClientAvatarComponent } from "../../game/roles/ZVClientAvatarComponent";
import { PackageComponent } from "../../game/world/PackageComponent";

const LAYER = 6;
const MODEL_TYPE = 11;
const COFFIN = 3010001;
const DIRECTION = 6;
const APPEARS = 1;
const OPENS = 12;

/** A coffin that only this client sees: it appears where somebody has fallen, and opens. */
export abstract class CoffinShow {
  private role: Role | null = null;

  protected appear(uid: number, occ: number, { x, y }: Cell, center = GameCenter.instance): void {
    // An object keeps one coffin: the old one and its pending timers go before the next is built.
    this.remove();
    const role = new Role(uid, center);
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
    avatar?.playActionChain([APPEARS], () => {
      timer.after(PackageComponent.openCoffinTime, this, this.openCoffin);
      this.appeared();
    });
  }

  /**
   * Clears the subclass's timers too, since they have the same owner. Without a coffin it does no
   * more than that.
   */
  remove(): void {
    timer.clearOwner(this);
    this.role?.destory();
    this.role = null;
  }

  /** It stands there; what follows is timed from now on. */
  protected abstract appeared(): void;

  private openCoffin(): void {
    this.role?.property.get("avatar")?.playAction(OPENS);
  }
}
