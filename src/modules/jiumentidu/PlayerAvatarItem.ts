/*
 * Draws a contestant's figure with his name on a plate below. The host passes a show record to
 * setAvatarInfo, which picks the looks out by position and dresses the one AvatarClip that the
 * item keeps for its whole life.
 */
import { layout } from "../../engine/layout/layout";
import type { ShowRecord } from "../../game/scene/messages";
import { BaseView } from "../core/BaseView";
import { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";
import { outlined } from "./ui/tiduParts";

/**
 * Positions in the show record, which is read as a plain array; they must follow the record's
 * order.
 */
const [OCC, NAME, WEAPON, CLOTHES, WING, DRAGON] = [1, 5, 6, 7, 10, 32];

/** A contestant as he looks, with his name below. */
export class PlayerAvatarItem extends layout(BaseView, { width: 270, height: 40 }, [
  { type: "Box", var: "conAvatar", x: 135, mouseEnabled: false },
  { type: "Image", skin: "common/img_common_heidi.png", y: 10, width: 270, height: 40 },
  { ...outlined, var: "txtHtml", y: 12, width: 270, align: "center", fontSize: 26 },
]) {
  private readonly model = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this.model);
  }

  /** Hosts close around it. */
  override close(): void {}

  /**
   * Null is allowed: a missing record or slot reads as 0, and without clothes the whole item
   * hides. It then returns early, so the former figure and name stay set but unseen until a
   * dressed record comes.
   */
  setAvatarInfo(show: ShowRecord | null | undefined): void {
    const record = show as unknown as readonly (number | string)[] | null | undefined;
    const worn = (place: number): number => Number(record?.[place] ?? 0);
    this.visible = worn(CLOTHES) > 0;
    if (!this.visible) return;
    const [occ, clothes, weapon, wing, dragon] = [OCC, CLOTHES, WEAPON, WING, DRAGON].map(worn) as [
      number,
      number,
      number,
      number,
      number,
    ];
    dress(this.model, { occ, clothes, weapon, wing, tattoo: 0, dragon });
    this.txtHtml.text = `${record?.[NAME] ?? ""}`;
  }

  setAvatarScale(scale: number): void {
    this.model.avatarScale = scale;
  }

  /**
   * Moves the figure alone; plate and name keep their places.
   */
  setAvatarY(y: number): void {
    this.conAvatar.y = y;
  }
}
