/*
 * Shows a chat sender in two steps. `setChatPlayerInfo` draws what the chat entry itself holds and
 * asks for the rest; when "OTHER_PLAYER_INFO" is raised, `updateView` fills in guild, partner and
 * power from `chatFacts.player`. That record is shared, so the card reads it afresh on each event
 * instead of keeping a copy.
 */
import { GlobalData } from "../../base/GlobalData";
import { type ChatSender, chatFacts } from "../chat/facts";
import { pownerNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { CompPlayerOprUI } from "./ui/CompPlayerOprUI";

const MAN = 1;
const PLAYER_CARD = 154;

/** Who somebody in the chat is, and what can be done with him. */
export class CompPlayerOpr extends CompPlayerOprUI {
  private player: ChatSender | null = null;

  protected override initialize(): void {
    super.initialize();
    // Teams are joined elsewhere.
    this.btnJoinTeam.visible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnShowInfo, "click", this, this.showInfo);
    this.addAutoListener(this.btnBlacklist, "click", this, this.askToBlock);
    this.addAutoListener(GlobalData.dispatcher, "OTHER_PLAYER_INFO", this, this.updateView);
  }

  setChatPlayerInfo(player: ChatSender): void {
    this.player = player;
    // The entry is a plain tuple read by position, so the gaps between the commas matter.
    const [id, , name, occ, , svip, , , , , vip, headIcon, headFrame] = player;
    chatFacts.askPlayer(id);
    // Details of the player before are taken away until the new answer comes, or they would stand
    // under the wrong name.
    for (const text of [this.txtOnline, this.txtGuild, this.txtLvl]) text.text = "";
    this.prefixClipPower.visible = this.clipPower.visible = false;
    this.imgOcc.skin = occ === MAN ? "common/icon_lt_nan.png" : "common/icon_lt_nv.png";
    this.txtName.text = name;
    this.compHead.setVip(vip, svip);
    this.compHead.setHeadIcon(headIcon, occ);
    this.compHead.setHeadBg(headFrame);
  }

  updateView(): void {
    const info = chatFacts.player;
    // Set before the check below, so the mark goes out even when there are no details.
    this.tdImg.visible = info?.isMarked ?? false;
    if (!info) return;
    this.infoBox.visible = !this.isForeign;
    this.btnShowInfo.visible = !this.isForeign && WindowManager.instance.canOpen(PLAYER_CARD);
    this.crossTxt.visible = this.isForeign;
    this.txtGuild.text = `情缘：${info.partnerName || "无"}`;
    this.txtLvl.text = `帮会：${info.guildName || "无"}`;
    this.prefixClipPower.visible = this.clipPower.visible = true;
    this.clipPower.value = pownerNumToString(info.power);
    this.txtOnline.text = info.isOnline ? "在线" : "";
  }

  private get isForeign(): boolean {
    // Index 15 is the sender's zone. Without a player this counts as foreign, too.
    return this.player?.[15] !== PlayerModel.instance.crossId;
  }

  private showInfo(): void {
    if (!this.player) return;
    // Needed although `updateView` hides the button for foreigners: it can be tapped before the
    // details arrive.
    if (this.isForeign) {
      SystemNoticeManager.instance.addNotice("跨区玩家无法查看");
      return;
    }
    WindowManager.instance.open(PLAYER_CARD);
    this.visible = false;
    // `updateView` doesn't touch the card's own `visible`, so hearing this event doesn't bring it
    // back.
    GlobalData.dispatcher.event("OTHER_PLAYER_INFO");
  }

  private askToBlock(): void {
    if (this.player) chatFacts.confirmBlackList(this.player);
  }
}
