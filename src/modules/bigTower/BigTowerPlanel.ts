/*
 * Fills the shared page of ChallengePanel with the great tower. Its getters tell the base class
 * which tower, floor, button and text to work on, and update adds the floor number, the two reward
 * slots and the climb. Progress comes from BigTowerModel and the floors from SceneCopyDahuangCfg.
 * A press on a slot claims a waiting reward or, if none waits, shows the item to come.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { openBagItemTip } from "../bag/BagUtil";
import { formatItemData } from "../common/items";
import { SceneCopyDahuangCfg, type TowerFloor } from "../config/SceneCopyDahuangCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import type { ItemRecord } from "../player/messages";
import { BigTowerModel } from "./BigTowerModel";
import type { ShownFloor, Tower } from "./ChallengePanel";
import { BigTowerViewUI } from "./ui/BigTowerViewUI";

/**
 * Positions in a TowerFloor row, kept as the literals 4 and 5 that getNextRewardCfg accepts.
 */
const [FLOOR_REWARD, BIG_REWARD] = [4, 5] as const;

/** Both kinds of rewards on the way up: where the server lists what is ready, and what is said of the next one. */
const AWARDS = [
  { column: BIG_REWARD, listed: 2, kind: 1, word: "层大奖", colour: "#ffffff" },
  { column: FLOOR_REWARD, listed: 1, kind: 2, word: "层奖励", colour: "#ffd592" },
] as const;
type Award = (typeof AWARDS)[number];

/**
 * Null both for a missing row and for an empty column, so callers can fall back with ??.
 */
const firstItem = (row: TowerFloor | null, column: 4 | 5): ItemRecord | null =>
  formatItemData(row?.[column] ?? [])[0] ?? null;

/** The great tower. */
export class BigTowerPlanel extends BigTowerViewUI {
  protected override get tower(): Tower {
    return { kind: 0, name: "通天塔", ground: "big_tower/bg_tower.jpg", rankType: 2097152, halo: 2 };
  }

  protected override get floor(): ShownFloor | null {
    const { copyData, finishLevel } = BigTowerModel.instance;
    const { instance: table } = SceneCopyDahuangCfg;
    // Null until the first reply, which keeps update from drawing. Above the top there is no next
    // row, so the last one stays: with 100 of 100 passed, floor 101 gives way to floor 100.
    return copyData && (table.getCfgByLv(finishLevel + 1) ?? table.getCfgByLv(finishLevel));
  }

  protected override get isFinished(): boolean {
    return BigTowerModel.instance.finishLevel >= SceneCopyDahuangCfg.instance.cfgs.length;
  }

  /**
   * A button apart from miaoshaBtn, so that fighting and crushing each have their own press.
   */
  protected override get fightBtn(): Button {
    return this.challengeBtn;
  }

  /**
   * updateRank writes the name and then the record, so the name needs a text other than recordTxt.
   */
  protected override get climberTxt(): Text {
    return this.nameTex;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "GET_COPY_DAHUANG", this, this.update);
    this.addAutoListener(dispatcher, "UPDATE_COPY_DAHUANG", this, this.update);
    // An entry's place in AWARDS must match the number in the slot's name, here and in update.
    this.addAutoListener(this.awardItem_0, "click", this, () => this.takeOrShow(AWARDS[0]));
    this.addAutoListener(this.awardItem_1, "click", this, () => this.takeOrShow(AWARDS[1]));
  }

  protected override update(): void {
    super.update();
    // The base class makes the same test, but its return ends only its own part.
    if (!this.floor) return;
    this.fcLv.value = String(this.floor.level);
    this.finishLevelImg.visible = this.isFinished;
    this.updatAward(0, AWARDS[0]);
    this.updatAward(1, AWARDS[1]);
    this.showClimb();
  }

  protected override updateRank(): void {
    super.updateRank();
    // The ranking may arrive before the tower's state, when there is no climb to draw yet.
    if (this.floor) this.showClimb();
  }

  private showClimb(): void {
    const { instance: table } = SceneCopyDahuangCfg;
    this.climb.show(BigTowerModel.instance.finishLevel, table.cfgs.length, this.tower.rankType, (floor) => {
      const row = table.getCfgByLv(floor);
      // Where a floor has both kinds of reward, the big one is pictured.
      return firstItem(row, BIG_REWARD) ?? firstItem(row, FLOOR_REWARD);
    });
  }

  /** What waits to be taken comes before the next one to earn. */
  private updatAward(index: 0 | 1, award: Award): void {
    const { column, word, colour } = award;
    const ready = this.readyFloor(award);
    const row = ready
      ? SceneCopyDahuangCfg.instance.getCfgByLv(ready)
      : BigTowerModel.instance.getNextRewardCfg(column);
    const slot = this[`awardItem_${index}`];
    this[`awardBox_${index}`].visible = row !== null;
    // One assignment sets the red dot and the slot's ready look, so the two cannot disagree.
    this[`m_imgRedDot${index}`].visible = slot.isReady = ready !== undefined;
    if (!row) return;
    slot.dataSource = firstItem(row, column);
    this[`awardNameImg_${index}`].skin = `assets/icon/ui/tianguan/${row.rewardTitle}.png`;
    const text = this[`needLvTxt_${index}`];
    text.text = ready ? "点击领取" : `${row.level}${word}`;
    text.color = ready ? "#2be45e" : colour;
  }

  /**
   * The first floor in the server's list for this kind, or undefined while there is no state or
   * the list is empty.
   */
  private readyFloor({ listed }: Award): number | undefined {
    return BigTowerModel.instance.copyData?.[listed][0];
  }

  private takeOrShow(award: Award): void {
    const ready = this.readyFloor(award);
    // Floor 0 stands in when nothing is ready; the test of ready below then leads to the preview.
    const row = SceneCopyDahuangCfg.instance.getCfgByLv(ready ?? 0);
    if (ready && row) DungeonCtrl.instance.getCopyAward(row.mapId, ready, award.kind);
    else {
      const item = firstItem(BigTowerModel.instance.getNextRewardCfg(award.column), award.column);
      if (item) openBagItemTip(item);
    }
  }
}
