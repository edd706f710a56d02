/*
 * Draws the main panel of a pass: level and progress, a scrolling row of level columns, the grand
 * prize with its model, and one column for the next milestone. PassTokenModel holds the data, and
 * the panel reads it afresh through two getters. Opening asks the server for the pass and draws
 * what is already known; the update event of the pass then runs the full redraw. A timer running
 * once a second renews the time text and follows the scroll position, so that the milestone column
 * keeps ahead of the list.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getRarityByQuality } from "../common/qualityPictures";
import { timeStampToDayHourMin } from "../common/timeFormats";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { ItemMaterialCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { faces, type PassFace } from "../pass_token/faces";
import type { PassLevel } from "../pass_token/messages";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { MarriageTokenRewardItem } from "./MarriageTokenRewardItem";
import { MarriageTokenRewardUI } from "./ui/MarriageTokenRewardUI";

type LevelRow = RowOf<"pass_level">;

/** The level of the grand prize; until it is reached nobody is shown what lies beyond. */
const StepLevel = 80;
/**
 * A column and its gap take 129 pixels, the unit of all scroll sums below. The width repeats WIDTH
 * of MarriageTokenRewardItemUI and has to change with it.
 */
const [itemWidth, GAP] = [126, 3];
const MILESTONE = 5;
/**
 * The full width of blessImg in the layout, which stands for a filled bar.
 */
const BAR = 370;
const SECOND = 1000;
const MODEL_SCALE = 0.8;

