import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { settingOf } from "../features/settings";
import type { Player } from "../game/Player";
import { Beast } from "./Beast";
import type { Human } from "./Human";
import type { Room } from "./Room";
import { looksOf } from "./showRecord";
import type { Unit } from "./Unit";

/** Whom players fight besides monsters: nobody, everybody, all but those whom they spare, or the other camps. */
export const [PEACE, ALL, PLAYERS, CAMPS] = [0, 1, 2, 3] as const;
export type PkMode = typeof PEACE | typeof ALL | typeof PLAYERS | typeof CAMPS;

const SPARE_FAMILY = 18;
const SPARE_SERVER = 19;

/** Boss home, holy domain and six paths. */
const modes = new Map<number, PkMode>([12, 31, 67, 68, 69, 70].map((type) => [type, PLAYERS]));

export function fightOn(sceneTypes: readonly number[], mode: PkMode): void {
  for (const type of sceneTypes) modes.set(type, mode);
}

export const pkModeOf = (sceneId: number): PkMode => modes.get(SceneCfg.instance.getSceneType(sceneId)) ?? PEACE;

/** The client has the same rules: it must not let a player strike whom the server spares, nor the other way round. */
export function isEnemy({ pkMode, sceneId }: Room, own: Human, target: Unit): boolean {
  if (own === target) return false;
  if (target instanceof Beast) return true;
  const other = target as Human;
  if (pkMode === PLAYERS) return !isSpared(sceneId, own.person, other.person);
  return pkMode === ALL || (pkMode === CAMPS && own.camp !== other.camp);
}

function isSpared(sceneId: number, own: Player, other: Player): boolean {
  const [ours, theirs] = [looksOf(own), looksOf(other)];
  if (theirs.coupleName && theirs.coupleName === own.role.name) return true;
  if ((SceneCfg.instance.getCfgById(sceneId)?.isProtected ?? 0) <= 0) return false;
  const isFamily = !!ours.familyKeyId && ours.familyKeyId === theirs.familyKeyId;
  if (isFamily && settingOf(own, SPARE_FAMILY) === 1) return true;
  return own.role.serverId === other.role.serverId && settingOf(own, SPARE_SERVER) === 1;
}
