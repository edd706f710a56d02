/*
 * Draws a weapon's icon and name, a mask while its level is 0, and a cover that runs down with the
 * cooldown. showSkill sets the weapon and remembers its pure id; later skill broadcasts are
 * compared with that id and refresh the cover from PlayerModel.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Cast } from "../../game/scene/messages";
import { getSkillPureIdById } from "../common/itemIds";
import { SkillCfg } from "../config/SkillCfg";
import { PlayerModel } from "../player/PlayerModel";
import { CDDown } from "../widgets/CDDown";
import type { SkillEntry } from "./messages";
import { GutongjingSkillIconUI } from "./ui/GutongjingSkillIconUI";

const [MIDDLE_X, MIDDLE_Y, RADIUS, FULL_ID] = [58, 54, 50, 10_000];

/** A weapon in the mirror, and when it strikes again. */
export class GutongjingSkillIcon extends GutongjingSkillIconUI {
  private readonly cover = new CDDown(RADIUS);
  private pureId = 0;

  protected override initialize(): void {
    super.initialize();
    this.cover.alpha = 0.5;
    this.cover.pos(MIDDLE_X, MIDDLE_Y);
    // Index 2 needs two children there already, so this follows the base's initialize.
    this.addChildAt(this.cover, 2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BROAD_CAST_PLAY_SKILL", this, this.onCDUpdata);
  }

  showSkill([[id, level]]: SkillEntry): void {
    const row = SkillCfg.instance.getCfgById(id);
    this.pureId = getSkillPureIdById(id);
    this.maskImg.visible = level <= 0;
    this.iconImg.skin = `resources/icon/skill/${row?.icon}.png`;
    this.txtName.text = row?.name ?? "";
    this.updateCD();
  }

  private onCDUpdata([, skill]: Cast): void {
    if (skill === this.pureId) this.updateCD();
  }

  private updateCD(): void {
    const rest = this.coolDown;
    if (rest <= 0) return;
    // The time left becomes an end on the server clock. The callback asks for the cooldown anew,
    // and rounding down makes 900 ms read 0s.
    this.cover.setEndtime(GlobalData.serverTime + rest, (ms) => {
      this.skillSec.visible = ms > 0;
      this.skillSec.text = `${Math.floor(this.coolDown / 1000)}s`;
    });
  }

  private get coolDown(): number {
    // Cooldowns are looked up by the pure id times 10000, so 3 asks for 30000, without a level.
    return PlayerModel.instance.getSkillCD(this.pureId * FULL_ID);
  }
}
