/*
 * Shows one master in a window, with its current level beside the next, the condition for rising
 * and the button that asks for it. The kind given on opening picks an entry of `masters`, whose
 * functions supply the data, so the same window serves several growth systems. It redraws on
 * opening and when the chosen master's event arrives; a tap on the button only sends the request,
 * and the new level shows after that event.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil } from "../common/AttrUtil";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { creatEff } from "../common/creatEff";
import { masters } from "./masters";
import { StoneMasterUI } from "./ui/StoneMasterUI";

const LAST_LIGHT = 15;

type Row = { readonly attrs: readonly AttrPair[] } | null;

/** The master of a growth system: what its level gives and what the next one will. */
export class StoneMaster extends StoneMasterUI {
  private kind = 0;
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    this.light.pos(-2, -9);
    this.light.mouseEnabled = false;
    this.upGradeBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.upGradeBtn, "click", this, this.upGrade);
    // Two masters share INTENSIVE_UPDATE, so the Set keeps the window from listening to it twice.
    // The event's name is passed along because one handler serves them all.
    for (const event of new Set(masters.map((master) => master.event))) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.redraw, [event]);
    }
  }

  protected override setOpenParam(kind: number | null): void {
    this.kind = kind ?? 0;
    this.showView();
  }

  private get master() {
    // An unknown kind falls back to the first master.
    return masters[this.kind] ?? masters[0];
  }

  private redraw(event: string): void {
    // Listeners stand for the events of all masters, whichever is shown, so those of the others
    // are dropped here.
    if (event === this.master?.event) this.showView();
  }

  private showView(): void {
    const { master } = this;
    if (!master) return;
    const [level, canRise] = master.state();
    const next = master.rowAt(level + 1);
    this.titleTxt.text = master.title;
    this.introTxt_1.text = `${level}阶`;
    this.introTxt_2.text = `${level + 1}阶`;
    // Comes after the two level texts are written, because it blanks one of them at either end of
    // the scale. At level 3 with a fourth row they stay "3阶" and "4阶"; at level 0 the left one is
    // emptied, at the last level the right one.
    this.setAttr(level, master.rowAt(level), next);
    this.if0_act.visible = level === 0;
    const [value, needed] = master.progress(level);
    this.onceTxt.visible = next !== null;
    // With 24 of 30 levels the gem master reads "宝石总等级达到30级（24/30）".
    this.onceTxt.text = `${master.condition(needed)}（${value}/${needed}）`;
    this.onceTxt.color = canRise ? COLOR_GREEN : COLOR_RED;
    this.upGradeBtn.visible = next !== null;
    // Grey is more than a look: upGrade() reads it as the lock on the request, so it has to follow
    // canRise on each redraw.
    this.upGradeBtn.gray = !canRise;
    this.light.visible = canRise;
    if (canRise) this.light.play();
    else this.light.stop();
  }

  private setAttr(level: number, current: Row, next: Row): void {
    this.lastOnceTxt.visible = next === null;
    if (level === 0) this.introTxt_1.text = "";
    else if (!next) this.introTxt_2.text = "";
    this.setPerAttr(
      [this.atypeTxt_1, this.atypeTxt_2, this.atypeTxt_11, this.atypeTxt_12, this.atypeTxt_13],
      [this.attrTxt_1, this.attrTxt_2, this.attrTxt_11, this.attrTxt_12, this.attrTxt_13],
      current,
    );
    this.setPerAttr(
      [this.atypeTxt_3, this.atypeTxt_4, this.atypeTxt_31, this.atypeTxt_32, this.atypeTxt_33],
      [this.attrTxt_3, this.attrTxt_4, this.attrTxt_31, this.attrTxt_32, this.attrTxt_33],
      next,
    );
    const colour = level === 0 ? "#b8bfc9" : "#ffffff";
    this.attrTxt_1.color = this.attrTxt_2.color = colour;
  }

  /** Fills the lines with those attributes of a row that belong to the master, in its own order. */
  private setPerAttr(names: readonly Text[], values: readonly Text[], row: Row): void {
    // The master's own id list sets the order, and ids that the row lacks leave no gap: if the
    // first is missing, the second moves up to the first line. A null row gives no attributes and
    // so hides each line.
    const attrs = (this.master?.attrIds ?? []).flatMap((id) => {
      const attr = AttrUtil.getAttrByType(id, row?.attrs);
      return attr ? [attr] : [];
    });
    // The number of text fields is the limit; attributes beyond the five lines of a column are not
    // shown.
    for (const [i, nameTxt] of names.entries()) {
      const attr = attrs[i];
      const valueTxt = values[i];
      nameTxt.visible = !!attr;
      if (valueTxt) valueTxt.visible = !!attr;
      if (!attr) continue;
      const [name, value] = AttrUtil.getResultByAttr(attr);
      nameTxt.text = `${name}:`;
      if (valueTxt) valueTxt.text = ` +${value}`;
    }
  }

  private upGrade(): void {
    if (!this.upGradeBtn.gray) this.master?.rise();
  }
}
