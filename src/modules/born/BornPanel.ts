/*
 * Draws the player's rebirth level, the tasks towards the next one, the pill that shortens the way
 * and the button that advances. All of it is read from BornModel and BornCfg on every redraw; the
 * panel keeps no copy. Clicks send requests through BornCtrl or usePill, and the view changes only
 * once BORN_UPDATE comes back. BAG_UPDATE redraws the pill alone, and BORN_EFFECT plays the
 * celebration.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Image } from "../../engine/ui/Image";
import { CustomClip } from "../common/CustomClip";
import { getPropCountById } from "../common/costs";
import { creatEff } from "../common/creatEff";
import { getColorById, getIconById, getNameById } from "../common/items";
import { BornCfg } from "../config/BornCfg";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { BornCtrl } from "./BornCtrl";
import { BornModel } from "./BornModel";
import { CLAIMED, DONE, UNDER_WAY } from "./messages";
import { usePill } from "./pill";
import { BornViewUI } from "./ui/BornViewUI";

const [NEXT_STAGE, LADDER, ATTRIBUTES] = [420, 421, 510];
const ADVANCE_GUIDE = 41;
const NO_STAGE = "无阶段";
const LAST_FRAME = 11;
const STEPS = [1, 2, 3, 4] as const;

/** The player is reborn step by step: four tasks each, then a new stage of life. */
export class BornPanel extends BornViewUI {
  private readonly background = creatEff(null, "qlzzBackground", LAST_FRAME);
  private readonly rise = creatEff(null, "qlzzShengjie", LAST_FRAME);
  private readonly star = creatEff(null, "qlzzStar", LAST_FRAME);
  private changejob!: CustomClip;

  protected override initialize(): void {
    super.initialize();
    this.bg2.addChild(this.background);
    // As a child of the button, the effect is hidden along with it whatever its own visible flag
    // says.
    this.btn.addChild(this.rise.pos(-20, -18));
    this.changejob = CustomClip.createClip("changejob", this, false, false);
    this.changejob.pos(60, 80).visible = false;
    // The clip hides itself at its end, and celebrate shows it again and plays it from frame 0.
    this.changejob.on("complete", null, () => {
      this.changejob.visible = false;
    });
    for (const effect of [this.rise, this.star, this.changejob]) effect.mouseEnabled = false;
    // The mode is set once here, before updateView gives the rows their data, because setData
    // reads it.
    for (const row of this.rows) row.mode = false;
    this.regGuideSpr(ADVANCE_GUIDE, this.btn);
    // The row is looked up when the callback runs, so the dialog gets the attributes of the level
    // held at that moment.
    this.compPower.setAttCallBack(() =>
      WindowManager.instance.openDialog(ATTRIBUTES, ["转职属性", this.row?.attrs ?? [], null]),
    );
  }

  private get rows(): readonly (typeof this.item_0)[] {
    return [this.item_0, this.item_1, this.item_2, this.item_3];
  }