/** The couples' pass: how far the player has come this month, and what waits on the way. */
export class MarriageTokenReward extends MarriageTokenRewardUI {
  /** The twin of the couples' pass has its own. */
  protected readonly face: PassFace = faces.marriage;
  private readonly list = CustomList.create<CustomList<LevelRow>>("h", 0, 0, 0, 0, MarriageTokenRewardItem, GAP);
  private readonly avatar = AvatarClip.create(1024, 1024, 1024);
  private bar!: ProgressBarCtrl;
  /** Only grows: the list scrolls when the player has risen. */
  private shownLevel = 0;
  /**
   * No milestone is negative, so the first pass of the timer handler always counts as a change.
   */
  private shownMilestone = -1;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.bar = ProgressBarCtrl.createProgressBar(this.blessImg, BAR, this.txtProgress);
    this.list.size(this.boxList.width, this.boxList.height);
    this.list.fadeInTween = false;
    this.boxList.addChild(this.list);
    this.avatar.avatarScale = MODEL_SCALE;
    this.avatar.pos(300, 510);
    this.conAvatar.addChild(this.avatar);
    const { style } = this.htmlGiftDesc;
    Object.assign(style, { fontSize: 24, leading: 10, color: "#ffffff" });
    const { pass, ground } = this.face;
    this.titleTxt.text = pass.name;
    this.bgImg.skin = ground;
    this.addAutoRegisteRedPoint(this.RPReward, [`${pass.prefix}RewardRP`]);
    this.addAutoRegisteRedPoint(this.RPTask, [`${pass.prefix}TaskRP`]);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { pass, windows, rules } = this.face;
    // Purchase and activation go through the allow check of the face; preview, tasks and help open
    // without it.
    const openAsOwner = (id: number): void => this.face.allow(() => WindowManager.instance.open(id));
    this.addAutoListener(GlobalData.dispatcher, pass.update, this, this.updata);
    this.addAutoListener(this.btnView, "click", this, () => WindowManager.instance.open(windows.preview));
    this.addAutoListener(this.btnTask, "click", this, () => WindowManager.instance.open(windows.tasks));
    this.addAutoListener(this.btnHelp, "click", this, () => ruleHelp(rules));
    this.addAutoListener(this.btnBuy, "click", this, openAsOwner, [windows.purchase]);
    this.addAutoListener(this.btnAdd, "click", this, openAsOwner, [windows.purchase]);
    this.addAutoListener(this.btnActive, "click", this, openAsOwner, [windows.activation]);
  }

  override onOpened(): void {
    super.onOpened();
    PassTokenCtrl.instance.ReqMonthPassData(this.face.pass.id);
    this.timerLoop(SECOND, this, this.timeHandler);
    this.updata();
    this.timeHandler();
  }

  protected override onCloseed(): void {
    this.clearTimer(this, this.timeHandler);
    super.onCloseed();
  }

  private get pass(): PassLevel | null {
    return PassTokenModel.instance.levelDataOf(this.face.pass.id);
  }

  private get rows(): readonly LevelRow[] {
    return PassTokenModel.instance.levelRowsOf(this.face.pass.id);
  }

  /**
   * Runs on opening and on each update of the pass. Without pass data it leaves the panel as it
   * is. Activation state and grand prize are set before the row of the present level is needed, so
   * they stay right even if the table has no such row.
   */
  private updata(): void {
    const { pass } = this;
    if (!pass) return;
    const [, level, exp, isActivated] = pass;
    const hasRisen = this.shownLevel < level;
    this.shownLevel = Math.max(this.shownLevel, level);
    const { rows } = this;
    const current = rows.find((row) => row.level === level);
    this.btnActive.visible = !isActivated;
    this.btnActive.label = pass[10] ? "半价激活" : "激活金令";
    this.imgActive.visible = isActivated;
    this.itemStepReward.setExternalData(pass);
    this.itemStepReward.data = rows.find((row) => row.level === StepLevel) ?? null;
    if (!current) return;
    this.txtLvl.text = `${level}`;
    this.bar.setProgress(exp, current.exp);
    const isHighest = level >= PassTokenCtrl.instance.getMaxBuyPassLevel(this.face.pass.id);
    this.imgMaxLevel.visible = isHighest;
    this.btnBuy.visible = this.btnAdd.visible = !isHighest;
    // The columns read the pass while they draw their row, so it has to be handed over before the
    // rows.
    this.list.setExternalData(pass);
    this.list.datas = level < StepLevel ? rows.filter((row) => row.level <= StepLevel) : rows;
    // Scrolling waits until the list has taken its new rows. As shownLevel starts at 0, the first
    // data with a level above 0 scrolls too.
    if (hasRisen) this.callLater(this.scrollToLevel);
    this.setExtraRewardAavatar();
    this.timeHandler(true);
  }

  /** The present level stands at the right end. */
  private scrollToLevel(): void {
    // For level 10 in a list 452 wide: 10 * 129 - 452 = 838, which puts the end of column 10 at
    // the right edge. This counts on rows that start at level 1 and skip none.
    this.list.scrollTo(this.shownLevel * (itemWidth + GAP) - this.list.width);
  }

  private timeHandler(isForced = false): void {
    const { pass } = this;
    this.txtTime.text = pass ? timeStampToDayHourMin(pass[6]) : "活动已结束";
    // Counts the columns that end within view, then takes the next multiple of five strictly after
    // them. Unscrolled, 452 / 129 gives 3 and so milestone 5; at scroll position 838 it gives 10
    // and so milestone 15.
    const last = Math.floor((this.list.scrollPos + this.list.width) / (itemWidth + GAP));
    const milestone = MILESTONE * (Math.floor(last / MILESTONE) + 1);
    // The timer skips the redraw while the milestone stays the same. New pass data has to force
    // it: the milestone may already be noted from a time when there was no data to draw, or the
    // award may have been claimed since.
    if (milestone === this.shownMilestone && isForced !== true) return;
    this.shownMilestone = milestone;
    this.updataScrollReward(milestone);
  }

  /** The next level worth looking forward to, beyond what the list shows. */
  private updataScrollReward(milestone: number): void {
    const { pass } = this;
    const { rows } = this;
    if (!pass || rows.length === 0) return;
    // Below level 80 the milestone stops at 80, afterwards at the last level of the table. A
    // player at level 12 who scrolls to the end gets milestone 85, cut down to 80.
    const highest = pass[1] < StepLevel ? StepLevel : Math.max(...rows.map(({ level }) => level));
    this.itemReward.setExternalData(pass);
    this.itemReward.data = rows.find(({ level }) => level === Math.min(milestone, highest)) ?? null;
  }

  /**
   * Follows the grand prize from the first extra award of level 80 to its item, and from the
   * item's first parameter to the look. If a link is missing, the id falls back to 0; when no look
   * is found, model and text stay as they were.
   */
  private setExtraRewardAavatar(): void {
    const [itemId = 0] = this.rows.find(({ level }) => level === StepLevel)?.extraAward[0] ?? [];
    const showId = ItemMaterialCfg.instance.getItemCfgById(itemId)?.params[0] ?? 0;
    const look = ExteriorCfg.instance.getCfgById(showId);
    if (!look) return;
    this.avatar.reset(showId);
    const colour = getColorByQuality(look.quality);
    const gift = formatHtmlStrByColor(colour, `${getRarityByQuality(look.quality)}${this.face.prize} ${look.name}`);
    // The two leading breaks push the text down onto its plate, since the element begins higher
    // than the picture behind it.
    this.htmlGiftDesc.innerHTML = `<br/><br/>${this.face.pass.name}达到${formatHtmlStrByColor("#ffd592", `${StepLevel}`)}级可获得${gift}`;
  }
}
