import type { Canvas } from "@napi-rs/canvas";
import { drawNamed } from "./drawPicture";

/** Neighbouring pixels that differ by more than this belong to an ornament, not to the ground's grain or light. */
const visible = 20;

/**
 * The insets "top,right,bottom,left" at which a picture can be cut in nine so that only plain ground and lines are
 * stretched; nothing when it has no such middle.
 */
export async function sizeGridOf(skin: string, width: number, height: number): Promise<string | undefined> {
  const picture = await drawNamed(skin, width, height);
  const across = insets(picture, 4, width, width * 4, height);
  const down = insets(picture, width * 4, height, 4, width);
  return across && down && [down[0], across[1], down[1], across[0]].join(",");
}

/** How far ornaments reach in from both ends, going by lines of `length` pixels that lie `step` bytes apart. */
function insets(
  picture: Canvas,
  step: number,
  count: number,
  along: number,
  length: number,
): readonly [number, number] | undefined {
  const bytes = picture.data();
  const changes = Array.from({ length: count - 1 }, (_, line) => {
    let changed = 0;
    for (let i = 0; i < length; i++) {
      const at = line * step + i * along;
      for (let c = 0; c < 4; c++)
        if (Math.abs((bytes[at + c] ?? 0) - (bytes[at + step + c] ?? 0)) > visible) {
          changed++;
          break;
        }
    }
    return changed;
  });
  // What changes all along the middle is a pattern that may stretch.
  const middle = Math.floor(count / 2);
  const reach = Math.ceil(count / 12);
  const usual = Math.max(...changes.slice(middle - reach, middle + reach));
  if (usual > length / 8) return undefined;
  const plain = (line: number): boolean => (changes[line] ?? 0) <= usual;
  let [first, last] = [middle, middle];
  while (first > 0 && plain(first - 1)) first--;
  while (last < count - 1 && plain(last)) last++;
  return [first === 0 ? 0 : first + 1, last === count - 1 ? 0 : count - last];
}

// Run by hand: npx tsx tools/content/sizeGrid.ts common/floor_common_tanchaung.png 661 790
const [, script = "", skin = "", ...size] = process.argv;
if (script.endsWith("sizeGrid.ts"))
  console.log((await sizeGridOf(skin, Number(size[0]), Number(size[1]))) ?? "has no middle that stretches");
