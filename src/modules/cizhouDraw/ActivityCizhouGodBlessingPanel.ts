/*
 * Runs the god's draw page on top of FestivalDrawPage: it shows the god, the luck gathered so far,
 * the rewards and the win list. Opening data is asked for through the controller, and the model's
 * events bring the page up to date. A draw first puts out the five lamps, then sends the request;
 * the animation lights them again one by one and tells its caller how long that takes. The extras
 * add the lock, the artefact, the skill and a switch between own and world wins.
 */
import { GlobalData } from "../../base/GlobalData";
import { Image } from "../../engine/ui/Image";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PsychicSkinCfg } from "../config/PsychicSkinCfg";
import { PsychicArtifactCfg } from "../config/psychicTables";
import { WindowManager } from "../core/WindowManager";
import { SkillTipInfo } from "../skill/SkillTipInfo";
import { ActivityCizhouGodBlessingGameCtrl } from "./ActivityCizhouGodBlessingGameCtrl";
import { ActivityCizhouGodBlessingGameModel } from "./ActivityCizhouGodBlessingGameModel";
import { FestivalDrawPage } from "./FestivalDrawPage";
import { LUCK_WIDTH } from "./ui/FestivalDrawUI";
import { GodExtrasUI } from "./ui/GodExtrasUI";

const [ARTEFACT, LOCK] = [902246, 902247];
/**
 * How many lamps there are, their width, and the distance from one to the next.
 */
const [LAMPS, LAMP, LAMP_STEP] = [5, 64, 100];
/**
 * Milliseconds between two lamps for a single draw and for several at once, and the rest after the
 * last step.
 */
const [ONE_MS, MANY_MS, REST_MS] = [300, 500, 800];
/**
 * Kinds of win list, as sent to the server and told apart again by the model.
 */
const [ALL, OWN] = [0, 1];
/** A look stands for ten times its number. */
const LOOKS = 10;

/** Incense for a god: five lamps light up before he answers. */
export class ActivityCizhouGodBlessingPanel extends FestivalDrawPage {
  protected readonly title = "天神祈福";
  protected readonly rule = 902243;
  protected readonly background = "cizhou/bg_qifu.jpg";
  private readonly lamps: Image[] = [];
  private extras!: GodExtrasUI;
  private shownWins = ALL;

