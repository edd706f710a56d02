/*
 * Tests dissolving through ResolvePanel and BatchResolveAlert, with ComposeCtrl's resolve replaced
 * by a spy. The setup gives each piece a row that yields two shards and lets the player wear a
 * sword of the third stage; the tests then check which records are offered, chosen and sent.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Stage } from "../../engine/stage/Stage";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { registerBag } from "../player/bag";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { BatchResolveAlert } from "./BatchResolveAlert";
import { ComposeCtrl } from "./ComposeCtrl";
import { ResolvePanel } from "./ResolvePanel";

const SHARD = 11030101;
/** Swords of stages 1 to 4; the player wears one of the third. */
const [OLD, OLDER, SAME, BETTER] = [50111011, 50241011, 50311011, 50411011];
/**
 * Differs from OLD only in the part digits. The player wears nothing there, and the panel is
 * expected to leave it out.
 */
const HELMET = 50111021;
const send = vi.spyOn(ComposeCtrl.instance, "resolve").mockReturnValue();

/**
 * Makes records of one item each, with uids counting up from `from`; the ranges used below don't
 * overlap.
 */
const many = (itemId: number, count: number, from: number): ItemRecord[] =>
  Array.from({ length: count }, (_, i) => [itemId, 1, from + i, null]);

beforeEach(async () => {
  registerBag(() => BagModel.instance);
  const ids = [OLD, OLDER, SAME, BETTER, HELMET];
  await useTables({
    item_equip: ids.map((id) => ({ id, quality: Math.floor(id / 10_000) % 10 })),
    item_material: [{ id: SHARD }],
    resolve: ids.map((id) => ({ id, topClass: ["2", "装备"], subClass: ["1", "全部"], rewards: [[SHARD, 2]] })),
  });
  for (const Model of [PlayerModel, BagModel]) ModulesUtil.reInstance(Model as new () => object);
  // Comes after the models are made anew, as the new PlayerModel would otherwise lack the worn
  // sword.
  PlayerModel.instance.setEquips([[1, [SAME, 1, 5, null]]]);
  send.mockClear();
});

it("offers equipment up to the stage that is worn, and leaves what is rare to a tap of its own", () => {
  const records: ItemRecord[] = [OLD, OLDER, SAME, BETTER, HELMET].map((id, i) => [id, 1, 11 + i, null]);
  BagModel.instance.addItemsByBagId(1, records);
  ComposeCtrl.instance.setDotDic();
  const panel = ResolvePanel.create();
  Stage.instance.addChild(panel);
  // OLDER has quality 4 and leads, while OLD and SAME have 1. BETTER is above the worn stage.
  expect([panel.item_list.datas.map(([id]) => id), panel.chooseTxt.text]).toEqual([[OLDER, OLD, SAME], "已选：0/3"]);
  tap(panel.autoBtn);
  // The first tap takes the two pieces of quality 1 and leaves OLDER, so the label still offers to
  // choose.
  expect([panel.chooseTxt.text, panel.autoBtn.label]).toEqual(["已选：2/3", "一键选择"]);
  // Index 0 is OLDER, the one left over; with it everything is chosen.
  panel.item_list.setSelectedIndex(0);
  expect(panel.autoBtn.label).toBe("一键取消");
  // Drops come all the time; the choice stays.
  ComposeCtrl.instance.setDotDic();
  expect(panel.chooseTxt.text).toBe("已选：3/3");
  tap(panel.okBtn);
  expect(send.mock.lastCall?.[0].map(([id]) => id)).toEqual([OLDER, OLD, SAME]);
  panel.destroy();
});

it("sends at most 49 records at once", () => {
  BagModel.instance.addItemsByBagId(1, [...many(OLD, 45, 100), ...many(OLDER, 10, 200), ...many(SAME, 3, 300)]);
  const alert = BatchResolveAlert.create();
  Stage.instance.addChild(alert);
  alert.onOpened();
  // As good as what is worn: not offered.
  expect(alert.list.array.filter((item) => item !== null).length).toBe(2);
  tap(alert.batchfenjie);
  const entries = send.mock.lastCall?.[0] ?? [];
  // All 45 of OLD fit, which leaves 49 - 45 = 4 places for OLDER; its other six are not sent.
  expect(entries.map(([id, uids, count]) => [id, uids.length, count])).toEqual([
    [OLD, 45, 45],
    [OLDER, 4, 4],
  ]);
  alert.destroy();
});
