/*
 * Greets a player without a clan and offers him to join the main clan directly or to look through
 * the list. Joining only sends a request. The page goes on to the clan's tab when FactionCtrl
 * reports the success, or when new clan data shows that he belongs to one by now.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { FactionJoinPanelUI } from "./ui/FactionJoinPanelUI";

const CLAN = 158;
const CLANS = 901842;
const ASSOCIATION = "九龙协会";
const [INK, RED] = ["#382b25", "#890f09"];

/** Welcomes who belongs to no clan yet. */
export class FactionJoinView extends FactionJoinPanelUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.welcomeTxt.style, { fontFamily: "SimHei", fontSize: 28, align: "center", leading: 8 });
    this.welcomeTxt.style.wordWrap = true;
    this.joinBtn.on("click", this, () => FactionCtrl.instance.ninedoorJoin());
    this.listBtn.on("click", this, () => WindowManager.instance.open(CLANS));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_JOIN_SUCCESSFUL", this, this.joined);
    this.addAutoListener(GlobalData.dispatcher, "FACTION_INFO", this, this.leaveWhenIn);
  }

  override onOpened(): void {
    super.onOpened();
    // Each part is a colour and a piece of HTML. The role name is escaped because players choose
    // it and it ends up in innerHTML; the third part brings its own line break, so escaping the
    // joined text would show the tag as letters.
    const parts = [
      [INK, "欢迎"],
      [RED, escapeHtml(PlayerModel.instance.roleName)],
      [INK, "加入<br/>"],
      [RED, ASSOCIATION],
    ] as const;
    this.welcomeTxt.innerHTML = parts.map(([colour, text]) => formatHtmlStrByColor(colour, text)).join("");
  }

  /** A clan has answered an earlier application. */
  private leaveWhenIn(): void {
    // The event is also raised for other clan news, including the loss of a clan, so membership
    // has to be checked before moving on.
    if (FactionModel.instance.hasNineDoor) this.joined();
  }

  private joined(): void {
    BottomTabCtrl.instance.openTabByFunc(CLAN);
    this.close();
  }
}
