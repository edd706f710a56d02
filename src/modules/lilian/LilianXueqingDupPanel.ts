/*
 * Binds the shared trial page to map 2391, titled 陵脉探魂.
 */
import { TrialPanel } from "./TrialPanel";

export class LilianXueqingDupPanel extends TrialPanel {
  protected override readonly mapId = 2391;
}
