/*
 * Lets partners and the first pet walk beside their player as units made to be seen. On a room's
 * tick a player's band is looked up or rebuilt, its followers are brought closer, and viewers who
 * do not know it yet are shown it. The bands are kept by fighter and shared by the room's hooks:
 * tick fills them, struck has them strike, and left withdraws and forgets them.
 */
import type { Cell } from "../../src/game/map/cells";
import * as messages from "../../src/game/scene/messages";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { clock } from "../game/clock";
import type { Fighter } from "../scene/Fighter";
import { at, Room } from "../scene/Room";
import { Unit } from "../scene/Unit";
import { beside } from "./copies";
import { partnerPower, standingPartners } from "./partners";
import { firstPet, petPower } from "./pets";
import { GAME_TYPE } from "./scene";

const LOOKS_AFTER_MS = 300;
const STRIKES_MS = 1300;
const NORMAL_ATTACK = 9001;
const LIFE = 1000;
/** They catch up from this far on, and are simply there when they were left behind. */
const [BEHIND, LOST] = [120, 900];
const HURRY = 1.15;
/** Where they walk, seen from their player, in cells. */
const PLACES: readonly Cell[] = [
  { x: -3, y: 1 },
  { x: 3, y: 1 },
  { x: 0, y: 4 },
  { x: -2, y: -3 },
];

/**
 * Counted up for each new follower in whatever room, so no id is used twice while the server runs.
 */
let lastId = 300_000_000;

/** A partner or a pet beside its player. How strong it is counts in his attributes already. */
class Follower extends Unit {
  readonly name = "";
  readonly attack = 0;
  readonly defence = 0;
  strikesFrom = 0;

  constructor(
    readonly owner: Fighter,
    readonly isPet: boolean,
    readonly occ: number,
    private readonly beside: Cell,
  ) {
    super(++lastId, owner.grid, owner.cell, LIFE, owner.speed);
    // Only possible after super, since spot needs the owner and the offset, which are set once
    // super has returned.
    this.cell = this.spot;
  }

  get spot(): Cell {
    // Measured from where the player is heading, not from where he is, so followers aim for his
    // goal. With a target of 50, 50 the first place is 47, 51, or the nearest free cell.
    const { x, y } = this.owner.target;
    return this.grid.nearestFree({ x: x + this.beside.x, y: y + this.beside.y });
  }

  get record(): messages.Follower {
    const { id, occ, speed, life, maxLife, owner } = this;
    // The order is that of the message; clients find the player by the last entry.
    return [id, occ, speed, life, maxLife, at(this.cell), at(this.target), 90, 0, owner.id];
  }
}

interface Band {
  readonly names: string;
  readonly followers: readonly Follower[];
  /** Whose clients know them. */
  readonly seenBy: Set<Fighter>;
  looksAt: number;
}
/**
 * Held weakly, so a band does not keep a fighter alive who is gone.
 */
const bands = new WeakMap<Fighter, Band>();

beside.of = (player) => {
  const partners = standingPartners(player).filter((id) => id > 0);
  const pet = firstPet(player);
  return [partners.map((id) => [id, partnerPower(player, id)]), pet > 0 ? [pet, petPower(player, pet)] : null];
};

/** All partners who stand at a position, and the first of the pets. */
function bandOf(room: Room, owner: Fighter): Band {
  const partners = standingPartners(owner.player).filter((id) => id > 0);
  const pets = [firstPet(owner.player)].filter((id) => id > 0);
  // Serves as a fingerprint: partners 4101 and 4105 with pet 4201 give "4101,4105 4201". If it
  // differs, the old followers are withdrawn and a new band starts with nobody in seenBy, so
  // viewers are shown it afresh.
  const names = `${partners} ${pets}`;
  const known = bands.get(owner);
  if (known?.names === names) return known;
  if (known) room.tell(messages.leaveView, [known.followers.map(({ id }) => id)]);
  const followers = [...partners, ...pets].map(
    (occ, i) => new Follower(owner, i >= partners.length, occ, PLACES[i] ?? { x: 0, y: 0 }),
  );
  const band = { names, followers, seenBy: new Set<Fighter>(), looksAt: 0 };
  bands.set(owner, band);
  return band;
}

function show({ followers, seenBy }: Band, viewer: Fighter): void {
  // A viewer who is not in the scene yet is not noted as seen, so the next look tries again.
  if (seenBy.has(viewer) || !viewer.player.session?.isInScene) return;
  seenBy.add(viewer);
  if (followers.length === 0) return;
  const [partners, pets] = [false, true].map((isPet) =>
    followers.filter((each) => each.isPet === isPet).map(({ record }) => record),
  );
  viewer.player.send(messages.humansShown, [[], partners ?? [], pets ?? []]);
}

function keepUp(room: Room, follower: Follower): void {
  const { owner, spot, grid } = follower;
  const distance = grid.distance(follower.cell, spot);
  // Exactly 900 still walks. Below that a follower sets off beyond 120, unless its present target
  // is within 60 of the spot, which spares a new message for each small step.
  if (distance > LOST) {
    follower.cell = spot;
    room.tell(messages.transmitted, [follower.id, at(spot)]);
  } else if (distance > BEHIND && grid.distance(follower.target, spot) > BEHIND / 2) {
    // A speed of 200 becomes 230, so that the gap closes while the player keeps walking.
    follower.speed = Math.round(owner.speed * HURRY);
    follower.rides = owner.rides;
    follower.walkTo(spot);
    room.moved(follower);
  }
}

Room.guests.push({
  tick(room) {
    if (SceneCfg.instance.getSceneType(room.sceneId) === GAME_TYPE) return;
    const now = clock.now();
    for (const owner of room.fighters.values()) {
      const known = bands.get(owner);
      // Each band has its own time for the next look. A player without a band is looked at
      // immediately.
      if (known && now < known.looksAt) continue;
      const band = bandOf(room, owner);
      band.looksAt = now + LOOKS_AFTER_MS;
      for (const follower of band.followers) keepUp(room, follower);
      // Shown after keepUp, so the record already has the new cell and target.
      for (const viewer of room.fighters.values()) show(band, viewer);
    }
  },

  /** They go with their player, and whoever goes sees the others' no more. */
  left(room, fighter) {
    const idsOf = (owner: Fighter): number[] => bands.get(owner)?.followers.map(({ id }) => id) ?? [];
    const own = idsOf(fighter);
    const others = [...room.fighters.values()].flatMap((owner) => {
      // Forgotten as a viewer, so that he is shown the others' followers again when he comes back.
      bands.get(owner)?.seenBy.delete(fighter);
      return idsOf(owner);
    });
    bands.delete(fighter);
    if (own.length > 0) room.tell(messages.leaveView, [own]);
    const gone = [...own, ...others];
    if (gone.length > 0 && fighter.player.session?.isInScene) fighter.player.send(messages.leaveView, [gone]);
  },

  /** They strike what their player strikes. */
  struck(room, beast, by) {
    const now = clock.now();
    const owner = room.fighters.get(by.id);
    const row = SkillCfg.instance.getCfgClsByLV(NORMAL_ATTACK, 1);
    for (const follower of (owner && bands.get(owner)?.followers) ?? []) {
      // Each follower rests 1300 ms by itself. The blow is only told; the beast loses no life
      // here.
      if (now < follower.strikesFrom) continue;
      follower.strikesFrom = now + STRIKES_MS;
      room.tell(messages.cast, [follower.id, NORMAL_ATTACK, beast.id, 0, 0, 0, 0, row?.id ?? 0]);
    }
  },
});
