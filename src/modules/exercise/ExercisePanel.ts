/*
 * Shows the player's cultivation level, the day's points and reward, and the list of tasks.
 * ExerciseModel holds the values and its events drive the redraws: LILIAN_UPDATA for level and
 * day, LILIAN_UPDATA_TASK_LIST for the tasks, LILIAN_UPGRADE for a rise. The level picture is
 * separate from the rest: it follows browsed, which the arrows move without touching the player's
 * own level. Claims go out through ExerciseCrtl, and the panel changes only when news comes back.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Box } from "../../engine/ui/Box";
import { Image } from "../../engine/ui/Image";
import { creatEff } from "../common/creatEff";
import { BlendCfg } from "../config/BlendCfg";
import { ExerciseCfg } from "../config/ExerciseCfg";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { ItemRenderNoticeManager } from "../widgets/ItemRenderNoticeManager";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { showClaim } from "./claimButton";
import { ExerciseCrtl } from "./ExerciseCrtl";
import { ExerciseItem } from "./ExerciseItem";
import { ExerciseModel, FIRST_LEVEL, Value } from "./ExerciseModel";
import { State } from "./messages";
import { ExerciseViewUI } from "./ui/ExerciseViewUI";

const LAST_LIGHT = 15;
const BAR_WIDTH = 608;
const GAP = 4;
const DAMAGE_CUT = 42002;
const RISEN = 73;

type Pairs = readonly (readonly [itemId: number, count: number])[];

/**
 * A level is stage * 100 + grade, so 305 is stage 3, grade 5.
 */
const stageOf = (level: number): number => Math.floor(level / 100);

