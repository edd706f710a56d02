/*
 * Checks which answers to a draw are announced by a notice at once and which are left to a page
 * that takes them. A listener on the draw event claims answers for one pool only, while the server
 * answers for two.
 */
import { afterAll, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { DropNoticeManager } from "../notice/DropNoticeManager";
import { DrawCtrl } from "./DrawCtrl";
import { DrawModel } from "./DrawModel";
import * as messages from "./messages";

const [PARTNERS, SPIRITS] = [391, 460];
const STONE = 10120001;

afterAll(() => useTables({}));

it("tells at once what was drawn when only other pages hear of it", async () => {
  await useTables({ draw_pool: [PARTNERS, SPIRITS].map((id) => ({ id, funcId: id })), item_material: [{ id: STONE }] });
  const line = new GameLine();
  line.logIn();
  DrawCtrl.instance.setup();
  // Replaced by a stub, so that the calls are counted and no real notice is built.
  const told = vi.spyOn(DropNoticeManager.instance, "addItems").mockReturnValue();
  const taken = vi.fn(() => DrawModel.instance.takeDrawn(SPIRITS)?.[1]);
  GlobalData.dispatcher.on("DRAW_RESFIELDS", null, taken);
  for (const pool of [PARTNERS, SPIRITS]) line.say(messages.drawn, [0, pool, 1, [[STONE, 1]]]);
  // The listener hears both answers but gets only that for 460; the one for 391 stays unclaimed
  // and causes the single notice.
  expect([taken.mock.results.map(({ value }) => value), told.mock.calls.length]).toEqual([[undefined, SPIRITS], 1]);
});
