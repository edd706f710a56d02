/** Draws the same numbers again from the same seed. */
export class Rand {
  /** 32 bits that name the next number. */
  seed = 0;

  /** From 0 up to, but never, 1. */
  getFloat(): number {
    this.seed = (this.seed + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(this.seed ^ (this.seed >>> 15), this.seed | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }
}

/** What the numbers are for: each purpose has its own stream, so that a change in one leaves the others alone. */
export const Stream = {
  burstCount: 0,
  startDelay: 2,
  startColor: 3,
  startSize: 4,
  startRotation: 5,
  invertRotation: 6,
  startLifetime: 7,
  startSpeed: 8,
  velocity: 9,
  color: 10,
  size: 11,
  rotation: 12,
  sheetRow: 13,
  startFrame: 14,
  frame: 15,
  shapePosition: 16,
  shapeDirection: 17,
} as const;
export type Stream = (typeof Stream)[keyof typeof Stream];

export const STREAMS = 18;

/** Sets the streams of one seed apart. */
export function seedStreams(seeds: Uint32Array, seed: number): void {
  for (let i = 0; i < seeds.length; i++) seeds[i] = seed + Math.imul(i + 1, 0x9e3779b9);
}

/** The next number of a stream; a fresh random one without a generator. */
export function drawFrom(stream: Stream, rand: Rand | null, seeds: Uint32Array): number {
  if (!rand) return Math.random();
  rand.seed = seeds[stream] ?? 0;
  const drawn = rand.getFloat();
  seeds[stream] = rand.seed;
  return drawn;
}
