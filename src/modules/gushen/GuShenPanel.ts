/*
 * Shows the gods as a row of buttons and, for the chosen one, its skill, its progress and its
 * sorted tasks. `setItem` is the centre: it takes over a grade with its state, from which the
 * button, its light and its dot follow. Messages from the server reach the panel as GUSHEN once
 * GuShenModel is updated, and `_updateView` then draws the same grade again. Activating a god just
 * sends a request through GushenCtrl; the button keeps its look until a new state arrives. The
 * dots of the two neighbouring tabs come from MagicArtModel instead.
 */
import { GlobalData } from "../../base/GlobalData";
import { creatEff } from "../common/creatEff";
import { GuShenCfg, GuShenTaskCfg } from "../config/godTables";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { MagicArtModel } from "../magicArt/MagicArtModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CustomList } from "../widgets/CustomList";
import { GRADES, GuShenModel, gradeRedPoint } from "./GuShenModel";
import { GushenCtrl } from "./GushenCtrl";
import { GushenItem } from "./GushenItem";
import { DONE, READY, WAITS } from "./messages";
import { GushenViewUI } from "./ui/GushenViewUI";

type Task = ReturnType<GuShenTaskCfg["getCfgBytype"]>[number];

const SECRET_ARTS = 43;
const LAST_LIGHT = 15;
const [CHOSEN, PLAIN] = ["skill_type/img_jmcc_jnxz.png", "skill_type/img_jmcc_jn.png"];
const [ENOUGH, SHORT] = ["#2be45e", "#ff554d"];
/** Keys of arts are shorter than those of sciences. */
const ART_KEY = 4;

/** Five ancient gods: their tasks, and the skill that each grants. */
export class GuShenPanel extends GushenViewUI {
  private readonly list = CustomList.create("v", 0, 0, 665, 560, GushenItem, 10) as CustomList<Task>;
  private readonly btnLight = creatEff(null, "btnLight", LAST_LIGHT);
  private currSelectIndex = 1;
  /**
   * A copy of the chosen god's state, taken by `setItem`; the button and its handler rely on it
   * instead of asking the model again.
   */
  private getState = WAITS;

  private get model(): GuShenModel {
    return GuShenModel.instance;
  }