  private get model(): ActivityCizhouGodBlessingGameModel {
    return ActivityCizhouGodBlessingGameModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.avatar.avatarScale = 0.72;
    this.selectjump.visible = this.bubbleBox.visible = true;
    this.extras = this.kindBox.addChild(GodExtrasUI.create());
    this.extras.ownBtn.on("click", this, this.switchWins);
    this.extras.lockBtn.on("click", this, () => WindowManager.instance.openDialog(LOCK));
    // The tile's own tip is turned off because a click on it opens the artefact dialog instead.
    this.extras.artefact.needTip = false;
    this.extras.artefact.on("click", this, () => WindowManager.instance.openDialog(ARTEFACT, this.skinId));
    for (let i = 0; i < LAMPS; i++) {
      const lamp = new Image();
      lamp.skin = "cizhou/img_tiandeng.png";
      lamp.size(LAMP, LAMP * 1.3);
      // Sets the lamps in an arch around the middle: x runs -232, -132, -32, 68, 168 and y runs
      // -178, -204, -230, -204, -178. The 2 is the index of the middle lamp and has to follow
      // LAMPS if that changes.
      lamp.pos((i - (LAMPS - 1) / 2) * LAMP_STEP - LAMP / 2, -230 + Math.abs(i - 2) * 26);
      lamp.visible = false;
      this.lamps.push(this.goEffect.addChild(lamp));
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouGodBlessingInfoUpdata", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouGodPuzzleInfoUpdata", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouGodLogInfo", this, this.showWins);
  }

  protected get row() {
    return this.model.row;
  }

  private get skinId(): number {
    // A psychic of 1234 gives look 123; without a row it is 0.
    return Math.floor((this.row?.psychic ?? 0) / LOOKS);
  }

  protected get end(): number {
    return this.model.endTime;
  }

  protected get wins() {
    return this.shownWins === OWN ? this.model.activityPersonLogInfo : this.model.activityWorldLogInfo;
  }

  /**
   * Asks for the list now on display, so a page that was switched to own wins keeps getting those.
   */
  protected ask(): void {
    ActivityCizhouGodBlessingGameCtrl.instance.askState();
    ActivityCizhouGodBlessingGameCtrl.instance.askWins(this.shownWins);
  }

  protected override batchOf(held: number): number {
    // From 500 held tickets on, a batch is 100; below that the base page decides.
    return held >= 500 ? 100 : super.batchOf(held);
  }

  protected draw(count: number): void {
    // Lamps lit by the last draw would otherwise still burn when the new animation starts.
    for (const lamp of this.lamps) lamp.visible = false;
    ActivityCizhouGodBlessingGameCtrl.instance.reqGodBlessingDrawReward(this.row?.id ?? 0, count);
  }

  /** One lamp after the other. */
  protected override animate(count: number): number {
    const step = count > 1 ? MANY_MS : ONE_MS;
    for (const [i, lamp] of this.lamps.entries()) {
      // For one draw the lamps light at 1, 301, 601, 901 and 1201 ms and the result is 5 * 300 +
      // 800 = 2300. For several the step is 500 and the result 3300. The lamp is passed as the
      // caller, which gives each timer an owner of its own.
      this.timerOnce(i * step + 1, lamp, () => {
        lamp.visible = true;
      });
    }
    return LAMPS * step + REST_MS;
  }

  private switchWins(): void {
    this.shownWins = this.shownWins === ALL ? OWN : ALL;
    // The label names the list that the next press brings, not the one on display.
    this.extras.ownBtn.label = this.shownWins === ALL ? "我的记录" : "全服记录";
    ActivityCizhouGodBlessingGameCtrl.instance.askWins(this.shownWins);
  }

  protected show(): void {
    const { row, model, skinId } = this;
    // The state may not have come yet. The page then stays as it is until the model's event calls
    // for a refresh.
    if (!row) return;
    this.avatar.reset(skinId);
    this.descTitle.text = ExteriorCfg.instance.getCfgById(skinId)?.name ?? "";
    // At most the first two parts of the text are used, and one of them is picked at random on
    // every refresh.
    const lines = row.text.split("#").slice(0, 2);
    this.labBubble.text = lines[Math.floor(Math.random() * lines.length)] ?? "";
    this.showRewards(row);
    // Luck of 50 in a pool of 200 fills a quarter of the bar; luck beyond the pool stops at full
    // width.
    this.imgProgress.width = Math.min(LUCK_WIDTH, (LUCK_WIDTH * model.totleVal) / row.luckyPool);
    this.imgProgress.visible = model.totleVal > 0;
    this.labLuck.text = `供奉值:${model.totleVal}/${row.luckyPool}`;
    this.extras.lockRp.visible = model.checkPuzzleRp;
    const skins = PsychicSkinCfg.instance;
    // The skill of the look at level 1 comes first. If that is 0 or missing, the first skill
    // listed for the skin is taken, and 0 if there is none.
    const skill =
      skins.getSkillIdByLevel(skins.getHuanhuaCfgByIdAndLev(skinId, 1), 1) ||
      (skins.getSkinSkillBySkinID(skinId)?.skillIDList[0] ?? 0);
    this.extras.skill.skillInfo = SkillTipInfo.getSkillTipInfo(skill, 1);
    const artefact = PsychicArtifactCfg.instance.getCfgByPsyhic(skinId);
    // Shows one piece of the artefact's first item, or clears the tile if this god has no
    // artefact.
    this.extras.artefact.dataSource = artefact ? [artefact.items[0] ?? 0, 1, 0, null] : null;
  }
}
