/*
 * Keeps a player's pets: the egg the first one hatches from, their positions, and skills that can
 * be rolled anew. Stars, positions and powers are left to serveCompanions, which gets hooks for
 * what is special about pets, while the hatching and the skills live in a role part of their own.
 * A roll is stored beside the present skills and counts for nothing until the player keeps it.
 * Deploying a pet needs the function that opens the position, and rolling needs a pet with stars.
 */
import type { RowOf } from "../../content/table";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { POSITIONS } from "../../src/modules/config/CompanionCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { PetCfg } from "../../src/modules/config/PetCfg";
import * as messages from "../../src/modules/pet/messages";
import { pets } from "../../src/modules/pet/pets";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { onCard } from "../game/card";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { tellAttributes } from "./attributes";
import { give, spend } from "./bag";
import { serveCompanions, skillAttrs } from "./companions";
import { isFunctionOpen } from "./functions";
import { stockUp } from "./partners";
import { openDay } from "./player";
import { vipLevel } from "./vip";

type PoolSkill = RowOf<"pet_skill_pool">;

const [EGG, ROLLING] = [330, 295];
/** What the veteran holds something for. */
const OWN_FUNCTIONS = [310, 299, 298, 297, 295];
/** They open the positions one after the other; the first comes with the pets. */
const POSITION_FUNCTIONS = [311, 312, 313];
const [PLAIN_ROLL, BETTER_ROLL, LOCK] = [62001, 62002, 62003];
const HATCHING_SECONDS = 71002;
const HATCHING_VIP = 71003;
const MORNING = 5 * 3_600_000;
const DAY = 86_400_000;
const HATCHED_PETS = 1;
const PEOPLE_WITH_PETS = 20;
const SILENT = 0;

interface Skills {
  skills: number[];
  rolled: number[];
  locked: readonly number[];
}

const keeping = rolePart("petSkills", () => ({
  hatched: 0,
  /** By pets. */
  skills: {} as Record<number, Skills>,
}));

const skillsOf = (player: Player, id: number): Skills =>
  (keeping(player).skills[id] ??= { skills: [], rolled: [], locked: [] });
const poolOf = (id: number): PoolSkill | null => DataCfg.getCfgById("pet_skill_pool", id);
/**
 * Types count from 1, so powerOf subtracts one to find the column of fightingInfo.
 */
const typeOf = (id: number): number => PetCfg.instance.getCfgByOccId(id)?.groupType ?? 1;

/** How strong skills are for the position that a pet is made for. */
const powerOf = (id: number, skills: readonly number[]): number =>
  skills.reduce((sum, skill) => sum + (poolOf(skill)?.fightingInfo[typeOf(id) - 1]?.[0] ?? 0), 0);

function draw(id: number, isBetter: boolean): number {
  const pool = DataCfg.rows("pet_skill_pool");
  const one = (): number => pool[Math.floor(Math.random() * pool.length)]?.id ?? 0;
  // Both are drawn evenly from the whole pool, and a better roll keeps the stronger for this pet:
  // of powers 30 and 50 it takes 50. On a tie the first stays, and an empty pool gives 0.
  const [first, second] = [one(), one()];
  return isBetter && powerOf(id, [second]) > powerOf(id, [first]) ? second : first;
}

const numberOf = (id: number): number => BlendCfg.instance.getIntParam(id)?.[0] ?? 0;

/** At once for who has paid enough, for the others in the morning after the server's first hours. */
function canHatch(player: Player): boolean {
  if (keeping(player).hatched === 1 || !isFunctionOpen(player, EGG)) return false;
  if (vipLevel(player) >= numberOf(HATCHING_VIP)) return true;
  // Midnight of the day the server opened, counted back from today. openDay is taken to be 1 on
  // the first day, so on day 3 two days are subtracted.
  const opened = new Date(clock.now()).setHours(0, 0, 0, 0) - (openDay(player) - 1) * DAY;
  // With 3600 configured seconds, the egg can hatch from six in the morning of the opening day.
  return clock.now() >= opened + numberOf(HATCHING_SECONDS) * 1000 + MORNING;
}

