/*
 * Shows the four souls of a growth line and raises the chosen one. The number of a soul is at once
 * its place in icons, its key in the model and what is sent to the server. Selecting a soul only
 * stores that number and redraws; raising goes through the controller, and the success event plays
 * a spark and picks the next soul worth raising. Changes of the line, the bag or the player's
 * level redraw without moving the choice.
 */
import { GlobalData } from "../../base/GlobalData";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { showTotals } from "../growthDialogs/totals";
import type { BinghunItem } from "./BinghunItem";
import type { LineCtrl } from "./LineCtrl";
import { LineFace } from "./LineFace";
import { SOULS } from "./LineModel";
import { LineStage } from "./LineStage";
import { ImmortalFuhunViewUI } from "./ui/ImmortalFuhunViewUI";

const COLUMN_OF_ATTRS = 5;
const LAST_SPARK = 11;
const SPARK_OFFSET = -57;
const STAGE_SCALE = 0.55;

/** Raises the four souls of a growth line, as far as the player's level allows. */
export abstract class LineSoulPanel extends ImmortalFuhunViewUI {
  private readonly stage = LineStage.create();
  private readonly spark: CustomClip = creatEff(null, "activate", LAST_SPARK, 0, false);
  private icons: readonly BinghunItem[] = [];
  private face!: LineFace;
  private _currPitchHun = 0;

  protected abstract get ctrl(): LineCtrl;

  protected override initialize(): void {
    super.initialize();
    const { line } = this.ctrl.model;
    this.face = new LineFace(this, line, line.souls);
    // The place in this array is the soul's number, so soul 2 sits at binghun_4 and soul 3 at
    // binghun_3. Sorting the names would send clicks, levels and sparks to the wrong icons.
    this.icons = [this.binghun_1, this.binghun_2, this.binghun_4, this.binghun_3];
    for (const [kind, icon] of this.icons.entries()) icon.on("click", this, this.select, [kind]);
    this.stage.avatarScale = STAGE_SCALE;
    this.fuhunPanel.addChild(this.stage);
    // It lies over the icons as the last child, so it must not catch their clicks.
    this.spark.visible = this.spark.mouseEnabled = false;
    this.atkMsz.setShowBtnAtt(false);
    this.spark.on("complete", this, this.hideSpark);
    this.addChild(this.spark);
    // Reads the choice when the step is taken, not when the panel is built.
    this.step.take = () => this.ctrl.refineLev(this._currPitchHun);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.face.addListeners(this.redraw);
    this.addAutoListener(this.sumAttrBtn, "click", this, this.showTotals);
    this.addAutoListener(GlobalData.dispatcher, this.ctrl.model.line.events.soulRaised, this, this.celebrate);
  }

  override onOpened(): void {
    super.onOpened();
    this.stage.rest(this.ctrl.model);
    this._currPitchHun = 0;
    this.theOperational();
  }

  protected override onCloseed(): void {
    this.stage.still();
    // Closing may cut the spark short before its complete event, so it is hidden here as well.
    this.hideSpark();
    super.onCloseed();
  }

  /** Stays with a soul that can be raised, else goes on to the first one that can. */
  private theOperational(): void {
    const { model } = this.ctrl;
    const isReady = (kind: number): boolean => model.isSoulReady(kind);
    // With soul 1 chosen but not ready and 2 and 3 ready, this selects 2. When none is ready it
    // goes back to 0, even from another soul. The ?? keeps a found soul 0 as a real result.
    this.select(isReady(this._currPitchHun) ? this._currPitchHun : (SOULS.find(isReady) ?? 0));
  }

  private select(kind: number): void {
    this._currPitchHun = kind;
    this.redraw();
  }

  private redraw(): void {
    const { model } = this.ctrl;
    if (!model.hasInfo) return;
    const kind = this._currPitchHun;
    const level = model.soulLevel(kind);
    const row = model.cfg.getFuhunCfgByTypeAndLev(kind, level);
    const next = model.cfg.getFuhunCfgByTypeAndLev(kind, level + 1);
    // A soul at its last level has no next row and so does not count as capped. If the current row
    // needs level 80 and the player has 75, the soul is capped and the hint replaces the button.
    const isCapped = next !== null && model.isSoulCapped(kind);
    const name = model.line.soulNames[kind] ?? "";
    for (const [i, icon] of this.icons.entries()) icon.show(model, i, i === kind);
    this.stage.showLook(model, model.shownLook);
    this.atkMsz.setValue(model.otherValue.附魂战力);
    this.soulTxt.text = `${name} ${level}级`;
    this.attrLines.setRows(row, next, COLUMN_OF_ATTRS);
    this.step.setStep(next && model.soulCost(kind), "附魂");
    // Set after setStep so that this decides last; a capped soul still shows its cost but offers
    // no button.
    this.step.goBtn.visible = next !== null && !isCapped;
    this.refineConTxt.visible = isCapped;
    this.refineConTxt.text = `${name}附魂已达上限，主角达到${row?.needLevel ?? 0}级可突破上限。`;
  }

  /** At the soul that was raised, whichever is chosen by now. */
  private celebrate(): void {
    // refineType was stored when the request was sent, so a click made since then does not move
    // the spark.
    const icon = this.icons[this.ctrl.model.refineType];
    // The offset moves the spark up and left of the icon's origin: an icon at x 300 puts it at
    // 243.
    if (icon) this.spark.pos(icon.x + SPARK_OFFSET, icon.y + SPARK_OFFSET);
    this.spark.visible = true;
    this.spark.play(0);
    // Redraws through select, and may move on if the raised soul cannot rise again now.
    this.theOperational();
  }

  private hideSpark(): void {
    this.spark.stop();
    this.spark.visible = false;
  }

  private showTotals(): void {
    const { line, otherValue, attr, cfg } = this.ctrl.model;
    showTotals(line.soulTotals, otherValue.附魂战力, attr.附魂总属性, cfg.fuhunAttrIndices);
  }
}
