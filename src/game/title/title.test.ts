/*
 * Checks the blocks over the roles' heads from outside: by the nodes sent to the HUD, their texts,
 * skins and positions. Small tables and a fixed clock make gates and countdowns predictable. The
 * helpers build a role, let it enter and update it once, after which each test changes properties
 * or facts and looks at what is left. The last test works on the sharing of room alone, with plain
 * objects in place of roles.
 */
import { afterAll, beforeAll, beforeEach, expect, it, vi } from "vitest";
import { createWorld } from "../world/createWorld";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { mainFacts } from "../../modules/main/facts";
import { MissionModel } from "../../modules/mission/MissionModel";
import { RoleAvatar } from "../avatar/RoleAvatar";
import type { PropertyName, RoleProperties } from "../entity/PropertyBag";
import { MASTER, MONSTER, NPC, PARTNER, PLAYER, Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { BloodHp } from "./BloodHp";
import { MonsterBubbleComponent } from "./MonsterBubbleComponent";
import { TitleComponent } from "./TitleComponent";
import { TitleRoom } from "./TitleRoom";

const { type_name_pk, type_title, type_pay_title, type_hp_bar, type_parter_type } = TitleComponent;
const TRADER = 5;
let shown: Sprite[] = [];

beforeAll(async () => {
  // Row 32003 holds the pay gates that the hint test steps through, and kind 18 is one of those
  // that count down.
  await useTables({
    blend: [
      { id: 303, numbers: [3000] },
      { id: 32003, numbers: [10, 20, 30, 40] },
    ],
    npc: [{ id: TRADER, kind: 18 }],
    monster_res: [{ id: 9, kind: 1, lines: ["谁？", "站住！", "滚！"] }],
  });
  // The world has to exist before the listener below can be put on it.
  createWorld();
  GameCenter.instance.world.on("addToHUD", null, (node: Sprite) => shown.push(node));
});
afterAll(() => useTables({}));
beforeEach(() => {
  shown = [];
  // Only `Date` is faked; real timers go on, so awaited work isn't held up.
  vi.useFakeTimers({ now: 1_000_000, toFake: ["Date"] });
  GlobalData.localTime = GlobalData.serverTime = 1_000_000;
});

function stand(values: Partial<RoleProperties>): Role {
  const role = new Role(1);
  const avatar = new RoleAvatar();
  avatar.pos(1000, 2000);
  // The given values come last and so replace the defaults. All are set before a component is
  // added, so `setup` already finds them.
  for (const [name, value] of Object.entries({ avatar, transform: avatar.transform, ...values })) {
    role.property.set(name as PropertyName, value as never);
  }
  return role;
}

function entitle(kind: number, values: Partial<RoleProperties>): Role {
  const role = stand(values);
  role.addComponent(TitleComponent, kind);
  role.enter();
  // The rows get their places only in an update, not when the elements are made.
  role.update();
  return role;
}

/**
 * `shown` only grows during a test, so nodes destroyed since have to be filtered out here.
 */
const live = (): Sprite[] => shown.filter((node) => !node.destroyed);
const texts = (): string[] => live().flatMap((node) => (node instanceof Text ? node.text : []));
const skins = (): string[] => live().flatMap((node) => (node instanceof Image ? node.skin : []));
const text = (words: string): Text => live().find((node) => node instanceof Text && node.text === words) as Text;

it("stacks its rows over the head, goes with the role and takes all away in the end", () => {
  const role = entitle(type_name_pk + type_title + type_hp_bar, { type: PLAYER, name: "云", hp: [5, 10] });
  const bar = live().find((node) => node instanceof BloodHp) as BloodHp;
  const head = 2000 - 130;
  // The name ends 12 above the head; the bar lies at the foot of its row.
  expect([text("云").y + 30, bar.y + 10, bar.x + 59]).toEqual([head - 12, head - 13, 1000]);
  expect(text("云").x + text("云").width / 2).toBeCloseTo(1000, 0);

  role.property.set("coupleName", "桃");
  role.update();
  const couple = text("桃的情缘");
  expect(couple.y + 20).toBe(bar.y - 33);
  role.property.set("factionName", "摸金门");
  role.property.get("avatar")?.pos(1300, 2000);
  role.update();
  // The icon makes the faction's row 30 high, and the text of 20 is centred in it, so the row ends
  // 5 below the text. The couple's row now stands 8 above that row instead of 33 above the bar.
  expect([text("摸金门").y + 25, couple.y + 20, bar.x + 59]).toEqual([bar.y - 33, bar.y - 33 - 30 - 8, 1300]);

  role.property.set("factionName", "");
  expect(texts()).toEqual(["云", "桃的情缘"]);
  role.destory();
  expect(live()).toEqual([]);
});

it.each([
  [{ type: PLAYER, rise: 305 }, "resources/icon/fenghao/301.png"],
  [{ type: PARTNER, groupType: 2 }, "zhujiemian/icon_partner_2.png"],
  [{ type: 2 }, "zhujiemian/icon_partner_chongwu.png"],
])("marks %o with %s", (values, skin) => {
  entitle(type_name_pk + (values.type === PLAYER ? 0 : type_parter_type), values);
  expect(skins()).toEqual([skin]);
});

it("counts down how long an NPC stays", () => {
  const role = entitle(type_name_pk, { type: NPC, occ: TRADER, name: "行商", liveTime: 1_090_000 });
  // The end lies 90,000 ms after the fixed server time, hence 01:30.
  expect(texts()).toEqual(["行商01:30"]);
  role.property.set("liveTime", 1_030_000);
  expect(texts()).toEqual(["行商00:30"]);
  role.property.set("liveTime", 0);
  expect(texts()).toEqual(["行商"]);
});

it("tells the player, and nobody whose main screen is away, what paying would bring", () => {
  const role = entitle(type_name_pk + type_pay_title, { type: MASTER, name: "我" });
  const at = (gate: number): string[] => {
    MissionModel.instance.curLv = gate;
    return [...texts(), ...skins().map((skin) => skin.replace(/.*\//, ""))];
  };
  // Level 25 lies below the third gate, 30, at index 2, which is shown as chapter 8.
  expect(at(25)).toEqual(["我", "8", "30", "txtbg_ch_bg.png"]);
  mainFacts.isTaskHideMainUI = true;
  GlobalData.dispatcher.event("TASK_HIDEMAINUI");
  // Hiding and showing the whole block must not bring the pay hint back while the main screen is
  // away.
  role.publish("visible", false);
  role.publish("visible", true);
  expect(live().filter((node) => node.visible)).toEqual([text("我")]);
  mainFacts.isTaskHideMainUI = false;
  // No event is sent for the changed flag; the new level makes the hint refresh, and that reads
  // the flag again.
  expect(at(35)).toEqual(["我", "need_first_pay.png"]);
  expect(at(45)).toEqual(["我"]);
  role.property.set("desgnation", 3);
  // The same level showed a hint before; the designation alone now suppresses it.
  expect(at(25)).toEqual(["我"]);
  role.destory();
});

it("lets a boss speak one of its lines when it appears, for a while", () => {
  const role = stand({ type: MONSTER, occ: 9 });
  role.addComponent(MonsterBubbleComponent);
  role.enter();
  expect(shown).toEqual([]);
  // Half of three lines is 1.5, which rounds down to index 1, the second line.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  role.property.set("status", 4096);
  const speech = shown.find((node) => node instanceof HTMLDivElement) as HTMLDivElement;
  expect(speech.plainText).toBe("站住！");
  expect(speech.parent).not.toBeNull();
  vi.setSystemTime(1_003_001);
  role.update();
  expect(speech.parent).toBeNull();
  role.destory();
});

it("keeps names readable where many stand close together", () => {
  const all = [0, 40, 80, 300].map((x) => ({ head: { x, y: 0 }, isFirst: x === 80, isCrowdedOut: false }));
  const room = new TitleRoom();
  for (const title of all) room.add(title);
  const shown = (): number[] => all.flatMap(({ head, isCrowdedOut }) => (isCrowdedOut ? [] : [head.x]));
  room.share();
  // The role at 80 comes first and covers 0 and 40, both nearer than 118; 300 is 220 away and
  // stays.
  expect(shown()).toEqual([80, 300]);
  Object.assign(all[2] as object, { isFirst: false, head: { x: 400, y: 0 } });
  room.share();
  // Now 400 and 300 both hold a place, but 400 was added earlier and covers 300, only 100 away.
  // That leaves 0 free to return, and it covers 40.
  expect(shown()).toEqual([0, 400]);
});
