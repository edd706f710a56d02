import { draw } from "../../look/world/paint";

const TILE = 512;
const PIECES = 12;

/** The dark that lies behind a map. */
export default function mapBackground(): Uint8Array[] {
  const piece = draw(TILE, TILE, (pen) => {
    pen.fillStyle = "#0a1416";
    pen.fillRect(0, 0, TILE, TILE);
  }).encodeSync("jpeg", 80);
  return Array.from({ length: PIECES }, () => piece);
}
