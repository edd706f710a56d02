/*
 * Draws two grids of cells for one pet, the current skills above and the rolled ones below, with
 * the grade and power of both and the difference between them. `setOpenParam` takes the record and
 * the locks from the skill window and passes each half to `fill`. Nothing can be changed here.
 */
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { DataCfg } from "../config/DataCfg";
import { PetCfg } from "../config/PetCfg";
import { CustomList } from "../widgets/CustomList";
import type { PetRecord } from "./messages";
import { PetSkillItem, type SkillCells } from "./PetSkillItem";
import { PetSkillCompareUI } from "./ui/PetSkillCompareUI";

const SIZE = 0.86;
const PER_LINE = 4;
const [OLD, NEW] = [194, 634] as const;

/** The skills that a pet has beside those that a re-roll has brought. */
export class PetSkillCompare extends PetSkillCompareUI {
  private readonly before = this.cells(OLD);
  private readonly after = this.cells(NEW);

  protected override initialize(): void {
    super.initialize();
    this.addChildren(this.before, this.after);
    this.powerOld.setShowBtnAtt(false);
    this.powerNew.setShowBtnAtt(false);
  }

  protected override setOpenParam(param: readonly [pet: PetRecord, locked: readonly number[]] | null): void {
    // Without a parameter or a row for the pet the dialog stays as it is.
    const row = param && DataCfg.getCfgById("pet", param[0][0]);
    if (!row) return;
    const [pet, locked] = param;
    const [, , , , , , skills, power, rolled, rolledPower] = pet;
    const gradeOf = (shown: readonly number[], worth: number): string =>
      shown.length > 0 ? PetCfg.GetGradeIcon(row.quality, worth) : "";
    this.iconGradeOld.skin = gradeOf(skills, power);
    this.iconGradeNew.skin = gradeOf(rolled, rolledPower);
    this.powerOld.setValue(power);
    this.powerNew.setValue(rolledPower);
    // The last flag is false for both grids, so `canSwitchlockState` refuses a change of lock;
    // both show the same locked cells.
    this.fill(this.before, [pet, false, false], skills, row.randSkillCount, locked);
    this.fill(this.after, [pet, true, false], rolled, row.randSkillCount, locked);
    const gain = rolledPower - power;
    // `Math.abs` drops the number's own sign, as the sign is written separately: 500 to 620 gives
    // (+120), 620 to 500 gives (-120), and equal powers show nothing.
    this.powerTxtAdd.text = gain === 0 ? "" : `(${gain > 0 ? "+" : "-"}${Math.abs(gain)})`;
    this.powerTxtAdd.color = gain > 0 ? COLOR_RED : COLOR_GREEN;
  }

  private cells(y: number): CustomList<number> {
    const list = CustomList.create<CustomList<number>>("v", 42, y, 628, 320, PetSkillItem, 10, PER_LINE);
    list.scale(SIZE, SIZE);
    return list;
  }

  private fill(
    list: CustomList<number>,
    cells: SkillCells,
    skills: readonly number[],
    count: number,
    locked: readonly number[],
  ): void {
    // The order is needed: cells read the pet during `setData`, which also unlocks them, so the
    // locks come last.
    list.setExternalData(cells);
    list.datas = Array.from({ length: count }, (_, cell) => skills[cell] ?? 0);
    for (const [i, item] of list.items.entries()) {
      if (item instanceof PetSkillItem) item.setLockState(locked.includes(i + 1));
    }
  }
}
