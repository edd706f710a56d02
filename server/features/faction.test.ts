/*
 * Takes clans through their requests, from joining the association to founding, admitting,
 * appointing, dismissing and handing over. Each test gets a new world with four people on server
 * 3. The table lets a clan of level 1 have three members, so the fourth person can show what
 * happens when it is full. Answers are checked by their code, with 0 for success.
 */
import { beforeEach, expect, it } from "vitest";
import {
  type Applicant,
  answerApplicant,
  applicants,
  askApplicants,
  clan,
  clanJoined,
  dismiss,
  dismissed,
  foundClan,
  joinClan,
  joinMainClan,
  mainClanJoined,
  ownClan,
  Post,
  postSet,
  setExamine,
  setNotice,
  setPost,
} from "../../src/modules/faction/messages";
import { INGOT } from "../../src/modules/player/currencies";
import { ask } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { World } from "../game/World";
import { associationOf, clans, postOf } from "./faction";
import { growth } from "./player";

const codeOf = (answers: Map<number, unknown>, id: number): unknown => (answers.get(id) as [number] | undefined)?.[0];
let people: Player[];

beforeEach(async () => {
  await useTables({
    action_open: [{ id: 158 }],
    faction: [{ lv: 1, mostMembers: 3 }],
    blend: [
      { id: 36003, numbers: [255, 240, 192, 0] },
      { id: 36039, numbers: [14] },
      { id: 36040, numbers: [10] },
      { id: 36041, numbers: [INGOT, 500, 0] },
    ],
  });
  const world = World.open(null);
  people = ["甲", "乙", "丙", "丁"].map((name) => {
    const player = world.take(world.store.create({ account: name, serverId: 3, name, sex: 1 }));
    // The stub makes people count as online, which `tellOwn` and the messages to members ask for,
    // and swallows what is sent.
    player.session = { send: () => {}, isInScene: false } as never;
    return player;
  });
});

it("takes everybody into the association, once", () => {
  const [player] = people as [Player];
  const answers = ask(player, joinMainClan, null);
  expect([codeOf(answers, mainClanJoined), (answers.get(ownClan) as number[])[0]]).toEqual([0, Post.member]);
  // The second request is refused because he is a member by then.
  expect([clans.of(player), codeOf(ask(player, joinMainClan, null), mainClanJoined)]).toEqual([
    associationOf(3),
    43203,
  ]);
});

it("lets those lead a clan who hold its posts", () => {
  const [leader, vice, member, late] = people as [Player, Player, Player, Player];
  // Exactly the price in the blend row, so nothing is left afterwards.
  growth(leader).ingot = 500;
  ask(leader, foundClan, ["观星台"]);
  const own = clans.of(leader);
  expect([own?.name, growth(leader).ingot, postOf(leader)]).toEqual(["观星台", 0, Post.leader]);
  const id = Number(own?.id);

  // Two ask, and wait until the leader lets them in; then nobody is asked any more.
  for (const one of [vice, member]) expect(codeOf(ask(one, joinClan, [id, 0]), clanJoined)).toBe(0);
  const [asking] = ask(leader, askApplicants, null).get(applicants) as [Applicant[]];
  expect(asking.map(([, name]) => name)).toEqual(["乙", "丙"]);
  // The future vice leader is still waiting himself, so his welcome has no effect.
  ask(vice, answerApplicant, [member.id, true]);
  expect(clans.of(member)).toBeNull();
  for (const one of [vice, member]) ask(leader, answerApplicant, [one.id, true]);
  // Without the examination nobody has to wait for an answer, but three of three places are taken.
  ask(leader, setExamine, [false]);
  expect(codeOf(ask(late, joinClan, [id, 0]), clanJoined)).toBe(43204);

  // There is one vice leader, who manages those below him.
  const appoint = (by: Player, who: Player, post: number) => codeOf(ask(by, setPost, [who.id, post]), postSet);
  expect(appoint(leader, vice, Post.viceLeader)).toBe(0);
  expect(appoint(leader, member, Post.viceLeader)).toBe(43232);
  // A vice leader can't act on the one above him, but he can give a member a post that is still
  // free.
  expect([appoint(vice, leader, Post.guardian), appoint(vice, member, Post.guardian)]).toEqual([43208, 0]);
  expect(codeOf(ask(vice, dismiss, [leader.id]), dismissed)).toBe(43208);
  ask(vice, setNotice, ["我说了算"]);
  expect((ask(leader, setNotice, ["同心协力"]).get(clan) as unknown[][])[0]?.[1]).toBe("同心协力");

  // Who hands over keeps no post.
  expect([appoint(leader, vice, Post.leader), postOf(vice), postOf(leader)]).toEqual([0, Post.leader, Post.member]);
  // The former leader never had an entry in `posts`, so he fell back to plain member, and his
  // successor now has the right to dismiss a guardian.
  expect([codeOf(ask(vice, dismiss, [member.id]), dismissed), clans.of(member)]).toEqual([0, null]);
});
