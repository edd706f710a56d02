import type { RowOf } from "../../content/table";
import { SceneMultiBossCfg } from "../../src/modules/config/bossTables";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { MonsterCfg } from "../../src/modules/config/MonsterCfg";
import { BOSS_HOME, CROSS_BOSSES, FIELD_BOSSES, GUIDED_HOME, placeOfBoss } from "../../src/modules/dungeon/bossPlaces";
import {
  askBosses,
  type BossRow,
  bosses,
  fightBosses,
  firstBoss,
  followBoss,
  followedBosses,
  foughtBosses,
  type Switch,
} from "../../src/modules/dungeon/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people } from "../game/people";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import type { Beast } from "../scene/Beast";
import { gridOf } from "../scene/maps";
import type { Room } from "../scene/Room";
import { privacy } from "../scene/rooms";
import { looksOf } from "../scene/showRecord";

const MOST_SWITCHES = 200;
const MINUTE = 60_000;
/** How long they lie there, by scene type. */
const REVIVE_MS: Readonly<Record<number, number>> = {
  4: 2 * MINUTE,
  10: 5 * MINUTE,
  12: 3 * MINUTE,
  31: 4 * MINUTE,
  // The ancient cities.
  52: 2 * MINUTE,
  53: 4 * MINUTE,
  54: 5 * MINUTE,
  55: 10 * MINUTE,
};
/** A blow takes no more than one of so many parts of a boss's life: everybody has the time to come. */
const LAYERS = 12;
/** Fights with them take long, so each blow of theirs has to be bearable: at every level, for who is a match. */
const WEIGHT = 0.28;
const NOBODY: BossRow[1] = ["", 0, 0, 0];
export const WORLD = 0;

/** A boss, as all know it who may meet there. */
export class Boss {
  /** While somebody is there; what it has lived through stays when the last one has left. */
  beast: Beast | null = null;
  /** How many are there to fight it. */
  contenders = 0;
  /** When it comes back, on the clock; 0 while it lives. */
  revives = 0;
  private life = 1;
  private best: BossRow[1] = NOBODY;

  constructor(
    readonly monster: RowOf<"monster">,
    readonly sceneType: number,
    readonly mapId: number,
    readonly level: number,
    private readonly serverId: number,
    private readonly only: Player | null = null,
  ) {}

  get occ(): number {
    return this.monster.id;
  }

  get isDead(): boolean {
    return this.revives > 0;
  }

  isKnownTo(player: Player): boolean {
    if (this.only) return this.only === player && waitsAlone(player);
    return this.serverId === WORLD || this.serverId === player.role.serverId;
  }

  get row(): BossRow {
    const { beast, monster, revives, contenders } = this;
    const [x = 0, y = 0] = monster.cell;
    const place = beast?.cell ?? gridOf(this.mapId).nearestFree({ x, y });
    const life = beast ? beast.life / beast.maxLife : this.life;
    const state = [this.isDead, this.isDead ? 0 : life, revives, contenders, 0, 1] as const;
    return [monster.id, this.best, state, [place.x, place.y], 0];
  }

  /** It stands in its place again for those who come. */
  appear(room: Room): void {
    const [x = 0, y = 0] = this.monster.cell;
    this.beast = this.isDead ? null : room.spawn(this.occ, room.grid.nearestFree({ x, y }));
    if (!this.beast) return;
    this.beast.life = Math.ceil(this.beast.maxLife * this.life);
    this.beast.layers = LAYERS;
    this.beast.weight = WEIGHT;
    // Several of them may share a place: who fights one hasn't all of them upon him.
    this.beast.isPatient = true;
  }

  /** Nobody is there any more. */
  rest(): void {
    if (this.beast) this.life = this.beast.life / this.beast.maxLife;
    this.beast = null;
  }

  /** Who has done most for it is remembered until it falls again. */
  fall(best: Player | undefined, ms = REVIVE_MS[this.sceneType] ?? MINUTE): void {
    this.beast = null;
    this.revives = clock.now() + ms;
    this.best = best ? sign(best) : NOBODY;
    clock.after(ms, () => this.comeBack());
  }

  private comeBack(): void {
    this.revives = 0;
    this.life = 1;
    tellBosses([this]);
  }
}

const sign = (player: Player): BossRow[1] => {
  const { headIcon = 0, headShot = 0 } = looksOf(player);
  return [player.role.name, Number(headIcon), Number(headShot), player.role.sex];
};

/** Bosses that nobody but a player meets. */
export const ownBosses: ((player: Player) => readonly Boss[])[] = [];

/** Bosses that a feature brings itself: those of a server, or for `WORLD` those whom players of all servers meet. */
export const moreBosses: ((serverId: number) => readonly Boss[])[] = [];

/** By server; those whom players of all servers meet stand with the world. */
const known = new Map<number, readonly Boss[]>();

function bossesOf(serverId: number): readonly Boss[] {
  let list = known.get(serverId);
  if (!list) known.set(serverId, (list = settle(serverId)));
  return list;
}

