/*
 * Counts down to the revival with a shrinking pie, a pointer and a number, and asks the server to
 * revive the role when the time is up. Each opening starts a new measure in span, and the timer's
 * tick compares the end with the server's time, so a late tick doesn't shift the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { MIDDLE_X, MIDDLE_Y, RADIUS, SnakeReviveDialogUI } from "./ui/SnakeReviveDialogUI";

const TICK_MS = 30;
const SECOND = 1000;
const POINT_RADIUS = 70;
const CIRCLE = 360;
/** Angles of drawings count from the right, those of the dial from the top. */
const TOP = -90;

/** Counts the seconds until the player stands again. */
export class SnakeReviveDialog extends SnakeReviveDialogUI {
  /**
   * The full length of this countdown in milliseconds; 0 means it hasn't been measured yet.
   */
  private span = 0;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    Object.assign(this.killerName.style, { fontSize: 24, color: "#ffffff", align: "center" });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SCENE_LEAVE", this, () => this.close());
    this.timerLoop(TICK_MS, this, this.tick);
  }

  protected override removeListeners(): void {
    // Without this a closed dialog would go on ticking and could still ask for a revival.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.span = 0;
    const [, , , killer = ""] = SceneCtrl.instance.units.lives.myDeadInfo ?? [];
    // The name goes into innerHTML, so it is escaped before the colour is wrapped around it.
    const name = formatHtmlStrByColor("#f6554d", escapeHtml(`${killer}`));
    this.killerName.innerHTML = killer ? `您已被${name}击杀` : "复活倒计时";
    this.tick();
  }

  private tick(): void {
    const end = (SceneUtil.sceneCfg?.reviveMs ?? 0) + PlayerModel.instance.playerDeadTime;
    const left = end - GlobalData.serverTime;
    // Keeps the first reading, which later ticks are measured against.
    this.span ||= left;
    // Returning here also keeps a span of 0 out of the division below.
    if (left <= 0) {
      WindowManager.instance.closeAllDialog();
      SceneCtrl.instance.reqRevive();
      return;
    }
    // With a span of 10000 and 7500 left, passed is 90: the pie runs from 0 to 270 degrees, and
    // the pointer stands to the right of the middle.
    const passed = CIRCLE * (1 - left / this.span);
    const angle = (passed * Math.PI) / 180;
    const { graphics } = this.maskSp;
    graphics.clear();
    graphics.drawPie(RADIUS, RADIUS, RADIUS, TOP + passed, TOP + CIRCLE, "#ffffff");
    this.pointImg.pos(MIDDLE_X + POINT_RADIUS * Math.sin(angle), MIDDLE_Y - POINT_RADIUS * Math.cos(angle));
    // Rounded up, so 7500 shows 8 and the last second shows 1.
    this.numClip.text = `${Math.ceil(left / SECOND)}`;
  }
}
