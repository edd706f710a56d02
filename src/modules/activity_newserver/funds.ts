import type { GameSignal, RedPoint } from "../../base/GameEvents";
import { int, none, reply, request, tuple } from "../../net/message";

/** Whether it is paid, and how far its days are: 0 not yet, 1 to be claimed, 2 claimed. */
export type FundState = readonly [bought: number, days: readonly (readonly [day: number, state: number])[]];

/** Paid for once, it brings something on each of seven days. Its days stand in the table `pay_tier` by its name. */
interface Fund {
  readonly name: string;
  readonly panelId: number;
  readonly funcId: number;
  /** What it is in the store. */
  readonly product: number;
  readonly title: string;
  readonly about: string;
  readonly event: GameSignal;
  readonly redPoint: RedPoint;
}

const fund = ([ask, state, claim, claimed]: readonly [number, number, number, number], record: Fund) => ({
  ...record,
  ask: request(ask, none),
  state: reply<FundState>(state),
  claim: request(claim, tuple(int)),
  claimed: reply<readonly [code: number]>(claimed),
});

export const funds = [
  fund([2139567, 16819631, 2139568, 16819632], {
    name: "newserverFund",
    panelId: 902415,
    funcId: 902415,
    product: 2401,
    title: "投资计划",
    about: "一次投资，七日返利\n累计返还42倍",
    event: "SERVER_FUND_UPDATE",
    redPoint: "newserverFundRP",
  }),
  fund([2139588, 16806960, 2139589, 16806961], {
    name: "mergeFund",
    panelId: 902467,
    funcId: 902467,
    product: 2402,
    title: "合服投资",
    about: "一次投资，七日返利\n合服豪礼每日领取",
    event: "SERVER_FUND_UPDATE",
    redPoint: "mergeInvestRP",
  }),
] as const;
export type KnownFund = (typeof funds)[number];
