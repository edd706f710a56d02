/*
 * Shows a newly gained art for a second, then lets its icon fly to the role's button. Opening
 * fills the view and starts the timer; closing, by timer or earlier, starts the flight. The flying
 * icon sits on the notice layer instead of in the panel, so it can go on after the panel has
 * closed.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { Tween } from "../../engine/time/Tween";
import { Image } from "../../engine/ui/Image";
import { LayerManager } from "../layer/LayerManager";
import { isScience } from "./arts";
import { MagicArtModel } from "./MagicArtModel";
import { MagicArtGetViewUI } from "./ui/MagicArtGetViewUI";

/**
 * Configuration ids are art times this plus level: art 1012 at level 1 is 10120001.
 */
const CLASS = 10_000;
const SHOWN_MS = 1000;
const ICON = 120;
const SCIENCE_LEFT = 177;
const [GROW_MS, FLY_MS] = [400, 600];
/** Where the role's button is, from the middle of the lower edge. */
const TARGET = { left: 96, above: 60 } as const;

/** A new art shows itself and flies to where it will be found. */
export class MagicArtGetPanel extends MagicArtGetViewUI {
  private art = 0;

  protected override setOpenParam(art: number | null): void {
    // Without an art nothing is filled in and no timer starts.
    if (art === null) return;
    // Must be set before picture is read below, as the path is built from it.
    this.art = art;
    const model = MagicArtModel.instance;
    const row = model.getCfgById(art * CLASS + 1);
    const isNatural = isScience(art);
    this.topTitleImg.skin = `magic_art/msz_xianshu_${isNatural ? 2 : 1}.png`;
    this.knowledgeShow.visible = !isNatural;
    this.scienceShow.visible = isNatural;
    this.knowledgeIconImg.skin = this.scienceIconImg.skin = this.picture;
    this.knowledgeName.text = this.scienceName.text = row?.name ?? "";
    this.scienceDescribe.text = model.getScienceCfgById(art * CLASS + 1)?.text ?? "";
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  private get picture(): string {
    return `resources/icon/skill/${MagicArtModel.instance.getCfgById(this.art * CLASS + 1)?.icon}.png`;
  }

  override onClosed(type?: string): void {
    // After an early close the timer would otherwise call close a second time.
    this.clearTimer(this, this.close);
    // An art of 0 means that none was ever shown, so nothing flies.
    if (this.art > 0) flyToRole(this.picture, isScience(this.art) ? SCIENCE_LEFT : 0);
    super.onClosed(type);
  }
}

function flyToRole(picture: string, left: number): void {
  const { viewWidth, viewHeight } = CommonConfig;
  const icon = new Image();
  icon.skin = picture;
  icon.size(ICON, ICON);
  icon.anchorX = icon.anchorY = 0.5;
  // The anchor is the icon's centre. In a view of 720 by 1280 a knowledge art starts at 360, 640
  // and a science art at 183, 640; both end at 264, 1220.
  icon.pos(viewWidth / 2 - left, viewHeight / 2);
  LayerManager.instance.addToNoticeLayer(icon);
  const scaleTo = (scale: number, ms: number) => new Tween<Image>(icon).to({ scaleX: scale, scaleY: scale }, ms);
  const fly = new Tween<Image>(icon)
    .to({ x: viewWidth / 2 - TARGET.left, y: viewHeight - TARGET.above, scaleX: 0.2, scaleY: 0.2 }, FLY_MS)
    .onComplete(() => icon.destroy());
  // The tweens are built from last to first because each one starts its successor: growing to 1.5
  // and shrinking to 1.1 take 400 ms each, the flight 600 ms, 1.4 seconds in all. The icon is
  // destroyed at the end.
  const shrink = scaleTo(1.1, GROW_MS).onComplete(() => void fly.start());
  scaleTo(1.5, GROW_MS)
    .onComplete(() => void shrink.start())
    .start();
}
