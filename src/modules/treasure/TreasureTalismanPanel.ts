/*
 * Shows the amulet hunt with a row of tabs for the listed hunts and a light behind its first four
 * cells. Opening asks for the state of the other hunts, fills the tabs and selects its own;
 * choosing another tab leads to that hunt. The lights are made while the rewards are filled in,
 * then kept and only played or stopped.
 */
import { Channel } from "../../net/Channel";
import { CustomClip } from "../common/CustomClip";
import { BlendCfg } from "../config/BlendCfg";
import { CustomList } from "../widgets/CustomList";
import type { Road } from "./drawing";
import { AMULET_HUNT } from "./hunts";
import { askHunt } from "./messages";
import { TreasureButtonItem } from "./TreasureButtonItem";
import { TreasureTalismanViewUI } from "./ui/TreasureTalismanViewUI";

const PASSING_BY = 15002;
const NAMED = 4;
const LIGHT_LEFT_TOP = -77;

/** The hunt for amulets, with ways to the hunts that it grew out of. */
export class TreasureTalismanPanel extends TreasureTalismanViewUI {
  /**
   * With this road, missing keys are priced in ingots, and the tick that counts is the one kept by
   * StoreModel.
   */
  protected override readonly road: Road = "results";
  protected override readonly throttledFrom = Number.POSITIVE_INFINITY;
  private readonly tabs = CustomList.create("h", 0, 0, 670, 60, TreasureButtonItem, 1) as CustomList<number>;
  private readonly lights: CustomClip[] = [];

  protected override initialize(): void {
    super.initialize();
    this.luckBox.visible = this.promiseTxt.visible = false;
    this.tabs.selectEnable = true;
    this.tabs.fadeInTween = false;
    this.tabBox.addChild(this.tabs);
    this.strip.items = BlendCfg.instance.getIntParam(PASSING_BY) ?? [];
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "select", this, this.openHunt);
  }

  override onOpened(): void {
    super.onOpened();
    const types = this.model._xunBaoListIndex;
    for (const type of types) if (type !== AMULET_HUNT) Channel.instance.publish(askHunt, [type]);
    this.tabs.datas = types;
    // If the list lacks the amulet hunt, indexOf gives -1 and no entry matches.
    this.tabs.selectedIndex = types.indexOf(AMULET_HUNT);
    for (const light of this.lights) light.play();
  }

  protected override onCloseed(): void {
    for (const light of this.lights) light.stop();
    super.onCloseed();
  }

  /** The best stand out by name and light. */
  protected override fillItemRewardsShow(): void {
    super.fillItemRewardsShow();
    for (const [i, cell] of this.cells.slice(0, NAMED).entries()) {
      // Rewards can be filled in again, so a cell that already has its light must not get a
      // second.
      if (this.lights[i]) continue;
      const light = CustomClip.createClip("qlfhAward", null, false);
      light.pos(LIGHT_LEFT_TOP, LIGHT_LEFT_TOP);
      light.mouseEnabled = false;
      cell.addChildAt(light, 0);
      this.lights[i] = light;
    }
  }

  private openHunt(): void {
    const type = this.tabs.selectedData;
    // Selecting its own tab, as opening does, must not open this hunt again.
    if (type === null || type === AMULET_HUNT) return;
    this.onFuncSelect(type);
  }
}
