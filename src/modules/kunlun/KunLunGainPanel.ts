/*
 * Shows what the player has just gained as lines that rise in the panel. KunLunCtrl puts a batch
 * into KunLunModel and fires KUNLUN_SHOUYI, and the panel hands that batch to RisingGains, which
 * is told here how to make a line and fill it with an item. Closing stops it; destroying the panel
 * destroys it too.
 */
import { GlobalData } from "../../base/GlobalData";
import { DropNoticePanel } from "../notice/DropNoticePanel";
import type { ItemRecord } from "../player/messages";
import { RisingGains } from "../widgets/RisingGains";
import { KunLunModel } from "./KunLunModel";
import { KunLunGainViewUI } from "./ui/KunLunGainViewUI";

const OVER_THE_WORLD = 3;

/** What the party gives rises in the middle of the screen. */
export class KunLunGainPanel extends KunLunGainViewUI {
  private gains!: RisingGains<ItemRecord, DropNoticePanel>;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = this.centerY = 0;
    // Needs the panel's size, so it comes after super.initialize: with the layout's height of 500,
    // lines start at y 250.
    this.gains = new RisingGains({
      holder: this,
      make: () => new DropNoticePanel(),
      from: [0, this.height / 2] as const,
      everyMs: 300,
      ms: [700, 300] as const,
      fill: (line, item) => line.setItem(item),
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "KUNLUN_SHOUYI", this, () =>
      this.gains.add(KunLunModel.instance.gains),
    );
  }

  protected override onCloseed(): void {
    this.gains.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.gains.destroy();
    super.onDestroy();
  }
}
