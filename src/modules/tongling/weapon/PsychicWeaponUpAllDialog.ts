import type { AttrPair } from "../../../utils/attr/attributes";
import { PsychicWeaponUpAllUI } from "../ui/PsychicWeaponUpAllUI";
import { showAttrLines } from "./attrLines";

/** The dialog without its attributes, and each line of them. */
const [AROUND, LINE] = [318, 41];

/** The power of an artefact, and every attribute that it gives at a level. */
export class PsychicWeaponUpAllDialog extends PsychicWeaponUpAllUI {
  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
  }

  protected override setOpenParam(
    param: readonly [attrs: readonly AttrPair[], power: number, level: number] | null,
  ): void {
    const [attrs, power, level] = param ?? [[], 0, 0];
    this.compPower.setValue(power);
    showAttrLines(this.attrBox, attrs, level);
    this.height = AROUND + LINE * Math.ceil(attrs.length / 2);
  }
}