/** The bosses of a server wake up: some have just been beaten by its people. */
function settle(serverId: number): Boss[] {
  const list = DataCfg.rows("monster").flatMap(({ id, cell }) => {
    const place = cell.length > 0 ? placeOfBoss(id) : null;
    const monster = MonsterCfg.instance.getCfgById(id);
    if (!place || !monster || place.sceneType === GUIDED_HOME) return [];
    if ((place.sceneType === CROSS_BOSSES) !== (serverId === WORLD)) return [];
    return [new Boss(monster, place.sceneType, place.mapId, place.level, serverId)];
  });
  for (const [i, boss] of list.entries()) {
    if (i % 3 === 1) boss.fall(people(serverId)[i], ((i % 4) + 1) * MINUTE);
  }
  return [...list, ...moreBosses.flatMap((bring) => bring(serverId))];
}

/** Whoever hasn't beaten a boss of the field yet meets the first of them alone. */
const fieldWins = rolePart("fieldWins", () => ({ hasWon: false }));
export const waitsAlone = (player: Player): boolean => !fieldWins(player).hasWon;
const firstOnes = new WeakMap<Player, Boss>();

function firstOneOf(player: Player): Boss | null {
  const [row] = SceneMultiBossCfg.instance.cfgs;
  const monster = row && MonsterCfg.instance.getCfgById(row.occ);
  if (!monster || !waitsAlone(player)) return null;
  let boss = firstOnes.get(player);
  if (!boss) {
    boss = new Boss(monster, FIELD_BOSSES, row.mapId, row.level, player.role.serverId, player);
    firstOnes.set(player, boss);
  }
  return boss;
}

privacy.of = (player, sceneId, level) => {
  const first = firstOneOf(player);
  return first?.mapId === sceneId && first.level === level;
};

/** From now on he fights with the others. */
export function wonInField(player: Player): void {
  if (!waitsAlone(player)) return;
  fieldWins(player).hasWon = true;
  player.send(firstBoss, [false]);
  player.send(bosses, [bossesFor(player).map(({ row }) => row)]);
}

veteran((player) => {
  fieldWins(player).hasWon = true;
});

export function bossesFor(player: Player): readonly Boss[] {
  const first = firstOneOf(player);
  const own = ownBosses.flatMap((bring) => bring(player));
  const shared = [...bossesOf(WORLD), ...bossesOf(player.role.serverId), ...own];
  return first ? shared.map((boss) => (boss.occ === first.occ ? first : boss)) : shared;
}

const rooms = new WeakMap<Room, readonly Boss[]>();

/** The bosses of a room, known from the day that somebody is there who belongs to them. */
export function bossesIn(room: Room, player?: Player): readonly Boss[] {
  const here = rooms.get(room);
  if (here || !player) return here ?? [];
  const found = bossesFor(player).filter(({ mapId, level }) => mapId === room.sceneId && level === room.level);
  rooms.set(room, found);
  return found;
}

/** Tells everybody who may meet them how they are. */
export function tellBosses(list: readonly Boss[]): void {
  for (const player of World.instance.online) {
    const own = list.filter((boss) => boss.isKnownTo(player));
    if (own.length > 0) player.send(bosses, [own.map(({ row }) => row)]);
  }
}

/** Who isn't a boss of a map but shows among them: places to gather, lords of copies. Features add theirs. */
export const bossRows: ((player: Player) => readonly BossRow[])[] = [
  (player) => bossesFor(player).flatMap((boss) => (boss.isKnownTo(player) ? [boss.row] : [])),
];

function tellAllBosses(player: Player): void {
  player.send(bosses, [bossRows.flatMap((rows) => rows(player))]);
}
answer(askBosses, tellAllBosses);
keepsTold(tellAllBosses);

// ---- what players have chosen

/** Bosses that the player follows, and kinds that his role goes for by itself. */
const choices = rolePart("bossChoices", () => ({ follows: [] as Switch[], fights: [] as Switch[] }));

/** He follows one boss of each kind that can be followed; one of them lies there now. */
veteran((player) => {
  const all = bossesFor(player);
  const [fallen] = all.filter(({ isDead, sceneType }) => isDead && sceneType === FIELD_BOSSES);
  const living = [FIELD_BOSSES, CROSS_BOSSES, BOSS_HOME].map((type) =>
    all.find(({ isDead, sceneType }) => !isDead && sceneType === type),
  );
  choices(player).follows = [fallen, ...living].flatMap((boss) => (boss ? [[boss.occ, true] as const] : []));
});

export function follow(player: Player, ids: readonly number[]): void {
  for (const id of ids) turn(choices(player).follows, [id, true]);
}

answer(followBoss, (player, choice) => {
  turn(choices(player).follows, choice);
  player.send(followedBosses, [choices(player).follows]);
});

answer(fightBosses, (player, choice) => {
  turn(choices(player).fights, choice);
  player.send(foughtBosses, [choices(player).fights]);
});

onEntry((player) => {
  const { follows, fights } = choices(player);
  player.send(followedBosses, [follows]);
  player.send(foughtBosses, [fights]);
  player.send(firstBoss, [waitsAlone(player)]);
});

function turn(list: Switch[], [id, on]: Switch): void {
  const at = list.findIndex(([known]) => known === id);
  if (at >= 0) list.splice(at, 1);
  if (on && list.length < MOST_SWITCHES) list.push([id, true]);
}
