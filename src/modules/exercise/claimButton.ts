import type { Button } from "../../engine/ui/Button";

const looks = {
  go: ["common/btn_tonyong_36.png", "前往", "#ffffff"],
  claim: ["common/btn_tonyong_35.png", "领取", "#382b25"],
  claimed: ["common/txt_commmon_ylq.png", "", ""],
  notReached: ["common/txt_commmon_wdc.png", "", ""],
} as const;

/** A button, or the stamp that stands in its place when there is nothing to tap. */
export function showClaim(button: Button, look: keyof typeof looks): void {
  const [skin, label, colour] = looks[look];
  button.skin = skin;
  button.label = label;
  if (colour) button.labelColors = colour;
  button.mouseEnabled = label !== "";
}
