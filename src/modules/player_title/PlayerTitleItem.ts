/*
 * Shows one title in the list with its state, cost, remaining time and buttons, and unfolds to
 * show its attributes. setData stores the config row, and UpdateUI joins it with the player's
 * record from the model; it runs again when titles or the bag change. The stored record is what
 * the countdown and the buttons read later. Folding changes the height of the row, so the panel is
 * told by events to lay out the list again and, if needed, to scroll it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { Stage } from "../../engine/stage/Stage";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getTimeTypeAndTime } from "../common/timeFormats";
import { styleText } from "../itemTip/comp/TipPart";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { State, type TitleRecord } from "./messages";
import { PlayerTitleCtrl } from "./PlayerTitleCtrl";
import { PlayerTitleModel } from "./PlayerTitleModel";
import { showAttrTexts } from "./showAttrTexts";
import { PlayerTitleItemUI } from "./ui/PlayerTitleItemUI";

type Title = RowOf<"designation">;

const LINE = 52;
const MARGIN = 10;
const SECOND = 1000;
const GAP = 16;
/** Its item is used straight from the row. */
const USED_TITLE = 70048;
const [CLOSED, OPEN] = ["common/btn_jiantou_fanye03.png", "common/btn_jiantou_fanye04.png"];
/**
 * Keyed by State; owned and worn titles share the label for raising.
 */
const ACTIONS: Readonly<Record<number, string>> = { 1: "未获得", 2: "激活", 3: "升级", 4: "升级" };

const notice = (text: string): void => SystemNoticeManager.instance.addNotice(text, true);

/** A title with what it gives; a tap on its arrow shows that. */
export class PlayerTitleItem extends PlayerTitleItemUI {
  isOpen = false;
  private _designationDate: Title | null = null;
  /**
   * The record as of the last UpdateUI: id, state, end in milliseconds, level.
   */
  private _designationProtocolsDate: TitleRecord | null = null;
  private _hight = 0;

