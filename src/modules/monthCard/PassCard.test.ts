/*
 * Checks where the buttons of the two pass cards lead and what happens when the season discount
 * runs out in view. The helper fills small tables, puts the model in a known state and shows a
 * month and a season card on the stage. The first test replaces windows and payment with recorders
 * and compares the taps; the second moves the clock and reads the texts.
 */
import { expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { MonthCardModel } from "./MonthCardModel";
import { PassCard } from "./PassCard";

const [MONTH, SEASON] = [1, 2];
const [FIRST_PAY, BOTH] = [118, 101];
const [MONTH_OFFER, SEASON_OFFER, CHEAP_OFFER] = [11, 12, 13];
const HOUR = 3_600_000;

/**
 * Takes the time left in milliseconds relative to the server's time; a negative value means the
 * discount is already over. The list of records is empty, so neither pass is held and both cards
 * offer a purchase.
 */
async function cards(discountLeft: number) {
  await useTables({
    monthly_pass: [
      { ID: MONTH, rechargeId: MONTH_OFFER, days: 30 },
      { ID: SEASON, rechargeId: SEASON_OFFER, discountId: CHEAP_OFFER, days: 90 },
    ],
    recharge: [
      { index: MONTH_OFFER, price: 30 },
      { index: SEASON_OFFER, price: 98 },
      { index: CHEAP_OFFER, price: 68 },
    ],
  });
  // Cards of an earlier case would otherwise remain on the stage and could lie over the new ones.
  Stage.instance.removeChildren();
  MonthCardModel.instance.s2cMontlyPassRes([[], GlobalData.serverTime + discountLeft]);
  return [MONTH, SEASON].map((pass) => {
    const card = Stage.instance.addChild(PassCard.create());
    // Cards are 470 high, so steps of 500 keep them apart and a tap meets just one.
    card.pos(0, pass * 500);
    card.show(pass);
    return card;
  });
}

// Each case lists two results, the month card's first, in the order in which the cards are tapped.
it.each<[who: string, giveState: number, discountLeft: number, leads: readonly (readonly [string, number])[]]>([
  [
    "who has never paid, to the first payment",
    0,
    HOUR,
    [
      ["window", FIRST_PAY],
      ["window", FIRST_PAY],
    ],
  ],
  [
    "who pays, to both passes and to the cheap one",
    1,
    HOUR,
    [
      ["window", BOTH],
      ["pays", CHEAP_OFFER],
    ],
  ],
  [
    "who comes too late, to the full prices",
    1,
    -HOUR,
    [
      ["pays", MONTH_OFFER],
      ["pays", SEASON_OFFER],
    ],
  ],
])("leads %s", async (_who, giveState, discountLeft, leads) => {
  const went: (readonly [string, number])[] = [];
  const windows = WindowManager.instance;
  vi.spyOn(firstPayFacts, "giveState").mockReturnValue(giveState);
  // Keeps the opening rules of the real windows out of the outcome.
  vi.spyOn(windows, "canOpen").mockReturnValue(true);
  // Both ways of opening are recorded alike, since the test cares which window comes up and not
  // how.
  for (const open of ["open", "openDialog"] as const) {
    vi.spyOn(windows, open).mockImplementation(((id: number) => void went.push(["window", id])) as never);
  }
  PlatParams.pay = (index) => void went.push(["pays", index]);
  // Real taps on the buttons run the whole path, from the card's handler through the first-payment
  // check to the recorder.
  for (const { buyBtn } of await cards(discountLeft)) tap(buyBtn);
  expect(went).toEqual(leads);
});

it("says so when the discount ends before the player's eyes", async () => {
  vi.useFakeTimers();
  const [, season] = await cards(HOUR);
  // A function, because the same texts are read before and after the end of the discount.
  const seen = () => [season?.buyBtn.label, season?.stateTxt.text];
  const before = seen();
  // The discount has one hour left, so two hours pass its end. The clock alone redraws nothing;
  // the timer must also advance by the one second after which the card looks again.
  vi.setSystemTime(Date.now() + 2 * HOUR);
  timer.advance(1000);
  expect([before, seen()]).toEqual([
    ["特价68元", "优惠倒计时:01:00:00"],
    ["98元抢购", "活动已结束"],
  ]);
  // Fake timers would otherwise carry over to whatever runs next.
  vi.useRealTimers();
});
