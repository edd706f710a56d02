/*
 * Fits the shared dialog for automatic buying to the spirit pet by naming its model as the buyer.
 * It shows a material if one is passed on opening.
 */
import { AutomaticPayAlert } from "../magic_weapon/AutomaticPayAlert";
import type { ItemRecord } from "../player/messages";
import { MagicPetModel } from "./MagicPetModel";

export class MagicPetAutomaticPayAlert extends AutomaticPayAlert {
  protected readonly decided = "MAGIC_PET_ZIDONG";

  protected get buyer(): MagicPetModel {
    return MagicPetModel.instance;
  }

  protected override setOpenParam(material: ItemRecord | null): void {
    if (material) this.showMaterial(material);
  }
}