const server = serveCompanions("pets", pets, {
  power: "宠物",
  isReady: (player) => keeping(player).hatched === 1,
  record: (player, [id, star, power, attrs]): messages.PetRecord => {
    const { skills, rolled, locked } = skillsOf(player, id);
    // Both powers are sent, for the present skills and for the waiting roll, so the two can be
    // compared.
    const powers = [skills, rolled].map((list) => powerOf(id, list));
    return [id, star, power, attrs, null, null, skills, powers[0] ?? 0, rolled, powers[1] ?? 0, locked];
  },
  // Rolled skills are left out: they strengthen nothing until decide has moved them over.
  attrs: (player): AttrPair[] =>
    Object.values(keeping(player).skills).flatMap(({ skills }) =>
      skills.flatMap((skill) => skillAttrs(poolOf(skill)?.skill[0] ?? 0)),
    ),
  /** A new pet knows something already. What an awakening brings is shown by its own dialog. */
  risen: (player, id, star) => {
    // Each star can bring an award, but the skills below are drawn for the first star alone;
    // drawing again later would wipe what the player has rolled since.
    give(player, PetCfg.instance.getStarCfg(id, star)?.award ?? [], SILENT);
    if (star > 1) return;
    const cells = DataCfg.getCfgById("pet", id)?.randSkillCount ?? 0;
    // Half of the cells, rounded up: 5 cells start with 3 skills. The rest stay empty until a roll
    // is kept.
    skillsOf(player, id).skills = Array.from({ length: Math.ceil(cells / 2) }, () => draw(id, false));
  },
});
export const petStar = (player: Player, id: number): number => server.part(player).stars[id] ?? 0;

export const petPower = (player: Player, id: number): number =>
  server.members(player).find(([member]) => member === id)?.[2] ?? 0;

/** The pet that walks beside a player; 0 for none. */
export const firstPet = (player: Player): number => server.standing(player).find((id) => id > 0) ?? 0;
onCard(5, firstPet);

answer(pets.messages.askMembers, (player) =>
  player.send(pets.messages.members, [server.members(player), keeping(player).hatched]),
);

answer(messages.deployPet, (player, [id, type]) => {
  // Positions count from 1, so type 1 looks up function 311.
  const isOpen = isFunctionOpen(player, POSITION_FUNCTIONS[type - 1] ?? 0);
  player.send(pets.messages.deployed, [isOpen ? server.deploy(player, id, type) : REFUSED]);
});

// ---- the egg

answer(messages.hatchEgg, (player) => {
  // Asked once and remembered, because canHatch turns false as soon as hatched is set.
  const isHatching = canHatch(player);
  if (isHatching) keeping(player).hatched = 1;
  player.send(messages.eggHatched, [isHatching ? 0 : REFUSED]);
  if (isHatching) greetFirst(player);
});

/** Who comes out of the egg tells so like every new pet, which shows it and gives it its place. */
function greetFirst(player: Player): void {
  for (const { occ } of DataCfg.rows("pet").slice(0, HATCHED_PETS)) {
    const star = server.giveStar(player, occ);
    tellAttributes(player);
    player.send(pets.messages.starRaised, [0, occ, star]);
  }
}

// ---- skills

/** A result that still waits gives way to the new one. */
function roll(player: Player, id: number, locked: readonly number[], isBetter: boolean): number {
  if (!server.part(player).stars[id]) return REFUSED;
  const own = skillsOf(player, id);
  const cells = DataCfg.getCfgById("pet", id)?.randSkillCount ?? 0;
  // Cells count from 1, must not repeat and must already hold a skill, and at least one has to
  // stay unlocked. With 4 cells and 2 skills, 1 and 2 may be locked, but not 3, nor 1 twice.
  const isFit =
    new Set(locked).size === locked.length &&
    locked.length < cells &&
    locked.every((cell) => cell >= 1 && cell <= own.skills.length);
  if (!isFit || !server.mayUse(player, ROLLING)) return REFUSED;
  const [material = 0, count = 0] = BlendCfg.instance.getIntParam(isBetter ? BETTER_ROLL : PLAIN_ROLL) ?? [];
  const [lock = 0, locks = 0] = BlendCfg.instance.getIntParam(LOCK) ?? [];
  // The price of the locks grows with their number: two cells at 3 each cost 6, on top of the
  // material.
  const costs = [[material, count] as const, ...(locked.length > 0 ? [[lock, locks * locked.length] as const] : [])];
  if (!spend(player, costs)) return TOO_FEW;
  own.locked = locked;
  // A roll fills all cells, also those that were empty so far. Locked cells carry their skill
  // over, so the result can replace the old list as a whole.
  own.rolled = Array.from({ length: cells }, (_, cell) =>
    locked.includes(cell + 1) ? (own.skills[cell] ?? 0) : draw(id, isBetter),
  );
  return 0;
}

