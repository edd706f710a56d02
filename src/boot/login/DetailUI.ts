/*
 * Shows the boxes that lie over the login screen: server choice, notices, agreements, age advice
 * and questions. The view starts with open(), which stores the login screen that the other methods
 * call back. show() makes a box visible, attaches the view and hides the login controls; close()
 * undoes this once the last box is gone. Zones come in through setServerZoneData(), and a chosen
 * server goes back to the login screen. Notices are fetched from the backend by the view itself.
 */
import { FileCache } from "../../base/background/FileCache";
import { AppConfig } from "../../base/platform/AppConfig";
import { miniGameHost } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { VIRUZ } from "../../base/platform/sdk/VIRUZ";
import { Sprite } from "../../engine/display/Sprite";
import { Platform } from "../../engine/platform/Platform";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import type { List } from "../../engine/ui/List";
import { ask, type HistoryEntry, type Notices, type RoleInfo, type ServerRecord } from "./backend";
import type { LoginUI } from "./LoginUI";
import { DetailViewUI } from "./ui/DetailViewUI";
import { serverOf, statusIcon, type Zone } from "./zones";

const BACKDROP = 4000;
/**
 * The shortest time, in milliseconds, that the clearing message stays before success is told.
 */
const CLEARING_MS = 2000;
const CONFIRM_ALONE = 260;
const CONFIRM_BESIDE = 380;
const NOTICE_TABS = ["最新公告", "新服活动", "温馨提示"];
const CHOSEN = "detail/btn_common_duanlingqu.png";
const OTHER = "detail/btn_common_duanqianwang.png";
const AGE_TIP = `<b>【提示说明】</b><br/>1. 本游戏适合12周岁及以上用户使用，建议未成年人在家长监护下进行游戏。<br/><br/>2. 本游戏以古墓探险为题材，包含玩家之间的竞技对抗，以及以文字、语音与陌生人交流的系统。<br/><br/>3. 本游戏需实名注册，并按规定限制未成年人的付费金额与游戏时长。`;

/**
 * The cast is unchecked: the name and type asked for must match a child of the list's row.
 */
const partOf = <T extends Sprite>(row: Sprite, name: string): T => row.getChildByName(name) as T;

/** Servers, notices, agreements and questions over the login screen. */
export class DetailUI extends DetailViewUI {
  /** The login screen that opens the boxes. */
  loginView!: LoginUI;
  /**
   * In the same order as the rows of leftList, so that a row's index finds its zone.
   */
  private zones: readonly Zone[] = [];
  private newest: ServerRecord | null = null;
  /**
   * Number of the latest notice request; an answer that carries a lower one is out of date.
   */
  private noticeRequest = 0;

  protected override initialize(): void {
    super.initialize();
    this.mouseThrough = true;
    for (const list of [this.leftList, this.rightList, this.announcementTabList]) list.selectEnable = true;
    this.leftList.renderHandler = (row: Box, index: number) => this.drawTab(this.leftList, row, index);
    this.announcementTabList.renderHandler = (row: Box, index) => this.drawTab(this.announcementTabList, row, index);
    this.rightList.renderHandler = (row: Box, index) => this.updateRight(row, index);
    this.leftList.selectHandler = (index) => this.onSelectLeft(index);
    this.rightList.selectHandler = (index) => this.onSelectRight(index);
    this.announcementTabList.selectHandler = () => this.fetchNotice();
    this.leftList.array = this.rightList.array = [];
    for (const text of [this.agreementPanelEle, this.announcementPanelEle, this.yearText]) {
      text.style.color = "#d5dade";
      text.style.fontSize = 24;
      text.style.leading = 10;
    }
    this.yearText.innerHTML = AGE_TIP;
    // The boxes exist only after super.initialize(), so their backdrops cannot be added earlier.
    for (const box of this.boxes) this.addBlackBg(box);
    this.bindButtons();
  }

  /** Ties the view to its login screen, and lays the question out as the host wants it. */
  open(loginView: LoginUI): void {
    // Has to be set before any box is shown or closed, since both reach into the login screen.
    this.loginView = loginView;
    const canRefuse = Platform.isHuawei || Platform.isQQ;
    this.exitImg.visible = canRefuse;
    // With no refuse button beside it, the confirm button moves from 380 to 260.
    this.checkImg.x = canRefuse ? CONFIRM_BESIDE : CONFIRM_ALONE;
    this.closeCheckBtn.visible = this.closeCheckTex.visible = !this.mustAnswer;
    const { sdk } = PlatParams;
    if (loginView.info.onSDK && sdk instanceof VIRUZ) sdk.jhReportByType();
  }

  /** The game is loading: what was still open goes. */
  closeForLoading(): void {
    this.close(this.selectBox);
    this.close(this.agreementBox);
  }

  /** Opens one box; the others stay as they are. What lies below would shine through the hints under the boxes. */
  show(box: Box): void {
    box.visible = true;
    this.loginView.loginBoxAll.alpha = 0;
    // Needed on every call, because close() takes the view off its parent with the last box.
    this.loginView.addChild(this);
  }

