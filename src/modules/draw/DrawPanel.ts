/*
 * Runs the page that draws cards, one class for three functions that differ in texts, ground and
 * visible buttons. Opening it finds the function from the panel and lets DrawModel choose the
 * pool; the model's events then repaint the page. A draw goes from a tap through the cost
 * confirmation to DrawCtrl, and comes back as an event on which the page takes the answer out of
 * the model. Between request and answer isDrawing blocks further draws, until the answer, a
 * timeout or closing ends the wait.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { delayedPutInBag, openLackPropAlert, showWon } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { chancesOf } from "../common/chances";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { setHeadBg, setHeadIcon } from "../common/heads";
import { isCurrency } from "../common/itemIds";
import { getIconById, getItemQualityById } from "../common/items";
import { msToDayHourMin } from "../common/timeFormats";
import { openAlert } from "../commonAlert/openAlert";
import { DrawPoolCfg, DrawUnitCfg } from "../config/drawTables";
import { WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { SyhModel } from "../shangyehua/SyhModel";
import type { DrawBoxParam } from "./DrawBox";
import { DrawCtrl } from "./DrawCtrl";
import { DrawModel } from "./DrawModel";
import { favoured } from "./price";
import { DrawViewUI } from "./ui/DrawViewUI";

const [PARTNERS, SPIRITS, LIMITED] = [391, 460, 465];
const [BEST_DRAW, THIS_SERVER] = [4194304, 0];
const [GIFTS, DRAW_SHOP] = [393, 74];
/**
 * The pages stand in the order of the badges, which open them by index.
 */
const [PRIVILEGES, PRIVILEGE_PAGES] = [71002, [24071, 24072, 24073]];
const [SPACE_GIFTS, RANKINGS, POOLS, UNITS, RESULT] = [616, 618, 610, 611, 902533];
const [TEN, HUNDRED] = [10, 100];
const MINUTE = 60_000;
/** Without an answer by then the line has gone, and the player may draw again. */
const ANSWER_MS = 5000;
const [ENOUGH, SHORT] = ["#2be45e", "#ef432c"];
const SHOWN_CARDS = 6;
/** What a hundred draws have brought is read for a while. */
const LONG_LOOK_MS = 4000;
/**
 * The lowest item quality that the list of chances puts among the best.
 */
const RED = 5;
const NOBODY_FRAME = "common/frame_common_fangyu.png";

interface Member {
  readonly title: string;
  readonly ground: string;
  readonly award: string;
  /** Where to get what pays for a draw. */
  readonly source: string;
}

/** What the pages of the card draw differ in, by their functions. */
const members: Readonly<Record<number, Member>> = {
  [PARTNERS]: {
    title: "寻访",
    ground: "draw/bg_xunfang_xunfang.png",
    award: "每次寻访获得10000铜钱并额外获得随机奖励",
    source: "获取寻访券",
  },
  [SPIRITS]: {
    title: "通灵寻访",
    ground: "draw/bg_xunfang_shikong02.png",
    award: "每次寻访获得通灵玉*1并额外获得随机奖励",
    source: "获取费洛蒙精华",
  },
  [LIMITED]: {
    title: "限定寻访",
    ground: "draw/bg_xunfang_xianding.png",
    award: "限定珍品，仅此处可得",
    source: "获取寻访券",
  },
};

/** Draws cards: for partners, for spirits, or from what is rare. */
export class DrawPanel extends DrawViewUI {
  private funcId = PARTNERS;
  /** Ten cards at once, or a hundred. */
  private isHundred = false;
  /**
   * True from sending a draw until its answer, the timeout or the closing of the page.
   */
  private isDrawing = false;

  private get model(): DrawModel {
    return DrawModel.instance;
  }

  /**
   * The order matters: the index picks both the privilege page to open and the privilege id that
   * decides whether the badge is gray.
   */
  private get badges() {
    return [this.yelImg, this.redImg, this.golImg] as const;
  }

  private get many(): number {
    return this.isHundred ? HUNDRED : TEN;
  }