answer(messages.rollSkills, (player, [id, locked, kind]) => {
  player.send(messages.skillsRolled, [roll(player, id, locked, kind === 1)]);
});

/** The player has decided about what a roll has brought. */
function decide(player: Player, id: number, takes: boolean): number {
  if (!server.part(player).stars[id]) return REFUSED;
  const own = skillsOf(player, id);
  if (own.rolled.length === 0) return REFUSED;
  if (takes) own.skills = own.rolled;
  // A new array, not a cleared one: after taking the roll, skills and rolled are the same array,
  // and emptying it would wipe the skills just kept.
  own.rolled = [];
  // Dropping a roll changes no attributes, so they aren't sent again.
  if (takes) tellAttributes(player);
  return 0;
}

answer(messages.keepRolled, (player, [id]) => player.send(messages.rolledKept, [decide(player, id, true)]));
answer(messages.dropRolled, (player, [id]) => player.send(messages.rolledDropped, [decide(player, id, false)]));

/** The egg has long hatched; one pet has a roll that waits, and one place is free. */
/** Most sample people have a pet at each position. */
eachPerson((person, place) => {
  if (place >= PEOPLE_WITH_PETS) return;
  keeping(person).hatched = 1;
  for (const type of POSITIONS) {
    const fitting = DataCfg.rows("pet").filter(({ groupType }) => groupType === type);
    // Goes round the fitting pets, so neighbours get different ones. With none fitting the index
    // is NaN, member becomes 0 and the position is skipped.
    const member = fitting[place % fitting.length]?.occ ?? 0;
    if (!member) continue;
    server.part(person).stars[member] = 1;
    // The level falls from 20 at place 0 to 1 at place 19, which gives the sample people distinct
    // levels.
    server.part(person).positions[type] = { level: PEOPLE_WITH_PETS - place, exp: 0, member };
  }
});

veteran((player) => {
  const own = server.part(player);
  // The names stand for the first five rows of the table in their order, so moving rows changes
  // who gets what.
  const [fox = 0, wolf = 0, pangolin = 0, tortoise = 0, owl = 0] = DataCfg.rows("pet").map(({ occ }) => occ);
  keeping(player).hatched = 1;
  for (const [id, stars] of [
    [fox, 5],
    [wolf, 3],
    [pangolin, 2],
    [owl, 1],
  ] as const) {
    for (let star = 0; star < stars; star++) server.giveStar(player, id);
  }
  Object.assign(own.positions, {
    1: { level: 22, exp: 40, member: wolf },
    2: { level: 9, exp: 30, member: pangolin },
    3: { level: 3, exp: 0, member: 0 },
  });
  Object.assign(own.equips, {
    ...Object.fromEntries([1, 2, 3].map((slot) => [`${wolf}_${slot}`, { level: [8, 5, 10][slot - 1] ?? 1, count: 0 }])),
    [`${fox}_1`]: { level: 3, count: 2 },
  });
  Object.assign(own.talents, { 101: 2, 102: 1, 201: 3, 203: 1, 204: 1 });
  const rolled = skillsOf(player, fox);
  rolled.locked = [1, 2];
  // Built as roll would do it: the two locked cells keep their skills and two new ones follow. It
  // needs the skills from the first star, so it has to come after the stars were given.
  rolled.rolled = [...rolled.skills.slice(0, 2), draw(fox, true), draw(fox, true)];
  stockUp(player, OWN_FUNCTIONS, [tortoise], pets.points);
  // The first number of each parameter is the item that a roll or a lock costs, and 20 of each are
  // given.
  give(
    player,
    [BETTER_ROLL, LOCK].map((cost) => [numberOf(cost), 20]),
    0,
  );
});
