/*
 * Shows one dropped thing as a picture, with a glow for the better qualities. The picture is
 * either a piece of a shared page or the item's own icon, and only the second way records the id
 * by which a glow is found. The glow is put on a layer of its own rather than under this node, so
 * it has to be given back separately when the node is destroyed. PackageComponent writes and reads
 * the public fields to move the view.
 */
import type { DropIcons } from "../../../content/dropIcons";
import type { Effect2D } from "../../base/animation/Effect2D";
import { Image3D } from "../../base/materials/Image3D";
import { Texture } from "../../engine/resource/Texture";
import { SceneNode } from "../../engine/scene/SceneNode";
import { SceneQuad } from "../../engine/scene/SceneQuad";
import { getIconById, getItemQualityById } from "../../modules/common/items";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { GameCenter } from "../GameCenter";
import { PackageComponent } from "./PackageComponent";

const GLOW_LAYER = 12;
const ICON_SCALE = 0.5;
/** By quality; plain things don't glow. */
const GLOWS: Readonly<Record<number, string>> = {
  2: "dropblue/DropBlue",
  3: "droppurple/DropPurple",
  4: "droporange/DropOrange",
  5: "dropred/DropRed",
  6: "dropgolden/DropGolden",
  7: "dropgreen/DropGreen",
};

interface Point {
  readonly x: number;
  readonly y: number;
  readonly z: number;
}

const ORIGIN: Point = { x: 0, y: 0, z: 0 };

/** One dropped thing. */
export class LootView extends SceneNode {
  /** Drops show only what kind of thing they are, all from one page. */
  static useAtlas = false;

  /**
   * In startPos and dest y runs up, the opposite of what pos() takes.
   */
  startPos = ORIGIN;
  dest = ORIGIN;
  /**
   * The timer time at which the hop begins; it may lie in the future.
   */
  timeout = 0;
  status = 0;
  delta = 0;
  private itemId = 0;
  private icon: SceneQuad | null = null;
  private glow: Effect2D | null = null;

  static getURLByocc(itemId: number): string | null {
    const name = GLOWS[getItemQualityById(itemId)];
    return name ? `resources/effect/${name}.atlas` : null;
  }

  /** Shows the kind of a thing, cut from the page of all kinds. */
  setData(page: Texture, cells: DropIcons[2], itemId: number): void {
    const [x, y, width, height] = cells[PackageComponent.getPackageIcon(itemId)] ?? [0, 0, 0, 0];
    const quad = new SceneQuad();
    quad.setTexture(Texture.cut(page, x, y, width, height));
    this.show(quad);
  }

  setDataByID(itemId: number): void {
    this.itemId = itemId;
    const image = new Image3D();
    image.scale(ICON_SCALE);
    image.imgUrl = getIconById(itemId);
    this.show(image);
  }

  showEffect(x: number, y: number): void {
    this.removePackageEff();
    // A view filled by setData keeps id 0 and so gets no glow.
    const url = this.itemId > 0 ? LootView.getURLByocc(this.itemId) : null;
    if (!url) return;
    this.glow = ParticlePool2D.instance.loadParticeNoDir(url, true);
    GameCenter.instance.world.publish("addToLayer", GLOW_LAYER, this.glow);
    // Turns y over again: a dest.y of -300 puts the glow at 300, where the picture lies.
    this.glow.pos(x, -y);
  }

  removePackageEff(): void {
    if (this.glow) ParticlePool2D.instance.removeByEffGUID(this.glow.guid);
    this.glow = null;
  }

  protected override onDestroy(): void {
    this.removePackageEff();
  }

  private show(icon: SceneQuad): void {
    this.icon?.destroy();
    this.icon = icon;
    this.addChild(icon);
  }
}
