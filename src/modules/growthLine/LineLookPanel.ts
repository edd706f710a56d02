/*
 * Joins the box of looks to a growth line: the box decides which look is chosen, while this panel
 * draws it on the stage and passes raising and wearing on to the controller. The box reads the
 * model directly and is refreshed when the line, the bag or the worn look changes. An item given
 * on opening is held until the panel is on the stage, then used once to pick the look.
 */
import { GlobalData } from "../../base/GlobalData";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { showTotals } from "../growthDialogs/totals";
import type { LineCtrl } from "./LineCtrl";
import { LineFace } from "./LineFace";
import { LineStage } from "./LineStage";
import { STAR_ROSE } from "./successPictures";
import { ImmortalHuanhuaViewUI } from "./ui/ImmortalHuanhuaViewUI";

/** The looks of a growth line. */
export abstract class LineLookPanel extends ImmortalHuanhuaViewUI {
  private readonly stage = LineStage.create();
  private face!: LineFace;
  /** The item whose look the next opening shows. */
  private _tiaoZhuanItemId = 0;

  protected abstract get ctrl(): LineCtrl;

  protected override initialize(): void {
    super.initialize();
    const { ctrl } = this;
    const { model } = ctrl;
    this.face = new LineFace(this, model.line, model.line.looks);
    this.huanhuaPanel.addChild(this.stage);
    // The box knows neither controller nor stage; it reaches them only through these callbacks,
    // each given the id of the look on the screen.
    this.box.serve({
      looks: model,
      redPoints: model.line.looks.redPoints,
      show: (showId) => this.stage.showLook(model, showId),
      raise: (showId) => ctrl.magicLev(showId),
      wear: (showId) => ctrl.changeMagic(showId),
      showTotals: () => this.showTotals(),
    });
  }

  protected override setOpenParam(itemId: number | null): void {
    this._tiaoZhuanItemId = itemId ?? 0;
    // An open panel turns to the item at once; otherwise the id waits for onOpened.
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { events } = this.ctrl.model.line;
    const { dispatcher } = GlobalData;
    this.face.addListeners(this.refresh);
    // Both events are optional for a line, so each is listened to only where it is defined.
    if (events.lookRaised) this.addAutoListener(dispatcher, events.lookRaised, this, this.celebrate);
    if (events.lookShown) this.addAutoListener(dispatcher, events.lookShown, this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.stage.rest(this.ctrl.model);
    this.choose();
  }

  protected override onCloseed(): void {
    this.stage.still();
    super.onCloseed();
  }

  private choose(): void {
    const itemId = this._tiaoZhuanItemId;
    // Cleared before use, so a later choice without an item falls back to a look that can be
    // raised.
    this._tiaoZhuanItemId = 0;
    this.box.choose(itemId);
  }

  private refresh(): void {
    this.box.refresh();
  }

  /** A first star has a dialog of its own. */
  private celebrate(): void {
    const { model } = this.ctrl;
    // With one star, popActivateAlert in the model shows the new look instead; from the second
    // star on this effect plays.
    if (model.starOf(model._huanhuaActId) > 1) SuccessEffectCtrl.instance.play(STAR_ROSE);
  }

  private showTotals(): void {
    const { line, otherValue, attr, cfg } = this.ctrl.model;
    showTotals(line.lookTotals, otherValue.幻化战力, attr.幻化总属性, cfg.huanhuaAttrIndices);
  }
}
