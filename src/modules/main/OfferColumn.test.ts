/*
 * Checks which offers OfferColumn shows and where, and when the first payment's tip appears. Spies
 * stand in for the day and the payment state, so a test changes them and then sends an event to
 * have the column laid out again. Tables and defaults are set anew before each test.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { SceneModel } from "../../game/scene/SceneModel";
import { PANEL, WindowConfig, type WindowRow } from "../core/WindowConfig";
import { dayPayFacts } from "../day_pay/facts";
import { firstPayFacts } from "../firstPay/facts";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { addEntryRules } from "./entryRules";
import { OfferColumn } from "./OfferColumn";

const MONEY_CAT = 381;
const GAUNTLET = 241;
const [FIRST_PAY, DAY_PAY, ONLINE, ONE_BUY, SINGLE_PAY] = [51, 111, 8, 231, 197];
const functions = [FIRST_PAY, ONLINE, ONE_BUY, SINGLE_PAY, DAY_PAY, GAUNTLET];
const day = vi.spyOn(PlayerModel.instance, "getDayNum");
const payState = vi.spyOn(firstPayFacts, "giveState");

WindowConfig.register(
  [...functions, MONEY_CAT].map((id): WindowRow => {
    // The last number ties a window to the function of the same id; MONEY_CAT has none and gets 0.
    return [id, PANEL, () => Promise.resolve({}), null, 0, functions.includes(id) ? id : 0];
  }),
);

// Lets the gloves go while the first payment is undone, so one change of payState moves several
// buttons.
addEntryRules({ [GAUNTLET]: { isOver: () => firstPayFacts.giveState() === 0 } });

beforeEach(async () => {
  await useTables({
    action_open: functions.map((id) => ({ id })),
    blend: [{ id: 54001, numbers: [3] }],
    first_pay: [{ id: 1, tipMs: 5000, tipEveryMs: 60_000, tipLevel: 10 }],
  });
  vi.spyOn(dayPayFacts, "offer").mockReturnValue({ isOnOffer: true, hasRest: true, tip: "", colour: "ffffff" });
  day.mockReturnValue(1);
  payState.mockReturnValue(0);
  // Its first use lists the windows by their functions.
  expect(WindowConfig.instance.ids).toContain(ONLINE);
  Stage.instance.removeChildren();
});

function open(): OfferColumn {
  return Stage.instance.addChild(OfferColumn.create());
}
const placeOf = ({ visible, x, y }: Sprite): readonly number[] | null => (visible ? [x, y] : null);

it("gives the first places to payments, the fifth to time online, and the others to what is left", () => {
  const column = open();
  const { firstPayBox, dayPayBox, moneyCatBtn, glovesBtn, onlineBtn, oneBuyBtn, singlePayPrintBox } = column;
  const places = () =>
    [firstPayBox, dayPayBox, moneyCatBtn, glovesBtn, onlineBtn, oneBuyBtn, singlePayPrintBox].map(placeOf);
  // Places lie 88 apart from -244 down. Time online holds the fifth, -244 + 4 * 88 = 108, though
  // the fourth is empty.
  expect(places()).toEqual([[60, -244], null, [60, -156], null, [60, 108], [60, -68], null]);
  payState.mockReturnValue(2);
  day.mockReturnValue(4);
  vi.spyOn(vipFacts, "vipLevel").mockReturnValue(3);
  GlobalData.dispatcher.event("FIRST_PAY_UPDATE");
  // On day 4 time online is gone, so its place falls to the single payment, which VIP level 3 has
  // just unlocked.
  expect(places()).toEqual([null, [60, -244], [60, -156], [60, -68], null, [60, 20], [60, 108]]);
});

it("shows now and then what the first payment brings, at first whatever the player's level", () => {
  SceneModel.instance._lastTime = GlobalData.serverTime;
  const tip = open().firstPayBox.firstPayTipImg;
  const seen: boolean[] = [];
  const wait = (seconds: number): void => {
    // The system's clock and the engine's timer run apart, so both move by the same span.
    vi.setSystemTime(Date.now() + seconds * 1000);
    for (let i = 0; i < seconds; i++) timer.advance(1000);
    seen.push(tip.visible);
  };
  vi.useFakeTimers();
  GlobalData.dispatcher.event("FUNC_OPEN_UPDATE", [[FIRST_PAY]]);
  wait(1);
  wait(10);
  wait(55);
  // Comes before the check, so that a failure there doesn't leave the clock faked.
  vi.useRealTimers();
  // After 1 second the tip shows; after 11 its 5000 ms are over. After 66 the interval of 60 000
  // ms has passed too, but only the first showing disregards the level.
  expect(seen).toEqual([true, false, false]);
});
