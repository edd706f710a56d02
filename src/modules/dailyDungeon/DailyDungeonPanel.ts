/*
 * Lists the day's copies and lets a player with the supreme privilege sweep those with material in
 * one go. update fills the list with what is configured and open; showPrivileges sets the buttons
 * for the privilege and the month card. sweepAll checks privilege, attempts and purse in that
 * order, then asks for consent. The requests go out from sweepEach after the player has agreed.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert } from "../common/alerts";
import { goldNotEnoughAlert } from "../common/costs";
import { SceneCfg } from "../config/SceneCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { getSdMoneyOrCishu } from "../dungeon/copyTimes";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { monthCardFacts } from "../monthCard/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOUND_INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { zhizunFacts } from "../shangyehua/facts";
import { CopyRow } from "./CopyRow";
import { dailyCopies } from "./dailyCopies";
import type { CopyOfDay } from "./ui/DailyDungeonItem1UI";
import { DailyDungeonUI } from "./ui/DailyDungeonUI";

const SUPREME = 351;
const CARD = 40;
const COSTS = 1;
/** The third trial has only a page of its own. */
const ONLY_ON_ITS_PAGE = 2391;

/** All copies of the day, one below the other. */
export class DailyDungeonPanel extends DailyDungeonUI {
  protected override initialize(): void {
    super.initialize();
    // CopyRow chooses the look of a row by itself, so the list needs one kind of cell.
    this.list.cell = CopyRow;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.update);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.showPrivileges);
    for (const button of [this.btnPay, this.activeText]) {
      this.addAutoListener(button, "click", this, () => WindowManager.instance.openDialog(SUPREME));
    }
    this.addAutoListener(this.btnMonthCard, "click", this, () => WindowManager.instance.openByActionId(CARD));
    this.addAutoListener(this.oneKeySdBtn, "click", this, this.sweepAll);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    this.showPrivileges();
  }

  private update(): void {
    // Keeps the order of dailyCopies and drops copies without a scene row or whose function isn't
    // to be shown yet; FUNC_OPEN_UPDATE runs this again.
    const shown = [...dailyCopies.values()].filter(
      ({ mapId, funcId }) =>
        mapId !== ONLY_ON_ITS_PAGE &&
        SceneCfg.instance.getCfgById(mapId) &&
        FuncOpenModel.instance.getFuncNeedShow(funcId),
    );
    this.list.array = shown.map(({ mapId, funcId }): CopyOfDay => [mapId, funcId]);
  }

  private showPrivileges(): void {
    const isSupreme = zhizunFacts.isActive();
    this.btnPay.visible = this.activeText.visible = !isSupreme;
    this.imgHasPay.visible = isSupreme;
    const hasCard = monthCardFacts.isOwned();
    // The button remains for an owner even if the card can't be bought at the moment; txtKaitong
    // marks ownership.
    this.btnMonthCard.visible = hasCard || sellsCard();
    this.txtAddBuff.visible = this.btnMonthCard.visible;
    this.txtKaitong.visible = hasCard;
  }

  /** Asks once for the price of all sweeps that are left. */
  private sweepAll(): void {
    if (!zhizunFacts.isActive()) {
      openIfBuilt(SUPREME);
      return;
    }
    // Just the copies with material; the others are swept one by one from their own rows.
    const mapIds = [...dailyCopies.values()].filter(({ material }) => material).map(({ mapId }) => mapId);
    // The result is read by position: the price first, the number left third.
    const [price, , left] = getSdMoneyOrCishu(COSTS, mapIds);
    // Having nothing left is tested before the purse, so a player isn't told to find money for
    // nothing.
    if (left === 0) SystemNoticeManager.instance.addNotice("没有可扫荡的副本", true);
    else if (PlayerModel.instance.getCurrencyById(BOUND_INGOT) < price) goldNotEnoughAlert();
    else alert("温馨提示", `是否花费${price}绑元，扫荡以下副本？<br/>${sweepsIn(mapIds)}`, [() => sweepEach(mapIds)]);
  }
}

const sellsCard = (): boolean =>
  FuncOpenModel.instance.getFuncIsOpen(CARD) && GlobalData.getWindowConfigByFuncId(CARD) !== null;

/** What is swept how often, and what isn't, for nobody has passed it yet. */
function sweepsIn(mapIds: readonly number[]): string {
  // A copy without a row in the times table yields an empty list, which flatMap drops from the
  // text.
  const rows = mapIds.flatMap((mapId) => {
    const row = DungeonModel.instance.timesTable?.get(mapId);
    return row ? [{ name: dailyCopies.get(mapId)?.material?.name ?? "", left: row[6], isPassed: row[9] }] : [];
  });
  // A passed copy with 2 attempts left appears as its name followed by ×2.
  const swept = rows.filter(({ left, isPassed }) => isPassed && left > 0).map(({ name, left }) => `${name}×${left}`);
  const others = rows.filter(({ left, isPassed }) => !isPassed && left > 0).map(({ name }) => name);
  // The second line appears only when a copy with attempts left hasn't been passed.
  return [swept.join("、"), ...(others.length > 0 ? [`尚未通关：${others.join("、")}`] : [])].join("<br/>");
}

function sweepEach(mapIds: readonly number[]): void {
  for (const mapId of mapIds) {
    // The table is read again here, after the consent, so attempts used while the question stood
    // open aren't requested. A missing row gives 0 attempts and sends nothing.
    const [, , , , , , left = 0, , , isPassed] = DungeonModel.instance.timesTable?.get(mapId) ?? [];
    // One request per attempt: a passed copy with 3 left sends three. The count is fixed before
    // the loop, so later changes of the table don't alter it.
    for (let i = 0; isPassed && i < left; i++) DungeonCtrl.instance.sweepCopy(mapId);
  }
}
