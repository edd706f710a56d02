/*
 * Draws one row of the boss list in a scene, where the data is a bare monster id. Name and level
 * come from the monster config, while a ReviveClock tells whether the boss is there or when it
 * returns. setData shows the clock, boss events update it, and removing the listeners stops it.
 */
import { GlobalData } from "../../base/GlobalData";
import { ReviveClock } from "../bossDungeon/ReviveClock";
import { BossHomeModel } from "./BossHomeModel";
import { BossListItemUI } from "./ui/BossListItemUI";

/** A boss of the layer: it is there, or says when it comes back. */
export class BossListItem extends BossListItemUI {
  protected clock!: ReviveClock;

  /** The boss that the row is about. */
  get bossId(): number {
    // Data that is not a number, such as null, counts as id 0.
    return typeof this.data === "number" ? this.data : 0;
  }

  protected override initialize(): void {
    super.initialize();
    const model = BossHomeModel.instance;
    this.clock = new ReviveClock(this.hasRefreshTxt, this.remainTime, (id) => model.getBossSeversInfoById(id));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_UPDATE", this, () => this.clock.update(this.bossId));
  }

  protected override removeListeners(): void {
    this.clock.stop();
    super.removeListeners();
  }

  override setData(data: BossListItemUI["data"]): void {
    super.setData(data);
    const row = BossHomeModel.instance.getCfgByid(this.bossId);
    if (!row) return;
    this.bossName.text = row.name;
    this.bossLevel.text = `Lv.${row.level}`;
    // A refilled row takes its mark from its own selected state.
    this.isSelect.visible = this.selected;
    this.clock.show(this.bossId);
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.isSelect.visible = value;
  }
}
