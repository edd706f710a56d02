/*
 * Shows the state of the running copy: stars, the time they last, the wave count and the first
 * reward. Two broadcast events and a one-second timer redraw it. The handlers take no data from
 * the events but read DungeonModel afresh, so opening the panel can call the same methods to draw
 * what was broadcast earlier.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { msToMMSS } from "../common/timeFormats";
import { ShilianCfg } from "../config/ShilianCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { dailyCopies } from "./dailyCopies";
import { PetLTViewUI } from "./ui/PetLTViewUI";

const SECOND = 1000;
const [LIT, DARK] = ["lilian/icon_shilian_nandu1.png", "lilian/icon_shilian_nandu2.png"];

/** How many stars a victory would have now, and for how long. */
export class PetLTPanel extends PetLTViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txt.style, { color: "#ffd592", fontSize: 22 });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BROADCAST_COPY_STAR", this, this.showStars);
    this.addAutoListener(dispatcher, "DUNGEON_BROADCAST_COPY_MONSTER_WARE", this, this.showWaves);
  }

  override onOpened(): void {
    super.onOpened();
    const { material } = dailyCopies.get(SceneUtil.currSceneId) ?? {};
    // The level picks the row and the copy's reward kind picks the list in it, of which the first
    // entry is shown. A map without material or a level without a row ends in an empty slot.
    const [reward] = (material && ShilianCfg.instance.getCfgByLv(SceneUtil.currSceneLevel)?.[material.reward]) ?? [];
    this.awardItem.dataSource = reward ? [reward[0], reward[1], 0, null] : null;
    this.showStars();
    this.showWaves();
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.showTime);
  }

  private showStars(): void {
    // Until a broadcast has come, three stars are assumed. With 2 stars, places 0 and 1 are lit
    // and place 2 is dark.
    const [stars = 3] = DungeonModel.instance.broadcastCopyStar ?? [];
    for (const [i, star] of [this.star1, this.star2, this.star3].entries()) star.skin = i < stars ? LIT : DARK;
    this.showTime();
  }

  private showTime(): void {
    const [, end = 0] = DungeonModel.instance.broadcastCopyStar ?? [];
    const left = end - GlobalData.serverTime;
    // A time that has run out is not written, so the text keeps its last value. Without a
    // broadcast the end is 0, which lies in the past, and nothing is written either.
    if (left >= 0) this.txt.innerHTML = msToMMSS(left);
  }

  private showWaves(): void {
    const [waves] = DungeonModel.instance.broadcastCopyMonsterWare ?? [];
    // The second number counts down: [10, 10] gives "1/10" and [10, 3] gives "8/10".
    this.wareNumTxt.text = waves ? `${waves[0] - waves[1] + 1}/${waves[0]}` : "";
  }
}
