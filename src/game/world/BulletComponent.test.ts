/*
 * Plays shots in a test world and checks whom they hurt, and when. Each case calls shoot, which
 * enters the world afresh, replaces the facts of skill and missile, and records every addHurt in
 * hits. The cases that need bodies add them after shoot, then the timer is moved on by hand.
 */
import { afterEach, expect, test, vi } from "vitest";
import { addMonster, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { timer } from "../../engine/time/Timer";
import { type Missile, zombieFacts } from "../../modules/mini_game_unit2/facts";
import { GameCenter } from "../GameCenter";

const MONSTER_ID = 7;
const SKILL = 1;
const missile: Missile = {
  res: "1",
  width: 20,
  height: 20,
  hit_check: 0,
  fly_speed: 320,
  path_type: 2,
  rotate_type: 0,
  live_time: 0,
  delay_time: 0,
  offset_x: 0,
  offset_y: -120,
  penetrate: 0,
};

let hits: number[];

/** A monster 640 pixels east of the role, and a shot at it. */
async function shoot(change: Partial<Missile> = {}, count = 1): Promise<void> {
  await enterWorld([10, 20]);
  // Emptying the list here keeps bodies of an earlier shot in the same test from being hit by this
  // one.
  for (const body of bodies.splice(0)) GameCenter.instance.world.publish("removeFromPhyWorld", body);
  addMonster(MONSTER_ID, [30, 20]);
  hits = [];
  vi.spyOn(zombieFacts, "skill").mockReturnValue({ missile: 1, bullet_angle: 0 });
  vi.spyOn(zombieFacts, "missile").mockReturnValue({ ...missile, ...change });
  vi.spyOn(zombieFacts, "bulletNumber").mockReturnValue(count);
  vi.spyOn(zombieFacts, "addHurt").mockImplementation((target) => void hits.push(target));
  const { world } = GameCenter.instance;
  // From a place of its own: the role itself walks on meanwhile.
  world.publish("launchBullet", OWN_ID, MONSTER_ID, SKILL, 1, { x: 336, y: -492 });
}

/**
 * Goes in steps of 20 ms, so that the bullet moves about 6.4 pixels at a time at speed 320.
 */
const advance = (ms: number): void => {
  for (let t = 0; t < ms; t += 20) timer.advance(20);
};

const bodies: object[] = [];

const addBody = (id: number, x: number): void => {
  const body = { width: 40, height: 80 };
  bodies.push(body);
  GameCenter.instance.world.publish("addToPhyWorld", body, 1, id, { x, y: -492 }, true, true);
};

afterEach(leaveWorld);

test("a bullet hits its target on arrival, a delayed one later, one of a fan never", async () => {
  // 640 pixels at 320 a second take 2000 ms: nothing at 1900, a hit by 2100. A delay of 300 moves
  // this to 2300.
  await shoot();
  advance(1900);
  expect(hits).toEqual([]);
  advance(200);
  expect(hits).toEqual([MONSTER_ID]);
  await shoot({ delay_time: 300 });
  advance(2200);
  expect(hits).toEqual([]);
  advance(200);
  expect(hits).toEqual([MONSTER_ID]);
  await shoot({}, 3);
  advance(5000);
  expect(hits).toEqual([]);
});

test("a physical bullet hits whom it touches, and goes on when it penetrates", async () => {
  await shoot({ hit_check: 2 });
  addBody(8, 600);
  addBody(9, 640);
  // A slow phone draws nothing between the two.
  timer.advance(3000, 600);
  expect(hits).toEqual([8]);
  await shoot({ hit_check: 2, penetrate: 1, live_time: 4000 });
  addBody(8, 600);
  // This body stands beyond the target at 976, so only the new flight that follows the first hit
  // can reach it.
  addBody(9, 1200);
  advance(5000);
  expect(hits).toEqual([8, 9]);
});

test("a bullet tested at its end hurts nobody on the way", async () => {
  await shoot({ hit_check: 1 });
  addBody(8, 600);
  addBody(9, 976);
  advance(3000);
  expect(hits).toEqual([9]);
});
