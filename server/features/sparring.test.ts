import { beforeEach, expect, it, vi } from "vitest";
import contestRows from "../../content/rows/coupleContests";
import marriageRows from "../../content/rows/marriage";
import { PROPOSAL_TOKEN, SPARRING_TICKET } from "../../src/modules/marriage/items";
import * as messages from "../../src/modules/marriage/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { rolePart } from "../game/Player";
import { people } from "../game/people";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf, give } from "./bag";
import "./coupleTrials";
import { growth } from "./player";
import "./sparring";

const SERVER = 3;
const kept = rolePart("sparring", () => ({ wins: 0, score: 0, losses: 3 }));
let heard: Map<number, Body>;
let player: Player;

function ask<T extends Body, R extends Body>(id: MessageId<T>, body: T, reply: MessageId<R>): R {
  dispatch(player.session as Session, id, body);
  return heard.get(reply) as R;
}

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  await useTables(marriageRows, contestRows);
  World.open(null);
  heard = new Map();
  player = World.instance.take(World.instance.store.create({ account: "甲", serverId: SERVER, name: "甲", sex: 1 }));
  player.session = { player, send: (id: number, body: Body) => void heard.set(id, body) } as unknown as Session;
  growth(player).level = 70;
  rolePart("gates", () => ({ passed: 0 }))(player).passed = 60;
  return () => vi.useRealTimers();
});

it("a couple pays for a run of three fights that may be lost, and takes what its wins have opened", () => {
  const join = (): readonly number[] => ask(messages.joinSparring, null, messages.sparringJoined);
  give(player, [[SPARRING_TICKET, 1]], 0);
  expect(join()).toEqual([17106]);
  give(player, [[PROPOSAL_TOKEN, 1]], 0);
  ask(messages.propose, [people(SERVER)[0]?.id ?? 0, true], messages.proposed);
  expect([join(), countOf(player, SPARRING_TICKET), join()]).toEqual([[0], 0, [17112]]);
  expect(ask(messages.askContests, null, messages.contests)[0].slice(0, 4)).toEqual([0, 0, 0, 0]);

  kept(player).wins = 4;
  const claim = (): readonly number[] => ask(messages.claimSparringBox, [0], messages.sparringBoxClaimed);
  expect([claim(), claim(), claim()]).toEqual([
    [0, 1],
    [0, 2],
    [10001, 0],
  ]);

  kept(player).score = 200;
  const [rows, figures, , own] = ask(messages.askSparringRanks, null, messages.sparringRanks);
  expect(rows[(own?.[4] ?? 0) - 1]?.[5]).toEqual(["甲", people(SERVER)[0]?.role.name]);
  expect([own?.[2], figures.length]).toEqual([200, 2]);

  // A new week: the run is over, the wins stay.
  vi.setSystemTime(new Date(2026, 5, 8, 6));
  expect(ask(messages.askContests, null, messages.contests)[0].slice(0, 4)).toEqual([0, 0, 3, 4]);
});

it("a trial that was never fought can't be swept", () => {
  give(player, [[PROPOSAL_TOKEN, 1]], 0);
  ask(messages.propose, [people(SERVER)[0]?.id ?? 0, true], messages.proposed);
  expect(ask(messages.sweepTrial, [1], messages.trialSwept)).toEqual([17115, []]);
  const stands = rolePart("coupleTrials", () => ({ stands: {} as Record<number, unknown> }));
  stands(player).stands[1] = { level: 2, life: 0.6, topped: false };
  const [code, rewards] = ask(messages.sweepTrial, [1], messages.trialSwept);
  expect([code, rewards.length > 0]).toEqual([0, true]);
  expect(ask(messages.sweepTrial, [1], messages.trialSwept)).toEqual([17114, []]);
});
