/*
 * Plays guild requests through the real dispatcher, with the project's tables and a fresh world
 * for each test. somebody creates a role whose session only writes down what is sent to it; ask
 * empties that record, sends one request and returns what came back in order; codeOf picks the
 * first field of one reply. Tests then compare these codes and look into the guilds directly.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { beforeEach, expect, it, vi } from "vitest";
import { SHOWN } from "../../src/game/scene/messages";
import * as messages from "../../src/modules/jiazu/messages";
import { FOUNDING_TOKEN } from "../../src/modules/jiazu/params";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { showRecord } from "../scene/showRecord";
import { give } from "./bag";
import { guildOf, guilds } from "./guilds";
import { earn } from "./purse";

const SERVER = 3;
const heard = new Map<Player, (readonly [id: number, body: Body])[]>();

function somebody(name: string): Player {
  // A new role is created at each call, even for an account that already has one; the test of a
  // fresh beginning relies on this.
  const player = World.instance.take(World.instance.store.create({ account: name, serverId: SERVER, name, sex: 1 }));
  const told: (readonly [number, Body])[] = [];
  heard.set(player, told);
  // Only the two fields needed here are given, hence the cast.
  player.session = { player, send: (id: number, body: Body) => void told.push([id, body]) } as unknown as Session;
  return player;
}

/** Everything that the player hears in answer, in its order. */
function ask<T extends Body>(player: Player, id: MessageId<T>, body: T): (readonly [id: number, body: Body])[] {
  // Emptied in place, because the session writes into this very array; a new one in the map would
  // stay empty.
  heard.get(player)?.splice(0);
  dispatch(player.session as Session, id, body);
  // A copy, so that the next request doesn't empty a result still in use.
  return [...(heard.get(player) ?? [])];
}

function codeOf<T extends Body>(player: Player, id: MessageId<T>, body: T, reply: MessageId): unknown {
  // Without such a reply the result is undefined, which equals no expected code, so silence fails
  // a test.
  const answer = ask(player, id, body).find(([told]) => told === reply);
  return (answer?.[1] as readonly unknown[] | undefined)?.[0];
}

let [head, other]: Player[] = [];
const bothOf = (): readonly [Player, Player] => {
  if (!head || !other) throw new Error("nobody is there");
  return [head, other];
};

beforeEach(async () => {
  vi.useFakeTimers();
  await useTables(...(await loadRows()));
  World.open(null);
  [head, other] = [somebody("甲"), somebody("乙")];
  // Vitest runs the returned function after the test, which brings the real clock back.
  return () => vi.useRealTimers();
});

function found(player: Player, name = "试炼会"): void {
  give(player, [[FOUNDING_TOKEN, 1]], 0);
  // Checked here as well, so a failed preparation shows at once and not in a later expectation.
  expect(codeOf(player, messages.create, [name, 1, 2, 3], messages.created)).toBe(0);
}

it("founds a guild for a token, under a clean new name, and shows it over the founder's head", () => {
  const [leader, stranger] = bothOf();
  // Without a token the founder needs a VIP level, which a new role lacks.
  expect(codeOf(leader, messages.create, ["试炼会", 1, 1, 1], messages.created)).toBe(43212);
  give(leader, [[FOUNDING_TOKEN, 1]], 0);
  // The name is judged before anything is paid, so the one token outlives these four refusals and
  // serves for the founding below.
  for (const name of ["会", "一.二", "八个字的帮会名字", "代练会"]) {
    expect(codeOf(leader, messages.create, [name, 1, 1, 1], messages.created)).toBe(43201);
  }
  const news = ask(leader, messages.create, ["试炼会", 1, 2, 3]).map(([id]) => id);
  const order = [messages.ownRecord, messages.ownGuild, messages.created].map((id) => news.indexOf(id));
  // The places must already be in rising order: record and guild reach the client before the code.
  // A message that never came has place -1, which could pass as sorted, so that is ruled out
  // separately.
  expect(order).toEqual([...order].sort((a, b) => a - b));
  expect(order).not.toContain(-1);
  const guild = guildOf(leader);
  expect(showRecord(leader)[SHOWN.factionName]).toBe("试炼会");
  expect([showRecord(leader)[SHOWN.familyKeyId], Number(guild?.id) > 1000]).toEqual([guild?.id, true]);
  // The stranger has no token either, yet hears that the name is taken, because the name is looked
  // at first.
  expect(codeOf(stranger, messages.create, ["试炼会", 1, 1, 1], messages.created)).toBe(43202);
});

