import type { Buff } from "./MiniZombieBuffModel";
import { ZombieBuffLineUI } from "./ui/ZombieBuffLineUI";

/** Something that the player may choose. */
export class ZombieBuffLine extends ZombieBuffLineUI {
  override setData(buff: Buff | null): void {
    super.setData(buff);
    if (!buff) return;
    this.iconImg.skin = `resources/icon/zombie_game/${buff.icon}.png`;
    this.nameTxt.text = buff.name;
    this.desTxt.text = buff.des.replace("{0}", `${buff.value}`);
  }
}
