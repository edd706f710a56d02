/*
 * Shows who helped the player today and lets him call for help or give thanks. The list is drawn
 * from the model on opening and whenever the helpers' update event comes; the two buttons send
 * requests and leave the list as it is until that event.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { ChatCtrl } from "../chat/ChatCtrl";
import { styleText } from "../itemTip/comp/TipPart";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import type { Assist } from "./assists";
import { AssistRowUI, VaultLogsHelpsDialogUI } from "./ui/VaultLogsHelpsDialogUI";
import { VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const CALL = 532;

class AssistRow extends AssistRowUI {
  protected override initialize(): void {
    super.initialize();
    styleText(this.txtDesc, "#ffffff", 24);
  }

  override setData(assist: Assist | null): void {
    super.setData(assist);
    // The text is set as HTML, so the name is escaped: a < in it would otherwise be read as
    // markup.
    if (assist) this.txtDesc.innerHTML = `${escapeHtml(assist[3])}今日相助于你！`;
  }
}

/** Who has lent the player a hand today, and how to ask for one. */
export class VaultLogsHelpsDialog extends VaultLogsHelpsDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.listLog.cell = AssistRow;
    this.btnInvite.on("click", this, this.invite);
    this.btnThanks.on("click", this, this.thank);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "VaultLogsHelperInfoUpdate", this, this.showLog);
  }

  override onOpened(): void {
    super.onOpened();
    this.showLog();
  }

  private showLog(): void {
    // As long as helpersInfo is null, both defaults apply: the log is empty and goEmpty shows.
    const [, log = []] = VaultLogsModel.instance.helpersInfo ?? [];
    this.listLog.array = log;
    this.goEmpty.visible = log.length === 0;
  }

  private invite(): void {
    const { actorId, roleName } = PlayerModel.instance;
    // The call in the chat carries the player's id, the level he is to fight next and his name;
    // the request for help follows separately.
    ChatCtrl.instance.sendBroadCastMsgToChat(CALL, [actorId], [`${VaultLogsModel.instance.currentLayer}`, roleName]);
    VaultlogsCtrl.instance.seachForHelp();
  }

  private thank(): void {
    // One entry not yet thanked is enough to send the request; otherwise the player just gets a
    // notice.
    if (VaultLogsModel.instance.canGiveThanks) VaultlogsCtrl.instance.assistOthers();
    else SystemNoticeManager.instance.addNotice("当前没有可点赞的对象，请明日再来！", true);
  }
}
