/*
 * Binds the shared trial page to map 2061, titled 八门遁甲.
 */
import { TrialPanel } from "./TrialPanel";

export class LilianZhenqiDupPanel extends TrialPanel {
  protected override readonly mapId = 2061;
}
