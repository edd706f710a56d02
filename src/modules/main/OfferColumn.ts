/*
 * Lays out the buttons for payments, growth entries and time online in one or two columns. Events
 * about functions, payments, VIP level and the corner above lead to relayoutEnters, which first
 * settles who is visible and then hands out the places: payments first, time online at a fixed
 * place, the other offers in what is left. Clicks open windows by function or by growth entry. The
 * tip of the first payment is asked for after a layout, and the fly targets are set once the
 * layout has ended.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { BlendCfg } from "../config/BlendCfg";
import { FirstPayCfg } from "../config/FirstPayCfg";
import { WindowManager } from "../core/WindowManager";
import { dayPayFacts } from "../day_pay/facts";
import { firstPayFacts } from "../firstPay/facts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { type GrowthEntry, growthEntries, isEntryShown, openEntry } from "../player/growthEntries";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { FIRST_PAY, isOffered, setFlyTarget } from "./entries";
import { entryRule } from "./entryRules";
import { isCovered } from "./leftTopPlaces";
import { leftTopState } from "./leftTopState";
import { MainCtrl } from "./MainCtrl";
import { freePlaces, ONLINE_PLACE, offerPlace, PER_COLUMN, PLACES } from "./offerPlaces";
import type { RoundButton } from "./RoundButton";
import { OfferColumnUI } from "./ui/OfferColumnUI";

/** The field, and the gates that lie over it. */
const AT_HOME = [0, 1];
const DAY_PAY = 111;
const ONLINE_REWARD = 8;
const [MONEY_CAT, FIGHT_TALISMAN, GLOVES] = [73010, 240, 241];
const ONE_BUY = 231;
const SINGLE_PAY = 197;
const PAY_RANK = 213;
const ONLINE_WINDOW = 261;
const ONLINE_DAYS = 3;
const SINGLE_PAY_FROM_VIP = 54001;
/** What today's payment brings stands under its name. */
const TIP_ROOM = 20;
/** The upper edge of the first offers, counted from the lower edge of the screen. */
const FIRST_FROM_BELOW = 794;

