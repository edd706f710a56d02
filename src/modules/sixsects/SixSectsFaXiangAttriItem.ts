/*
 * Ties the shared refining line to the rules of sectRefining.
 */
import { RefineAttriItem } from "../widgets/RefineAttriItem";
import { sectRefining } from "./sectRefining";

export class SixSectsFaXiangAttriItem extends RefineAttriItem {
  protected override readonly refining = sectRefining;
}
