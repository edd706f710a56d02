/*
 * Draws the run's state on the screen: life, exp, skills and the time played. Life, exp and skills
 * are redrawn when their events come, while the time is looked up at a fixed interval. Opening
 * draws everything once, because the events may have gone out before the view was listening. The
 * view changes nothing in the run itself; its back button only raises the leave event that the
 * controller answers.
 */
import { GlobalData } from "../../base/GlobalData";
import { GameCenter } from "../../game/GameCenter";
import { msToMMSS } from "../common/timeFormats";
import { MiniGameCfg } from "../config/MiniGameCfg";
import { ZOMBIES } from "../miniGame/games";
import { AdaptLayout } from "./AdaptLayout";
import { MiniZombieGameCtrl } from "./MiniZombieGameCtrl";
import { MiniZombieGameModel } from "./MiniZombieGameModel";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";
import { ZombieGameViewUI } from "./ui/ZombieGameViewUI";
import { ZombieSkillIcon } from "./ZombieSkillIcon";

const [LIFE, EXP, GAP, SCALE, LOOK_MS] = [476, 416, 10, 0.86, 200];

/** What the player sees of his run: his life, how near the next choice is, and what he and his partners throw. */
export class ZombieGameView extends ZombieGameViewUI {
  private readonly icons: ZombieSkillIcon[] = [];

  protected override preinitialize(): void {
    super.preinitialize();
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = 0;
    this.top = 0;
    this.backBtn.on("click", this, () => GlobalData.dispatcher.event("minigane_leavescene", ZOMBIES));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MINI_GAME_ZOMBIE_UPDATE_HP", this, this.showLife);
    this.addAutoListener(dispatcher, "MINI_GAME_ZOMBIE_UPDATE_EXP", this, this.showExp);
    this.addAutoListener(dispatcher, "MINI_GAME_ZOMBIE_UPDATE_SKILL", this, this.showSkills);
    // The clock raises no event of its own, so it is polled every 200 ms; removeListeners stops
    // this again.
    this.timerLoop(LOOK_MS, this, this.showTime);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { lvlId } = MiniZombieGameModel.instance;
    const name = MiniGameCfg.instance.getCfgByGameId(ZOMBIES, lvlId)?.name ?? "";
    this.levelTxt.text = `第${lvlId}关 · ${name}`;
    this.tipTxt.text = "";
    this.showLife();
    this.showExp();
    this.showSkills();
    this.showTime();
  }

  private showLife(): void {
    const [life, most] = GameCenter.instance.getMyRole()?.property.get("hp") ?? [0, 0];
    this.lifeBar.visible = life > 0;
    // Life 50 of 200 gives 476 * 50 / 200 = 119. A little life still shows a bar of 20, none hides
    // it, and a missing full life is divided as 1.
    this.lifeBar.width = Math.max(20, (LIFE * life) / (most || 1));
    this.lifeTxt.text = `${life}/${most}`;
  }

  private showExp(): void {
    const { level, exp, t_exp } = MiniZombieGameModel.instance;
    // Before any exp is counted t_exp is 0 as well, so the level has to be above 0 to mean the
    // top.
    const isTop = level > 0 && t_exp === 0;
    // Level 0, before the first exp, is shown as 1.
    this.rankTxt.text = `${Math.max(1, level)}级`;
    this.expBar.visible = exp > 0 || isTop;
    // 25 of 100 gives 416 * 25 / 100 = 104; at the top the bar is full.
    this.expBar.width = isTop ? EXP : Math.max(20, (EXP * exp) / (t_exp || 1));
  }

  private showTime(): void {
    // The warning stands while waveTime is 0, that is through the dialogue and the loading too.
    this.tipTxt.text = MiniZombieGameCtrl.instance.waveTime > 0 ? "" : "它们就要来了，守住巷口！";
    this.timeTxt.text = msToMMSS(MiniZombieGameCtrl.instance.waveTime);
  }

  private showSkills(): void {
    const skills = MiniZombieSkillModel.instance.all;
    for (const [i, skill] of skills.entries()) {
      // Icons are made once for each place and filled again later, since this runs after every
      // change of a skill.
      this.icons[i] ??= this.skillBox.addChild(ZombieSkillIcon.create());
      this.icons[i].setData([i, skill]);
    }
    // Icons beyond the present number are hidden and kept for later use.
    for (const [i, icon] of this.icons.entries()) icon.visible = i < skills.length;
    const column = new AdaptLayout(0, 1, GAP, 0, SCALE);
    // Only icons in use are laid out, so hidden ones leave no gap.
    column.addItems(...this.icons.slice(0, skills.length)).updateLayout();
  }
}
