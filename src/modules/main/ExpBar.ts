/*
 * Moves the experience bar towards the player's real state, one animation at a time. start sets
 * the shown level and value directly; update picks the next goal, and arrived calls update again
 * until nothing is left to show. The level kept here may therefore lag behind the player's.
 */
import { timer } from "../../engine/time/Timer";
import { Tween } from "../../engine/time/Tween";
import { HumanCfg } from "../config/HumanCfg";
import { PlayerModel } from "../player/PlayerModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { ExpBarUI } from "./ui/ExpBarUI";

const PLAYERS = 1;
const FULL_MS = 1000;
const LIGHT_MS = 500;

/** The experience of the current level. Every gained level fills the bar once. */
export class ExpBar extends ExpBarUI {
  private level = 0;
  private bar: ProgressBarCtrl | null = null;
  private tween: Tween<ProgressBarCtrl> | null = null;

  protected override initialize(): void {
    super.initialize();
    const bar = new ProgressBarCtrl(this.barImg, 0, null, this.lightImg);
    this.bar = bar;
    this.on("resize", this, () => {
      bar.maxWidth = this.width - 2 * this.barImg.x;
    });
  }

  /** Shows what the player has now, without a way there. */
  start(): void {
    this.stop();
    this.level = PlayerModel.instance.level;
    // Without a configured need the maximum becomes 1, so the bar is not given a maximum of 0.
    this.bar?.setProgress(PlayerModel.instance.exp, this.needed || 1);
    this.update();
  }

  update(): void {
    const { bar, needed } = this;
    // Updates during an animation are dropped; arrived reads the player afresh afterwards.
    if (!bar || this.tween) return;
    const player = PlayerModel.instance;
    this.expTxt.text = `${player.exp}/${needed}`;
    if (this.level >= HumanCfg.instance.getMaxLvByAiId(PLAYERS)) {
      bar.setProgress(1, 1);
      bar.setBarLightVisible(false);
      this.expTxt.text = "已满级";
      return;
    }
    if (needed === 0) {
      console.error(`当前等级--->${this.level}取不到配置`);
      return;
    }
    bar.maxValue = needed;
    // Shown level 5 with the player at 7 fills the bar twice, then moves to the current
    // experience.
    const rises = player.level > this.level;
    const goal = rises ? needed : player.exp;
    if (bar.value > goal) {
      console.error(`经验条不动了 ---${rises ? 111 : 222} 叫技术`, bar.value, goal);
      return;
    }
    if (goal === bar.value && !rises) return;
    timer.clear(this, this.hideLight);
    bar.setBarLightVisible(true);
    // The time shrinks with the distance: from 25 to a goal of 100 takes 750 ms. The checks above
    // exclude a goal of 0 here.
    this.tween = new Tween<ProgressBarCtrl>(bar)
      .to({ value: goal }, (1 - bar.value / goal) * FULL_MS)
      .onComplete(() => this.arrived(rises))
      .start();
  }

  stop(): void {
    this.tween?.stop();
    this.tween = null;
    timer.clear(this, this.hideLight);
  }

  protected override onDestroy(): void {
    this.stop();
    this.bar?.destroy();
    super.onDestroy();
  }

  /** What was gained on the way is shown now. */
  private arrived(hasRisen: boolean): void {
    // Must be cleared before update, which returns at once while a tween is set.
    this.tween = null;
    if (hasRisen && this.bar) {
      this.bar.value = 0;
      this.level++;
    }
    timer.after(LIGHT_MS, this, this.hideLight);
    this.update();
  }

  private hideLight(): void {
    this.bar?.setBarLightVisible(false);
  }

  private get needed(): number {
    return HumanCfg.instance.getHumanCfgByAiIdAndLv(PLAYERS, this.level)?.exp ?? 0;
  }
}
