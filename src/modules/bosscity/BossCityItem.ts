/*
 * Shows one boss or kind of crystal in a list, with picture, name, state and follow mark. `show`
 * sets the unit and draws what stays the same, then `showState` draws what changes and can be
 * called again alone. Death and following are read from BossCityModel on every access, so nothing
 * here goes stale between calls.
 */
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import type { CityUnit } from "../config/SceneCopyJingJueCfg";
import { BossCityModel } from "./BossCityModel";
import { BOSS } from "./places";
import { BossCityItemUI } from "./ui/BossCityItemUI";

const RADIUS = 45;

/** A boss or a kind of crystal, with how it is now. */
export class BossCityItem extends BossCityItemUI {
  unit: CityUnit | null = null;

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.imgHead, RADIUS, RADIUS, RADIUS);
  }

  show(unit: CityUnit): void {
    this.unit = unit;
    // Null for crystals, which sends picture and name to the crystal branch below.
    const boss = unit.objType === BOSS ? MonsterResCfg.instance.getCfgById(unit.occ) : null;
    this.imgHead.skin = boss ? getMonsterIconByID(boss.icon) : `bosscity/icon_bosscity_shuijing${unit.costType}.png`;
    this.txtName.text = boss ? `${boss.level}级` : (NpcCfg.instance.getCfgById(unit.occ)?.name ?? "");
    this.showState();
  }

  /**
   * Does nothing before `show` has given it a unit.
   */
  showState(): void {
    if (!this.unit) return;
    const [, revives] = BossCityModel.instance.getBossStatus(this.unit.mapId, this.unit);
    this.imgHead.gray = this.isDie;
    // The countdown needs a revival time that is still ahead on the server's clock.
    this.txtStatus.text = this.isDie && revives > GlobalData.serverTime ? timeStampToMMSS(revives) : "已刷新";
    this.txtStatus.color = this.isDie ? "#ff7a5c" : "#2be45c";
    this.imgFollowing.visible = this.isFollow;
  }

  set selected(value: boolean) {
    this.selectBox.visible = value;
  }

  get isDie(): boolean {
    return this.unit !== null && BossCityModel.instance.getBossStatus(this.unit.mapId, this.unit)[0];
  }

  get isFollow(): boolean {
    return this.unit !== null && BossCityModel.instance.checkIsFollow(this.unit);
  }

  /**
   * Gives 0 when there is no unit or no monster entry for it.
   */
  get bossLevel(): number {
    return MonsterResCfg.instance.getCfgById(this.unit?.occ ?? 0)?.level ?? 0;
  }
}
