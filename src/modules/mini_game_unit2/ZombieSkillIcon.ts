/*
 * Shows one skill with a shade that shrinks while the skill rests. The view hands over skill and
 * owner; each frame the icon looks up the record for the full length of the rest and the cool-down
 * model for what is left of it. The share of the two becomes a pie that masks the shade. Frame
 * timer and listener live only as long as the icon's listeners do.
 */
import { GlobalData } from "../../base/GlobalData";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { MiniZombieCfg } from "../config/MiniZombieCfg";
import type { LayoutItem } from "../mini_game/Layout";
import { MiniZombieSkillModel } from "./MiniZombieSkillModel";
import { ZombieSkillIconUI } from "./ui/ZombieSkillIconUI";
import { ZombieCDModel } from "./ZombieCDModel";

const [SIZE, RADIUS, TOP] = [106, 68, -90];

/**
 * Just the key of a record. The values are looked up at each drawing, so a buff chosen meanwhile
 * counts at once.
 */
interface Skill {
  readonly skillId: number;
  readonly ownerId: number;
}

/** What somebody throws, and how soon he throws again. */
export class ZombieSkillIcon extends ZombieSkillIconUI implements LayoutItem {
  private readonly pie = new Sprite();
  private skill: Skill | null = null;

  protected override initialize(): void {
    super.initialize();
    // The pie is drawn around its own origin, so that goes to the middle of the shade.
    this.pie.pos(this.cdImg.width / 2, this.cdImg.height / 2);
    this.cdImg.mask = this.pie;
  }

  protected override addListeners(): void {
    super.addListeners();
    timer.eachFrame(this, this.showCoolDown);
    this.addAutoListener(GlobalData.dispatcher, "SKILL_CD_UPDATA", this, this.showCoolDown);
  }

  protected override removeListeners(): void {
    timer.clear(this, this.showCoolDown);
    super.removeListeners();
  }

  setData([, skill]: readonly [index: number, skill: Skill]): void {
    this.skill = skill;
    const row = MiniZombieCfg.instance.getSkillCfg(skill.skillId);
    this.iconImg.skin = row ? MiniZombieCfg.instance.getIconUrl(row.icon) : "";
    // The icon may have shown another skill before, so the shade is set right without waiting for
    // a frame.
    this.showCoolDown();
  }

  getWidth(): number {
    // The layout is given the scaled size, so neighbours stand close at any scale.
    return SIZE * this.scaleX;
  }

  getHeight(): number {
    return SIZE * this.scaleY;
  }

  setPosX(x: number): void {
    this.x = x;
  }

  setPosY(y: number): void {
    this.y = y;
  }

  private showCoolDown(): void {
    // Before setData there is no skill; the zeros stand in, and without a record the shade stays
    // hidden.
    const { skillId, ownerId } = this.skill ?? { skillId: 0, ownerId: 0 };
    const record = MiniZombieSkillModel.instance.getSkillById(skillId, ownerId);
    const left = ZombieCDModel.instance.getSkillCD(skillId);
    this.cdImg.visible = record !== null && left > 0;
    if (!record || left <= 0) return;
    // Without this each frame's pie would be laid over the larger ones before it, and the shade
    // would not shrink.
    this.pie.graphics.clear();
    // 450 ms left of 900 gives half a turn, from -90 to 90 degrees. Haste chosen during a rest can
    // make the time left longer than the new frequency, say 900 against 600, so the share is held
    // at 1.
    this.pie.graphics.drawPie(0, 0, RADIUS, TOP, TOP + 360 * Math.min(1, left / record.frequency), "#ffffff");
  }
}
