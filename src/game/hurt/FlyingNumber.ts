import { Sprite } from "../../engine/display/Sprite";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import type { Glyph } from "./cutGlyphs";

const RISE = 64;
const POP_MS = 130;
/** How much larger it is at the first moment. */
const POP = 0.45;
const FADE_FROM = 0.65;

/** A word, a number or both: it pops up from a blow, rises and fades. Used again and again. */
export class FlyingNumber extends Sprite {
  private readonly quads: SceneQuad[] = [];
  private start = 0;
  private ms = 0;
  private fromY = 0;

  fly(glyphs: readonly Glyph[], x: number, y: number, now: number, ms: number): void {
    let left = -glyphs.reduce((sum, { advance }) => sum + advance, 0) / 2;
    for (const [i, { texture, advance }] of glyphs.entries()) {
      const quad = this.quads[i] ?? this.addQuad();
      quad.visible = true;
      quad.setTexture(texture);
      quad.x = left + advance / 2;
      left += advance;
    }
    for (const spare of this.quads.slice(glyphs.length)) spare.visible = false;
    this.start = now;
    this.ms = ms;
    this.fromY = y;
    this.x = x;
    this.step(now);
  }

  /** Answers false when it has gone. */
  step(now: number): boolean {
    const age = now - this.start;
    const share = age / this.ms;
    if (share >= 1) return false;
    this.y = this.fromY - RISE * (1 - (1 - share) ** 3);
    this.alpha = Math.min(1, (1 - share) / (1 - FADE_FROM));
    this.scale(age < POP_MS ? 1 + POP * (1 - age / POP_MS) : 1);
    return true;
  }

  private addQuad(): SceneQuad {
    const quad = this.addChild(new SceneQuad());
    this.quads.push(quad);
    return quad;
  }
}
