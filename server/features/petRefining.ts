/*
 * Lets a player refine pets: raise their level with an item, feed them four kinds of pills, and
 * learn a skill once enough pills were eaten. All three change one record for each pet and end in
 * done, which sends the new attributes and the new state. The levels and skills are turned into
 * attributes by the function given to strengthens. A pet's stars limit its level, and one without
 * stars takes no pills.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/guoqing/messages";
import { coreFactor } from "../../src/modules/partner/cores";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { NOT_READY, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { skillAttrs, sumOf, timesOf } from "./companions";
import { isFunctionOpen } from "./functions";
import { petStar } from "./pets";

const [REFINING, KINDS, CLASS] = [902265, 4, 10_000];

interface Refined {
  level: number;
  pills: number[];
  skill: number;
}
/** It outlasts the festivals that bring what it takes. */
const refined = rolePart("petRefining", (): Record<number, Refined> => ({}));
/**
 * Creates and stores the record at first use, so callers may change what they get and it is kept.
 * Asking for the state therefore makes a record for each row of pet_lianhua.
 */
const of = (player: Player, pet: number): Refined =>
  (refined(player)[pet] ??= { level: 0, pills: [0, 0, 0, 0], skill: 0 });

const pillOf = (pet: number, index: number) => DataCfg.getCfgByKeys("pet_danyao", pet, index);

strengthens((player): AttrPair[] => {
  const attrs = Object.entries(refined(player)).flatMap(([id, { level, skill }]) => {
    const pet = Number(id);
    const row = DataCfg.getCfgById("pet_lianhua", pet);
    const own = row ? timesOf(row.attrs, coreFactor({ ...row, lv_limit: row.LvLimit }, level)) : [];
    // The level is added to the skill's base number, which stands in the row of pill 1: base 7 at
    // level 3 gives 70003. Without a learnt skill nothing is looked up.
    return [own, skill > 0 ? skillAttrs((pillOf(pet, 1)?.skill ?? 0) * CLASS + skill) : []];
  });
  return sumOf(attrs);
}, "宠物");

function tell(player: Player): void {
  if (!isFunctionOpen(player, REFINING)) return;
  const pets = DataCfg.rows("pet_lianhua").map(({ occ }) => {
    const { level, pills, skill } = of(player, occ);
    return [occ, level, pills, skill] as const;
  });
  player.send(messages.refining, [pets]);
}
keepsTold(tell);
answer(messages.askRefining, tell);

const done = (player: Player): 0 => {
  tellAttributes(player);
  tell(player);
  return 0;
};

function raise(player: Player, pet: number): number {
  const row = DataCfg.getCfgById("pet_lianhua", pet);
  const own = of(player, pet);
  if (!row || !isFunctionOpen(player, REFINING) || own.level >= row.LvLimit) return REFUSED;
  // The level can't pass the stars: a pet with 3 stars stops at level 3 until it gains another.
  if (own.level >= petStar(player, pet)) return NOT_READY;
  const [item = 0, count = 0] = row.actItem;
  // Paying is the last thing that can fail, so a refusal costs nothing.
  if (!spend(player, [[item, count]])) return TOO_FEW;
  own.level++;
  return done(player);
}
answer(messages.raisePet, (player, [pet]) => player.send(messages.petRaised, [raise(player, pet)]));

/** Only as many as are of use; the others stay in the bag. */
function eat(player: Player, pet: number, index: number, count: number): number {
  const pill = pillOf(pet, index);
  if (!pill || count < 1 || !isFunctionOpen(player, REFINING) || petStar(player, pet) === 0) return REFUSED;
  const own = of(player, pet);
  const item = pill.items[0]?.[0] ?? 0;
  // What one skill level needs, times the highest skill level, less what was eaten. With 5 a
  // level, 4 levels and 18 eaten there is room for 2; of 10 asked for and 1 in the bag, 1 is
  // eaten.
  const room = pill.blessing * (pillOf(pet, 1)?.level ?? 0) - (own.pills[index - 1] ?? 0);
  const eaten = Math.min(count, room, countOf(player, item));
  // Tells a full pet from an empty bag.
  if (eaten <= 0) return room <= 0 ? REFUSED : TOO_FEW;
  spend(player, [[item, eaten]]);
  // Pills are numbered from 1 in requests and in the table, but from 0 in the record.
  own.pills[index - 1] = (own.pills[index - 1] ?? 0) + eaten;
  return done(player);
}
answer(messages.eatPills, (player, [pet, index, count]) => {
  player.send(messages.pillsEaten, [eat(player, pet, index, count)]);
});

function learn(player: Player, pet: number): number {
  const own = of(player, pet);
  if (own.skill >= (pillOf(pet, 1)?.level ?? 0) || !isFunctionOpen(player, REFINING)) return REFUSED;
  // Each kind must reach its amount for the next level: at skill 1 and 5 a level that is 10 of
  // each. The pills stay counted after learning, which is why the need grows with the level.
  const isReady = Array.from({ length: KINDS }, (_, i) => i).every(
    (i) => (own.pills[i] ?? 0) >= (own.skill + 1) * (pillOf(pet, i + 1)?.blessing ?? 0),
  );
  if (!isReady) return NOT_READY;
  own.skill++;
  return done(player);
}
answer(messages.learnPillSkill, (player, [pet]) => player.send(messages.pillSkillLearnt, [learn(player, pet)]));

veteran((player) => {
  // Several rows can name the same pill; the Set below gives each one once.
  const items = DataCfg.rows("pet_danyao").flatMap(({ items: [pill] }) => pill?.[0] ?? []);
  const [core = 0] = DataCfg.rows("pet_lianhua")[0]?.actItem ?? [];
  give(player, [[core, 12], ...[...new Set(items)].map((id) => [id, 3] as const)], 0);
  if (player.role.account === BACHELOR) return;
  const stars = DataCfg.rows("pet_lianhua").map(({ occ }) => [occ, petStar(player, occ)] as const);
  const [first, second] = stars.filter(([, star]) => star > 1);
  // Takes the level up to the pet's stars, the highest that raise would allow.
  if (first) refined(player)[first[0]] = { level: first[1], pills: [8, 6, 5, 5], skill: 1 };
  if (second) refined(player)[second[0]] = { level: 1, pills: [5, 5, 5, 5], skill: 0 };
});
