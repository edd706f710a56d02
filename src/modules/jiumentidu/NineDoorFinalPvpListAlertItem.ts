/*
 * Draws one player of the robbery list, with place, name, points, tags and a button to rob him.
 * `setData` fills in what stays the same for a row, while `tick` renews the button every second,
 * as the protection of a player runs out with time. A click goes to `rob`, which either gives the
 * reason for a refusal or sends the player's id.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { pownerNumToString } from "../common/numbers";
import { timeStampToMMSS } from "../common/timeFormats";
import { goldButton } from "../common/ui/dialogParts";
import { ItemRender } from "../core/ItemRender";
import { JiazuModel } from "../jiazu/JiazuModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { showRankPlace } from "../widgets/showRankPlace";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import type { MeetingRank } from "./messages";
import { outlined } from "./ui/tiduParts";

/**
 * A single tag stands at 34, in the middle; two stand at 14 and 54, each 20 away from it.
 */
const [SECOND, ALONE_Y, FIRST_Y, SECOND_Y] = [1000, 34, 14, 54];
const tag = { ...outlined, x: 306, width: 60, fontSize: 20, align: "center" } as const;

/** Somebody with points. */
export class NineDoorFinalPvpListAlertItem extends layout(ItemRender<MeetingRank>, { width: 644, height: 106 }, [
  { type: "Image", skin: "common/img_paihang_hong.png", width: 644, height: 106 },
  { type: "Image", var: "rankImg", x: 66, y: 53, width: 76, height: 76, anchorX: 0.5, anchorY: 0.5 },
  { ...outlined, var: "rankTxt", x: 6, y: 37, width: 120, align: "center", fontSize: 28 },
  { ...outlined, var: "nameTxt", x: 128, y: 37, width: 180, align: "center", fontSize: 22 },
  { ...tag, var: "localTag", text: "本服", color: "#2be45e" },
  { ...tag, var: "guildTag", text: "同盟", color: "#8af0ff" },
  { ...outlined, var: "scoreTxt", x: 362, y: 37, width: 100, align: "center" },
  { ...goldButton, var: "robBtn", x: 468, y: 22, width: 160, height: 62, labelSize: 26 },
]) {
  private get isOfGuild(): boolean {
    const { myJiazuId } = JiazuModel.instance;
    return myJiazuId !== "" && this.data?.[11] === myJiazuId;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.robBtn, "click", this, this.rob);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override setData(row: MeetingRank | null): void {
    // Must come first, because `isOfGuild` and `tick` read `this.data` rather than the row passed
    // in.
    super.setData(row);
    if (!row) return;
    const isLocal = row[10] === PlayerModel.instance.selfPgId;
    showRankPlace(row[4], this.rankImg, this.rankTxt);
    this.nameTxt.text = row[2];
    this.scoreTxt.text = pownerNumToString(row[5]);
    this.localTag.visible = isLocal;
    this.guildTag.visible = this.isOfGuild;
    this.localTag.y = this.isOfGuild ? FIRST_Y : ALONE_Y;
    // Each tag's height depends on the other: a local player of the same guild has them at 14 and
    // 54, while one with a single tag has it at 34.
    this.guildTag.y = isLocal ? SECOND_Y : ALONE_Y;
    // Sets the button for the new row at once; otherwise it would keep its former label until the
    // next second.
    this.tick();
  }

  private tick(): void {
    // Protection ends at a moment in server time, and a missing row counts as 0, that is, as
    // unprotected. A member of the same guild keeps the button grey even without protection, but a
    // running countdown takes precedence on the label.
    const safeUntil = this.data?.[9] ?? 0;
    const isSafe = safeUntil > GlobalData.serverTime;
    this.robBtn.gray = isSafe || this.isOfGuild;
    this.robBtn.label = isSafe ? timeStampToMMSS(safeUntil) : this.isOfGuild ? "同帮会" : "抢夺";
  }

  private rob(): void {
    // The guild is checked first because the button is grey for its members, too, and they would
    // otherwise be told of a cooldown. The second check relies on the grey state left by the last
    // `tick`.
    const refusal = this.isOfGuild ? "与对方在同一帮会" : this.robBtn.gray ? "CD冷却中" : "";
    if (refusal) SystemNoticeManager.instance.addNotice(refusal, true);
    else if (this.data) JiuMenTiduCtrl.instance.reqXiangMoSelectEnemyId(this.data[0]);
  }
}
