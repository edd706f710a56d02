/*
 * Tells the player how a fight of the meeting ended and what it brought, then closes by itself.
 * `setOpenParam` stores the result, which `onOpened` turns into background, heading and text, and
 * a countdown on the button starts. Whether the button or the countdown closes the dialog,
 * `onClosed` takes the player out of the fight scene.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import { layout } from "../../engine/layout/layout";
import { SceneUtil } from "../../game/scene/SceneUtil";
import type { Replied } from "../../net/message";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { pownerNumToString } from "../common/numbers";
import { goldButton } from "../common/ui/dialogParts";
import { BaseDialog } from "../core/BaseDialog";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { CHALLENGE_MAP, FIGHT_SCENE, ROBBERY_MAP } from "./governors";
import { JiuMenTiduModel } from "./JiuMenTiduModel";
import type { fightResult } from "./messages";

const [SECONDS, SECOND] = [3, 1000];
/**
 * Escapes first and colours afterwards; the other way round, the markup of the colour would itself
 * be escaped and shown as text.
 */
const marked = (text: string): string => formatHtmlStrByColor("#ffd592", escapeHtml(text));

/** What a fight of the meeting has brought. */
export class NineDoorFinalBattleResultAlert extends layout(BaseDialog, { width: 720, height: 487 }, [
  {
    type: "Image",
    var: "bgWinImg",
    skin: "common/img_common_huode01.png",
    width: 720,
    height: 487,
    mouseEnabled: true,
  },
  {
    type: "Image",
    var: "bgLoseImg",
    skin: "common/img_common_huode02.png",
    width: 720,
    height: 487,
    mouseEnabled: true,
  },
  { type: "Image", var: "resultImg", x: 200, y: 100, width: 320, height: 80 },
  { type: "HTMLDivElement", var: "txtContent", x: 139, y: 196, width: 442, height: 120 },
  { ...goldButton, var: "okBtn", x: 260, y: 336 },
]) {
  private remaining = 0;
  private result: Replied<typeof fightResult> | null = null;

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = false;
    const style = { font: "SimHei", fontSize: 28, color: "#ffffff", align: "center", leading: 20 };
    Object.assign(this.txtContent.style, style);
    // The arrow function keeps the click event from reaching `close` as its argument.
    this.okBtn.on("click", this, () => this.close());
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  protected override setOpenParam(result: Replied<typeof fightResult>): void {
    this.result = result;
  }

  override onOpened(): void {
    super.onOpened();
    // Without a result the fight counts as lost, and the missing record is covered by the defaults
    // below.
    const [hasWon = false, record] = this.result ?? [];
    this.bgWinImg.visible = hasWon;
    this.bgLoseImg.visible = !hasWon;
    this.resultImg.skin = hasWon ? "jiesuan/font_bt_shengli.png" : "jiesuan/font_bt_shibai.png";
    // Used for both kinds of fight, which differ only in the verb passed in. The points are named
    // after a victory; a defeat ignores `what`.
    const brings = (what: string): string =>
      `${hasWon ? "成功" : "失败"}<br/>${hasWon ? `${what}积分:${marked(pownerNumToString(record?.[5] ?? 0))}` : "一无所获"}`;
    // Both texts are built and the current map picks one, so the dialog has to open while the
    // player is still on the map of the fight. On any other map the text stays empty.
    const texts: Readonly<Record<number, string>> = {
      [CHALLENGE_MAP]: `挑战BOSS${marked(JiuMenTiduModel.instance.bossName)}${brings("收获")}`,
      [ROBBERY_MAP]: `抢夺玩家${marked(record?.[4] ?? "")}${brings("抢夺")}`,
    };
    this.txtContent.innerHTML = texts[SceneUtil.currSceneId] ?? "";
    // Set before the first `tick`, which already uses it up. The label shows 3 at once, then 2, 1
    // and 0 after one, two and three seconds; the call after four seconds finds -1 and closes.
    this.remaining = SECONDS;
    this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /** Whoever is still there goes. */
  override onClosed(type?: string): void {
    super.onClosed(type);
    // The check spares the request if the player has already been led elsewhere while the dialog
    // was open.
    if (SceneUtil.currScene === FIGHT_SCENE) void DungeonCtrl.instance.reqEnterScene(0);
  }

  private tick(): void {
    if (this.remaining < 0) this.close();
    else this.okBtn.label = `确认(${this.remaining--})`;
  }
}
