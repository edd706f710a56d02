/*
 * Runs the training dialog of one body: its star chart, the attributes before and after the next
 * step, the cost and the button. setOpenParam stores the type, and updateOneSoulInfo then redraws
 * everything from the model. A click on the button only sends a request; the chart moves on when
 * GOLD_BODY_UPDATE brings the new level. Stars, lines and the single spark are created once and
 * reused for whichever body is shown.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import { openLackPropAlert } from "../bag/BagUtil";
import { AttrUtil } from "../common/AttrUtil";
import { showAttrGroups } from "../common/attrGroups";
import { creatEff } from "../common/creatEff";
import { getIconById } from "../common/items";
import { GoldBodyRefineCfg } from "../config/GoldBodyRefineCfg";
import { WindowManager } from "../core/WindowManager";
import { STAR_GLOW } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { STARS, STEPS } from "./bodies";
import { bonusText } from "./bonusText";
import { barOf, joined, starPlaces } from "./constellation";
import { GoldBodyCtrl } from "./GoldBodyCtrl";
import { GoldBodyLine } from "./GoldBodyLine";
import { GoldBodyModel } from "./GoldBodyModel";
import { GoldBodyStar } from "./GoldBodyStar";
import { GoldBodyProgressUI } from "./ui/GoldBodyProgressUI";

type Row = ReturnType<GoldBodyModel["getAttrByIdAndLevel"]>;

/**
 * Window ids like this one must match the list in feature.ts.
 */
const ACTIVATIONS = 424;
const LAST_FRAME = 14;
const HALF_STAR = 35;

/** Lights the stars of a golden body one by one; ten steps are a stage. */
export class GoldBodyProgress extends GoldBodyProgressUI {
  /**
   * Places are centres while pos takes the corner, so half a star is taken off: the first star, at
   * (340, 170), is put at (305, 135). Index i holds star number i + 1.
   */
  private readonly stars = starPlaces.map(({ x, y }) => GoldBodyStar.create().pos(x - HALF_STAR, y - HALF_STAR));
  /**
   * Kept in the order of joined, since light pairs both by index. The bar from star 1 to star 9
   * starts at (340, 170), is 200 wide and is turned by 90 degrees.
   */
  private readonly lines = joined.map((pair) => {
    const { x, y, width, rotation } = barOf(pair);
    const line = GoldBodyLine.create().pos(x, y);
    line.width = width;
    line.rotation = rotation;
    return line;
  });
  private readonly spark = creatEff(null, "QlsxTips", LAST_FRAME);
  private type = 0;
  private starName = "";

