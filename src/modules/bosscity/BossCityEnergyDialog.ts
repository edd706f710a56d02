/*
 * Shows two energies as text and as bars, one for opening the city and one for its crystals. It
 * draws once on opening and again whenever new limits are announced, reading both pairs afresh
 * from BossCityModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { BossCityModel } from "./BossCityModel";
import { BossCityEnergyDialogUI } from "./ui/BossCityEnergyDialogUI";

const FULL = 492;

/** What all players have gathered for the openings of the last city. */
export class BossCityEnergyDialog extends BossCityEnergyDialogUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "GetAncientCityLimitInfoUpdate", this, this.update);
    this.update();
  }

  private update(): void {
    const [[energy, forOpening], [gathered, forCrystals]] = BossCityModel.instance.energies;
    this.openTxt.text = `开启能量：${energy}/${forOpening}`;
    this.gatherTxt.text = `采集能量：${gathered}/${forCrystals}`;
    // Capped at the full width: 30 of 40 gives 369, while 50 of 40 stays at 492.
    this.openBar.width = FULL * Math.min(1, energy / forOpening);
    this.gatherBar.width = FULL * Math.min(1, gathered / forCrystals);
    this.openBar.visible = energy > 0;
    this.gatherBar.visible = gathered > 0;
  }
}
