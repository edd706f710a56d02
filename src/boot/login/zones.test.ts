/*
 * Tests the order of the zones, the choice of the newest server and the wording of a remaining
 * time. The factories fill in just the fields that matter here.
 */
import { expect, it } from "vitest";
import type { HistoryEntry, ServerList, ServerRecord } from "./backend";
import { pickNewest, remainingText, serverOf, zonesOf } from "./zones";

const server = (server_id: number): ServerRecord => ({ server_id }) as ServerRecord;
/**
 * Without a time the entry sorts as -1, behind those that have one: server 1 comes last.
 */
const played = (server_id: number, time?: number): HistoryEntry => ({
  server: server(server_id),
  user_info: time === undefined ? undefined : { name: "", grade: 0, level: 1, time },
});
const zone = (zone_id: number, ...ids: number[]) => ({ zone_id, zone_name: `${zone_id}`, servers: ids.map(server) });

it("lists where the player has roles, then the newest server, then the zones from the highest", () => {
  const infos = { a: zone(7), b: zone(3, 31), c: zone(5, 51, 53, 52) };
  const list: ServerList["list"] = { infos, history_servers: { 1: played(1), 2: played(2, 5), 3: played(3, 9) } };
  const answer = { NowTime: 0, EndTime: 0, list };
  // Zone 7 is empty, so zone 5 is taken; floor(0.99 * 3) = 2 picks 52 from the unsorted 51, 53,
  // 52.
  const newest = pickNewest(answer, () => 0.99);
  const shown = zonesOf(answer, newest).map(({ zone_name, servers }) => [
    zone_name,
    ...servers.map((entry) => serverOf(entry).server_id),
  ]);
  expect(shown).toEqual([["已有角色", 3, 2, 1], ["最新服", 52], ["7"], ["5", 53, 52, 51], ["3", 31]]);
  expect(zonesOf({ ...answer, list: { infos: {} } }, pickNewest({ ...answer, list: { infos: {} } }))).toEqual([]);
});

it("says how long a maintenance takes", () => {
  // 3725 leaves 125 seconds after the hour, hence 2 minutes; anything under a minute still counts
  // as one.
  expect([3725, 3600, 90, 59, 0].map(remainingText)).toEqual(["1小时2分钟", "1小时0分钟", "1分钟", "1分钟", "1分钟"]);
});