  setServerZoneData(zones: readonly Zone[], newest: ServerRecord | null, showbox = true): void {
    this.zones = zones;
    this.newest = newest;
    // Nobody sees the list, and once the game loads its pictures are no longer at hand.
    if (!showbox && !this.selectBox.visible) return;
    this.leftList.array = zones.map((zone) => zone.zone_name);
    // Keeps the chosen zone when the data is refreshed; an index of -1, nothing chosen, becomes 0.
    // The call also fills the server list on the right from the new zones.
    this.onSelectLeft(Math.max(0, this.leftList.selectedIndex));
    if (showbox) this.show(this.selectBox);
  }

  visibleAgreementInfo(visible: boolean, strTitle = "", strContent = ""): void {
    if (!visible) {
      this.close(this.agreementBox);
      return;
    }
    this.textAgreementTitle.text = strTitle;
    this.agreementPanelEle.innerHTML = strContent;
    // The height is read after the new text is set, as it follows from the content; then the panel
    // goes back to the top, or it would keep the scroll position of the text before.
    this.agreementPanelEle.height = this.agreementPanelEle.contextHeight;
    this.agreementPanel.scrollTo(0, 0);
    this.show(this.agreementBox);
  }

  visibleAnnouncemenInfo(visible: boolean): void {
    if (!visible) {
      this.close(this.announcementBox);
      return;
    }
    this.announcementTabList.array = NOTICE_TABS;
    this.announcementTabList.selectedIndex = 0;
    this.show(this.announcementBox);
    // Should choosing the tab above have sent a request already, this one outdates it, and only
    // the later answer is shown.
    this.fetchNotice();
  }

  visibleCustomerInfo(): void {
    this.show(this.customerBox);
  }

  private get boxes(): Box[] {
    const { selectBox, checkBox, agreementBox, announcementBox, cacheBox, customerBox, yearBox } = this;
    return [selectBox, checkBox, agreementBox, announcementBox, cacheBox, customerBox, yearBox];
  }

  /** Under review QQ wants a yes or a no. */
  private get mustAnswer(): boolean {
    return Platform.isQQ && AppConfig.isShenhe;
  }

  /** Hides a box; the view goes when none is left. */
  private close(box: Box): void {
    // A box that is already hidden must not reach timeEnterGame() below; closeForLoading() calls
    // this without checking first.
    if (!box.visible) return;
    box.visible = false;
    this.loginView.timeEnterGame();
    // With the agreement open over the server list, closing the agreement leaves the view in place
    // and the login controls hidden; closing the list then brings them back.
    if (this.boxes.some(({ visible }) => visible)) return;
    this.loginView.loginBoxAll.alpha = 1;
    this.removeSelf();
  }

  private bindButtons(): void {
    const closers: [Sprite, Box][] = [
      [this.closeBtn, this.selectBox],
      [this.closeCheckBtn, this.checkBox],
      [this.closeAngreementBtn, this.agreementBox],
      [this.closeAnnouncementBtn, this.announcementBox],
      [this.btnCacheClose, this.cacheBox],
      [this.btnCacheCancel, this.cacheBox],
      [this.btnCustomerClose, this.customerBox],
      [this.btnYearClose, this.yearBox],
    ];
    // The box is passed on as the argument of close(), so that one method serves all the buttons.
    for (const [button, box] of closers) button.on("click", this, this.close, [box]);
    this.checkImg.on("click", null, () => {
      this.close(this.checkBox);
      this.loginView.accept(this.mustAnswer);
    });
    this.exitImg.on("click", null, () => {
      this.close(this.checkBox);
      if (Platform.isQQ) miniGameHost.exit?.();
    });
    this.userAgreeBtn1.on("click", null, () => this.loginView.userAgreeBtnClick());
    this.privacyAgreeBtn1.on("click", null, () => this.loginView.privacyAgreeBtnClick());
    this.btnClearOk.on("click", null, () => {
      // The question goes first; clearFiles() then runs on unawaited and reports its own result on
      // the login screen.
      this.close(this.cacheBox);
      void this.clearFiles();
    });
  }

  /** Drops all game files that were kept from earlier starts. */
  private async clearFiles(): Promise<void> {
    const { btnClear } = this.loginView;
    // Keeps a second clearing from being started while this one runs.
    btnClear.mouseEnabled = false;
    if (miniGameHost.showBusy) miniGameHost.showBusy("清理中");
    else this.loginView.showErro("清理中");
    try {
      // Deletion and wait run side by side: a deletion of 300 ms still takes 2000 ms in all, one
      // of 5000 ms takes 5000. A failed deletion ends the wait at once. FileCache is used where
      // the host has no deleteFiles.
      await Promise.all([miniGameHost.deleteFiles?.() ?? FileCache.deleteAll(), shortWait()]);
      this.loginView.showErro("清理完成");
    } catch (error) {
      console.error("clearing the kept files:", error);
      this.loginView.showErro("清理失败，请重试");
    }
    // Reached after success and failure alike, since the catch above does not throw on; otherwise
    // the busy sign would stay.
    miniGameHost.hideBusy?.();
    // The login screen may have been destroyed during the wait.
    if (!btnClear.destroyed) btnClear.mouseEnabled = true;
    if (Platform.isQQ) miniGameHost.restart?.();
  }

