/*
 * Offers the bag pieces that fit one pit, in a small box placed next to it. Opening records the
 * pit in ComposeModel, and whatever fills or empties that pit later relies on this number. Any
 * ADD_EQUIP event closes the box, as does a press outside it.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Node } from "../../engine/display/Node";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import type { ComposeRow } from "../config/ComposeCfg";
import { ComposeModel } from "./ComposeModel";
import { ComposeAddAlertUI } from "./ui/ComposeAddAlertUI";

/** Pits that have the list on their right. */
const ON_THE_RIGHT = [0, 2, 3];
const [LEFT_X, RIGHT_X, Y] = [24, 366, 300];
const [HEIGHT, HEIGHT_WITH_BUTTON] = [325, 401];

/** The pieces for a pit, beside it. */
export class ComposeAddAlert extends ComposeAddAlertUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.tipsText.style, { align: "center", fontSize: 20, wordWrap: true, leading: 6 });
    this.deleteBtn.on("click", this, this.unloadHandler);
    this.awayBtn.on("click", this, this.hide);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ADD_EQUIP", this, this.hide);
    this.addAutoListener(Stage.instance, "mousedown", this, this.stageClickHandler);
  }

  protected override setOpenParam([pit, row]: readonly [pit: number, row: ComposeRow]): void {
    // Pit 2 puts the box at x 366, pit 1 at x 24; y is 300 for both.
    this.pos(ON_THE_RIGHT.includes(pit) ? RIGHT_X : LEFT_X, Y);
    ComposeModel.instance.currEquipPic = pit;
    this.updataBagValue(row);
    this.visible = true;
  }

  /**
   * The box grows from 325 to 401 to hold the button, and the background follows if there is one.
   */
  set showDelBtn(isShown: boolean) {
    this.deleteBtn.visible = isShown;
    this.height = isShown ? HEIGHT_WITH_BUTTON : HEIGHT;
    if (this.bgImg) this.bgImg.height = this.height;
  }

  private updataBagValue(row: ComposeRow): void {
    // Called without a kind, getEquip leaves out records that already lie in a pit, so the same
    // record is not offered twice.
    const pieces = ComposeModel.instance.getEquip(row);
    this.list.array = pieces;
    this.tips.visible = pieces.length === 0;
    this.tipsText.innerHTML = `<span style="color:#fdfdff">背包中缺少</span><span style="color:#c96300">${row.puts}</span>`;
  }

  private unloadHandler(): void {
    const model = ComposeModel.instance;
    // The pit is emptied before the event, because listeners read the model when they redraw. The
    // same event closes this box.
    model.currEquipId[model.currEquipPic] = null;
    GlobalData.dispatcher.event("ADD_EQUIP");
  }

  private hide(): void {
    this.visible = false;
  }

  private stageClickHandler({ target }: PointerInfo): void {
    // This reacts to the press, whereas pits open the box on click, so tapping another pit closes
    // it first and then opens it there.
    if (!this.contains(target as Node)) this.hide();
  }
}