  /**
   * Pairs each grade with the widget of that name, so "iconImg" yields `iconImg1` to `iconImg5`.
   * The type admits only families that the layout declares for all five grades.
   */
  private each<Name extends "gushenBtn" | "titleText" | "iconImg" | "suoImg" | "ylqImg" | "dotImg">(name: Name) {
    return GRADES.map((grade) => [grade, this[`${name}${grade}`]] as const);
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.itemPanel.addChild(this.list);
    this.secretText.style.fontSize = 22;
    this.secretText.style.leading = 6;
    this.secretText.color = "#b8bfc9";
    this.btnLight.pos(-25, -17).scale(1.16, 1.1);
    // The light lies over the button and is larger than it needs to be for a tap, so it must not
    // take the clicks meant for the button.
    this.btnLight.mouseEnabled = false;
    this.sureBtn.addChild(this.btnLight);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const [grade, button] of this.each("gushenBtn"))
      this.addAutoListener(button, "click", this, this.setItem, [grade]);
    this.addAutoListener(this.sureBtn, "click", this, this.sureBtnHandler);
    this.addAutoListener(dispatcher, "GUSHEN", this, this._updateView);
    this.addAutoListener(dispatcher, "SKILL_UPDATE", this, this.showRed);
    // The position in the array is the page to open: `btn0` asks for page 0 and `btn1` for page 1.
    for (const [page, button] of [this.btn0, this.btn1].entries()) {
      this.addAutoListener(button, "click", this, () => WindowManager.instance.open(SECRET_ARTS, [page]));
    }
    for (const [grade, dot] of this.each("dotImg")) this.addAutoRegisteRedPoint(dot, [gradeRedPoint(grade)]);
    this.addAutoRegisteRedPoint(this.gushenRP, ["guShenRP"]);
    this.shuaxinUI();
  }

  override onOpened(): void {
    super.onOpened();
    // `firstShown` has to run before anything is drawn, since `_updateView` only repeats the grade
    // that is chosen already.
    this.setItem(this.firstShown());
    this._updateView();
    this.btnLight.play();
    this.showRed();
  }

  protected override onCloseed(): void {
    this.btnLight.stop();
    super.onCloseed();
  }

  /** What is lit comes first; whoever is done with a god goes on with the next one. */
  private firstShown(): number {
    // For example, with no light, grade 1 awake and chosen, and work left at grade 2, this gives
    // 2. When `_index` is 0, the `||` falls back to the present choice, as 0 is no grade.
    const { currSelectIndex, model } = this;
    const lit = GRADES.find((grade) => RedPointCtrl.instance.getRPProperty(gradeRedPoint(grade)));
    return lit ?? ((model.checkPage(currSelectIndex) && model._index) || currSelectIndex);
  }

  private _updateView(): void {
    this.setItem(this.currSelectIndex);
    this.shuaxinUI();
  }

  // ---- the gods

  private shuaxinUI(): void {
    for (const [grade, title] of this.each("titleText"))
      title.text = GuShenCfg.instance.getCfgBytype(grade)?.title ?? "";
    for (const [grade, icon] of this.each("iconImg"))
      icon.skin = iconOf(GuShenCfg.instance.getCfgBytype(grade)?.skill ?? 0);
    for (const [grade, lock] of this.each("suoImg")) {
      // A grade is locked as long as the server sends no node for it; its icon turns grey along
      // with the lock.
      lock.visible = this.model.getNode(grade) === null;
      this[`iconImg${grade}`].gray = lock.visible;
    }
  }

  private setItem(grade: number): void {
    // Runs before the early return, so the marks of all grades are refreshed even when the wanted
    // god is still closed.
    for (const [each, mark] of this.each("ylqImg")) mark.visible = this.model.checkPage(each);
    const node = this.model.getNode(grade);
    const row = GuShenCfg.instance.getCfgBytype(grade);
    // A closed god only gives its notice. Choice, list and button stay with the previous one, so
    // the button never acts for a god that isn't shown.
    if (!node) {
      if (row) SystemNoticeManager.instance.addNotice(row.closed, true);
      return;
    }
    const [, , state, , progress, target] = node;
    this.getState = state;
    // Must be set before the sorting below, because `sortFunc` looks up the task states of
    // `currSelectIndex`.
    this.currSelectIndex = grade;
    for (const [each, button] of this.each("gushenBtn")) button.skin = each === grade ? CHOSEN : PLAIN;
    this.list.datas = GuShenTaskCfg.instance.getCfgBytype(grade).sort((a, b) => this.sortFunc(a, b));
    const skill = SkillCfg.instance.getCfgById(row?.skill ?? 0);
    this.secretText.innerHTML = skill?.des ?? "";
    this.secretItemText.text = skill?.name ?? "";
    this.secretImg.skin = iconOf(row?.skill ?? 0);
    // Progress may run past the target, so it is capped: 5 of 3 reads (3/3).
    this.scheduleText.text = `(${Math.min(progress, target)}/${target})`;
    this.scheduleText.color = progress >= target ? ENOUGH : SHORT;
    this.updateBtnState();
  }

  /** Rewards first, then what is under way, at last what has been paid. */
  private sortFunc(a: Task, b: Task): number {
    const tasks = new Map(this.model.getNode(this.currSelectIndex)?.[3].map(([id, state]) => [id, state]));
    // The array is indexed by state: under way gives 1, done 0 and paid 2. States 2, 0, 1 for
    // tasks 1, 2, 3 thus give the order 3, 2, 1. A task the server hasn't named counts as under
    // way, and equal ranks go by id.
    const rank = ({ id }: Task): number => [1, 0, 2][tasks.get(id) ?? WAITS] ?? DONE;
    return rank(a) - rank(b) || a.id - b.id;
  }

  private updateBtnState(): void {
    const isReady = this.getState === READY;
    this.sureBtn.label = this.getState === WAITS ? "激活" : "可激活";
    // Relies on the order of the states: asleep and ready are at most READY, and only an awake god
    // shows the stamp in place of the button.
    this.sureBtn.visible = this.getState <= READY;
    this.receivedImg.visible = !this.sureBtn.visible;
    this.btnLight.visible = this.rpImg.visible = isReady;
  }

  private sureBtnHandler(): void {
    if (this.getState === READY) GushenCtrl.instance.getGushenActiveReward([this.currSelectIndex]);
    else if (this.getState === WAITS) SystemNoticeManager.instance.addNotice("未达到条件！", true);
  }

  // ---- the other pages

  private showRed(): void {
    // Sorts the lit keys by length alone: four characters belong to the first tab, any other
    // length to the second.
    const lit = Object.entries(MagicArtModel.instance.redArry).filter(([, isOn]) => isOn);
    this.red1.visible = lit.some(([key]) => key.length === ART_KEY);
    this.red2.visible = lit.some(([key]) => key.length !== ART_KEY);
  }
}

/**
 * Stands below the class as a `const`, which works because it is only called from methods, after
 * the module has been evaluated.
 */
const iconOf = (skillId: number): string => `resources/icon/skill/${SkillCfg.instance.getCfgById(skillId)?.icon}.png`;
