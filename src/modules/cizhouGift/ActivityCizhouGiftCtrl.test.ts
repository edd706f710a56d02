/*
 * Runs the red dot of the gift packs through the controller and the model, with a table of one
 * pack and mocked VIP level and balance. A single gifts message supplies the state; after that,
 * events alone must bring the dot up to date.
 */
import { expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { BOUND_INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import { ActivityCizhouGiftCtrl } from "./ActivityCizhouGiftCtrl";
import { gifts } from "./messages";

it("lights for a pack as long as the player's level and money allow it", async () => {
  await useTables({ operation_gift: [{ id: 1, templateId: 1, svipLimit: 5, cost: [[BOUND_INGOT, 100]] }] });
  const line = new GameLine();
  line.logIn();
  // Subscribes to the message and to the events used below.
  ActivityCizhouGiftCtrl.instance.setup();
  const isLit = (): boolean => RedPointCtrl.instance.getRPProperty("rpCizhouGift");
  const level = vi.spyOn(vipFacts, "vipLevel").mockReturnValue(4);
  const held = vi.spyOn(PlayerModel.instance, "getCurrencyById").mockReturnValue(100);
  // The leading 1 selects the template of the pack. Level 4 is below the needed 5, so the dot
  // stays dark although 100 covers the price.
  line.say(gifts, [1, 0, 9, []]);
  expect(isLit()).toBe(false);
  level.mockReturnValue(5);
  GlobalData.dispatcher.event("VIP_UPDATE");
  expect(isLit()).toBe(true);
  // One short of the price.
  held.mockReturnValue(99);
  GlobalData.dispatcher.event("PLAYER_UPDATE_MONEY");
  expect(isLit()).toBe(false);
});
