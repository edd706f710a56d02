/*
 * Draws one step of a talisman and decides between active, ready, not reached and for sale. The
 * record of the talisman decides, taken from the own model or from another player's list; without
 * one, the function and the born level do. The external data has to be set before the row, because
 * setData reads it. A click then acts on what setData has kept.
 */
import type { RowOf } from "../../../content/table";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import type { Text } from "../../engine/text/Text";
import type { AttrPair } from "../../utils/attr/attributes";
import { BornModel } from "../born/BornModel";
import { AttrUtil } from "../common/AttrUtil";
import { pownerNumToString } from "../common/numbers";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { FightTalismanCtrl } from "./FightTalismanCtrl";
import { FightTalismanModel } from "./FightTalismanModel";
import type { TalismanRecord } from "./messages";
import { FightTalismanItemUI } from "./ui/FightTalismanItemUI";

type Entry = RowOf<"fight_talisman">;

const ACTIVE = "common/img_common_yijihuo.png";
const NOT_REACHED = "common/img_common_weidacheng.png";
const [NAME_GAP, VALUE_GAP] = [24, 12];

/** One step of a talisman. */
export class FightTalismanItem extends FightTalismanItemUI {
  /** Shown for another player: there is nothing to activate. */
  _isOther = false;
  private others: readonly TalismanRecord[] = [];
  private entry: Entry | null = null;
  /**
   * Null while there is no record, which makes a click buy instead of activate.
   */
  private record: TalismanRecord | null = null;

  protected override initialize(): void {
    super.initialize();
    this.openBtn.on("click", this, this.goHandle);
  }

  /** The talismans of the other player. */
  override setExternalData(others: unknown): void {
    // Whatever isn't an array counts as the player's own view, and the other's records are
    // dropped.
    this._isOther = Array.isArray(others);
    this.others = this._isOther ? (others as readonly TalismanRecord[]) : [];
  }

  override setData(entry: Entry | null): void {
    super.setData(entry);
    this.entry = entry;
    if (!entry) return;
    const { bornLev, fight, attrs, funcId, rechargeId } = entry;
    const [stage, step] = BornModel.instance.formatLv(bornLev);
    this.valueTxt.text = bornLev === 0 ? "装配魂将可激活" : `${stage}转${step}阶可激活`;
    this.powerNum.value = pownerNumToString(fight);
    this.setAttr(attrs);
    this.record = this._isOther
      ? (this.others.find(([id]) => id === rechargeId) ?? null)
      : FightTalismanModel.instance.getState(rechargeId);
    // The branches below only switch things on, so what an earlier row has left visible must be
    // hidden first.
    this.stateImg.visible = this.openBtn.visible = this.imgRp.visible = false;
    if (this.record) {
      const [, active, reached] = this.record;
      // Tested before reached, which such a step would meet too. With active 3 and reached 5, a
      // step at 3 is active, one at 5 gets the button and the dot, and one at 6 isn't reached.
      if (active >= bornLev) this.showState(ACTIVE);
      else if (reached >= bornLev) this.openBtn.visible = this.imgRp.visible = true;
      else this.showState(NOT_REACHED);
    } else if (FuncOpenModel.instance.getFuncIsOpen(funcId)) {
      // Here the button leads to the purchase, so it comes without the dot.
      if (BornModel.instance.lv >= bornLev) this.openBtn.visible = true;
      else this.showState(NOT_REACHED);
    }
    // Stands last, as it takes back a button that the branches have shown.
    if (this._isOther || (!this.record && DeviceInfoManager.isIOSShenhe())) this.openBtn.visible = false;
  }

  private showState(skin: string): void {
    this.stateImg.skin = skin;
    this.stateImg.visible = true;
  }

  /**
   * Buys without a record. With one it activates only while active is below reached, so a click
   * with nothing left to activate sends nothing.
   */
  private goHandle(): void {
    if (!this.entry) return;
    if (!this.record) PlatParams.pay(this.entry.rechargeId);
    else if (this.record[1] < this.record[2]) FightTalismanCtrl.instance.activeTalisman(this.entry.rechargeId);
  }

  /**
   * Sets up to three attributes in one line, each behind the measured width of the one before.
   * Those of 0 or less are left out, and a fourth is dropped.
   */
  private setAttr(attrs: readonly AttrPair[]): void {
    const shown = attrs.filter(([, value]) => value > 0);
    const pairs: readonly (readonly [Text, Text])[] = [
      [this.name1, this.type1],
      [this.name2, this.type2],
      [this.name3, this.type3],
    ];
    // One gap to the left of the first name, so that it lands on its own x again: at 100, end is
    // 76 and 76 + 24 gives 100. Repeated calls don't shift the line.
    let end = this.name1.x - NAME_GAP;
    for (const [i, [name, value]] of pairs.entries()) {
      const attr = shown[i];
      // Pairs without an attribute are hidden, as the item may have shown more before.
      name.visible = value.visible = attr !== undefined;
      if (!attr) continue;
      const [label, amount] = AttrUtil.getResultByAttr(attr);
      name.text = label;
      value.text = `+${amount}`;
      name.x = end + NAME_GAP;
      // The width is that of the text just set. A name at 100 that is 60 wide puts the value at
      // 172; if that is 50 wide, the next name stands at 246.
      value.x = name.x + name.textWidth + VALUE_GAP;
      end = value.x + value.textWidth;
    }
  }
}
