/*
 * Fills the claim page for the month card: a row for bosses killed, then one row for each day, and
 * a foot that sells the card or says why it can't be bought yet. Rows and foot are getters that
 * read MonthCardModel afresh, and the events in changes name what can alter them. Claims go to
 * MonthCardCtrl, payment to PlatParams.
 */
import { PlatParams } from "../../base/platform/PlatParams";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { MonthCardCtrl } from "./MonthCardCtrl";
import { MonthCardModel } from "./MonthCardModel";

const [CARD, CARD_PRIVILEGES] = [1, 101];
/**
 * Days count from 0, so -1 can't clash with the id of a day.
 */
const KILLS = -1;

/** What the month card brings each day, and for bosses. */
export class MonthCardPanel extends ClaimPage {
  protected readonly title = "月卡";
  protected readonly about = "每日领取元宝，副本收益提升20%\n持卡期间击杀首领另有奖励";
  protected readonly changes = [
    "GET_MONTH_CARD_INFO_REPLY",
    "UPDATE_MONTH_CARD_INFO",
    "WEEK_BOSS_UPDATE",
    "UPDATE_RECHARGE_INFO",
  ] as const;

  protected override get end(): number {
    return MonthCardModel.instance.MonthCardInfoReply[2];
  }

  protected get rows(): readonly Claimable[] {
    // The first value of the node is skipped; the next two are the ingots per day and the amount
    // per boss. With no configuration both fall back to 0.
    const [, ingots = 0, perKill = 0] = PrivilegeCfg.instance.getCfgByType(CARD_PRIVILEGES)?.nodes[0]?.slice(1) ?? [];
    const { flag, totalMun, giveNum, MonthCardInfoReply } = MonthCardModel.instance;
    const waiting = totalMun - giveNum;
    // With nothing waiting the row still shows what one boss is worth. At 20 per boss, 0 waiting
    // shows 20 and 3 waiting show 60.
    const kills: Claimable = {
      id: KILLS,
      text: "持卡期间击杀首领，每日最多10名",
      rewards: [[BOUND_INGOT, perKill * Math.max(1, waiting)]],
      state: waiting > 0 ? ClaimState.ready : ClaimState.notYet,
      lock: flag === 1 ? "击杀首领后领取" : "持卡后累计",
      claim: () => MonthCardCtrl.instance.GetWeekCardKillBossReward(),
    };
    // Day 0 is shown as 第1天. While the card is held a day that isn't due gets the early text,
    // otherwise the lock text asks for the purchase.
    const days = MonthCardInfoReply[1].map(
      ([day, state]): Claimable => ({
        id: day,
        text: `第${day + 1}天可领取`,
        rewards: [[INGOT, ingots]],
        state: state as ClaimState,
        ...(flag === 1 ? { early: "未达到领取天数" } : { lock: "购买后领取" }),
        claim: () => MonthCardCtrl.instance.getMonthCardReward(day),
      }),
    );
    return [kills, ...days];
  }

  /** It is sold again once it is over and nothing waits any more. */
  protected override get foot(): ClaimFoot {
    const [held, days] = MonthCardModel.instance.MonthCardInfoReply;
    const waits = days.some(([, state]) => state === ClaimState.ready);
    const price = RechargeCfg.instance.getRecharCfgByIndex(CARD)?.price ?? 0;
    // Days left over from a card that has ended block a new purchase until they are claimed, so
    // the first test covers both cases.
    if (held === 1 || waits) return { text: held === 1 ? "月卡生效中" : "请先领取剩余奖励" };
    return { text: "购买立得300元宝", button: [`${price}元抢购`, () => PlatParams.pay(CARD)] };
  }
}
