/*
 * Arranges eleven prizes, two of them large, and the two leaders of the weekly points. The base
 * panel fills the cells and calls play for a single draw. A great prize is marked by a turning
 * light before the gains are told; others are told at once. The leaders are drawn on opening and
 * again whenever the ranking changes.
 */
import { GlobalData } from "../../base/GlobalData";
import type { WheelPrize } from "../config/DuobaoWeightCfg";
import { BaseItem } from "../item/BaseItem";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { TurningLight } from "../widgets/TurningLight";
import { RotaryLeader } from "./RotaryLeader";
import { RotaryPanel } from "./RotaryPanel";
import { soaringWheel, WEEK_POINTS } from "./wheels";

const THIS_SERVER = 0;
const CELLS = 11;
/** The last two are the great ones: they stand alone in the first line. */
const GREAT = [9, 10];
const [SCALE, GREAT_SCALE] = [1, 1.4];
const SHOW_MS = 1500;

/** Nine prizes below two great ones, beside them who leads in points. */
export class RotaryTableSoaringPanel extends RotaryPanel {
  private readonly cells: BaseItem[] = [];
  private readonly light = TurningLight.create();
  private readonly leaders = [RotaryLeader.create(), RotaryLeader.create()];

  protected get wheel() {
    return soaringWheel();
  }

  protected get title(): string {
    // Depends on the model's type, so it is a getter and is read again at each update.
    return this.wheel.model.type === 1 ? "霁川夺宝" : "冲榜夺宝";
  }

  protected override initialize(): void {
    super.initialize();
    this.bgImg.skin = "rotary/bg_duobao.png";
    this.light.pos(290, 110);
    this.light.scale(0.5, 0.5);
    this.light.visible = false;
    // Added before the cells, so the light turns behind them.
    this.prizesBox.addChild(this.light);
    for (let i = 0; i < CELLS; i++) {
      const place = GREAT.indexOf(i);
      const cell = BaseItem.create();
      // The great ones stand at 110 and 330 in the first line. The others fill three columns: cell
      // 4 is column 1, row 1, at 230 and 356.
      if (place >= 0) cell.scale(GREAT_SCALE, GREAT_SCALE).pos(110 + place * 220, 40);
      else cell.scale(SCALE, SCALE).pos(50 + (i % 3) * 180, 230 + Math.floor(i / 3) * 126);
      this.cells.push(this.prizesBox.addChild(cell));
    }
    for (const [i, leader] of this.leaders.entries()) {
      leader.pos(550, 230 + i * 190);
      this.prizesBox.addChild(leader);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.showLeaders);
  }

  override onOpened(): void {
    super.onOpened();
    // Shows the ranking already held, then asks for a fresh one; its arrival redraws the leaders.
    this.showLeaders();
    PlayerRankingCtrl.instance.getRank(WEEK_POINTS, THIS_SERVER);
  }

  private showLeaders(): void {
    // Places count from 1, the array from 0.
    for (const [i, leader] of this.leaders.entries()) leader.show(i + 1);
  }

  protected override onCloseed(): void {
    // Drops a show still running together with its callback. The base class then tells the gains,
    // so nothing is lost.
    this.clearTimer(this, this.endShow);
    this.light.visible = false;
    super.onCloseed();
  }

  protected showPrizes(prizes: readonly WheelPrize[]): void {
    for (const [i, cell] of this.cells.entries()) {
      const prize = prizes[i];
      cell.visible = prize !== undefined;
      if (prize) cell.dataSource = [prize.itemId, prize.count, 0, null];
    }
  }

  /** A great prize is worth a moment. */
  protected play(ended: () => void): void {
    // Reads the items from the two great cells; an empty cell counts as item 0. The draw is
    // compared by item, not by cell.
    const great = this.cells.filter((_, i) => GREAT.includes(i)).map(({ itemData }) => itemData?.[0] ?? 0);
    this.light.visible = this.wheel.model.hadNoteReward(great);
    if (!this.light.visible) {
      ended();
      return;
    }
    // The callback waits with the timer: the gains appear after a second and a half, and until
    // then the base panel allows no other draw.
    this.timerOnce(SHOW_MS, this, this.endShow, [ended]);
  }

  private endShow(ended: () => void): void {
    // The light goes out before the gains are shown.
    this.light.visible = false;
    ended();
  }
}
