import { GoldBodyStarUI } from "./ui/GoldBodyStarUI";

/** One of the nine stars: dark, lit, or the next one with its name. */
export class GoldBodyStar extends GoldBodyStarUI {
  set firstSkin(skin: string) {
    this.grayStar.skin = skin;
  }

  set secondVsible(isShown: boolean) {
    this.smaStar.visible = isShown;
  }

  set threeVsible(isShown: boolean) {
    this.bigStar.visible = isShown;
  }

  set fourVsible(isShown: boolean) {
    this.nameImg.visible = this.nameTex.visible = isShown;
  }

  get nameText(): string {
    return this.nameTex.text;
  }

  set nameText(name: string) {
    this.nameTex.text = name;
  }
}
