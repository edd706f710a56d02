/*
 * Paints one kind of particle and returns it as a PNG: `particle` takes the size and the brush
 * from `paint` by name. The glow is two halos on top of each other, while streak and smoke work
 * out the opacity of each pixel.
 */
import { clamp, draw, halo, noise, type Pen, smooth } from "../../look/world/paint";

/** What a particle looks like: white, since its emitter gives it its colour. */
export interface ParticleJob {
  readonly name: "glow" | "streak" | "smoke";
}

const white = [255, 255, 255] as const;

/** The cells of the smoke, four by four: a puff that frays and thins out. */
const CELLS = 4;
const CELL = 64;

const paint: Readonly<Record<ParticleJob["name"], { width: number; height: number; with: (pen: Pen) => void }>> = {
  glow: {
    width: 64,
    height: 64,
    with: (pen) => {
      halo(pen, 32, 32, 32, white, 0.8);
      halo(pen, 32, 32, 14, white, 1);
    },
  },
  /** Its head is on the left. */
  streak: {
    width: 128,
    height: 32,
    with: (pen) => {
      const pixels = pen.createImageData(128, 32);
      for (let y = 0; y < 32; y++) {
        for (let x = 0; x < 128; x++) {
          // Opacity climbs over the first 16 columns and falls off to the right: at x = 64 the
          // second factor is 0.5 ** 1.5, about 0.35.
          const along = smooth(0, 16, x) * (1 - x / 128) ** 1.5;
          const across = 1 - Math.abs(y - 15.5) / 16;
          pixels.data.set([...white, 255 * along * across ** 2.5], (y * 128 + x) * 4);
        }
      }
      pen.putImageData(pixels, 0, 0);
    },
  },
  smoke: {
    width: CELLS * CELL,
    height: CELLS * CELL,
    with: (pen) => {
      const pixels = pen.createImageData(CELL, CELL);
      for (let frame = 0; frame < CELLS * CELLS; frame++) {
        const age = frame / (CELLS * CELLS);
        for (let y = 0; y < CELL; y++) {
          for (let x = 0; x < CELL; x++) {
            const far = Math.hypot(x - 31.5, y - 31.5) / 31;
            const cloud = noise(x / 14 + age * 2, y / 14, 5) * 0.65 + noise(x / 6, y / 6 + age * 3, 9) * 0.35;
            // Age takes away up to about 0.52 of the cloud by the last frame. The last factor ends
            // the puff inside its cell, so that it doesn't touch its neighbours.
            const density = clamp((cloud - age * 0.55) * 1.7) * (1 - smooth(0.35, 1, far));
            pixels.data.set([...white, 255 * density], (y * CELL + x) * 4);
          }
        }
        // Frame 6 goes to column 2 of row 1, at 128, 64.
        pen.putImageData(pixels, (frame % CELLS) * CELL, Math.floor(frame / CELLS) * CELL);
      }
    },
  },
};

export default function particle({ name }: ParticleJob): Uint8Array[] {
  const { width, height, with: fill } = paint[name];
  return [draw(width, height, fill).encodeSync("png")];
}
