/*
 * Calls sendVeteran twice, then checks what the last player in the world has open and wears, how
 * many roles remain, and that no error was logged on the way.
 */
import { expect, it, vi } from "vitest";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import { worn } from "../features/equipment";
import { isFunctionOpen } from "../features/functions";
import { sendVeteran } from "./veteran";
import { World } from "./World";
import "./features";

it("sends a veteran who has something of everything", async () => {
  const log = vi.spyOn(console, "error");
  await useTables(...(await loadRows()));
  World.open(null);
  sendVeteran();
  sendVeteran();
  const [veteran] = [...World.instance.players.values()].slice(-1);
  // Nobody is older than his server, and activities come and go.
  const reachable = DataCfg.rows("action_open").filter(
    ({ openCond, isActivity }) => isActivity !== 1 && !openCond.flat().some(([kind]) => kind === 4),
  );
  // Without a player this is undefined and not an empty list, so the next check can't pass for
  // nobody.
  const closed = veteran && reachable.filter(({ id }) => !isFunctionOpen(veteran, id));
  expect(closed).toEqual([]);
  expect(Object.keys(veteran ? worn(veteran) : {})).toHaveLength(10);
  // Each call creates two roles, yet two remain and not four.
  expect(World.instance.store.roles).toHaveLength(2);
  expect(log).not.toHaveBeenCalled();
});
