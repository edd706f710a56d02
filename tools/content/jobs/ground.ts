import { cloud, roleShadow } from "../../look/world/effects";
import { draw } from "../../look/world/paint";
import { hex } from "../../look/world/palette";

const SHADOW = 74;

/** What lies on the ground and over it: the spot below a role, and the clouds over closed maps. */
export default function ground({ name }: { readonly name: "shadow" | "cloud" }): Uint8Array[] {
  if (name === "cloud") return [cloud(5, 512, hex("#dfe8ee"), 0.95).encodeSync("png")];
  const { picture, x, y } = roleShadow(SHADOW);
  return [draw(256, 128, (pen) => pen.drawImage(picture, 128 + x, 64 + y)).encodeSync("png")];
}