/** The player's cultivation: its levels, what today asks for it, and what that brings. */
export class ExercisePanel extends ExerciseViewUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private bar!: ProgressBarCtrl;
  /** The level whose picture is shown; the player may look one ahead. */
  private browsed = FIRST_LEVEL;

  protected override initialize(): void {
    super.initialize();
    this.bar = new ProgressBarCtrl(this.barImg, BAR_WIDTH, this.barTxt);
    this.list.itemRender = ExerciseItem;
    this.list.spaceY = GAP;
    this.light.pos(-5, -9).scale(0.7, 0.88);
    this.light.mouseEnabled = false;
    this.claimBtn.addChild(this.light);
    for (const slot of [this.levelItem1, this.levelItem2, this.dayItem1, this.dayItem2]) slot.nameVisible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "LILIAN_UPGRADE", this, this.celebrate);
    this.addAutoListener(dispatcher, "LILIAN_UPDATA", this, this.updataView);
    this.addAutoListener(dispatcher, "LILIAN_UPDATA_TASK_LIST", this, this.showTasks);
    this.addAutoListener(this.leftBtn, "click", this, this.browseBack);
    this.addAutoListener(this.rightBtn, "click", this, this.browseOn);
    this.addAutoListener(this.claimBtn, "click", this, () => ExerciseCrtl.instance.getLiLianDayAward());
  }

  override onOpened(): void {
    super.onOpened();
    this.light.play();
    this.updataView();
    this.showOwnLevel();
    // The events are heard only while the panel listens, so opening draws each section once from
    // what the model already holds.
    this.showTasks();
    this.list.scrollTo(0);
  }

  protected override onCloseed(): void {
    // Ends the row notices along with the panel, since showTasks holds back the list while one is
    // under way.
    ItemRenderNoticeManager.instance.stop();
    this.light.stop();
    super.onCloseed();
  }

  private get level(): number {
    // getOtherValue gives 0 before the first news, and 0 is no level, hence || and not ??.
    return ExerciseModel.instance.getOtherValue(Value.level) || FIRST_LEVEL;
  }

  // ---- the player's level

  private updataView(): void {
    const { level } = this;
    const cfg = ExerciseCfg.instance;
    const row = cfg.getZLLCfgByLev(level);
    if (!row) return;
    const next = cfg.getNextCfgByCurrLev(level);
    const points = ExerciseModel.instance.getOtherValue(Value.points);
    const cut = BlendCfg.instance.getIntParam(DAMAGE_CUT)?.[0] ?? 0;
    this.headNum.text = `${row.attack}`;
    this.showBalls(cfg.getChongByJie(stageOf(level)), level % 100);
    // The configured value is a fraction: 0.15 reads as 15%.
    this.ruleTxt.text = `道行抵御：高重数道行玩家受到低重数的伤害减免${Math.round(cut * 100)}%`;
    this.attrTxt1.text = `${row.hp}`;
    this.attrTxt2.text = `${row.defence}`;
    this.riseTxt1.text = next ? `${next.hp - row.hp}` : "";
    this.riseTxt2.text = next ? `${next.defence - row.defence}` : "";
    this.upImg1.visible = this.upImg2.visible = next !== undefined;
    this.rewardTitle.text = next ? "提升奖励" : "已满重";
    this.bar.moleculeTxt = points;
    // The bar is capped at full while moleculeTxt gets the real number: 120 points of 100 fill it
    // exactly.
    this.bar.setProgress(Math.min(points, row.points), row.points);
    show([this.levelItem1, this.levelItem2], row.rewards);
    this.showDay();
  }

  /**
   * Shows the one box whose ball count equals the number of grades in the stage and lights its
   * first balls. At level 103 in a stage of 5 grades, balls5 has 3 lit and 2 unlit. For a count
   * other than 5, 8 or 10 no box is shown.
   */
  private showBalls(grades: number, lit: number): void {
    const sets = new Map<number, Box>([
      [5, this.balls5],
      [8, this.balls8],
      [10, this.balls10],
    ]);
    for (const [count, box] of sets) {
      box.visible = count === grades;
      for (let i = 0; i < count; i++) {
        const ball = box.getChildAt(i);
        if (ball instanceof Image) ball.skin = `exercise/zs_lilian_${i < lit ? 1 : 2}.png`;
      }
    }
  }

  private showDay(): void {
    const model = ExerciseModel.instance;
    const cfg = ExerciseCfg.instance;
    const [step, state] = [model.getOtherValue(Value.dayStep), model.getOtherValue(Value.dayState)];
    const era = PlayerModel.instance.eraLevel;
    const day = cfg.getLLDayCfgByEraLevAndLev(era, step);
    // An era without a row of its own uses the highest configured one.
    const last = cfg.getLLDayCfgByEraLev(era) ?? cfg.getMaxLLDayCfg();
    // Points beyond the last step's need aren't counted in the display.
    const today = Math.min(model.getOtherValue(Value.pointsToday), last?.need ?? 0);
    // The day is over only when the final step itself is claimed; a claimed earlier step doesn't
    // end it.
    const isOver = state === State.claimed && step === last?.grade;
    this.dayTxt.text = isOver ? "今日累计道行已达上限" : "今日累计道行:";
    this.ratioTxt.text = isOver ? "" : `${today}/${day?.need ?? 0}`;
    show([this.dayItem1, this.dayItem2], day?.rewards ?? []);
    // With a need of 50, 30 points give notReached and 50 give claim, unless the day is over.
    showClaim(this.claimBtn, isOver ? "claimed" : today < (day?.need ?? 0) ? "notReached" : "claim");
    this.light.visible = state === State.done;
  }

  /** The rewards are those of the level that the player has just left. */
  private celebrate(): void {
    // saveData sends LILIAN_UPGRADE before LILIAN_UPDATA, so the slots still hold the old level's
    // rewards here. In the other order updataView would already have replaced them. The level
    // value itself is stored before both events, so showOwnLevel moves to the new level.
    const rewards = [this.levelItem1.itemData, this.levelItem2.itemData];
    WindowManager.instance.openDialog(RISEN, rewards);
    this.showOwnLevel();
  }

  // ---- browsing

  private showOwnLevel(): void {
    this.browse(this.level);
    this.rightBtn.disabled = false;
  }

  private browse(level: number): void {
    this.browsed = level;
    this.stageImg.skin = `assets/icon/ui/lilian/${stageOf(level)}.png`;
    // Only the last digit is set: 307 gives 7 and 310 gives 0.
    this.gradeNum.value = `${(level % 100) % 10}`;
    this.leftBtn.visible = level > FIRST_LEVEL;
    this.rightBtn.visible = level !== ExerciseCfg.instance.maxLLJie;
  }

  private browseOn(): void {
    const next = ExerciseCfg.instance.getNextCfgByCurrLev(this.browsed);
    if (!next) return;
    this.browse(next.id);
    // Allows one step past the player's level: at 103 the player can open 104, where the button is
    // disabled. Going back enables it again.
    this.rightBtn.disabled = next.id > this.level;
  }

  private browseBack(): void {
    const before = ExerciseCfg.instance.getBeforeCfgByCurrLev(this.browsed);
    if (!before) return;
    this.browse(before.id);
    this.rightBtn.disabled = false;
  }

  // ---- tasks

  /** A row whose reward has come goes out and returns. */
  private showTasks(): void {
    // While a row notice is running the list keeps its old data. The event name passed along is
    // the one that leads back to this method.
    if (ItemRenderNoticeManager.instance.holds(this.list.items, "LILIAN_UPDATA_TASK_LIST")) return;
    this.list.datas = ExerciseModel.instance.tasks;
  }
}

function show(slots: readonly { data: ItemRecord | null }[], rewards: Pairs): void {
  for (const [i, slot] of slots.entries()) {
    const reward = rewards[i];
    // Slots beyond the rewards are emptied, so nothing remains from an earlier level or step.
    slot.data = reward ? [reward[0], reward[1], 0, null] : null;
  }
}