  private get model(): GoldBodyModel {
    return GoldBodyModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    // Lines go in before the stars so that the stars are drawn over their ends.
    this.starBox.addChildren(...this.lines, ...this.stars);
    this.costImg.skin = getIconById(STAR_GLOW, true);
    this.spark.mouseEnabled = false;
    this.compPower.setAttCallBack(() => this.btnHandler());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.trainingBtn, "click", this, this.trainingHandler);
    for (const star of this.stars) this.addAutoListener(star, "click", this, this.starFun, [star]);
    for (const event of ["GOLD_BODY_UPDATE", "PLAYER_UPDATE_XINGMANG", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.updateOneSoulInfo);
    }
  }

  /**
   * The type has to be stored before the redraw, which reads it. Without a parameter the first
   * body is shown.
   */
  protected override setOpenParam(type: number | null): void {
    this.type = type ?? 0;
    this.updateOneSoulInfo();
  }

  override onClosed(type?: string): void {
    this.stopEff();
    super.onClosed(type);
  }

  /**
   * Redraws the whole dialog for the current type. The row of the present level gives the cost and
   * the left column of values, the row one level up gives the right column; at the top there is no
   * next row, and the cost and button make way for the closing text.
   */
  private updateOneSoulInfo(): void {
    const { model, type } = this;
    const level = model.getNowLvById(type);
    const now = model.getAttrByIdAndLevel(type, level);
    const isMax = model.isMaxById(type);
    const cost = now?.cost ?? 0;
    const canPay = PlayerModel.instance.xingmang >= cost;
    this.titleTxt.text = model.getNameById(type);
    this.stageTxt.text = `${Math.floor(level / STEPS)}重 ${level % STEPS}星`;
    this.bonusTxt.text = this.getTitle(level);
    this.compPower.setValue(model._refine[1]);
    this.setAttrs(now, isMax ? null : model.getAttrByIdAndLevel(type, level + 1));
    this.light(level, isMax);
    this.costBox.visible = this.trainingBtn.visible = !isMax;
    this.maxTxt.visible = isMax;
    this.costTxt.text = `${PlayerModel.instance.xingmang}/${cost}`;
    this.costTxt.color = canPay ? "#ffffff" : "#f6554d";
    // After nine steps of a stage all stars are lit, as at level 19, and the tenth step is the
    // breakthrough into the next stage.
    this.trainingBtn.label = level % STEPS === STARS.length ? "突破" : "修炼";
    this.redImg.visible = model.checkCanTrainingById(type);
  }

  /** The stars light in an order of the stage's own; the next one shows its name. */
  private light(level: number, isMax: boolean): void {
    // The order is a list of star numbers from 1. If it began 3, 1, 5 at level 12, two steps would
    // be done: stars 3 and 1 are lit and 5 is next.
    const order = GoldBodyRefineCfg.instance.singleSort(this.type, level);
    // At the top the rest of the division may be 0, which would show a dark chart, so all nine are
    // taken as done.
    const done = isMax ? STARS.length : level % STEPS;
    const lit = new Set(order.slice(0, done));
    const next = order[done];
    // Star numbers start at 1 and STARS at 0. With no next star the index is -1 and the name stays
    // empty.
    this.starName = STARS[(next ?? 0) - 1] ?? "";
    for (const [i, star] of this.stars.entries()) {
      const isNext = i + 1 === next;
      star.secondVsible = lit.has(i + 1);
      star.threeVsible = star.fourVsible = isNext;
      star.nameText = STARS[i] ?? "";
      if (isNext) this.playEff(star.x + HALF_STAR - 60, star.y + HALF_STAR - 60);
    }
    // After the ninth star there is nowhere to put the spark, so it must not stay where the last
    // redraw left it.
    if (next === undefined) this.stopEff();
    for (const [i, [from, to]] of joined.entries()) {
      const line = this.lines[i];
      if (line) line.setLight = lit.has(from) && lit.has(to);
    }
  }

  /**
   * Fills three rows with the name, the present value and the value after the next step. Both
   * levels are matched by position, not by attribute id, so their rows must list attributes in the
   * same order. At the top both columns show the present values.
   */
  private setAttrs(now: Row, next: Row): void {
    // The names are put together at run time and the cast hides them from the compiler, so they
    // must agree with the vars in GoldBodyProgressUI.
    const at = (name: string): Text => (this as unknown as Readonly<Record<string, Text>>)[name] as Text;
    const shown = (next ?? now)?.attrs ?? [];
    for (const i of [0, 1, 2]) {
      const attr = shown[i];
      const texts = [at(`attrName${i}`), at(`attrUpTxt${i}`), at(`attrUpTxt${i + 3}`)] as const;
      for (const text of texts) text.visible = attr !== undefined;
      if (!attr) continue;
      const [name, value] = AttrUtil.getResultByAttr(attr);
      const before = now?.attrs[i];
      texts[0].text = name;
      // An attribute that the present level lacks starts from +0.
      texts[1].text = `+${before ? AttrUtil.getResultByAttr(before)[1] : 0}`;
      texts[2].text = `+${value}`;
    }
  }

  /** The next stage that gives something of its own, and what. */
  private getTitle(level: number): string {
    // Takes the first match, so the table must run upwards. With entries at 9 and 19, level 12
    // finds 19, and floor(19 / 10) + 1 names stage 2.
    const next = [...(GoldBodyRefineCfg.instance.getLevelBuff(this.type) ?? [])].find(([at]) => at >= level);
    if (!next) return "";
    const [at, bonus] = next;
    return bonusText(Math.floor(at / STEPS) + 1, "重", bonus);
  }

  private trainingHandler(): void {
    const { type, model } = this;
    const cost = model.getAttrByIdAndLevel(type, model.getNowLvById(type))?.cost ?? 0;
    // Asks the model afresh with the same check that lights the red dot. Only the type is sent,
    // not the level or the cost.
    if (model.checkCanTrainingById(type)) GoldBodyCtrl.instance.refineSoul(type);
    else openLackPropAlert(STAR_GLOW, cost - PlayerModel.instance.xingmang);
  }

  /**
   * Compares the attributes of now with those at the start of the next stage. A body that isn't
   * open yet has none of its own to show.
   */
  private btnHandler(): void {
    const { type, model } = this;
    const level = Math.min(model.getNowLvById(type), GoldBodyRefineCfg.instance.getMaxLvByType(type) - 1);
    const now = model.checkOpenById(type) ? (model.getAttrByIdAndLevel(type, level)?.attrs ?? []) : [];
    // Level 23 looks up level 30 and shows 3/10 as progress. Past the end of the table there is no
    // row, and the second group is left out.
    const next = model.getAttrByIdAndLevel(type, Math.floor(level / STEPS) * STEPS + STEPS);
    showAttrGroups({
      title: "岁星属性",
      wheight: 634,
      datas: [
        { gname: "当前属性加成", posX: 60, datas: now },
        ...(next ? [{ gname: `下一重属性加成 ${level % STEPS}/10`, posX: 60, datas: next.attrs }] : []),
      ],
    });
  }

  private starFun(star: GoldBodyStar): void {
    const hasBonuses = GoldBodyRefineCfg.instance.getLevelBuff(this.type) !== undefined;
    // Only the star that is next reacts. When none is next, starName is empty and matches no star,
    // as all nine carry names.
    if (star.nameText === this.starName && hasBonuses) WindowManager.instance.openDialog(ACTIVATIONS, this.type);
  }

  private playEff(x: number, y: number): void {
    // Added on first use, after the lines and stars, so the spark lies above them. Later calls
    // only move it.
    if (!this.spark.parent) this.starBox.addChild(this.spark);
    this.spark.pos(x, y).visible = true;
    this.spark.play();
  }

  private stopEff(): void {
    this.spark.stop();
    this.spark.visible = false;
  }
}
