/** What the units of boss maps are. */
export const [MONSTER, GATHERED] = [1, 2] as const;

export interface BossUnit {
  readonly occ: number;
  readonly mapId: number;
  readonly level: number;
  readonly objType: number;
  readonly areaId: number;
}
export type UnitStatus = readonly [isDead: boolean, revives: number, life: number];
