/*
 * Tests the item slot on the stage against a few made-up table rows. A new slot is made before
 * each test, so no count, effect or switch carries over from the test before. The tables are
 * shared by the tests and emptied after the last one.
 */
import { TextureSource } from "pixi.js";
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { Loader } from "../../engine/loader/Loader";
import { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { BaseItem } from "./BaseItem";

const PLAIN = 10120001;
const GLOWING = 10290001;
const MOVED = 10140001;
const LONG = 10130001;
/**
 * Has no row below, so its quality can come only from the id itself.
 */
const UNKNOWN = 10159999;
let slot: BaseItem;

// In the badges of PLAIN, "1|0" leads to display row 1 in corner 1, "0|4" is skipped for its id 0,
// and "2|3" shows the number 3 in corner 3.
beforeAll(() =>
  useTables({
    item_material: [
      { id: PLAIN, name: "石", icon: "1", quality: 2, badges: "1|0#0|4#2|3" },
      { id: GLOWING, name: "珠", icon: "2", quality: 9, clipId: 101, clipLayer: 1 },
      { id: MOVED, name: "玉", icon: "4" },
      { id: LONG, name: "失落千年的西域古国女王宝匣钥匙", icon: "3" },
    ],
    item_display: [
      { id: 1, type: 1, pos: 1, skin: "item/a.png" },
      { id: 2, type: 3, pos: 3, skin: "item/b.png" },
    ],
  }),
);
afterAll(() => useTables({}));
beforeEach(() => {
  slot = BaseItem.create();
  Stage.instance.addChild(slot);
});

const of = (id: number, count = 1): ItemRecord => [id, count, 0, null];
const clipOf = (item: BaseItem) => item.getChildByName("itemEffect101");

it("shows counts from 2 on, and a text of its own whatever item comes", () => {
  const shown = (record: ItemRecord): string | null => {
    slot.dataSource = record;
    // A hidden count reads as null, which tells it apart from an empty text.
    return slot._numTxt.visible ? slot._numTxt.text : null;
  };
  expect([shown(of(PLAIN)), shown(of(PLAIN, 2)), shown(of(PLAIN, 100_000))]).toEqual([null, "2", "10万"]);
  slot.setNum("2/5", "#ff0000");
  expect(shown(of(PLAIN, 7))).toBe("2/5");
  slot.setNum();
  // The slot kept the record with 7 while the fixed text covered it, so no new item is needed to
  // show the count again.
  expect(slot._numTxt.text).toBe("7");
});

it("keeps the running effect of an item and ends up bare without one", () => {
  slot.dataSource = of(GLOWING);
  const clip = clipOf(slot);
  // The table says quality 9, but frames are capped at 7.
  expect(slot._qualityBg.skin).toContain("quality07");
  expect(clip).toMatchObject({ visible: true, isPlaying: true });
  slot.dataSource = of(GLOWING, 3);
  // Only the count differs, so the very same clip must go on; a new one would start the effect
  // afresh.
  expect(clipOf(slot)).toBe(clip);
  slot.dataSource = null;
  expect(clip).toMatchObject({ visible: false, isPlaying: false });
  expect([slot._icon.skin, slot._nameTxt.text, slot._numTxt.text]).toEqual(["", "", ""]);
  slot.dataSource = of(GLOWING);
  // The clip is looked up anew here, because the hidden one is replaced when the effect returns.
  expect(clipOf(slot)).toMatchObject({ visible: true, isPlaying: true });
});

it("puts the badges of an item into their corners, unless they are switched off", () => {
  const badges = (): number[] => [slot.leftTop, slot.leftBottom, slot.rightTop].map((corner) => corner.numChildren);
  slot.dataSource = of(PLAIN);
  expect(badges()).toEqual([1, 0, 1]);
  expect(slot.getNumImgComp().number.value).toBe("3");
  slot.dataSource = of(GLOWING);
  expect(badges()).toEqual([0, 0, 0]);
  slot.showItemDisplay = false;
  slot.dataSource = of(PLAIN);
  expect(badges()).toEqual([0, 0, 0]);
});

it("frames an item that no table knows by the quality in its id", () => {
  // The unknown id is reported through console.error; the spy keeps that out of the test output
  // and lets the call be checked.
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  slot.dataSource = of(UNKNOWN, 4);
  expect([slot._qualityBg.skin, slot._numTxt.text]).toEqual(["common/quality05.png", "4"]);
  expect(log).toHaveBeenCalledWith(`道具id是空 ${UNKNOWN}`);
});

it("writes long names smaller and cuts off what doesn't fit beside the next slot", () => {
  slot.nameVisible = true;
  const named = (id: number): [text: string, size: number] => {
    slot.dataSource = of(id);
    expect(slot._nameTxt.textWidth).toBeLessThanOrEqual(slot._nameTxt.width);
    return [slot._nameTxt.text, slot._nameTxt.fontSize];
  };
  // The short name comes second and must be back at size 20, so the shrinking for the long name
  // doesn't stick.
  expect([named(LONG)[0].at(-1), named(PLAIN)]).toEqual(["…", ["石", 20]]);
});

it("hands its picture on to the next slot when items move by a cell", () => {
  const next = BaseItem.create();
  const picture = new Texture(new Bitmap(new TextureSource({ width: 10, height: 10 })));
  picture.url = "resources/icon/item/4.png";
  Loader.cacheRes(picture.url, picture);
  slot.dataSource = of(MOVED);
  // The first slot lets the picture go and the next one asks for it before the timer moves on,
  // which keeps it in use.
  slot.dataSource = of(GLOWING);
  next.dataSource = of(MOVED);
  timer.advance(16);
  expect(next._icon.source).toBe(picture);
  next.dataSource = null;
  timer.advance(16);
  // This time no slot has taken the picture over, so it is gone from the cache.
  expect(Loader.getRes(picture.url)).toBeNull();
});

it("opens the tip of what it holds when it is tapped", () => {
  const open = vi.spyOn(WindowManager.instance, "openDialog").mockImplementation(() => {});
  tap(slot);
  slot.dataSource = of(PLAIN);
  tap(slot);
  slot.needTip = false;
  tap(slot);
  // Of three taps only the second counts: at the first the slot is empty, at the third needTip is
  // off.
  expect(open.mock.calls).toEqual([[1210, of(PLAIN)]]);
});
