/*
 * Pays players for the damage they do to a boss, in tiers that the boss table gives for the room's
 * scene and level. Blows refresh the stored damage; the tier states follow from it and from the
 * tiers already taken, and go out when they differ from what was last told. A claim reads the same
 * states and pays one tier at a time. The records hang on the room, so another room starts from
 * nothing.
 */
import { SceneCrossBossCfg } from "../../src/modules/config/bossTables";
import { claimJoinAward, joinAwardClaimed, joinAwards } from "../../src/modules/dungeon/messages";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { Room } from "../scene/Room";
import { give, hasRoom } from "./bag";
import { bossesIn } from "./bosses";
import { damageOf } from "./bossFights";
import { TOLD } from "./gains";
import { visitOf } from "./scene";

const [NOT_YET, REACHED, TAKEN] = [0, 1, 2];

/** What a player has done to a boss of all servers, and which tiers of its awards he has taken for it. */
interface Part {
  damage: number;
  taken: number[];
  told: string;
}
const parts = new WeakMap<Room, Map<Player, Part>>();

function partOf(room: Room, player: Player): Part {
  const all = parts.get(room) ?? new Map<Player, Part>();
  parts.set(room, all);
  const part = all.get(player) ?? { damage: 0, taken: [], told: "" };
  all.set(player, part);
  return part;
}

const tiersIn = ({ sceneId, level }: Room) =>
  SceneCrossBossCfg.instance.getCfgByMapIdAndLv(sceneId, level)?.damageRewards ?? [];

/**
 * A tier is known by its position in the table, and a taken one stays taken whatever the damage.
 * With needs of 100 and 500, damage 300 and tier 0 taken, the states are [[0, 2], [1, 0]].
 */
function statesOf(room: Room, player: Player): (readonly [tier: number, state: number])[] {
  const { damage, taken } = partOf(room, player);
  return tiersIn(room).map(
    ([needed], tier) => [tier, taken.includes(tier) ? TAKEN : damage >= needed ? REACHED : NOT_YET] as const,
  );
}

function tell(room: Room, player: Player): void {
  const states = statesOf(room, player);
  const part = partOf(room, player);
  if (part.told === String(states)) return;
  part.told = String(states);
  player.send(joinAwards, [states]);
}

Room.guests.push({
  entered: (room, { player }) => {
    if (tiersIn(room).length === 0) return;
    // Forgetting what was told sends the states again on entry, even if they have not changed.
    partOf(room, player).told = "";
    tell(room, player);
  },
  struck: (room, _beast, { player }) => {
    const [boss] = player && tiersIn(room).length > 0 ? bossesIn(room) : [];
    if (!player || !boss) return;
    const part = partOf(room, player);
    const damage = damageOf(boss, player);
    // It has fallen and come back.
    if (damage < part.damage) part.taken = [];
    // Stored after the comparison, which needs the old figure to notice the drop.
    part.damage = damage;
    tell(room, player);
  },
});

answer(claimJoinAward, (player) => {
  player.send(joinAwardClaimed, [claim(player)]);
});

function claim(player: Player): number {
  const room = visitOf(player)?.room;
  const tier = room ? statesOf(room, player).find(([, state]) => state === REACHED)?.[0] : undefined;
  if (!room || tier === undefined) return REFUSED;
  const items = tiersIn(room)[tier]?.[1] ?? [];
  // Checked before the tier is marked, so a full bag leaves it claimable.
  if (!hasRoom(player, items)) return NO_ROOM;
  partOf(room, player).taken.push(tier);
  give(player, items, TOLD);
  tell(room, player);
  return 0;
}
