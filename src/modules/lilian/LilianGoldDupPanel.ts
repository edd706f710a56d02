/*
 * Sets the map to 2051; `TrialPanel` supplies everything else.
 */
import { TrialPanel } from "./TrialPanel";

export class LilianGoldDupPanel extends TrialPanel {
  protected override readonly mapId = 2051;
}
