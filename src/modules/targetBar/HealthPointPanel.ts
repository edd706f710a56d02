import type { Role } from "../../game/entity/Role";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { MonsterCfg } from "../config/MonsterCfg";
import { WindowManager } from "../core/WindowManager";
import { HealthPointPanelNew } from "./HealthPointPanelNew";

const COMPANION = 409;
const TOP = 350;
/** Maps whose bosses show their life in a panel of their own. */
const BOSS_MAPS = [2121, 2351];

/** The older form of the bar: at a fixed height, in colours of its own, and with nothing but the life. */
export class HealthPointPanel extends HealthPointPanelNew {
  protected override readonly look = { path: "health_point/dt_guaiwu_", colours: [6, 7, 8, 9, 10] } as const;

  override onOpened(): void {
    super.onOpened();
    const windows = WindowManager.instance;
    if (windows.canOpen(COMPANION)) windows.open(COMPANION);
  }

  protected override onLeftTopBtnShow(): void {
    this.top = TOP;
  }

  protected override judgeCanContinue(role: Role): boolean {
    const monster = role.isPlayer() ? null : MonsterCfg.instance.getCfgById(role.property.get("occ") ?? 0);
    const isShownElsewhere = BOSS_MAPS.includes(SceneUtil.currSceneId) && (monster?.bossType ?? 0) > 0;
    return super.judgeCanContinue(role) && !isShownElsewhere;
  }

  protected override showSigns(): void {}
}
