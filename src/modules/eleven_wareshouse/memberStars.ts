import { CollectionModel } from "../collection/CollectionModel";
import type { CompanionModel } from "../companion/CompanionModel";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { MarriageChildStarCfg } from "../config/MarriageChildStarCfg";
import { MarriageModel } from "../marriage/MarriageModel";
import { PartnerModel } from "../partner/PartnerModel";
import { PetModel } from "../pet/PetModel";
import { type GrowthFace, growthOf } from "../ride/growth";
import { systems } from "../ride/systems";
import { companion } from "../tongling/companion";
import { SetKind } from "./ElevenWarehouseUtil";

/** How a card shows a member. */
export interface MemberFace {
  readonly quality: number;
  readonly picture: string;
  /** The item that brings the member. */
  readonly itemId: number;
}

/** What sets ask of the system whose things are their members. */
export interface MemberSource {
  /** 0 while the player doesn't have it. */
  starOf(memberId: number): number;
  /** Null where its rows are missing. */
  faceOf?(memberId: number, star: number): MemberFace | null;
}

const skinsOf = ({ skinFuncID }: GrowthFace): MemberSource => ({
  starOf: (showId) => growthOf(skinFuncID)?.model.getSkinInfoById(showId)?.[1] ?? 0,
  faceOf: (showId, star) => {
    const row = growthOf(skinFuncID)?.model._cfgSkin.getHuanhuaCfgByIdAndLev(showId, star);
    const look = ExteriorCfg.instance.getCfgById(showId);
    const picture = `resources/icon/card/${look?.icon}.png`;
    return !row || !look ? null : { quality: row.quality, picture, itemId: row.items[0] ?? 0 };
  },
});

const companionsOf = (model: () => CompanionModel): MemberSource => ({
  starOf: (id) => model().getStar(id),
  faceOf: (id) => {
    const { cfg } = model();
    const row = cfg.getCfgByOccId(id);
    const itemId = cfg.getStarCfg(id, 1)?.actItem[0] ?? 0;
    return row && { quality: row.quality, picture: `resources/icon/card/companion_${id}.png`, itemId };
  },
});

const childrenAtHome: MemberSource = {
  starOf: (id) => MarriageModel.instance.Child_getById(id)?.[1] ?? 0,
  faceOf: (id) => {
    const row = MarriageChildStarCfg.instance.getCfgById(id, 0);
    const look = MarriageModel.instance.Child_getExterior(id);
    const picture = `assets/icon/skin/${look?.icon}.png`;
    return !row || !look ? null : { quality: look.quality, picture, itemId: row.items[0]?.[0] ?? 0 };
  },
};

/** Who knows the members of each kind of sets. A system that has sets adds itself; of the others the player has nothing. */
export const memberStars = new Map<number, MemberSource>([
  [SetKind.mount, skinsOf(systems.ride)],
  [SetKind.skyEye, skinsOf(systems.skyeye)],
  [SetKind.tattoo, skinsOf(systems.tattoo)],
  [SetKind.spirit, skinsOf(companion)],
  [SetKind.partner, companionsOf(() => PartnerModel.instance)],
  [SetKind.pet, companionsOf(() => PetModel.instance)],
  [SetKind.child, childrenAtHome],
  [SetKind.collectible, { starOf: (id) => CollectionModel.instance.getSkinInfoById(id)?.[1] ?? 0 }],
]);
