/*
 * Shows one attribute with its name and value, and the gain that one more level of a chosen
 * material would bring. setData fills in the name and value; the event named by refining.chosen
 * carries a material's type, from which the gain is worked out. A row whose id is POWER shows the
 * worth of the attributes together, with a label and colour of its own.
 */
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { AttrUtil } from "../common/AttrUtil";
import { COLOR_RED, COLOR_WHITE } from "../common/colours";
import { pownerNumToString } from "../common/numbers";
import { worthOf } from "../common/worth";
import { AttrItemCfg } from "../config/AttrItemCfg";
import { type Refining, rowOf } from "./refining";
import { RefineAttriItemUI } from "./ui/RefineAttriItemUI";

/** Stands for the power among the attributes. */
export const POWER = 0;

/** What refining gives of one attribute, and what the next level of the chosen material adds. */
export abstract class RefineAttriItem extends RefineAttriItemUI {
  protected abstract readonly refining: Refining;

  protected override initialize(): void {
    super.initialize();
    this.typeTxt.text = this.valueTxt.text = this.addTxt.text = "";
    this.addImg.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    // The event's name is read here, so refining must be set before the listeners are added.
    this.addAutoListener(GlobalData.dispatcher, this.refining.chosen, this, this.showGain);
  }

  override setData(attr: AttrPair | null): void {
    super.setData(attr);
    if (!attr) return;
    const [attrId] = attr;
    const colour = attrId === POWER ? COLOR_RED : COLOR_WHITE;
    for (const text of [this.typeTxt, this.valueTxt, this.addTxt]) text.color = colour;
    this.typeTxt.text = ` ${attrId === POWER ? "战力" : (AttrItemCfg.instance.getCfgById(attrId)?.name ?? "")}`;
    this.valueTxt.text = valueText(attr);
  }

  private showGain(type: number): void {
    if (!this.data) return;
    const gain = this.gainOf(type);
    this.addImg.visible = gain > 0;
    this.addTxt.text = gain > 0 ? valueText([this.data[0], gain]) : "";
  }

  /** A type at its highest level gives nothing more. */
  private gainOf(type: number): number {
    const row = rowOf(this.refining, type);
    // With a blessing of 10, a material at level 10 or above gains 0, and showGain then hides the
    // picture and empties the text.
    if (!row || !this.data || this.refining.levelOf(type) >= row.blessing) return 0;
    const [attrId] = this.data;
    // One level adds the row's values once, so the gain in power is the worth of the whole row.
    if (attrId === POWER) return worthOf(row.attrs);
    // The first positive entry with this id counts; without one the gain is 0.
    return row.attrs.find(([id, value]) => id === attrId && value > 0)?.[1] ?? 0;
  }
}

/** A value as it stands in lists of attributes. */
export const valueText = ([attrId, value]: AttrPair): string =>
  AttrItemCfg.instance.getCfgById(attrId)?.isShare === 1
    ? `${AttrUtil.formatFloatNum(value)}%`
    : pownerNumToString(Math.round(value));
