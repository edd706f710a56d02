/*
 * Keeps one layer on which battle numbers and words fly up, and reuses the nodes that draw them.
 * show() turns a Literal into a line of glyphs, hands it to a FlyingNumber and puts that in
 * flying; update() steps those by the timer and moves finished ones to spare. The glyphs are cut
 * once the picture has loaded, and until then show() draws nothing. Hiding the layer, leaving the
 * scene and teardown all move what still flies to spare.
 */
import type { BattleAtlas } from "../../../content/battleNumbers";
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import { cutGlyphs, type Glyph, type Glyphs } from "./cutGlyphs";
import { FlyingNumber } from "./FlyingNumber";

/** In a crowd's battle the oldest number makes room for the newest. */
const MOST = 120;
const ABOVE_NAMES = 1;
/** Blows that fall together stay readable beside each other. */
const SCATTER = [0, -34, 30, -14, 18] as const;

/** What flies up; the numbers are places in the atlas. */
export interface Literal {
  readonly word?: number;
  readonly font?: number;
  readonly amount?: number;
  readonly ms: number;
}

/** Shows the numbers and words of battles, all from one picture. */
export class LiteralComponent extends EntityComponent {
  private readonly layer = new Sprite();
  private readonly picture: EngineTexture2D;
  private readonly flying: FlyingNumber[] = [];
  private readonly spare: FlyingNumber[] = [];
  private glyphs: Glyphs | null = null;
  private shown = 0;

  constructor(
    owner: Entity,
    private readonly atlas: BattleAtlas,
  ) {
    super(owner);
    this.picture = EngineTexture2D.load(atlas[0]);
    this.picture.once("loaded", this, this.loaded);
    this.layer.name = "fightTipsLayer";
    this.layer.mouseEnabled = false;
    this.layer.zOrder = ABOVE_NAMES;
  }

  override setup(): void {
    this.owner.on("setFightTipsLayerVisible", this, this.setVisible);
    this.owner.on("leaveScene", this, this.clear);
  }

  override teardown(): void {
    this.owner.off("setFightTipsLayerVisible", this, this.setVisible);
    this.owner.off("leaveScene", this, this.clear);
    this.clear();
  }

  override destory(): void {
    this.layer.destroy();
    this.picture.destroy();
  }

  /** Lets a number or word fly up from a place of the world; y runs down. */
  show(literal: Literal, x: number, y: number): void {
    // What comes before the glyphs are cut, or while the layer is hidden, is dropped and not kept
    // for later.
    if (!this.glyphs || !this.layer.visible) return;
    if (!this.layer.parent) this.owner.publish("addToHUD", this.layer, 0);
    // Below MOST a spare node is reused; at 120 the front of flying is taken, the oldest because
    // show() appends at the back. A new node is made only when spare is empty.
    const number = (this.flying.length < MOST ? this.spare.pop() : this.flying.shift()) ?? new FlyingNumber();
    // shown counts on over all calls: the first five stand 0, -34, 30, -14 and 18 aside, the sixth
    // 0 again.
    const aside = SCATTER[this.shown++ % SCATTER.length] ?? 0;
    number.fly(this.lineOf(literal, this.glyphs), x + aside, y, timer.now, literal.ms);
    this.layer.addChild(number);
    this.flying.push(number);
  }

  override update(): void {
    // Runs backwards, so that splicing one out doesn't shift those still to be visited.
    for (let i = this.flying.length - 1; i >= 0; i--) {
      const number = this.flying[i];
      if (!number || number.step(timer.now)) continue;
      this.flying.splice(i, 1);
      this.spare.push(number.removeSelf());
    }
  }

  private loaded(): void {
    if (this.picture.texture) this.glyphs = cutGlyphs(this.atlas, this.picture.texture);
  }

  private lineOf({ word, font, amount }: Literal, { words, fonts }: Glyphs): Glyph[] {
    // Sign and fraction are dropped: -90.7 becomes "90". Without a font or an amount only the word
    // is left.
    const digits = font === undefined || amount === undefined ? "" : `${Math.abs(Math.trunc(amount))}`;
    const line = [...digits].map((digit) => fonts[font ?? 0]?.[Number(digit)]);
    if (word !== undefined) line.unshift(words[word]);
    return line.filter((glyph) => glyph !== undefined);
  }

  private setVisible(value: boolean): void {
    this.layer.visible = value;
    if (!value) this.clear();
  }

  private clear(): void {
    for (const number of this.flying.splice(0)) this.spare.push(number.removeSelf());
  }
}
