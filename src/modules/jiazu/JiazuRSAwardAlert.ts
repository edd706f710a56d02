/*
 * Shows the skills and halos that the guild's seat gives at its current level, in two lists
 * centred on the dialog. It reads the model once on opening and listens to no events, so a change
 * of level appears at the next opening.
 */
import { processCfgItemsToItems } from "../common/items";
import { FamilyGodLevelConfig } from "../config/familyTables";
import { JiazuModel } from "./JiazuModel";
import { HALO } from "./params";
import { JiazuRSAwardAlertUI } from "./ui/JiazuRSAwardAlertUI";

const [SKILL_WIDTH, HALO_WIDTH, MOST, FULL, MIDDLE] = [142, 125, 5, 545, 320];

/** What the seat of the guild gives all members. */
export class JiazuRSAwardAlert extends JiazuRSAwardAlertUI {
  override onOpened(): void {
    super.onOpened();
    const level = JiazuModel.instance.selfFamilyInfo?.[16] ?? 0;
    const row = FamilyGodLevelConfig.instance.getConfigByLevel(level);
    const skills = row?.skill.map(([id]) => id) ?? [];
    // Without a row two halos of amount 0 stand in, so that list is not empty.
    const halos = processCfgItemsToItems(row?.expSkill ?? Array(2).fill([HALO, 0]));
    this.txt_jienum.text = `${level}`;
    this.list_jineng.array = skills;
    this.list_guanghuan.array = halos;
    for (const [list, count, width] of [
      [this.list_jineng, skills.length, SKILL_WIDTH],
      [this.list_guanghuan, halos.length, HALO_WIDTH],
    ] as const) {
      // Three skills take 3 * 142 = 426; from five entries on the width stays 545.
      list.width = count < MOST ? count * width : FULL;
      // The gap after the last entry is left out of the centring: 426 wide with a spaceX of 10
      // gives 320 - 208 = 112.
      list.x = MIDDLE - (list.width - list.spaceX) / 2;
    }
  }
}