it("lets in whom the leader welcomes, drops his other applications, and keeps leaders from running away", () => {
  const [leader, applicant] = bothOf();
  found(leader);
  const own = guildOf(leader);
  const [second] = guilds.on(SERVER);
  if (!own || !second) throw new Error("no guilds");
  // Makes this guild wait for its leader's word, so that both applications stay open together.
  second.approves = false;
  expect(codeOf(applicant, messages.apply, [[own.id, second.id]], messages.applied)).toBe(0);
  expect([own.applications, second.applications]).toEqual([[applicant.id], [applicant.id]]);
  // The applicant belongs to no guild yet and gets the same code as a member who doesn't lead.
  expect(codeOf(applicant, messages.decide, [[applicant.id], 1], messages.decided)).toBe(43208);
  expect(codeOf(leader, messages.decide, [[applicant.id], 1], messages.decided)).toBe(0);
  expect([guildOf(applicant)?.id, second.applications]).toEqual([own.id, []]);
  // The leader can't leave a member behind without a leader; after handing over, the same request
  // succeeds.
  expect(codeOf(leader, messages.quit, null, messages.left)).toBe(43209);
  // A leader with an open session counts as seen just now, so he can't be impeached.
  expect(codeOf(applicant, messages.impeach, null, messages.impeached)).toBe(43211);
  expect(codeOf(leader, messages.handOver, [applicant.id], messages.handedOver)).toBe(0);
  expect(codeOf(leader, messages.quit, null, messages.left)).toBe(0);
  expect([guildOf(leader), showRecord(leader)[SHOWN.factionName]]).toEqual([null, 0]);
  expect(codeOf(applicant, messages.dissolve, null, messages.dissolved)).toBe(0);
  expect([guildOf(applicant), guilds.get(own.id)]).toEqual([null, null]);
});

it("has sample guilds that take whom they may: the first with room, none that is full or too proud", () => {
  const [player] = bothOf();
  const all = guilds.on(SERVER);
  expect(all.flatMap((guild) => guilds.membersOf(guild)).length).toBeLessThan(people(SERVER).length);
  const refusals = all.map((guild) => guilds.entryRefusal(player, guild));
  // In the order of the sample guilds: the third and the fifth refuse, for two different reasons,
  // and the other four would take him.
  expect(refusals).toEqual([0, 0, 43205, 0, 43204, 0]);
  expect(codeOf(player, messages.apply, [all.map(({ id }) => id)], messages.applied)).toBe(0);
  // He asked at all six together and belongs to the first that takes him.
  expect(guildOf(player)).toBe(all[0]);
});

it("forgets with the next start a guild whose only member has begun anew", () => {
  const folder = mkdtempSync(join(tmpdir(), "guilds-"));
  const file = join(folder, "players.json");
  World.open(file);
  found(somebody("甲"));
  const isThere = (): boolean => guilds.on(SERVER).some(({ name }) => name === "试炼会");
  // The two starts build on one file and must run in this order: first the founder is kept, then
  // his account begins anew and the guild has nobody left.
  const starts = [true, false].map((isKept) => {
    if (!isKept) somebody("甲");
    // Saved first, since opening the world again reads the file.
    World.instance.store.save();
    World.open(file);
    return isThere();
  });
  expect(starts).toEqual([true, false]);
  rmSync(folder, { recursive: true });
});

it("takes donations within the day's limit, raises the guild, and pays each reward once", () => {
  const [leader] = bothOf();
  found(leader);
  earn(leader, [[BOUND_INGOT, 1000]], 0);
  for (let i = 0; i < 5; i++) expect(codeOf(leader, messages.donate, [2], messages.donated)).toBe(0);
  expect(codeOf(leader, messages.donate, [2], messages.donated)).toBe(11046);
  // Five donations of 30 each.
  expect(guildOf(leader)?.exp).toBe(150);
  give(leader, [[FOUNDING_TOKEN, 2]], 0);
  const guild = guildOf(leader);
  // Set by hand just below a rise. The donation lifts the guild once and leaves 299, so the need
  // was 300 more than the donation brought.
  if (guild) guild.exp = 599;
  expect(codeOf(leader, messages.donate, [4], messages.donated)).toBe(0);
  expect([guild?.level, guild?.exp]).toEqual([2, 299]);
  // All that the day allows but for want of copper, and then all.
  expect(codeOf(leader, messages.donate, [0], messages.donated)).toBe(12020);
  earn(leader, [[COPPER, 500_000]], 0);
  expect(codeOf(leader, messages.donate, [0], messages.donated)).toBe(0);
  // The record still holds the answers to the last request, so this has to be read before the next
  // one empties it.
  const [, answer] = heard.get(leader)?.find(([told]) => told === messages.donated) ?? [];
  const gained = (answer as Replied<typeof messages.donated>)[2].map(([id]) => id);
  // Each thing is told once, with its sum.
  expect(gained).toEqual([...new Set(gained)]);
  expect(codeOf(leader, messages.donate, [0], messages.donated)).toBe(11046);
  expect(codeOf(leader, messages.claimLevel, [2], messages.levelClaimed)).toBe(0);
  // The reward with id 2 was just taken, and 101 belongs to donations, as the claim below shows,
  // so the request for levels doesn't pay it.
  for (const id of [2, 3, 101]) expect(codeOf(leader, messages.claimLevel, [id], messages.levelClaimed)).toBe(10001);
  expect(codeOf(leader, messages.claimDonation, [101], messages.donationClaimed)).toBe(0);
  expect(codeOf(leader, messages.claimDonation, [101], messages.donationClaimed)).toBe(10001);
});
