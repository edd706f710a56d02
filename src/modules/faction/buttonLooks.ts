import type { Button } from "../../engine/ui/Button";

const LOOKS = {
  primary: { skin: "common/btn_common_huang.png", labelColors: "#382b25", labelStroke: 0 },
  secondary: {
    skin: "common/btn_common_lv.png",
    labelColors: "#ffffff",
    labelStroke: 3,
    labelStrokeColor: "#1c1310",
  },
} as const;

/** What the player would do looks like gold, what takes it back or has a price like jade. */
export function dressButton(button: Button, look: keyof typeof LOOKS, label: string): void {
  Object.assign(button, LOOKS[look]);
  button.label = label;
}
