/*
 * Ties the general skin and rank classes to one appearance system each. An accessor is built
 * without arguments and kept per class, so skinsOf and ranksOf create a new subclass on each call,
 * with the system's number fixed in its constructor. Skins and ranks of a system carry the same
 * number, such as 13 for the two Ride constants, and must keep doing so to belong together.
 */
import type { RowOf } from "../../../content/table";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";
import { SkinCfg } from "./SkinCfg";
import { StarRankCfg } from "./StarRankCfg";

/** Skins and ranks of the appearance systems, each known by the function of its skins. */

const skinsOf = (system: number) =>
  accessorOf(
    class extends SkinCfg {
      constructor() {
        super(system);
      }
    },
  );

export const RideSkinCfg = skinsOf(13);
export const MagicWeaponSkinCfg = skinsOf(30);
export const OutfitSkinCfg = skinsOf(175);
export const BackSkinCfg = skinsOf(33);
export const SkyeyeSkinCfg = skinsOf(178);
export const TattooSkinCfg = skinsOf(321);

/** The ranks of one system. */
export class AppearanceRankCfg extends StarRankCfg<RowOf<"appearance_rank">> {
  constructor(system: number) {
    // Only rows of this system reach the star lookup, as systems share one table.
    super(DataCfg.rows("appearance_rank").filter((row) => row.system === system));
  }

  getRideRankCfgBySt(star: number): RowOf<"appearance_rank"> | undefined {
    return this.rowOf(star);
  }

  getRankCfgBySkillId(skillId: number): RowOf<"appearance_rank"> | undefined {
    return this.getCfgBySkillId(skillId);
  }
}

const ranksOf = (system: number) =>
  accessorOf(
    class extends AppearanceRankCfg {
      constructor() {
        super(system);
      }
    },
  );

export const RideRankCfg = ranksOf(13);
export const MagicWeaponRankCfg = ranksOf(30);
export const OutfitRankCfg = ranksOf(175);
export const BackRankCfg = ranksOf(33);
export const SkyeyeRankCfg = ranksOf(178);
export const TattooRankCfg = ranksOf(321);
