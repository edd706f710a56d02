import { goldButton } from "../../common/ui/dialogParts";

export const resultLine = { type: "Text", fontSize: 26, color: "#b8bfc9" } as const;

/** The room below the button reaches to the edge of the result. */
export const resultButton = {
  type: "Box",
  width: 720,
  height: 154,
  child: [{ ...goldButton, var: "okBtn", label: "确定(8)", x: 260, y: 20 }],
} as const;
