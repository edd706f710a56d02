/*
 * Draws one row of the resolving list and keeps its share of the choice in RuneModel's
 * resolveList. New data or a setCheck event makes the row choose itself by the filters, while a
 * tap turns the choice round and tells the window to add up again.
 */
import { GlobalData } from "../../base/GlobalData";
import { AttrUtil } from "../common/AttrUtil";
import { getColorById, getIconById, getNameById } from "../common/items";
import { RuneRefineCfg } from "../config/itemTables";
import type { ItemRecord } from "../player/messages";
import { RuneModel } from "./RuneModel";
import { essenceOf, isFiltered, isOnlyForResolving } from "./resolving";
import { RuneResolveItemUI } from "./ui/RuneResolveItemUI";

/** A rune that can be chosen to be broken down; the filters choose some beforehand. */
export class RuneResolveItem extends RuneResolveItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "setCheck", this, this.chooseByFilters);
  }

  override setData(record: ItemRecord | null): void {
    super.setData(record);
    if (!record) return;
    const [id, count] = record;
    const level = id % 10_000;
    this.iconImg.skin = getIconById(id, false);
    this.attTxt_0.text = getNameById(id) + (isOnlyForResolving(id) ? `×${count}` : ` ${level}级`);
    this.attTxt_0.color = getColorById(id);
    const attrs = RuneRefineCfg.instance.getCfgById(id)?.attrs ?? [];
    const texts = attrs.length > 0 ? attrs.map((attr) => AttrUtil.getResultByAttr(attr).join("：")) : ["仅用于分解"];
    this.attTxt_1.text = texts[0] ?? "";
    // A rune with a single attribute leaves this line blank, whereas one that is only for
    // resolving shows the essence of its whole stack.
    this.attTxt_2.text = texts[1] ?? (isOnlyForResolving(id) ? `精华：${essenceOf(id, count)}` : "");
    this.chooseByFilters();
  }

  override clickHandler(): void {
    super.clickHandler();
    this.choose(!this.selected);
    GlobalData.dispatcher.event("updateResolveItems");
  }

  /** Nothing is chosen when this begins. */
  private chooseByFilters(): void {
    // Cleared directly and not through choose(false): the window has already put in an empty map,
    // and subtracting from that would leave -1 for a row of one unit.
    this.selected = this.frameImg.visible = false;
    if (this.data && isFiltered(this.data[0], RuneModel.instance.rflags)) this.choose(true);
  }

  private choose(on: boolean): void {
    if (!this.data) return;
    const [, count, uid] = this.data;
    const { resolveList } = RuneModel.instance;
    this.selected = this.frameImg.visible = on;
    // Rows of one stack share a uid, so units are added up and not overwritten. With three rows of
    // one unit each, choosing two gives 2, and letting one go gives 1.
    resolveList.set(uid, (resolveList.get(uid) ?? 0) + (on ? count : -count));
  }
}