/** Payments and what they bring, and the reward for time online: each moves up when one before it goes. */
export class OfferColumn extends OfferColumnUI {
  /** In the order of their places. */
  private get offers(): readonly (readonly [button: RoundButton, isShown: () => boolean])[] {
    // The conditions are functions, so relayoutEnters asks them afresh each time. Moving a row
    // here changes which offer is dropped first when places run out.
    const { moneyCatImg, fightTalismanImg, glovesBtn } = growthEntries;
    return [
      [this.moneyCatBtn, () => isSold(moneyCatImg, MONEY_CAT)],
      [this.fightTalismanBtn, () => isSold(fightTalismanImg, FIGHT_TALISMAN)],
      [this.glovesBtn, () => isSold(glovesBtn, GLOVES)],
      [this.oneBuyBtn, () => isOffered(ONE_BUY)],
      [this.singlePayPrintBox, () => isOffered(SINGLE_PAY) && vipFacts.vipLevel() >= singlePayFrom()],
      [this.payRankBox, () => isOffered(PAY_RANK)],
    ];
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // This event has a handler of its own because it brings the ids of the functions, among which
    // the first payment is looked for.
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.funOpenGetSprintRankInfo);
    this.addAutoListener(dispatcher, "FIRST_PAY_UPDATE", this, this.firstPayChanged);
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.showOnField);
    for (const event of [
      "DAY_PAY_UPDATE",
      "VIP_UPDATE",
      "FIGHT_TALISMAN_UPDATE",
      "GLOVES_INFO_UPDATE",
      "ACTION_LEFTTOP_SHOW_ALL_BTN",
    ] as const) {
      this.addAutoListener(dispatcher, event, this, this.relayoutEnters);
    }
    for (const event of ["RESIZE_UI", "ACTION_PREVIEW_RESIZE_UI"] as const) {
      this.addAutoListener(dispatcher, event, this, this.setPosActionPreview);
    }
    const { moneyCatImg, fightTalismanImg, glovesBtn } = growthEntries;
    this.addAutoListener(this.moneyCatBtn, "click", this, openEntry, [moneyCatImg]);
    this.addAutoListener(this.fightTalismanBtn, "click", this, openEntry, [fightTalismanImg]);
    this.addAutoListener(this.glovesBtn, "click", this, openEntry, [glovesBtn]);
    this.addAutoRegisteRedPoint(this.moneyCatBtn.dotImg, ["moneyCatBuyRP"]);
    this.addAutoRegisteRedPoint(this.fightTalismanBtn.dotImg, ["fightTalismanBuyRP"]);
    this.addAutoRegisteRedPoint(this.glovesBtn.dotImg, ["glovesBuyRP"]);
    this.lead(this.dayPayBox, DAY_PAY);
    this.lead(this.onlineBtn, ONLINE_REWARD);
    this.lead(this.oneBuyBtn, ONE_BUY);
    this.lead(this.singlePayPrintBox, SINGLE_PAY);
    this.lead(this.payRankBox, PAY_RANK);
  }

  override onOpened(): void {
    super.onOpened();
    this.showOnField();
    // Goes before TipShow, since the layout settles the first payment's button. The two handlers
    // that call TipShow keep the same order.
    this.relayoutEnters();
    this.firstPayBox.TipShow();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.dayPayBox.removeEffect("dayPay");
    // From the next opening on it has been seen.
    GlobalData.dayPayEffState = false;
  }

  /** Elsewhere what belongs to the fight stands in its place. */
  private showOnField(): void {
    // The column is only hidden, not closed: its listeners go on, so the layout is up to date when
    // the player comes back.
    this.visible = AT_HOME.includes(MainCtrl.instance.sceneType);
  }

  private lead(button: RoundButton, funcId: number): void {
    this.addAutoListener(button, "click", this, () => WindowManager.instance.openByActionId(funcId));
    this.addAutoRegisteRedPointByFuncID(button.dotImg, funcId);
  }

  /** A gift that has just come shows itself at once. */
  private funOpenGetSprintRankInfo(funcIds: readonly number[]): void {
    this.relayoutEnters();
    // The id in the list isn't enough; the function must also be open at this moment.
    if (!funcIds.includes(FIRST_PAY) || !FuncOpenModel.instance.getFuncIsOpen(FIRST_PAY)) return;
    const scene = SceneModel.instance;
    scene._isshouci = true;
    // Sets the last showing back by a whole interval, so that the next one is due now: at server
    // time 500 000 with tipEveryMs 60 000 it becomes 440 000. Without the row nothing is taken
    // off.
    scene._lastTime = GlobalData.serverTime - (FirstPayCfg.instance.getCfgById(1)?.tipEveryMs ?? 0);
    this.firstPayBox.TipShow();
  }

  private firstPayChanged(): void {
    this.relayoutEnters();
    this.firstPayBox.TipShow();
  }

  private relayoutEnters(): void {
    // These three calls set visible on the payments and on onlineBtn. They must come first, as the
    // places below are counted from it.
    this.firstPayBox.showFirstPayBtn();
    this.showDayPayBtn();
    this.isShowOnlineRewardEnter();
    const { firstPayBox, dayPayBox, onlineBtn } = this;
    // Hidden payments take no place: without the first payment, today's payment has index 0 and
    // moves to the top.
    const payments = [firstPayBox, dayPayBox].filter(({ visible }) => visible);
    for (const [place, button] of payments.entries()) {
      const { x, y } = offerPlace(place);
      button.pos(x, y);
    }
    // The text is filled in even while the button is hidden, so both are checked before the places
    // below are moved down by 20.
    const lower = dayPayBox.visible && dayPayBox.timeTxt.text !== "" ? TIP_ROOM : 0;
    // Depends on the fixed place and the shift alone, so this button doesn't move up when others
    // go.
    const online = offerPlace(ONLINE_PLACE, lower);
    onlineBtn.pos(online.x, online.y);
    // The entries of the corner above, unfolded, may need the room of the second column.
    const isNarrow = isCovered(leftTopState.lineNum, CommonConfig.viewHeight - FIRST_FROM_BELOW);
    const places = freePlaces(isNarrow ? PER_COLUMN : PLACES, payments.length, onlineBtn.visible, lower);
    let shown = 0;
    for (const [button, isShown] of this.offers) {
      // The index moves on only for offers that are shown, so hidden ones leave no gap. Past the
      // end of the list the place is undefined: with two places and three offers that qualify, the
      // third is hidden.
      const place = isShown() ? places[shown++] : undefined;
      button.visible = place !== undefined;
      if (place) button.pos(place.x, place.y);
    }
    // Put off until the layout has ended.
    timer.callLater(this, this.setPosActionPreview);
  }

  /** Every day has its payments, once the first is done. */
  private showDayPayBtn(): void {
    const { dayPayBox } = this;
    const { isOnOffer, hasRest, tip, colour } = dayPayFacts.offer();
    dayPayBox.visible = isOffered(DAY_PAY) && firstPayFacts.giveState() > 0 && isOnOffer && hasRest;
    dayPayBox.timeTxt.text = tip;
    // Without a colour the text keeps the one it had.
    if (colour) dayPayBox.timeTxt.color = `#${colour}`;
    if (dayPayBox.visible && GlobalData.dayPayEffState) {
      // The effect lies over the button and must not catch the clicks meant for it.
      dayPayBox.addEffect("dayPay", "activityEnter", dayPayBox).pos(-11, -8).mouseEnabled = false;
    } else dayPayBox.removeEffect("dayPay");
  }

  /** During the first days only. */
  private isShowOnlineRewardEnter(): void {
    // Day 3 still counts, day 4 no longer does. A window left open past that day is closed at the
    // next layout.
    const isNew = PlayerModel.instance.getDayNum() <= ONLINE_DAYS;
    if (!isNew) WindowManager.instance.close(ONLINE_WINDOW);
    this.onlineBtn.visible = isNew && isOffered(ONLINE_REWARD);
  }

  private setPosActionPreview(): void {
    // Hidden buttons are passed over, so no new target is set for their functions.
    if (this.dayPayBox.visible) setFlyTarget(this.dayPayBox, [DAY_PAY]);
    if (this.firstPayBox.visible) setFlyTarget(this.firstPayBox.firstPayBtn, [FIRST_PAY]);
    if (this.oneBuyBtn.visible) setFlyTarget(this.oneBuyBtn, [ONE_BUY]);
  }
}

/**
 * An entry without isOwned, or a rule without isOver, counts as not owned and not over, so it
 * stays on sale.
 */
const isSold = (entry: GrowthEntry, funcId: number): boolean =>
  isEntryShown(entry) && !entry.isOwned?.() && !entryRule(funcId).isOver?.();

/**
 * Without the row the limit is 0, and VIP level 0 is enough.
 */
const singlePayFrom = (): number => BlendCfg.instance.getIntParam(SINGLE_PAY_FROM_VIP)?.[0] ?? 0;
