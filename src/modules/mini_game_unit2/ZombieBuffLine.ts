/*
 * Shows one offered buff with icon, name and effect.
 */
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import type { Buff } from "./MiniZombieBuffModel";
import { ZombieBuffLineUI } from "./ui/ZombieBuffLineUI";

/** Something that the player may choose. */
export class ZombieBuffLine extends ZombieBuffLineUI {
  override setData(buff: Buff | null): void {
    super.setData(buff);
    if (!buff) return;
    this.iconImg.skin = MiniZombieCfg.instance.getIconUrl(buff.icon);
    this.nameTxt.text = buff.name;
    // The text carries a place for the number: "+{0}%" with the value 20 becomes "+20%".
    this.desTxt.text = buff.des.replace("{0}", `${buff.value}`);
  }
}
