import { PlayerModel } from "../player/PlayerModel";
import { BossDungeonModel } from "./BossDungeonModel";

/** How a player stands to the own role and to the boss that it goes for. */
export const [NEUTRAL, OWNER, FIGHTS, FIGHTING_OWNER] = [0, 1, 2, 3] as const;
export type PlayerRow = readonly [id: number, name: string, state: number];

export const ownsDrops = (state: number): boolean => state === OWNER || state === FIGHTING_OWNER;
export const isFighting = (state: number): boolean => state === FIGHTS || state === FIGHTING_OWNER;

/** Who else is there: the owner, then whom the own role attacks, who attacks it, and all others. */
export function rivalsHere(): PlayerRow[] {
  const model = BossDungeonModel.instance;
  const groups: [owners: PlayerRow[], targets: PlayerRow[], attackers: PlayerRow[], others: PlayerRow[]] = [
    [],
    [],
    [],
    [],
  ];
  for (const [id, name] of model.getPlayerInfo()) {
    if (id === PlayerModel.instance.actorId) continue;
    const [isTarget, attacks] = [model.playerIsMeAttack(id), model.playerIsAttackMe(id)];
    if (model.isSelectBossOwner(id)) groups[0].push([id, name, isTarget || attacks ? FIGHTING_OWNER : OWNER]);
    else if (isTarget) groups[1].push([id, name, FIGHTS]);
    else if (attacks) groups[2].push([id, name, FIGHTS]);
    else groups[3].push([id, name, NEUTRAL]);
  }
  return groups.flat();
}
