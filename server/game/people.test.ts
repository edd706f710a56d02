/*
 * Makes the people of three servers from the loaded table rows and checks their ids, names,
 * strength and lookup, beside one stored role.
 */
import { expect, it } from "vitest";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import { fightAttributes } from "../features/attributes";
import { card } from "./card";
import "./features";
import { people, personOf } from "./people";
import { World } from "./World";

it("gives every server people of its own, from strong to weak, who are known but never online", async () => {
  await useTables(...(await loadRows()));
  World.open(null);
  const all = [1, 2, 3].flatMap(people);
  expect(new Set(all.map(({ id }) => id)).size).toBe(90);
  // The second name shifts by seven places per server, so a family never gets the same one twice
  // in these three.
  expect(new Set(all.map(({ role }) => role.name)).size).toBe(90);
  const [first, last] = [all[0], all[29]];
  if (!first || !last) throw new Error("nobody lives here");
  expect(fightAttributes(first).convertFight()).toBeGreaterThan(2 * fightAttributes(last).convertFight());
  // 1000129 leads back to server 1, as floor(129 / 100) is 1; 5 gives a negative server and so
  // nobody.
  expect([personOf(last.id), personOf(5), World.instance.online]).toEqual([last, undefined, []]);
  const role = World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 });
  expect(personOf(role.id)?.role).toBe(role);
  expect(card(last)[1]).toEqual(expect.arrayContaining([last.id, last.role.name]));
});
