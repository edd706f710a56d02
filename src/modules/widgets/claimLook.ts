const [CLAIM, GO] = [
  { skin: "common/btn_common_huang.png", labelColors: "#382b25", labelStroke: 0 },
  { skin: "common/btn_common_lv.png", labelColors: "#ffffff", labelStroke: 3, labelStrokeColor: "#1c1310" },
];

/** How a button looks that claims, or else leads to where the player gets on: `Object.assign(button, claimLook(true))`. */
export const claimLook = (claims: boolean) => (claims ? CLAIM : GO);
