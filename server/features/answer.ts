/*
 * Runs a quiz between guilds in a scene shared by a server: 30 minutes with a new question every
 * 20 seconds. A tick each second drives it: it closes a quiz that is over, begins a new one, pays
 * for staying, and when the question changes settles the old one before it tells the next. Players
 * only choose a side; points and rewards come when the question ends. The whole state lies in one
 * world part, so a restart in the middle goes on with the same points, and isPaid sees to it that
 * the places are paid once.
 */
import * as messages from "../../src/modules/answer/messages";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { copyEnded, fightBegins } from "../../src/modules/dungeon/messages";
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { type GuildRank, guildRanks } from "../../src/modules/rankingList/messages";
import { clock } from "../game/clock";
import { eachSecond } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { World, worldPart } from "../game/World";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { LISTED } from "./gains";
import { type Guild, guildOf, guilds } from "./guilds";
import { sendMail } from "./mail";
import { growth } from "./player";
import { ground, visitOf } from "./scene";
import { isOpen, leadOut, openAt, timedScene } from "./timedScenes";

type Items = readonly (readonly [itemId: number, count: number])[];

const [FUNCTION, SCENE_TYPE, RANK_TYPE] = [472, 60, 3];
const MINUTE = 60_000;
const QUESTION_MS = 20_000;
const LASTS_MS = 30 * MINUTE;
/**
 * 30 minutes of 20 seconds each make 90 questions, counted from 0 to 89.
 */
const ALL = LASTS_MS / QUESTION_MS;
/**
 * The time of day in minutes: 19 * 60 + 15 is a quarter past seven in the evening.
 */
const hours = openAt([19 * 60 + 15], LASTS_MS);
/** Who stays is paid for so many minutes. */
const LONGEST_MS = 10 * MINUTE;
const [RIGHT, WRONG] = [10, 2];
const SECOND = 1000;

/** What is known of a quiz until the next one begins; a server that ends meanwhile goes on where it was. */
const fresh = () => ({
  start: 0,
  /** Counts from 0; -1 before the first question. */
  question: -1,
  isPaid: true,
  /** By guild. */
  points: {} as Record<string, number>,
  /** By player: where he stands, and how long he has been there. */
  sides: {} as Record<number, number>,
  stayed: {} as Record<number, number>,
});
/**
 * Changed in place everywhere, also when a new quiz begins, so a reference taken before stays
 * good.
 */
const kept = worldPart("guildQuiz", fresh);

const isIn = (player: Player): boolean =>
  SceneCfg.instance.getSceneType(visitOf(player)?.room.sceneId ?? 0) === SCENE_TYPE;
const inside = (): Player[] => World.instance.online.filter(isIn);

/** Each day begins somewhere else in the list. */
function questionAt(index: number) {
  const all = DataCfg.rows("family_question");
  // On the 3rd of a month the quiz begins at row 21. With 100 rows, question 85 of that day comes
  // to 106 and wraps round to row 6. The Math.max avoids a remainder by 0 when the table is empty;
  // then there is no row, which callers check.
  return all[(new Date(kept().start).getDate() * 7 + index) % Math.max(1, all.length)];
}

function ask(player: Player): void {
  const quiz = kept();
  const row = questionAt(quiz.question);
  // Before the first question the index is -1, which still finds a row because the day adds at
  // least 7. So it needs a check of its own.
  if (!row || quiz.question < 0) return;
  // Question 0 ends 20 seconds after the start, question 89 together with the quiz.
  const end = quiz.start + (quiz.question + 1) * QUESTION_MS;
  const { text, a, b } = row;
  player.send(messages.question, [quiz.question, text, a, b, end, quiz.question + 1, ALL, quiz.start + LASTS_MS]);
}

function tellHanging(player: Player): void {
  const used = kept().stayed[player.id] ?? 0;
  player.send(messages.hanging, [used < LONGEST_MS, used, LONGEST_MS]);
}

const pointsOf = ({ id }: Guild): number => kept().points[id] ?? 0;

/** The guilds of a server that have taken part, the best first. */
const ranking = (serverId: number): Guild[] =>
  [...guilds.on(serverId)].filter((guild) => pointsOf(guild) > 0).sort((a, b) => pointsOf(b) - pointsOf(a));

function tellRanking(player: Player): void {
  const rows = ranking(player.role.serverId).map((guild): GuildRank => [guild.id, guild.name, pointsOf(guild)]);
  player.send(guildRanks, [RANK_TYPE, 0, rows]);
}

function reward(player: Player, items: Items): void {
  give(player, items, LISTED);
  player.send(messages.quizRewards, [items]);
}

/**
 * At level 50 a right answer brings 15000 copper and 10000 experience, a wrong one with a share of
 * 0.3 brings 4500 and 3000, and a minute of staying with a share of 2 brings 30000 and 20000.
 */
const worth = (player: Player, share: number): Items => [
  [COPPER, Math.round(300 * growth(player).level * share)],
  [EXPERIENCE, Math.round(4 * growth(player).level ** 2 * share)],
];

