/*
 * Finds a player by name on a chosen server and passes the hit on to the gift dialog. Opening asks
 * for the servers, whose reply fills the selection and clears old results. A search then sends the
 * server's id with the name, and the reply fills the list.
 */
import { GlobalData } from "../../base/GlobalData";
import { WindowManager } from "../core/WindowManager";
import { isValidName } from "../createRole/nameRule";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ActivityCizhouFlowerGameCtrl } from "./ActivityCizhouFlowerGameCtrl";
import { ActivityCizhouFlowerGameModel } from "./ActivityCizhouFlowerGameModel";
import type { FoundPlayer, ServerEntry } from "./messages";
import { FlowerFoundUI, FlowerSearchUI } from "./ui/FlowerDialogsUI";

const SEND = 2694;

class Found extends FlowerFoundUI {
  protected override initialize(): void {
    super.initialize();
    this.sendBtn.label = `赠送${ActivityCizhouFlowerGameModel.instance.flowerName}`;
    // Bound once per row, so it reads `data` at the click and follows whichever player the row
    // shows by then. The gift dialog needs only the id.
    this.sendBtn.on("click", this, () => this.data && WindowManager.instance.openDialog(SEND, [this.data[0]]));
  }

  override setData(player: FoundPlayer | null): void {
    super.setData(player);
    this.nameTxt.text = player?.[1] ?? "";
  }
}

/** Looks for somebody on any server. */
export class ActivityCizhouFlowerSeachDialog extends FlowerSearchUI {
  private servers: readonly ServerEntry[] = [];

  protected override initialize(): void {
    super.initialize();
    this.list.cell = Found;
    this.searchBtn.on("click", this, this.search);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerServerInfo", this, this.showServers);
    this.addAutoListener(dispatcher, "ActivityCizhouFlowerSeachPlayerName", this, this.showPlayers);
  }

  override onOpened(): void {
    super.onOpened();
    ActivityCizhouFlowerGameCtrl.instance.getServerInfo();
  }

  private showServers(servers: readonly ServerEntry[]): void {
    // Kept in the same order as the labels, because `search` turns the selected index back into a
    // server id.
    this.servers = servers;
    this.serverList.labels = servers.map(([, name]) => name);
    this.list.array = [];
    this.emptyTxt.visible = true;
  }

  private showPlayers(players: readonly FoundPlayer[]): void {
    // The reply replaces the earlier results as a whole; the message is shown only for an empty
    // one.
    this.list.array = players;
    this.emptyTxt.text = "没有找到这位玩家";
    this.emptyTxt.visible = players.length === 0;
  }

  private search(): void {
    const name = this.nameInput.text;
    // With nothing selected, or before the servers have come, no entry is found and the id is 0.
    const [serverId = 0] = this.servers[this.serverList.selectedIndex] ?? [];
    // A refused name only brings a notice: no request is sent, and the list keeps its results.
    if (isValidName(name)) {
      ActivityCizhouFlowerGameCtrl.instance.getPlayerInfo(serverId, name);
    } else SystemNoticeManager.instance.addNotice("名字存在特殊字符，请重新输入！", true);
  }
}
