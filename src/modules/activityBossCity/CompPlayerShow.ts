/*
 * Puts a player's figure together with clips for his pet and partners. Setting playerId hands the
 * id to the figure; as soon as its card is known, showRole fills the clips and raises "change" for
 * the owner. Places are merely stored, so they have to be set before the card comes in.
 */
import { Component } from "../../engine/ui/Component";
import type { CardTuple } from "../chat/facts";
import { DataCfg } from "../config/DataCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { PlayerFigure } from "../widgets/PlayerFigure";

type Place = readonly [x: number, y: number];
const [PET_SCALE, PARTNER_SCALE] = [0.6, 0.7];

/** Another player as he looks and, where places are set for them, his beast and his partners. */
export class CompPlayerShow extends Component {
  readonly figure = new PlayerFigure();
  /**
   * By slot: 0 is the pet, 1 and up are the partners in the order of their places. A clip once
   * made is used again for the next player.
   */
  private readonly companions = new Map<number, AvatarClip>();
  private pet: Place | null = null;
  private partners: readonly Place[] = [];

  constructor() {
    super();
    this.mouseEnabled = false;
    this.addChild(this.figure);
    this.figure.on("change", this, () => this.showRole(this.figure.card));
  }

  /** 0 shows nobody. */
  set playerId(id: number) {
    this.figure.playerId = id;
    // The former player's companions must not stand beside the new one while his card is on its
    // way.
    for (const clip of this.companions.values()) clip.visible = false;
    if (this.figure.card) this.showRole(this.figure.card);
  }

  set PosPet(place: Place) {
    this.pet = place;
  }

  set PosPartners(places: readonly Place[]) {
    this.partners = places;
  }

  showRole(card: CardTuple | null): void {
    const showIdOf = (table: "pet" | "partner", id: number): number => DataCfg.getCfgById(table, id)?.showId ?? 0;
    if (this.pet) this.showOne(0, this.pet, showIdOf("pet", card?.[5] ?? 0), PET_SCALE);
    // Zeros drop out and the rest close up: [0, 7, 9] on three places gives 7 to slot 1 and 9 to
    // slot 2, and slot 3 gets id 0.
    const led = (card?.[3] ?? []).filter((id) => id > 0);
    for (const [i, place] of this.partners.entries()) {
      this.showOne(i + 1, place, showIdOf("partner", led[i] ?? 0), PARTNER_SCALE);
    }
    this.event("change");
  }

  private showOne(slot: number, [x, y]: Place, showId: number, scale: number): void {
    let clip = this.companions.get(slot);
    // Index 0 puts a new clip behind the figure and behind the clips made earlier.
    if (!clip) this.companions.set(slot, (clip = this.addChildAt(AvatarClip.create(), 0)));
    clip.pos(x, y);
    clip.scale(scale, scale);
    clip.visible = showId > 0;
    if (showId > 0) clip.reset(showId);
  }
}
