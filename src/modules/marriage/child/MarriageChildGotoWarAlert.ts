/*
 * Lists the children at home for one battle place and sends the chosen one there, or takes out the
 * one who stands there. The place arrives through setOpenParam, which fills the list; selecting a
 * card then repaints the details, and the button acts on the selected card. Who stands where is
 * read from the model each time, so a MARRIAGE_UPDATE is enough to bring the window up to date.
 */
import { GlobalData } from "../../../base/GlobalData";
import { getIconGradeByQuality } from "../../common/qualityPictures";
import { MarriageChildStarCfg } from "../../config/MarriageChildStarCfg";
import { CardListRender } from "../../ride/skin/CardListRender";
import { CustomList } from "../../widgets/CustomList";
import { MarriageCtrl } from "../MarriageCtrl";
import { MarriageModel } from "../MarriageModel";
import { childCards } from "./childCards";
import { MarriageChildGotoWarAlertUI } from "./ui/MarriageChildGotoWarAlertUI";

const NOBODY = 0;

/** Chooses who takes a place in battle; opened with the place, from 1. */
export class MarriageChildGotoWarAlert extends MarriageChildGotoWarAlertUI {
  private readonly list = CustomList.create<CustomList<number>>("h", 0, 0, 596, 205, CardListRender, 3);
  private slot = 1;

  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
    this.itemPane.addChild(this.list);
    this.list.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_UPDATE", this, this.redraw);
    this.addAutoListener(this.list, "select", this, this.showChild);
    this.addAutoListener(this.btnWar, "click", this, this.send);
  }

  protected override setOpenParam(slot: number | null): void {
    this.slot = slot ?? 1;
    this.redraw();
  }

  /**
   * The child in this place, or 0 when the place is empty or has no record.
   */
  private get standing(): number {
    return MarriageModel.instance.Child_Gotowar_get(this.slot)?.[2] ?? NOBODY;
  }

  /** Who stands there comes first, then who is free; the stronger before the weaker. */
  private redraw(): void {
    const model = MarriageModel.instance;
    // Holds the children of all four places, this one included; placeOf must therefore test for
    // standing first.
    const elsewhere = new Set([1, 2, 3, 4].map((slot) => model.Child_Gotowar_get(slot)?.[2] ?? NOBODY));
    // With child A here, B in another place and C free, the ranks are 0, 2 and 1, so the order is
    // A, C, B.
    const placeOf = (id: number): number => (id === this.standing ? 0 : elsewhere.has(id) ? 2 : 1);
    const owned = MarriageChildStarCfg.instance.getIds().filter((id) => model.Child_getById(id));
    owned.sort((a, b) => placeOf(a) - placeOf(b) || this.powerOf(b) - this.powerOf(a));
    this.list.setExternalData(childCards());
    this.list.datas = owned;
    // Each redraw goes back to the first card; -1 stands for an empty list.
    this.list.selectedIndex = owned.length > 0 ? 0 : -1;
    // Another child may now be at index 0, so the details are painted here as well as on a select
    // event.
    this.showChild();
  }

  private powerOf(childId: number): number {
    const star = MarriageModel.instance.Child_getById(childId)?.[1] ?? 0;
    // No star or no matching row counts as power 0, which keeps the sort working on numbers.
    return MarriageChildStarCfg.instance.getCfgById(childId, star)?.fight ?? 0;
  }

  private showChild(): void {
    const childId = this.list.selectedData ?? NOBODY;
    const look = childId > 0 ? MarriageModel.instance.Child_getExterior(childId) : null;
    this.btnWar.visible = look !== null;
    // Without a look the button is already hidden, and the remaining fields keep what they had.
    if (!look) return;
    this.modelImg.skin = `resources/icon/marriage/child_${childId}.png`;
    this.gradeImg.skin = getIconGradeByQuality(look.quality);
    this.nameTxt.text = look.name;
    this.compPower.setValue(this.powerOf(childId));
    this.btnWar.label = childId === this.standing ? "休息" : "上阵";
  }

  private send(): void {
    const childId = this.list.selectedData ?? NOBODY;
    // Sending 0 empties the place, so the same button serves for both ways.
    MarriageCtrl.instance.sendChildToWar(this.slot, childId === this.standing ? NOBODY : childId);
    this.close();
  }
}
