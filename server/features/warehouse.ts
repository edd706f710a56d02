import { ElevenWarehouseCfg, type SetLevel } from "../../src/modules/config/ElevenWarehouseCfg";
import { ElevenWarehouseUtil, SetKind, WAREHOUSE } from "../../src/modules/eleven_wareshouse/ElevenWarehouseUtil";
import {
  askSets,
  claimLevel,
  FINISHED,
  LIGHTING,
  LIT,
  levelClaimed,
  lightMember,
  memberLit,
  READY,
  REWARD_WAITS,
  raiseSet,
  type SetRecord,
  setRaised,
  sets,
} from "../../src/modules/eleven_wareshouse/messages";
import {
  isWardrobeSet,
  levelOf,
  type Member,
  membersOf,
  wardrobeSystems,
} from "../../src/modules/eleven_wareshouse/setMembers";
import { type AppearanceSystem, systems } from "../../src/modules/ride/systems";
import type { AttrPair } from "../../src/utils/attr/attributes";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { skinStar } from "./appearances";
import { strengthens, tellAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { childStar } from "./children";
import { collectionStar } from "./collections";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { partnerStar } from "./partners";
import { petStar } from "./pets";
import { spiritOf } from "./spirit";

interface Progress {
  /** The level that is worked on. */
  level: number;
  state: number;
  /** Its members that are lit. */
  lit: readonly number[];
}

const NOT_OWNED = 44101;
const NOT_ALL_LIT = 44102;
const NOTHING_TO_CLAIM = 44103;

/** By sets. */
const progress = rolePart("warehouse", (): Record<number, Progress> => ({}));
const progressOf = (player: Player, setId: number): Progress =>
  (progress(player)[setId] ??= { level: 1, state: LIGHTING, lit: [] });

const levels = (): ElevenWarehouseCfg => ElevenWarehouseCfg.instance;

// ---- what the player has

const starsIn =
  (system: AppearanceSystem) =>
  (player: Player, showId: number): number =>
    skinStar(player, system, showId);

/** How many stars a member has, by the kind of its set. A system that has sets adds itself. */
export const memberStars = new Map<number, (player: Player, memberId: number, funcId: number) => number>([
  [SetKind.mount, starsIn(systems.ride)],
  [SetKind.skyEye, starsIn(systems.skyeye)],
  [SetKind.tattoo, starsIn(systems.tattoo)],
  [SetKind.spirit, (player, showId) => spiritOf(player).skins[showId]?.star ?? 0],
  [SetKind.partner, partnerStar],
  [SetKind.pet, petStar],
  [SetKind.child, childStar],
  [SetKind.collectible, collectionStar],
  [
    SetKind.wardrobe,
    (player, showId, funcId) => {
      const system = wardrobeSystems[funcId];
      return system ? skinStar(player, system, showId) : 0;
    },
  ],
]);

function hasMember(player: Player, { conType }: SetLevel, { id, star, funcId }: Member): boolean {
  const owned = memberStars.get(conType)?.(player, id, funcId) ?? 0;
  return owned > 0 && owned >= star;
}

// ---- what it gives

const times = (attrs: readonly AttrPair[], factor: number): AttrPair[] =>
  attrs.map(([id, value]) => [id, value * factor]);

/** Every member that is lit gives its share of the level again, the others still theirs of the level before. */
const suitAttrs = (now: readonly AttrPair[], before: readonly AttrPair[], lit: number): AttrPair[] => [
  ...times(now, lit),
  ...times(before, 1 - lit),
];

/** Activated levels add up; in the wardrobe the last one stands for all before it. */
strengthens((player) =>
  Object.entries(progress(player)).flatMap(([setId, { level, state, lit }]) => {
    const rows = levels().getCfgByID(Number(setId));
    const activated = rows.slice(0, state >= FINISHED ? level : level - 1).map(({ attr }) => attr);
    if (!isWardrobeSet(Number(setId))) return activated.flat();
    const [now, before] = [rows[level - 1], rows[level - 2]];
    return [
      ...(activated.at(-1) ?? []),
      ...suitAttrs(now?.attr ?? [], before?.attr ?? [], lit.length / (now?.targetNum || 1)),
    ];
  }),
);

// ---- what is told

const recordOf = (player: Player, setId: number): SetRecord => {
  const { level, state, lit } = progressOf(player, setId);
  return [setId, state, lit.length, level, lit.map((id) => [id, [LIT]])];
};

answer(askSets, (player) => {
  player.send(
    sets,
    Object.keys(progress(player)).map((setId) => recordOf(player, Number(setId))),
  );
});

// ---- what is asked

/** The row that the player means, if its set stands there and is open to him. */
function currentRow(player: Player, keyId: number): SetLevel | null {
  const row = levels().getCfgByKeyId(keyId);
  const func = ElevenWarehouseUtil.find(({ data_type }) => data_type === row?.uiType)?.func;
  if (!row || !func || ![WAREHOUSE, func].every((id) => isFunctionOpen(player, id))) return null;
  return progressOf(player, row.Id).level === levelOf(keyId) ? row : null;
}

/** What is lit already stays so: the wardrobe lights all three members at once, whichever of them are new. */
function light(player: Player, row: SetLevel, memberId: number): number {
  const own = progressOf(player, row.Id);
  if (own.lit.includes(memberId)) return 0;
  const member = membersOf(row).find(({ id }) => id === memberId);
  if (!member || own.state !== LIGHTING) return REFUSED;
  if (!hasMember(player, row, member)) return NOT_OWNED;
  own.lit = [...own.lit, memberId];
  if (own.lit.length >= row.targetNum) own.state = READY;
  return 0;
}

/** The wardrobe pays its reward at once, the other sets have theirs claimed. */
function activate(player: Player, row: SetLevel): number {
  const own = progressOf(player, row.Id);
  if (own.state !== READY) return NOT_ALL_LIT;
  const isPaidAtOnce = isWardrobeSet(row.Id);
  if (isPaidAtOnce && !hasRoom(player, row.awards)) return NO_ROOM;
  if (!spend(player, row.costitem)) return TOO_POOR;
  own.state = REWARD_WAITS;
  return isPaidAtOnce ? claim(player, row) : 0;
}

function claim(player: Player, row: SetLevel): number {
  const own = progressOf(player, row.Id);
  if (own.state !== REWARD_WAITS) return NOTHING_TO_CLAIM;
  if (!hasRoom(player, row.awards)) return NO_ROOM;
  give(player, row.awards, TOLD);
  if (levels().getCfgByKeyId(row.keyId + 1)) Object.assign(own, { level: own.level + 1, state: LIGHTING, lit: [] });
  else own.state = FINISHED;
  return 0;
}

/** Does it and answers the code with the set as it is now. */
function change(
  player: Player,
  keyId: number,
  act: (row: SetLevel) => number,
): readonly [code: number, changed: readonly SetRecord[]] {
  const row = currentRow(player, keyId);
  const code = row ? act(row) : REFUSED;
  if (!row || code !== 0) return [code, []];
  tellAttributes(player);
  return [0, [recordOf(player, row.Id)]];
}

answer(lightMember, (player, [keyId, memberId]) => {
  player.send(
    memberLit,
    change(player, keyId, (row) => light(player, row, memberId)),
  );
});
answer(raiseSet, (player, [keyId]) => {
  player.send(
    setRaised,
    change(player, keyId, (row) => activate(player, row)),
  );
});
answer(claimLevel, (player, [keyId]) => {
  player.send(
    levelClaimed,
    change(player, keyId, (row) => claim(player, row)),
  );
});

/** What the members give that he has; one set of each state for every window. */
veteran((player) => {
  const shown: readonly (readonly [setId: number, level: number, state: number, lit: number])[] = [
    [10102, 3, FINISHED, 3],
    [10103, 1, READY, 3],
    [10104, 1, LIGHTING, 1],
    [201, 1, REWARD_WAITS, 3],
    [211, 1, READY, 3],
    [221, 1, LIGHTING, 1],
    [231, 1, READY, 3],
    [232, 1, LIGHTING, 1],
    [301, 1, LIGHTING, 1],
  ];
  for (const [setId, level, state, count] of shown) {
    const row = levels().getCfgByID(setId)[level - 1];
    const lit = row ? membersOf(row).map(({ id }) => id) : [];
    progress(player)[setId] = { level, state, lit: lit.slice(0, count) };
  }
});