  private get row() {
    return BornCfg.instance.getCfgByLv(BornModel.instance.lv);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(this.btn, "click", this, this.btnHandler);
    this.addAutoListener(this.boxCost, "click", this, usePill);
    this.addAutoListener(this.sneakPeek, "click", this, () => windows.open(NEXT_STAGE));
    this.addAutoListener(this.ladder, "click", this, () => windows.open(LADDER));
    this.addAutoListener(dispatcher, "BORN_UPDATE", this, this.updateView);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.updatePill);
    this.addAutoListener(dispatcher, "BORN_EFFECT", this, this.celebrate);
  }

  override onOpened(): void {
    super.onOpened();
    this.inspeBtn.skin = `job_transition/img_juese_juese0${PlayerModel.instance.isFemale() ? 2 : 1}.png`;
    this.background.play();
    this.updateView();
  }

  private celebrate(): void {
    this.changejob.visible = true;
    this.changejob.play(0);
  }

  /**
   * The order of the checks decides the notice: states 0 and 1 together ask to finish the tasks, 1
   * and 2 together ask to claim the rewards. Only when neither 0 nor 1 is left does the request go
   * out.
   */
  private btnHandler(): void {
    const model = BornModel.instance;
    const states = model.ids.map((id) => model.getEraNode(id)?.[1]);
    const refuse = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);
    if (states.includes(UNDER_WAY)) refuse("请先完成所有转生任务");
    else if (states.includes(DONE)) refuse("请先领完所有转生任务奖励");
    else BornCtrl.instance.era();
  }

  private updateView(): void {
    const cfg = BornCfg.instance;
    const model = BornModel.instance;
    const { row } = this;
    const next = cfg.getCfgByLv(model.lv, 1);
    // A missing next row means the highest level, so exactly one of these two boxes is shown.
    this.hBoxEra.visible = next !== null;
    this.hBoxEraMaxLevel.visible = next === null;
    this.noText.visible = next !== null && model.lv === 0;
    this.progre.visible = model.lv > 0;
    this.levelName.text = realmOf(model.lv);
    this.compPower.setValue(row?.fight ?? 0);
    // An empty name also falls back to the default text, which the ?? operator would let through.
    this.curreText.text = this.curreTextMax.text = row?.name || NO_STAGE;
    this.nextText.text = next?.name || NO_STAGE;
    this.nextStage.visible = next !== null && next.realm !== row?.realm;
    this.nextStage.text = `(${next?.realm ?? ""})`;
    this.setLeveUI(model.formatLv(model.lv)[1]);
    // The highest level has no next step to work for, so the tasks of the row before it are shown.
    // BornItem draws those that the server no longer lists as claimed.
    const tasks = next ? model.ids : (cfg.getCfgByLv(model.lv, -1)?.tasks ?? []);
    // An empty list passes every, so a level without tasks can advance at once as long as a next
    // level exists.
    const isReady = next !== null && model.ids.every((id) => model.getEraNode(id)?.[1] === CLAIMED);
    for (const [i, item] of this.rows.entries()) {
      // The row first settles its own visibility from the data; the next line can then hide it but
      // never show an empty one. With two tasks, the third and fourth rows get null and stay
      // hidden.
      item.data = tasks[i] ?? null;
      item.visible &&= !isReady;
    }
    this.btn.visible = isReady;
    // A next level with a skin mark gets the other button picture and goes without the effect.
    const isPromotion = (next?.skinMark.length ?? 0) > 0;
    this.btn.skin = `job_transition/btn_zhuanzhi_${isPromotion ? "jinsheng" : "zhuanzhi"}.png`;
    this.rise.visible = isReady && !isPromotion;
    if (this.rise.visible) this.rise.play();
    this.updatePill();
  }

  /** What completes all tasks at once, where the level has it. */
  private updatePill(): void {
    // Runs on its own after a bag change, so it looks up the rows itself and takes nothing from
    // updateView.
    const { row } = this;
    const next = BornCfg.instance.getCfgByLv(BornModel.instance.lv, 1);
    const [pill] = row?.pill ?? [];
    this.boxCost.visible = this.imgNext.visible = pill !== undefined;
    if (!row || !pill) return;
    const [id, needed] = pill;
    const owned = getPropCountById(id);
    this.labDesc.text = next ? `${row.name}可直升${next.name}` : row.name;
    this.imgIcon.skin = getIconById(id);
    this.labCostName.text = getNameById(id);
    this.labCostName.color = getColorById(id);
    // With 1 owned and 2 needed this reads 1/2 in red; from 2 on it becomes the invitation to
    // click.
    this.labCount.text = owned >= needed ? "点击直接进阶" : `${owned}/${needed}`;
    this.labCount.color = owned >= needed ? "#ffd592" : "#f6554d";
    this.redImg.visible = next !== null && owned > 0;
  }

  /**
   * Each step shows a small mark ahead, a big one for now, or a finished one with the link behind
   * it. Step 3 gives sele1, pres1, sele2, pres2, big3 and sml4. Step 0 shows big1 as the place to
   * begin, but without the star.
   */
  private setLeveUI(step: number): void {
    const marks = this as unknown as Readonly<Record<string, Image>>;
    const show = (name: string, isShown: boolean): void => {
      // The marks are found by built names, and a missing one is skipped: the layout has only
      // three links, so pres4 does not exist.
      const mark = marks[name];
      if (mark) mark.visible = isShown;
    };
    for (const i of STEPS) {
      const isNow = step === i || (step === 0 && i === 1);
      show(`sml${i}`, step < i && !isNow);
      show(`big${i}`, isNow);
      show(`sele${i}`, step > i);
      show(`pres${i}`, step > i);
      if (step === i) marks[`big${i}`]?.addChild(this.star.pos(-28, -28));
    }
    this.star.visible = step > 0;
    if (step > 0) this.star.play();
  }
}

/** The realm that the stage belongs to. */
function realmOf(level: number): string {
  // leveNum gives the last stage of each realm, at the same index as its name. With ends 2 and 5,
  // level 304 is stage 3 and falls to index 1. Holes in the list are passed over, and a stage
  // beyond every end falls back to the first name.
  const { leveName, leveNum } = BornCfg.instance;
  const stage = Math.floor(level / 100);
  const at = level === 0 ? 0 : leveNum.findIndex((last) => last !== undefined && last >= stage);
  return leveName[Math.max(0, at)] ?? "";
}
