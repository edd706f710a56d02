import type { ShowRow } from "../marriage/messages";
import type { AvatarClip } from "../widgets/AvatarClip";
import { dress } from "../widgets/dress";

/** Dresses a figure as a player of the ladder looks. */
export function showFigure(clip: AvatarClip, show: ShowRow): void {
  const [, occ, weapon, wing] = show;
  dress(clip, { occ, clothes: show[7], weapon, wing, tattoo: show[12], dragon: show[11] });
}

/** The emblem of a grade as it shows alone. */
export const largeIcon = (icon: string): string => icon.replace("icon_QL", "QL");