/** A question has ended: each counts for the side on which he stands. Sample people know about half of the answers. */
function settle(): void {
  const quiz = kept();
  const row = questionAt(quiz.question);
  const add = (guild: Guild | null, points: number): void => {
    if (guild && points > 0) quiz.points[guild.id] = pointsOf(guild) + points;
  };
  const players = inside();
  for (const player of players) {
    const side = quiz.sides[player.id];
    // Who hasn't chosen a side gets nothing, not even the share for a wrong answer. Sides aren't
    // cleared between questions, so who doesn't move counts again on the same side.
    if (side === undefined || !row) continue;
    const isRight = side === row.right;
    add(guildOf(player), isRight ? RIGHT : WRONG);
    reward(player, worth(player, isRight ? 1 : 0.3));
  }
  // Only guilds of servers that have somebody inside get these extra points.
  for (const serverId of new Set(players.map(({ role }) => role.serverId))) {
    for (const guild of guilds.on(serverId)) {
      // Members with even ids take part in even questions, the others in odd ones.
      const there = guild.members.filter(({ id }) => id % 2 === quiz.question % 2).length;
      const knowing = Math.floor(Math.random() * (there + 1));
      // With 4 there and 3 who know, the guild gets (30 + 2) / 2 = 16 points.
      add(guild, Math.round((knowing * RIGHT + (there - knowing) * WRONG) / 2));
    }
  }
  // The points were changed in place, so the store has to be told.
  World.instance.store.changed();
}

function stay(): void {
  const { stayed } = kept();
  for (const player of inside()) {
    const used = stayed[player.id] ?? 0;
    if (used >= LONGEST_MS) continue;
    stayed[player.id] = used + SECOND;
    // Pays at each full minute, ten times in all until the limit is reached.
    if ((used + SECOND) % MINUTE !== 0) continue;
    reward(player, worth(player, 2));
    tellHanging(player);
  }
}

eachSecond.push(() => {
  const quiz = kept();
  // Must come before anything else: a new quiz wipes the points, and a quiz that is over has to be
  // paid while they are still there.
  close();
  if (!isOpen(SCENE_TYPE)) return;
  const [start] = hours(clock.now());
  // The start tells one quiz from another. After a restart within the same quiz it is equal, and
  // the state stays.
  if (quiz.start !== start) Object.assign(quiz, fresh(), { start, isPaid: false });
  const question = Math.min(ALL - 1, Math.floor((clock.now() - start) / QUESTION_MS));
  // Stands before the return below, because staying counts each second and not only when the
  // question changes.
  stay();
  if (question === quiz.question) return;
  // Settles the question that has just ended, so the index may move on only afterwards.
  if (quiz.question >= 0) settle();
  quiz.question = question;
  for (const player of inside()) {
    ask(player);
    tellRanking(player);
  }
});

/** Members get what the place of their guild is worth, whether they were there or not. */
function payPlaces(serverId: number): void {
  for (const [i, guild] of ranking(serverId).entries()) {
    const rewards = RankEmailCfg.instance.getRankItem(RANK_TYPE, i + 1);
    const text = `你的帮会在帮会答题中获得第${i + 1}名，请收下奖励。`;
    for (const member of guilds.membersOf(guild)) {
      if (member.role.account !== "" && rewards.length > 0) sendMail(member, "帮会答题", text, rewards);
    }
  }
}

/** Pays the guilds of a quiz that is over, once, whoever is still there, and even if the server was away. */
function close(): void {
  const quiz = kept();
  if (quiz.isPaid || clock.now() < quiz.start + LASTS_MS) return;
  // Set before paying, as both the tick and the end of the scene come here; the second one finds
  // it done.
  quiz.isPaid = true;
  // No further question follows the last one, so it is settled here, before the places are read.
  settle();
  // A guild that no longer exists is dropped.
  const servers = Object.keys(quiz.points).flatMap((id) => guilds.get(id)?.serverId ?? []);
  for (const serverId of new Set(servers)) payPlaces(serverId);
}

timedScene(SCENE_TYPE, {
  hours,
  awaits: true,
  over(there) {
    // The end of the scene may come before the next tick. Closing here makes the points final
    // before the ranking is told.
    close();
    for (const player of there) {
      tellRanking(player);
      player.send(messages.quizOver, []);
      player.send(copyEnded, [true, [], []]);
    }
    leadOut(SCENE_TYPE, there);
  },
});

ground([SCENE_TYPE], {
  shared: "server",
  // The whole chain of conditions decides between 0, which lets him in, and NOT_OPEN. A player
  // without a guild stays out.
  mayEnter: (player) =>
    isOpen(SCENE_TYPE) && isFunctionOpen(player, FUNCTION) && guildOf(player) !== null ? 0 : NOT_OPEN,
});

Room.guests.push({
  entered(room, { player }) {
    if (SceneCfg.instance.getSceneType(room.sceneId) !== SCENE_TYPE) return;
    const { sides, start } = kept();
    // Who comes back has to choose a side again. The time he has stayed is kept, so going out and
    // in doesn't renew the ten minutes.
    delete sides[player.id];
    player.send(fightBegins, [start + LASTS_MS - clock.now()]);
    ask(player);
    tellHanging(player);
    tellRanking(player);
  },
});

answer(messages.answerQuestion, (player, [question, side]) => {
  const quiz = kept();
  // An answer to an earlier question that arrives late is ignored. Until the question ends he may
  // change sides, and the last choice counts.
  if (isIn(player) && question === quiz.question && (side === 1 || side === 2)) quiz.sides[player.id] = side;
});
