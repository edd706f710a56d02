/*
 * Crosses the rights with the masks of the RIGHTS parameter: a row holds a right's name and one
 * flag per mask, in the order of the masks.
 */
import { BlendCfg } from "../config/BlendCfg";
import { isGranted, RIGHTS, rights } from "./rules";
import { FactionPostLimitsAlertUI } from "./ui/FactionPostLimitsAlertUI";
import type { RightRow } from "./ui/FactionPostLimitsItemUI";

/** What each post of the clan may do. */
export class FactionPostLimitsAlert extends FactionPostLimitsAlertUI {
  protected override initialize(): void {
    super.initialize();
    const masks = BlendCfg.instance.getIntParam(RIGHTS) ?? [];
    this.list.array = rights.map(([bit, name]): RightRow => [name, masks.map((mask) => isGranted(mask, bit))]);
  }
}
