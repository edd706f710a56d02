/*
 * Checks the item that tells the hourly earnings: its texts for several gates, and that it is gone
 * after its display time.
 */
import "../../../test/views";
import { expect, it } from "vitest";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { MissionModel } from "../mission/MissionModel";
import { actionPreviewModel, specialAniPoin } from "../preview/actionPreviewModel";
import { GuaJiearningsUpItem } from "./GuaJiearningsUpItem";

// The rows give 200 copper and 100 experience at level 10, 220 and 110 at level 11. Gate 11 thus
// shows a gain of 20 and 10, while gate 10 shows the full amounts as gain. Gate 13 shows nothing.
it.each([
  [11, ["220/小时", "20", "110/小时", "10"]],
  [12, ["220/小时", "20", "110/小时", "10"]],
  [13, []],
  [10, ["200/小时", "200", "100/小时", "100"]],
])("tells at gate %i what an hour earns, and how much more that is", async (gate, texts) => {
  await useTables({ onhook_income: [10, 11].map((level) => ({ level, exp: 10 * level, copper: 20 * level })) });
  actionPreviewModel.instance._posSprite.set(specialAniPoin.offLine, { x: 600, y: 300 });
  MissionModel.instance.curLv = gate;
  const item = Stage.instance.addChild(GuaJiearningsUpItem.create());
  const shown = item.visible ? [item.coinTxt, item.coinNextTxt, item.expTxt, item.expNextTxt] : [];
  expect(shown.map(({ text }) => text)).toEqual(texts);
  timer.advance(1600);
  timer.advance(700);
  expect(item.destroyed).toBe(true);
});
