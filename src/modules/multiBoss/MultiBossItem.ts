/*
 * Draws one field boss as a cell of a strip, with its icon, label, lock and red dot. setData fills
 * the cell, and the boss events redo only the dot. canEnter is exported because the panel also
 * uses it to pick a starting boss.
 */
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID } from "../common/heads";
import type { FieldBoss } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { FIELD_BOSSES } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { TOO_YOUNG } from "./ShijieBossItem";
import { MultiBossItemUI } from "./ui/MultiBossItemUI";

/**
 * Both limits are inclusive: a player exactly at needLevel and eraLevel gets in.
 */
export const canEnter = ({ needLevel, eraLevel }: FieldBoss): boolean =>
  PlayerModel.instance.level >= needLevel && PlayerModel.instance.bornLev >= eraLevel;

/** A boss of the field in a single strip. */
export class MultiBossItem extends MultiBossItemUI {
  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["DUNGEON_BOSS_UPDATE", "DUNGEON_BOSS_TIMES_UPDATE", "MULTI_BOSS_FOLLOWS_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.checkRP);
    }
  }

  override setData(row: FieldBoss | null): void {
    super.setData(row);
    if (!row) return;
    const isOpen = canEnter(row);
    this.iconImg.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(row.occ)?.icon ?? 0);
    this.lvTxt.text = row.label;
    // One value drives both the grey icon and the lock, so they can't disagree.
    this.iconImg.gray = this.lockImg.visible = !isOpen;
    this.selectEnable = isOpen;
    this.checkRP();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
    this.lvTxt.color = on ? "#9d5119" : "#FFFFFF";
    this.lvTxt.strokeColor = on ? "#fff3d6" : "#0a1416";
  }

  override clickHandler(): void {
    super.clickHandler();
    // A locked cell can't be selected, so the tap is answered with a notice instead.
    if (!this.selectEnable) SystemNoticeManager.instance.addNotice(TOO_YOUNG, true);
  }

  /**
   * The dot needs a living boss, a try left and a follow, all three. Events can come while the
   * cell has no data, hence the occ of 0.
   */
  private checkRP(): void {
    const { bosses } = DungeonModel.instance;
    const occ = this.data?.occ ?? 0;
    const hasTimes = (bosses.getBossTimesBySceneType(FIELD_BOSSES)?.[2] ?? 0) > 0;
    this.rpImg.visible = bosses.bossIsLive(occ) && hasTimes && bosses.isFollowed(occ);
  }
}
