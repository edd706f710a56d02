/*
 * Draws one boss in the strip. FirstKillPanel has already worked out whether it is killed and
 * claimable, so the item only looks up its picture, level and floor in the config.
 */
import { fitLine } from "../common/fitLine";
import { getMonsterIconByID } from "../common/heads";
import { ClasSsceneTempleBossCfg } from "../config/ClasSsceneTempleBossCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { FirstKillItemUI, type KilledBoss } from "./ui/FirstKillItemUI";

/**
 * Each other type is treated as a lair boss, here and in the panel's goBoss.
 */
export const AT_HOME = 2;

/** A boss in the strip of first kills. */
export class FirstKillItem extends FirstKillItemUI {
  override setData(boss: KilledBoss | null): void {
    super.setData(boss);
    const look = boss && MonsterResCfg.instance.getCfgById(boss.row.bossId);
    // Empty data, or a boss without a monster row, leaves the texts and images as they were.
    if (!look) return;
    const { type, bossId } = boss.row;
    const isHome = type === AT_HOME;
    // Home and lair bosses keep their floors in different tables; a missing row reads as floor 0.
    const place = isHome
      ? SceneHomeBossCfg.instance.getCfgByBossId(bossId)
      : ClasSsceneTempleBossCfg.instance.GetCfgByOcc(bossId);
    this.head.skin = getMonsterIconByID(look.icon);
    this.lv.text = `Lv.${look.level}`;
    fitLine(this.nameTxt, look.name, 134, 20);
    this.des.text = `${isHome ? "SVIP" : "巢穴"}${place?.level ?? 0}层`;
    this.killed.visible = boss.isKilled;
    this.rp.visible = boss.isClaimable;
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selImg.visible = on;
  }
}
