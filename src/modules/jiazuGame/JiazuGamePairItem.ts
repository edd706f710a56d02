/*
 * Draws one pairing as two sides, the first team right-aligned and the second left-aligned, each
 * with a name, three emblem pictures and a result stamp.
 */
import { JiazuGameModel } from "./JiazuGameModel";
import type { Pairing } from "./messages";
import { emblemOf, stampOf } from "./stamps";
import { JiazuGamePairItemUI } from "./ui/JiazuGamePairItemUI";

/** Two guilds that meet. */
export class JiazuGamePairItem extends JiazuGamePairItemUI {
  protected override initialize(): void {
    super.initialize();
    const style = { fontSize: 22, color: "#fff3d6" };
    Object.assign(this.name1.style, style, { align: "right" });
    Object.assign(this.name2.style, style, { align: "left" });
  }

  override setData(pairing: Pairing | null): void {
    super.setData(pairing);
    // A null pairing or team runs through the same lines: nameOf gives the vacant text, emblemOf
    // the vacant banner, and stampOf falls back to Result.open, so a reused cell drops its former
    // pairing.
    const [first, second] = pairing?.[1] ?? [];
    const nameOf = (team: typeof first): string =>
      team ? JiazuGameModel.instance.getName(team[1], team[8]) : "虚位以待";
    this.name1.innerHTML = nameOf(first);
    this.name2.innerHTML = nameOf(second);
    [this.icon1.skin, this.patterns1.skin, this.surname1.skin] = emblemOf(first);
    [this.icon2.skin, this.patterns2.skin, this.surname2.skin] = emblemOf(second);
    this.overImg1.skin = stampOf(first);
    this.overImg2.skin = stampOf(second);
  }
}