  /** Darkens the screen behind a box; a tap on it closes the box, but for the question that wants an answer. */
  private addBlackBg(box: Box): void {
    const backdrop = new Sprite();
    backdrop.graphics.drawRect(0, 0, BACKDROP, BACKDROP, "rgba(0,0,0,0.7)");
    backdrop.size(BACKDROP, BACKDROP);
    // Centred on the box's origin, the square reaches 2000 to each side, past the box's own
    // bounds.
    backdrop.pos(-BACKDROP / 2, -BACKDROP / 2);
    backdrop.mouseEnabled = true;
    // The question about clearing files also ignores taps beside it and is left through its own
    // buttons.
    const isQuestion = box === this.cacheBox || (box === this.checkBox && this.mustAnswer);
    if (!isQuestion) backdrop.on("click", this, this.close, [box]);
    // At index 0 the backdrop lies behind the box's content, so the buttons above it still get
    // their clicks.
    box.addChildAt(backdrop, 0);
  }

  private drawTab(list: List, row: Box, index: number): void {
    partOf<Text>(row, "tex").text = `${list.array[index]}`;
    partOf<Image>(row, "icon").skin = index === list.selectedIndex ? CHOSEN : OTHER;
  }

  private onSelectLeft(index: number): void {
    // Set here too, because setServerZoneData() calls this method directly and not through the
    // list.
    this.leftList.selectedIndex = index;
    // An index without a zone gives an empty list.
    this.rightList.array = this.zones[index]?.servers ?? [];
  }

  private updateRight(row: Box, index: number): void {
    const entry = this.rightList.array[index] as ServerRecord | HistoryEntry | undefined;
    if (!entry) return;
    const server = serverOf(entry);
    // Entries of the history bring their role along; for a plain server it is looked up among the
    // servers played on.
    const role = entry.user_info ?? this.roleOn(server);
    const name = partOf<Text>(row, "fuTex");
    partOf<Text>(row, "roleTex").text = role ? `${role.name} ${role.grade}转${role.level}级` : "";
    name.text = server.name;
    // The name moves up to 17 to make room for the role's line, and sits at 26 when it stands
    // alone.
    name.y = role ? 17 : 26;
    partOf<Image>(row, "huoIcon").visible = false;
    partOf<Image>(row, "newIcon").visible = server.is_new === 1;
    partOf<Image>(row, "tuiIcon").visible = this.newest?.server_id === server.server_id;
    partOf<Image>(row, "statuIcon").skin = statusIcon(server);
  }

  private roleOn({ dc_server_id }: ServerRecord): RoleInfo | undefined {
    // The zone with id 0 is the one whose entries carry the player's roles; without it no server
    // shows a role.
    const played = this.zones.find(({ zone_id }) => zone_id === 0)?.servers ?? [];
    return played.find((entry) => serverOf(entry).dc_server_id === dc_server_id)?.user_info;
  }

  private onSelectRight(index: number): void {
    // An index without an entry, such as -1, closes the box and leaves the server as it was.
    const entry = this.rightList.array[index] as ServerRecord | HistoryEntry | undefined;
    this.close(this.selectBox);
    if (entry) this.loginView.selectServerByDetail(serverOf(entry));
  }

  /** Shows the notices of the chosen tab; an answer for a tab that was left meanwhile is dropped. */
  private fetchNotice(): void {
    // If the first tab sends request 1 and a tap on the second sends request 2, the answer to 1
    // finds the counter at 2 and is dropped, however late it comes.
    const request = ++this.noticeRequest;
    this.showNotice("正在拉取公告...");
    const { info } = this.loginView;
    // The backend counts levels from 1, the tabs from 0: the second tab asks for level 2.
    const query = { level: this.announcementTabList.selectedIndex + 1, opgameId: info.getNoticeID() };
    // A failed request is turned into a text, so it passes the same check as an answer and cannot
    // overwrite the notices of a newer tab.
    ask<Notices>(info.getHttpReqURL(true), "/gameNotice/getGameAllNotices", query)
      .then(({ list }) => list?.map(({ text }) => text).join("") ?? "公告拉取失败")
      .catch((error) => {
        console.error(error);
        return "公告拉取失败";
      })
      .then((text) => {
        if (request === this.noticeRequest && !this.destroyed) this.showNotice(text);
      });
  }

  private showNotice(html: string): void {
    this.announcementPanelEle.innerHTML = html;
    this.announcementPanelEle.height = this.announcementPanelEle.contextHeight;
    this.announcementPanel.scrollTo(0, 0);
  }
}

/**
 * Resolves through the engine's timer and never rejects, so in clearFiles() only the deletion can
 * fail.
 */
const shortWait = (): Promise<void> => new Promise((over) => timer.after(CLEARING_MS, {}, over));
