/** Sounds of plucked strings and wood, computed when the game asks for them. */

const RATE = 22_050;
/** The five notes of the old scale, in Hz, over two octaves. */
const NOTES = [196, 220, 261.6, 293.7, 329.6, 392, 440, 523.3, 587.3, 659.3];

const SOUND = /^(?:sound|resources\/sound(?:m4a|ogg))\/([\w-]+)\.(?:m4a|ogg)$/;
const MUSIC = /^(?:bg|bgm|music|scene)/i;

/** The bytes of a sound file, which names itself by its path; nothing for paths of other files. */
export function soundFile(path: string): Uint8Array | undefined {
  const name = SOUND.exec(path)?.[1];
  if (!name) return undefined;
  const chance = chanceOf(name);
  if (MUSIC.test(name)) return wave(melody(chance));
  if (/btn|click/.test(name)) return wave(knock(0.09, 620));
  if (/hit/.test(name)) return wave(knock(0.12, 170));
  const samples = new Float32Array(RATE);
  for (let i = 0; i < 3; i++) pluck(samples, i * 0.09, noteAt(chance() * 6 + i), 0.3, chance);
  return wave(samples);
}

const noteAt = (index: number): number => NOTES[Math.floor(index) % NOTES.length] ?? 220;

/** Numbers from 0 to 1 that are the same for every run of a name. */
function chanceOf(name: string): () => number {
  let state = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);
  return () => (state = (state * 1_664_525 + 1_013_904_223) >>> 0) / 2 ** 32;
}

function knock(seconds: number, pitch: number): Float32Array {
  return Float32Array.from({ length: seconds * RATE }, (_, i) => {
    const time = i / RATE;
    return Math.sin(2 * Math.PI * pitch * time) * Math.exp(-time * 70) * 0.5;
  });
}

/** A string that is plucked with noise and loses its high tones first. */
function pluck(into: Float32Array, from: number, pitch: number, loudness: number, chance: () => number): void {
  const string = Float32Array.from({ length: Math.round(RATE / pitch) }, () => chance() * 2 - 1);
  const start = Math.round(from * RATE);
  for (let i = 0; i < RATE * 2; i++) {
    const at = i % string.length;
    const value = string[at] ?? 0;
    string[at] = (value + (string[(at + 1) % string.length] ?? 0)) * 0.498;
    const place = (start + i) % into.length;
    into[place] = (into[place] ?? 0) + value * loudness;
  }
}

/** Sixteen seconds that begin where they end. */
function melody(chance: () => number): Float32Array {
  const samples = new Float32Array(RATE * 16);
  let note = 4;
  for (let beat = 0; beat < 32; beat++) {
    if (beat % 8 === 0) pluck(samples, beat / 2, noteAt(0) / 2, 0.25, chance);
    if (chance() < 0.4) continue;
    note = Math.min(9, Math.max(0, note + Math.round(chance() * 4 - 2)));
    pluck(samples, beat / 2, noteAt(note), 0.18, chance);
  }
  return samples;
}

/** One channel of 16 bits. Browsers look at the bytes, not at the name. */
function wave(samples: Float32Array): Uint8Array {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write("RIFF", 0);
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write("WAVEfmt ", 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write("data", 36);
  file.writeUInt32LE(samples.length * 2, 40);
  for (const [i, value] of samples.entries())
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, value)) * 32_000), 44 + i * 2);
  return file;
}