  protected override initialize(): void {
    super.initialize();
    const windows = WindowManager.instance;
    this.drawBtn.on("click", this, this.drawHandler, [1]);
    // The count is read at the tap, since the same button draws ten or a hundred; the single draw
    // above can bind its 1 for good.
    this.drawsBtn.on("click", this, () => this.drawHandler(this.many));
    this.btnBaiLian.on("click", this, this.changeHandler);
    this.tarBtn.on("click", this, () => BottomTabCtrl.instance.openTabByFunc(GIFTS, true));
    this.boxBtn.on("click", this, () => windows.openByActionId(DRAW_SHOP));
    this.rankBtn.on("click", this, () => windows.openDialog(RANKINGS));
    this.probBtn.on("click", this, this.probHandler);
    this.spaceBtn.on("click", this, () => windows.open(SPACE_GIFTS));
    this.collectBtn.on("click", this, () => windows.openByActionId(LIMITED));
    this.awardBtn.on("click", this, () => {
      // Takes the first price of the open pool. Without a pool or a price itemId is undefined, and
      // the tap does nothing.
      const [itemId] = DrawPoolCfg.instance.getConfig(this.model.poolId)?.price[0] ?? [];
      if (itemId) openLackPropAlert(itemId, 1);
    });
    this.zmBtn.on("click", this, () => windows.openByActionId(PRIVILEGES));
    for (const [tier, badge] of this.badges.entries()) {
      badge.on("click", this, () => windows.open(PRIVILEGE_PAGES[tier] ?? 0));
    }
    this.chooseBtn.on("click", this, this.chooseFunc);
    this.btnBox.on("click", this, () => windows.openDialog(UNITS, [this.model.getChoices()]));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DRAW_UPDATE_STATE", this, this.freshUI);
    this.addAutoListener(dispatcher, "BAG_UPDATE", this, this.freshUI);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.freshUI);
    this.addAutoListener(dispatcher, "DRAW_RESFIELDS", this, this.DrawResFields);
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateRank);
    this.addAutoListener(dispatcher, "DRAW_GIFT_SPACE", this, this.loopHandler);
    this.addAutoRegisteRedPoint(this.giftRP, ["drawjfRp", "drawfqRp", "drawoqRp"]);
    this.addAutoRegisteRedPoint(this.lbRp, ["drawkzRp", "drawlcRp", "drawbzRp", "drawlbRp"]);
    this.addAutoRegisteRedPoint(this.limitRp, ["drawLimitRp"]);
    this.addAutoRegisteRedPoint(this.tequanRp, ["syh_priviege_rp1", "syh_priviege_rp2", "syh_priviege_rp3"]);
    this.addAutoListener(dispatcher, "UPDATE_RECHARGE_INFO", this, this.tequanFresh);
    // The time left also shrinks when no event comes, so it is written anew each minute.
    this.timerLoop(MINUTE, this, this.loopHandler);
  }

  /** The page draws from the pool that was chosen for it. */
  override onOpened(): void {
    super.onOpened();
    // Comes before the rest because texts, visible buttons, pool and the matching of answers all
    // depend on it.
    this.funcId = WindowConfig.instance.getFuncIDByPanelId(this.panelId);
    const { title = "", ground = "", award = "", source = "" } = members[this.funcId] ?? {};
    this.titleName.text = title;
    this.bgImg.skin = ground;
    this.awardTex.text = award;
    this.awardBtn.text = source;
    const isMain = this.funcId === PARTNERS;
    const isSpirits = this.funcId === SPIRITS;
    this.rankBox.visible = this.rankBtn.visible = this.tarBtn.visible = isMain;
    this.zmBtn.visible = this.badgesBox.visible = isMain && !DeviceInfoManager.isIOSShenhe();
    this.boxBtn.visible = !DeviceInfoManager.isIOSShenhe();
    this.tequanFresh();
    this.skBox.visible = this.spaceBtn.visible = isSpirits;
    // The button leads to the limited page, so it is hidden on that page itself and while that
    // function isn't open.
    this.collectBtn.visible = this.funcId !== LIMITED && FuncOpenModel.instance.getFuncIsOpen(LIMITED);
    // Reset before initPool, which sets the pool and so fires the event that freshUI listens to;
    // the page starts with ten draws.
    this.isHundred = false;
    this.model.initPool(this.funcId);
    if (isMain) PlayerRankingCtrl.instance.getRank(BEST_DRAW, THIS_SERVER);
    // Shows what the ranking model already holds; RANK_UPDATE calls this again when newer rows
    // come.
    this.updateRank();
    this.loopHandler();
  }

  /** Cards that have been paid for are his, whether he has seen them or not. */
  protected override onCloseed(): void {
    // Ends a wait that is still running, including its timer, before the page goes.
    this.answered();
    WindowManager.instance.close(RESULT);
    super.onCloseed();
  }

  // ---- what the page shows

  private freshUI(): void {
    const { model } = this;
    const pool = DrawPoolCfg.instance.getConfig(model.poolId);
    // A hundred at once is offered from the hundredth draw of this pool on: hidden at 99, shown at
    // 100.
    this.btnBaiLian.visible = model._totalPoolDrawCount >= HUNDRED;
    // Without this the page could stay at a hundred after a change to a pool that doesn't offer
    // it, with no button left to switch back.
    if (!this.btnBaiLian.visible) this.isHundred = false;
    this.changeBtn.skin = `common/icon_dl_gou${this.isHundred ? "" : "01"}.png`;
    this.drawsBtn.label = this.isHundred ? "寻访百次" : "寻访十次";
    for (const [draws, icon, text, dot] of [
      [1, this.icon1, this.tex1, this.drawRed],
      [this.many, this.icon2, this.tex2, this.drawsRed],
    ] as const) {
      // Without a pool this is [0, 0], which is why the dot below also asks for need > 0; holding
      // 0 of 0 would light it.
      const [itemId, need] = model.costOf(draws);
      const held = getPropCountById(itemId);
      icon.skin = getIconById(itemId, true);
      text.text = `${held}/${need}`;
      text.color = held >= need ? ENOUGH : SHORT;
      // As with the red points in DrawModel, a draw that a currency pays for lights nothing.
      dot.visible = need > 0 && held >= need && !isCurrency(itemId);
    }
    this.disBox.visible = isCurrency(model.costOf(this.many)[0]);
    // Cuts to six first and then drops units without a config or reward, so fewer than six cards
    // may show.
    this.cards.array = (pool?.units ?? []).slice(0, SHOWN_CARDS).flatMap((id) => {
      const [reward] = DrawUnitCfg.instance.getConfig(id)?.rewards ?? [];
      return reward ? [reward] : [];
    });
    this.poolName.text = pool?.name ?? "";
    const [chosen] = DrawUnitCfg.instance.getConfig(model.highId)?.rewards ?? [];
    this.nowBox.visible = chosen !== undefined;
    this.selectImg.visible = !this.nowBox.visible;
    if (chosen) this.item1.dataSource = [chosen[0], chosen[1], 0, null];
    this.updateTargetItem();
  }

  private updateTargetItem(): void {
    // The page for spirits never shows a sure reward. Elsewhere draws is what is still missing: a
    // reward due at draw 60 after 45 draws gives 15.
    const [reward, draws] = this.funcId === SPIRITS ? [null, 0] : this.model.getTargetReward();
    this.itemNextReward.visible = reward !== null;
    if (!reward) return;
    this.nextItem.dataSource = [reward[0], reward[1], 0, null];
    this.txtNextReward.text = `剩${draws}抽必得`;
  }

  private updateRank(): void {
    // Only the first row is used. With no rows the place is shown as vacant, with a default frame
    // and no head icon.
    const [best] = PlayerRankingModel.instance.getRanksByType(BEST_DRAW, THIS_SERVER) ?? [];
    this.roleName.text = best?.[2] ?? "虚位以待";
    this.roleIcon.visible = best !== undefined;
    if (!best) {
      this.shotIcon.skin = NOBODY_FRAME;
      return;
    }
    setHeadIcon(this.roleIcon, best[1], best[8]);
    setHeadBg(this.shotIcon, best[7]);
  }

  private tequanFresh(): void {
    for (const [tier, badge] of this.badges.entries()) {
      badge.gray = !SyhModel.instance.isOwned(SyhModel.s_protagonist_privilege_IDS[tier] ?? 0);
    }
  }

  /** How long what the draws for spirits bring can be claimed. */
  private loopHandler(): void {
    // Before the gift state has come the end counts as 0, so left is negative and the text stays
    // empty.
    const left = (this.model._giftSpace?.[2] ?? 0) - GlobalData.serverTime;
    this.txtTSpaceCd.text = left > 0 ? `通灵好礼：${msToDayHourMin(left)}` : "";
  }

  // ---- what a tap does

  private changeHandler(): void {
    this.isHundred = !this.isHundred;
    // freshUI has the last word: it sets the choice back to ten when the pool doesn't offer a
    // hundred.
    this.freshUI();
  }

  private drawHandler(draws: number): void {
    // Kept for the callback, so the draw goes to the pool whose cost was confirmed even if another
    // one is open by then.
    const { poolId } = this.model;
    if (poolId === 0) {
      SystemNoticeManager.instance.addNotice("抽卡条件未达成", true);
      return;
    }
    const [itemId, need] = this.model.costOf(draws);
    useCurrencyConfirm(itemId, need, () => {
      // Checked in the callback and not before the confirmation, because only here is a draw
      // really sent; a second confirmation during the wait is dropped.
      if (this.isDrawing) return;
      this.isDrawing = true;
      this.timerOnce(ANSWER_MS, this, this.answered);
      DrawCtrl.instance.getDrawReq(poolId, draws);
    });
  }

  /**
   * Ends the wait without an answer, for the timeout and for closing. Clearing the timer first
   * keeps it from firing after the page was closed; when no draw is waiting, nothing is put in the
   * bag.
   */
  private answered(): void {
    this.clearTimer(this, this.answered);
    if (this.isDrawing) delayedPutInBag();
    this.isDrawing = false;
  }

  private DrawResFields(): void {
    // Null when the answer belongs to a pool of another function; it then stays in the model, and
    // this page's wait goes on.
    const drawn = this.model.takeDrawn(this.funcId);
    if (!drawn) return;
    const [code, , draws, rewards] = drawn;
    // The timer must go, or answered would later run for this draw, and could end the wait of the
    // next one too early.
    this.clearTimer(this, this.answered);
    this.isDrawing = false;
    // DrawCtrl shows the notice for the code, so here it is enough that the page can draw again.
    if (code !== 0) return;
    const windows = WindowManager.instance;
    if (draws < HUNDRED) {
      // Goes through drawHandler again, so pool and cost are read afresh and confirmed as for a
      // first draw.
      const again = (): void => this.drawHandler(draws);
      windows.openDialog(RESULT, [rewards, again, this.funcId === PARTNERS] satisfies DrawBoxParam);
      return;
    }
    // A result dialog left from a smaller draw is closed, as a hundred cards are shown by showWon
    // instead.
    windows.close(RESULT);
    delayedPutInBag();
    showWon(rewards, LONG_LOOK_MS);
  }

  /** The chances by which the server draws. */
  private probHandler(): void {
    // The unit that the player chose is worked in before the chances are computed, so the list
    // reflects that choice.
    const units = favoured(DrawUnitCfg.instance.getPool(this.model.poolId), this.model.highId);
    const chances = chancesOf(units);
    // Walks all units for each group because chances is matched by index; filtering units first
    // would shift it. A chance of 0.0125 reads 1.25%.
    const groupOf = (title: string, isBest: boolean) => ({
      title,
      odds: units.flatMap(({ rewards: [reward] }, i) =>
        reward && getItemQualityById(reward[0]) >= RED === isBest
          ? [[reward, `${((chances[i] ?? 0) * 100).toFixed(2)}%`] as const]
          : [],
      ),
    });
    // A group without entries is left out, title included.
    openAlert(
      902209,
      [groupOf("珍品", true), groupOf("其他", false)].filter(({ odds }) => odds.length > 0),
    );
  }

  private chooseFunc(): void {
    const pools = this.model.getPool(this.funcId);
    if (pools.length > 0) WindowManager.instance.openDialog(POOLS, [pools, this.funcId]);
    else SystemNoticeManager.instance.addNotice("无卡池可选", true);
  }
}
