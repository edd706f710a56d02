import type { Place } from "../avatar/Place";
import type { Role } from "../entity/Role";
import { RoleComponent } from "../entity/RoleComponent";
import { type Literal, LiteralComponent } from "./LiteralComponent";

export const BY_OWN_ROLE = 1;
const HEAL = 8;
const MISS = 64;

/** Places in the battle-number atlas. */
const FONT = { ownHit: 0, onOwnRole: 1, heal: 2, othersHit: 3, othersCritical: 4, critical: 11, criticalOnOwnRole: 12 };
const WORD = { miss: 1, plus: 2, minus: 19 };
/** Blows with a word of their own: the flag, the word, and the small one for others' blows. */
const SPECIAL = [
  [2, 0, 11],
  [4, 3, 12],
  [128, 4, 13],
  [16, 5, 14],
  [32, 6, 15],
  [256, 7, 16],
] as const;

const USUAL_MS = 900;
const CRITICAL_MS = 1200;
/** Numbers come from the middle of the body and fade before they reach the name. */
const BODY = 66;

/** Shows over a role what a blow has taken or a remedy has given. */
export class HurtComponent extends RoleComponent {
  private readonly transform: Place | undefined;

  constructor(owner: Role) {
    super(owner);
    this.transform = this.getProp("transform");
  }

  override setup(): void {
    this.addAutoListener(this.owner, "hurt", this, this.hurt);
  }

  protected hurt(_source: number, _skillId: number, amount: number, flags: number): void {
    if ((flags & (HEAL | MISS)) === 0) this.owner.publish("flare");
    const place = this.transform;
    if (!place || !this.owner.isAvatarVisible()) return;
    const literals = this.center.world.getComponent(LiteralComponent);
    literals?.show(literalOf(amount, flags, this.isMaster()), place.x, -place.y - BODY);
  }
}

function literalOf(amount: number, flags: number, onOwnRole: boolean): Literal {
  if (flags & MISS) return { word: WORD.miss, ms: USUAL_MS };
  if (flags & HEAL) return { word: WORD.plus, font: FONT.heal, amount, ms: USUAL_MS };
  const special = SPECIAL.find(([flag]) => (flags & flag) !== 0);
  const byOwnRole = (flags & BY_OWN_ROLE) !== 0;
  if (special) {
    const [, word, smallWord] = special;
    if (onOwnRole) return { word, font: FONT.criticalOnOwnRole, amount, ms: CRITICAL_MS };
    if (byOwnRole) return { word, font: FONT.critical, amount, ms: CRITICAL_MS };
    return { word: smallWord, font: FONT.othersCritical, amount, ms: USUAL_MS };
  }
  if (onOwnRole) return { word: WORD.minus, font: FONT.onOwnRole, amount, ms: USUAL_MS };
  return { font: byOwnRole ? FONT.ownHit : FONT.othersHit, amount, ms: USUAL_MS };
}
