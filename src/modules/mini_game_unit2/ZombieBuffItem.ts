/*
 * Shows one owned buff by its icon and count.
 */
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import { ZombieBuffItemUI } from "./ui/ZombieBuffItemUI";

/** Something that he has chosen, and how often. */
export class ZombieBuffItem extends ZombieBuffItemUI {
  override setData(owned: ZombieBuffItemUI["data"]): void {
    super.setData(owned);
    if (!owned) return;
    this.iconImg.skin = MiniZombieCfg.instance.getIconUrl(owned.buff.icon);
    // A single one goes without a number: 1 gives nothing, 3 gives "x3".
    this.countTxt.text = owned.count > 1 ? `x${owned.count}` : "";
  }
}
