import type { SetMember } from "../../../content/tables/eleven_warehouse";
import type { SetLevel } from "../config/ElevenWarehouseCfg";
import { type AppearanceSystem, systems } from "../ride/systems";

/** The systems whose skins make the sets of the wardrobe, by the functions that its rows name. */
export const wardrobeSystems: Readonly<Record<number, AppearanceSystem>> = {
  174: systems.outfit,
  29: systems.magicweapon,
  32: systems.back,
};

const WARDROBE = 101;
export const isWardrobeSet = (setId: number): boolean => Math.floor(setId / 100) === WARDROBE;

export interface Member {
  readonly id: number;
  /** The stars that the level wants of it. */
  readonly star: number;
  /** In the wardrobe: its function. */
  readonly funcId: number;
}

export const memberAs = (setId: number, [id, need]: SetMember): Member =>
  isWardrobeSet(setId) ? { funcId: id, id: need[0] ?? 0, star: need[1] ?? 0 } : { funcId: 0, id, star: need[0] ?? 0 };

/** What a level is made of. */
export const membersOf = ({ Id, conditionParam }: SetLevel): Member[] =>
  conditionParam.map((entry) => memberAs(Id, entry));

export const levelOf = (keyId: number): number => keyId % 100;
