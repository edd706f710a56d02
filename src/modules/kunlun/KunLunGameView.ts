/*
 * Runs the soap game in its plainer form, with the number of catches left and no countdowns or
 * praise. It needs no listener for KUNLUN_STATE_UPDATE, since KunLunCtrl fires KUNLUN_UPDATE after
 * both the state and a judged catch.
 */
import { GlobalData } from "../../base/GlobalData";
import { KunLunCtrl } from "./KunLunCtrl";
import { KunLunModel } from "./KunLunModel";
import { SoapBar } from "./SoapBar";
import { KunLunGameViewUI } from "./ui/KunLunGameViewUI";

const OVER_THE_WORLD = 3;
/**
 * Soaps start 70 above the bar's origin, and a missed one moves 100 right and down while fading.
 * As from[0] is 0, the place is x divided by the unit: on the bar of 500 with 100 units, x 250
 * gives 50.
 */
const WAY = {
  skin: "kunlun/icon_klyc_fz.png",
  size: 60,
  anchor: [0.5, 0] as const,
  from: [0, -70] as const,
  to: 500,
  drift: 100,
};

/** The older way to catch soaps: they slide above the bar, and fall from its end. */
export class KunLunGameView extends KunLunGameViewUI {
  private soaps!: SoapBar;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.soaps = new SoapBar(this.baba, this.effectiveRangeImg, WAY, () => {});
    this.okBtn.on("click", this, () => {
      const { place } = this.soaps;
      if (place >= 0) KunLunCtrl.instance.catchSoap(place);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "KUNLUN_UPDATE", this, this.refresh);
    this.addAutoListener(dispatcher, "KUNLUN_SHOWSOAP", this, () => this.soaps.send());
    this.addAutoListener(dispatcher, "KUNLUN_ZHUAN", this, () => this.soaps.caught());
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  protected override onDestroy(): void {
    this.soaps.destroy();
    super.onDestroy();
  }

  private refresh(): void {
    this.drawNum.text = `${KunLunModel.instance.catchesLeft}`;
    this.soaps.showRange();
  }
}
