/*
 * Binds the shared attribute line to the refining of the beasts.
 */
import { RefineAttriItem } from "../widgets/RefineAttriItem";
import { beastRefining } from "./beastRefining";

export class BeastFazhenAttriItem extends RefineAttriItem {
  protected override readonly refining = beastRefining;
}