  protected override initialize(): void {
    super.initialize();
    // The folded height, kept because unfolding overwrites height; both fold and unfold start from
    // it.
    this._hight = this.height;
    styleText(this.costHtml, "#ffffff", 24);
    this.costHtml.style.align = "center";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_TITLE_UPDATE", this, this.UpdateUI);
    // The bag matters too: the items held decide the cost text, the dot and whether a locked title
    // counts as obtainable.
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.UpdateUI);
    this.addAutoListener(this.OpenBtn, "click", this, this.turn);
    this.addAutoListener(this.AllBtn, "click", this, this.act);
    this.addAutoListener(this.WearBtn, "click", this, this.wear);
    this.addAutoListener(this.useBtn, "click", this, () => PlayerTitleCtrl.instance.ActiveDesignation(USED_TITLE));
  }

  protected override removeListeners(): void {
    // The countdown is started by hand in UpdateUI, so it is stopped by hand too.
    this.clearTimer(this, this.loopHandler);
    super.removeListeners();
  }

  override setData(row: Title | null): void {
    super.setData(row);
    // Folds first, so that a row given another title doesn't keep the height and attributes of the
    // one before.
    this.fold();
    if (!row) return;
    this._designationDate = row;
    this.UpdateUI();
  }

  private UpdateUI(): void {
    const row = this._designationDate;
    if (!row) return;
    const model = PlayerTitleModel.instance;
    const [, state, end, level] = (this._designationProtocolsDate = model.getRecord(row.id));
    const isOwned = state >= State.owned;
    const isTop = level >= row.topLevel;
    this.titleImg.skin = row.picture ? `resources/icon/designation/${row.picture}.png` : "";
    this.titleImg.gray = !isOwned;
    this.levelTxt.text = isOwned ? `${level}级` : "未拥有";
    this.levelTxt.color = isOwned ? "#2be45c" : "#b8bfc9";
    // Hidden just for a title that is held and at its top level, as nothing is left to get or
    // raise.
    this.AllBtn.visible = !isOwned || !isTop;
    this.AllBtn.label = ACTIONS[state] ?? "";
    this.AllBtn.gray = state === State.locked;
    this.dotImg.visible = model.canActivate(row.id);
    this.WearBtn.visible = isOwned;
    this.WearBtn.label = state === State.worn ? "卸下" : "佩戴";
    this.useBtn.visible = row.id === USED_TITLE;
    this.showCost(row, isOwned && isTop);
    // UpdateUI runs many times, so the old countdown is stopped before a new one may start. This
    // also ends it for a title that has been lost or now has no end.
    this.clearTimer(this, this.loopHandler);
    // Before a title is held this tells how long it would last; once it is held, the countdown
    // takes this text over if there is an end.
    this.timeText3.text = isOwned || !row.hours ? "" : `有效期${row.hours}小时`;
    if (!isOwned || end <= 0) return;
    // Called once directly, since the timer would leave the text empty for the first second.
    this.loopHandler();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  private showCost({ cost: [item = 0, count = 0] }: Title, isTop: boolean): void {
    const held = getPropCountById(item);
    // Holding 3 of 5 shows 3/5 in red, holding 5 of 5 shows it in green.
    const colour = held >= count ? "#2be45c" : "#ff7462";
    this.costHtml.innerHTML = isTop
      ? formatHtmlStrByColor("#ffd592", "已满级")
      : formatHtmlStrByColor(colour, `令 ${held}/${count}`);
  }

  private loopHandler(): void {
    const end = this._designationProtocolsDate?.[2] ?? 0;
    // Both times are in milliseconds. When nothing is left the timer stops and the text stays at
    // expired until the next update.
    const left = end - GlobalData.serverTime;
    if (left <= 0) this.clearTimer(this, this.loopHandler);
    this.timeText3.text = left <= 0 ? "已过期" : `过期时间:${getTimeTypeAndTime(left)}`;
  }

  // ---- what it gives

  private fold(): void {
    this.isOpen = false;
    this.OpenBtn.skin = CLOSED;
    this.height = this._hight;
    this.BGImg.height = this._hight - MARGIN;
    this.bonusesBox.visible = false;
  }

  private turn({ stageY }: PointerInfo): void {
    const entries = this._designationDate?.levelAttrs ?? [];
    if (entries.length === 0) {
      notice("无属性加成或配置出错");
      return;
    }
    if (this.isOpen) this.fold();
    else this.unfold(entries);
    // Sent before MoveList, so that the list is laid out with the new height before it scrolls.
    GlobalData.dispatcher.event("PLAYER_TITLE_OPENUPDATE");
    // The lowest tap that needs no scrolling. On a stage 1280 high it is 1057 less the height of
    // the ground: with a ground of 300 that is 757, and a tap at 800 moves the list by 43. The
    // height is read after unfolding, so a longer row scrolls sooner.
    const lowest = (Stage.instance.height - 1280) / 2 + 180 + 812 - this.BGImg.height + 65;
    if (this.isOpen && stageY > lowest) GlobalData.dispatcher.event("MoveList", stageY - lowest);
  }

  private unfold(entries: readonly number[]): void {
    // Entries are ids and values in turn, two attributes go on a line, and one more line is for
    // the score. Six entries are 3 attributes, so 2 lines and 1 more: 3 lines, which add 156 to
    // the height. Two entries give the least, 2 lines.
    const lines = Math.max(1, Math.round(Math.round(entries.length / 2) / 2)) + 1;
    this.isOpen = true;
    this.OpenBtn.skin = OPEN;
    this.height = this._hight + LINE * lines;
    this.BGImg.height = this.height - MARGIN;
    this.bonusesBox.visible = true;
    this.valueTextpf.text = `${this._designationDate?.score ?? 0}`;
    // Puts the score on the last line: with 3 lines y is 92.
    this.ratingTxt.y = this.valueTextpf.y = (lines - 1) * 46;
    const level = this._designationProtocolsDate?.[3] ?? 0;
    showAttrTexts(this, PlayerTitleCtrl.instance.getAttrLvTip(entries, level), GAP);
  }

  // ---- what the player does with it

  private act(): void {
    const row = this._designationDate;
    if (!row) return;
    // getRecord turns a locked title into an obtainable one when the player has the items, so a
    // title still locked here can't be paid for, and the tap just tells its condition.
    if (this._designationProtocolsDate?.[1] === State.locked) notice(row.condText || "条件不满足");
    else PlayerTitleCtrl.instance.ActiveDesignation(row.id);
  }

  private wear(): void {
    // Any other state, or no record yet, sends nothing.
    const [id = 0, state] = this._designationProtocolsDate ?? [];
    if (state === State.owned) PlayerTitleCtrl.instance.WearDesignation(id);
    else if (state === State.worn) PlayerTitleCtrl.instance.TakeoffDesignation(id);
  }
}
