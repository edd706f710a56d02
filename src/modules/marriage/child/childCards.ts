/*
 * Adapts the children to the two lookups the shared card list asks for, one for the player's state
 * and one for config rows.
 */
import { MarriageChildStarCfg } from "../../config/MarriageChildStarCfg";
import type { CardSource } from "../../ride/skin/CardListRender";
import { MarriageModel } from "../MarriageModel";

/** Children on the cards that skins have too. */
export function childCards(): CardSource {
  const model = MarriageModel.instance;
  return [
    {
      getSkinInfoById: (id) => model.Child_getById(id),
      // Asks about the next star; a child not at home asks about star 1.
      canActiveByShowID: (id) => model.Child_checkCanUpStar(id, (model.Child_getById(id)?.[1] ?? 0) + 1),
    },
    {
      getHuanhuaCfgByIdAndLev: (id, star) => {
        const row = MarriageChildStarCfg.instance.getCfgById(id, star);
        // The group goes in as quality; a missing row is passed on as it is.
        return row && { quality: row.group, modelId: row.showId };
      },
    },
  ];
}
