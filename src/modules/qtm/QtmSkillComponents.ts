import { SkillComponent } from "../../game/roles/SkillComponent";

const CLASS = 10_000;
const BLOWS = [80010001, 80020001, 80030001, 80040001, 80050001];

/** The hero's blows, one after the other. */
export class QtmSkillComponent extends SkillComponent {
  private next = 0;

  /** The server hears nothing of them. */
  override setup(): void {}

  override selectSkill(): number {
    const skill = BLOWS[this.next % BLOWS.length] ?? 0;
    this.next++;
    return Math.floor(skill / CLASS);
  }
}

/** A partner has the one that he came with. */
export class QtmParnerSkillComponent extends SkillComponent {
  override setup(): void {}

  override selectSkill(): number {
    const skill = this.getProp("clinetSkill") ?? 0;
    return skill > 0 ? Math.floor(skill / CLASS) : -1;
  }
}
