/*
 * Lets grown players fight a shared boss round by round and measures who wins, how long it takes
 * and how much life is left. The boss gets its values from copyMonster for the level under test,
 * and the players get a share of the strength meant for that level. With a faked clock and a
 * constant random number the fights can be repeated, so the limits below test the balance of the
 * numbers and not luck.
 */
import { afterAll, beforeAll, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bag from "../../content/rows/bag";
import bosses from "../../content/rows/bosses";
import items from "../../content/rows/items";
import playerRows from "../../content/rows/player";
import privileges from "../../content/rows/privileges";
import skills from "../../content/rows/skills";
import { GrownVisitor } from "../../test/GrownVisitor";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Fighter } from "../scene/Fighter";
import { strike } from "../scene/fight";
import "./bossFights";
import "./bossScenes";
import { copyMonster } from "../../content/copyMonster";
import { SHARED } from "../../content/plan/strength";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { wonInField } from "./bosses";
import { visitOf } from "./scene";
import { skillsOf } from "./skills";

// Vitest moves this call above the imports, so the scene code gets the open ground from the start.
vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, LAND, LAYER] = [1001, 2101, 2];
const [NORMAL, ACTIVE] = [9001, 2];
const REVIVED_MS = 400_000;
/** As often as the client does by itself. */
const STRIKE_MS = 920;

beforeAll(() => {
  vi.useFakeTimers();
  // With the middle value each time, no lucky or unlucky roll can push a fight over one of the
  // limits.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
});
afterAll(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

/** So many, each with a share of the strength that the boss is a match for, strike it until it or all have fallen. */
function fight(level: number, count: number, share: number) {
  const players: GrownVisitor[] = [];
  // Each new visitor is handed the one made before him; for the first that is undefined.
  while (players.length < count) players.push(new GrownVisitor(level, share, players.at(-1)));
  for (const visitor of players) {
    wonInField(visitor.player);
    visitor.enter(LAND, LAYER);
  }
  // The fights of one test meet in the same land and layer. The wait gives a boss killed in an
  // earlier fight time to come back; if none stands there, the error below ends the test.
  vi.advanceTimersByTime(REVIVED_MS);
  const visits = players.flatMap(({ player }) => visitOf(player) ?? []);
  const [beast] = visits[0]?.room.beasts.values() ?? [];
  if (!beast) throw new Error("nobody is there");
  // Others may have wounded it.
  beast.life = beast.maxLife;
  // Read after the wait, so that only the fight itself is measured.
  const start = clock.now();
  const fallen = new Set<Fighter>();
  // One round is 920 ms, in which everyone still standing strikes once. The measured time is
  // therefore a multiple of 0.92 seconds: 90 rounds are 82.8.
  while (!beast.isDead && fallen.size < count) {
    vi.advanceTimersByTime(STRIKE_MS);
    for (const { room, fighter } of visits) {
      // They would rise again.
      if (fighter.isDead) fallen.add(fighter);
      if (fallen.has(fighter)) continue;
      // Takes the last active skill in the list that has cooled down; one never used has no entry
      // and counts as ready. If there is none, the normal strike is used.
      const ready = skillsOf(fighter.player).findLast(
        ([id, of]) =>
          (fighter.coolDowns.get(id) ?? 0) <= clock.now() && SkillCfg.instance.getCfgClsByLV(id, of)?.kind === ACTIVE,
      );
      // Standing on the boss's own cell, nobody loses a round by walking or by being out of reach.
      fighter.cell = beast.cell;
      strike(room, fighter, ready?.[0] ?? NORMAL, beast.id);
    }
  }
  // Who has fallen counts as 0, even if he has risen again in the meantime.
  const left = visits.map(({ fighter }) => (fallen.has(fighter) ? 0 : fighter.life / fighter.maxLife));
  return { isWon: beast.isDead, seconds: (clock.now() - start) / 1000, left };
}

it.each([24, 30, 40, 50, 60, 70, 90, 110])(
  "a shared boss of level %i answers to how strong and how many they are",
  async (level) => {
    const match = { name: "", strength: level, isHard: true, isBoss: true, toughness: SHARED };
    const [{ life, attack, defence } = { life: 0 }] = copyMonster(LAND, 1, 0, match).monster;
    // All bosses get the same values, so it does not matter which of them stands in the land.
    const monster = bosses.monster.map((row) => ({ ...row, life, attack, defence }));
    const scenes = { scene: [{ id: FIELD }], action_open: [{ id: 20 }] };
    await useTables(scenes, attributes, skills, bag, items, privileges, playerRows, { ...bosses, monster });

    const alone = fight(level, 1, 1);
    expect(alone.isWon).toBe(true);
    // Together with the next limit this allows 87 to 103 rounds of 0.92 seconds.
    expect(alone.seconds).toBeGreaterThan(80);
    expect(alone.seconds).toBeLessThan(95);
    expect(alone.left[0]).toBeGreaterThan(0.3);
    expect(alone.left[0]).toBeLessThan(0.7);
    // Who makes the best of what the road brings still feels the blows.
    expect(fight(level, 1, 1.3).left[0]).toBeLessThan(0.85);
    expect(fight(level, 1, 2).seconds).toBeLessThan(0.6 * alone.seconds);
    // Half the strength must not be enough alone, yet three such players win together below.
    expect(fight(level, 1, 0.5).isWon).toBe(false);
    for (const share of [0.5, 1]) {
      const together = fight(level, 3, share);
      expect(together.isWon).toBe(true);
      expect(together.seconds).toBeGreaterThan(20);
      // If one alone needs 85 seconds, three have to be done in less than 59.5.
      expect(together.seconds).toBeLessThan(0.7 * alone.seconds);
      expect(Math.min(...together.left)).toBeGreaterThan(0.2);
    }
  },
);
