import type { GameEvent } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { entryFacts } from "./entryFacts";

/** What follows the time: nothing, that something begins, or that it ends. */
export type CountdownKind = 0 | 1 | 2;

export interface Countdown {
  readonly kind: CountdownKind;
  /** Tells that the time has changed. */
  readonly event: GameEvent;
  readonly left: () => number;
}

export const ONLINE_GIFT = 409;
export const FIRST_PAY = 51;

const until = (moment: () => number) => (): number => moment() - GlobalData.serverTime;

/** Functions that count down to something of their own; all others to the end of their activity. */
export const iconCountdowns: ReadonlyMap<number, Countdown> = new Map([
  [FIRST_PAY, { kind: 0, event: "FIRST_PAY_UPDATE", left: until(() => entryFacts.firstPayEnd()) }],
  [37000, { kind: 0, event: "GuangHuanUpdate", left: until(() => entryFacts.haloEnd()) }],
  [455, { kind: 1, event: "JIUMEN_TIDU_PNL_UPDATE", left: until(() => entryFacts.governorBossStart()) }],
  [
    ONLINE_GIFT,
    {
      kind: 0,
      event: "GETYUWAN_UPDATE",
      left: () => {
        const gift = entryFacts.onlineGift();
        return gift?.awardStat === 0 ? gift.time : 0;
      },
    },
  ],
]);
