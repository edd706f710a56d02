/*
 * Shows the units of one city in a fixed grid and reports the chosen one through selectHandler.
 * The items are created once and refilled when the city changes; surplus ones are merely hidden.
 * After a change of city a default is selected, and a unit asked for through wanted then takes
 * precedence. While listeners are active, a timer refreshes the states every second.
 */
import { layout } from "../../engine/layout/layout";
import { TraceUtils } from "../../utils/TraceUtils";
import { BaseView } from "../core/BaseView";
import { PlayerModel } from "../player/PlayerModel";
import { BossCityItem } from "./BossCityItem";
import { BossCityModel } from "./BossCityModel";

const [COLUMNS, STEP_X, STEP_Y, MOST] = [5, 134, 164, 10];
const SECOND = 1000;

/** The units of a city, of which one is always chosen. */
export class BossCityPage extends layout(BaseView, { width: 670, height: 324 }, []) {
  selectHandler: ((item: BossCityItem) => void) | null = null;
  funcId = 0;
  /** The unit that the player has come for. */
  wanted = 0;
  private readonly items: BossCityItem[] = [];
  private chosen: BossCityItem | null = null;

  protected override initialize(): void {
    super.initialize();
    for (let i = 0; i < MOST; i++) {
      const item = this.addChild(BossCityItem.create());
      // Item 7 lands in column 2 of row 1, at x 268 and y 164.
      item.pos((i % COLUMNS) * STEP_X, Math.floor(i / COLUMNS) * STEP_Y);
      item.visible = false;
      item.on("click", this, () => this.select(item));
      this.items.push(item);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showStates);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showStates);
    super.removeListeners();
  }

  /** Only another city changes whom the player has chosen. */
  show(funcId: number): void {
    if (this.funcId !== funcId) {
      this.funcId = funcId;
      this.updateView();
      this.selectDefault();
    }
    // Hidden items may still hold a unit of the former city, hence the test for visibility.
    const wanted = this.items.find(({ unit, visible }) => visible && unit?.occ === this.wanted);
    // The wish holds for one call, found or not; otherwise later updates would override the
    // player's own choice.
    this.wanted = 0;
    if (wanted) this.select(wanted);
    this.showStates();
  }

  private updateView(): void {
    this.chosen = null;
    // The copy keeps the sort from reordering the list that the model hands out.
    const units = [...BossCityModel.instance.getUnitCfgListByFuncId(this.funcId)].sort((a, b) => a.order - b.order);
    if (units.length > MOST) TraceUtils.log(`最多显示${MOST}个普通boss`);
    for (const [i, item] of this.items.entries()) {
      const unit = units[i];
      item.visible = unit !== undefined;
      item.selected = false;
      if (unit) item.show(unit);
    }
  }

  /** Who lives comes first, then who isn't followed yet, then who is nearest to the player's level. */
  private selectDefault(): void {
    const distance = (item: BossCityItem): number => Math.abs(item.bossLevel - PlayerModel.instance.level);
    const [first] = this.items
      .filter(({ visible }) => visible)
      .sort(
        (a, b) =>
          Number(a.isDie) - Number(b.isDie) || Number(a.isFollow) - Number(b.isFollow) || distance(a) - distance(b),
      );
    if (first) this.select(first);
  }

  private select(item: BossCityItem): void {
    if (this.chosen) this.chosen.selected = false;
    this.chosen = item;
    item.selected = true;
    this.selectHandler?.(item);
  }

  showStates(): void {
    for (const item of this.items) if (item.visible) item.showState();
  }
}
