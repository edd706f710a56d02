import { apart, fade, type Lettering, mix, type Pen, picture, write } from "./paint";
import { azure, ink, jade, type Material, textColour, textSize, violet } from "./palette";

export type Alphabet = "gold" | "fire" | "silver" | "jade" | "azure" | "violet" | "plain";

const alphabets: Record<Alphabet, Material> = {
  gold: { light: "#fffbe0", base: "#ffd45e", dark: "#d98324", line: "#4a1d08" },
  fire: { light: "#fff3a8", base: "#ff8a2c", dark: "#d92f1c", line: "#45080a" },
  silver: { light: "#ffffff", base: "#cdd8e2", dark: "#7f93a6", line: "#17212b" },
  jade,
  azure,
  violet,
  plain: { light: "#ffffff", base: "#ffffff", dark: "#e4e9ec", line: ink },
};

export const alphabetNames = Object.keys(alphabets) as readonly Alphabet[];

/** Words cast in metal: outline, face, lit upper and shaded lower edges. */
export function cast(pen: Pen, text: string, x: number, y: number, size: number, alphabet: Alphabet = "gold", maxWidth?: number): void {
  const m = alphabets[alphabet];
  const width = Math.ceil((maxWidth ?? size * (text.length + 1)) + size);
  const half = width / 2;
  const layer = (draw: (pen: Pen) => void) => picture(width, Math.ceil(size * 2), draw);
  const place = { size, align: "center", maxWidth } as const;
  const edge = (colour: string, shift: number) =>
    layer((p) => {
      write(p, text, half, size, { ...place, fill: colour });
      p.globalCompositeOperation = "destination-out";
      write(p, text, half + shift * 0.6, size + shift, { ...place, fill: ink });
    });
  const at = [x - half, y - size] as const;
  apart(pen, () => {
    pen.shadowColor = fade(ink, 0.7);
    pen.shadowBlur = size * 0.12;
    pen.shadowOffsetY = size * 0.05;
    write(pen, text, x, y, { ...place, fill: m.line, line: m.line, lineWidth: size * 0.24 });
  });
  write(pen, text, x, y, { ...place, fill: m.line, line: mix(m.dark, m.line, 0.35), lineWidth: size * 0.13 });
  write(pen, text, x, y, { ...place, fill: [m.light, m.base, m.base, m.dark], line: m.dark, lineWidth: size * 0.03 });
  pen.drawImage(edge(fade(m.line, 0.5), -size * 0.035), ...at);
  pen.drawImage(edge("#ffffff", size * 0.03), ...at);
}

/** Words cut into a gold face. */
export function engraved(pen: Pen, text: string, x: number, y: number, size: number): void {
  const style = { size, align: "center" } as const;
  write(pen, text, x, y + size * 0.045, { ...style, fill: fade("#fff3b4", 0.9) });
  write(pen, text, x, y, { ...style, fill: ["#3a1608", "#6b3210"] });
}

/** Fills a picture with one line of cast words. */
export function banner(pen: Pen, w: number, h: number, text: string, alphabet: Alphabet = "gold"): void {
  cast(pen, text, w / 2, h / 2, Math.min(h * 0.72, (w * 0.94) / Math.max(1, text.length)), alphabet, w * 0.94);
}

/** Glyphs of a digit font, each in its own cell of equal width. */
export function glyphStrip(pen: Pen, w: number, h: number, glyphs: string, alphabet: Alphabet = "gold"): void {
  const cell = w / glyphs.length;
  const size = Math.min(h * 0.82, cell * 1.5);
  [...glyphs].forEach((glyph, i) => cast(pen, glyph, cell * (i + 0.5), h / 2, size, alphabet, cell * 0.86));
}

/** How plain text looks, by what it is for. */
export const voices = {
  title: { size: textSize.title, fill: ["#fffbe0", "#f7d894"], line: textColour.outline },
  heading: { size: textSize.heading, fill: textColour.accent },
  button: { size: textSize.button, fill: textColour.strong, line: textColour.outline, lineWidth: 4 },
  buttonOnGold: { size: textSize.button, fill: textColour.onGold },
  body: { size: textSize.body, fill: textColour.normal, weight: 400 },
  strong: { size: textSize.body, fill: textColour.strong },
  note: { size: textSize.note, fill: textColour.normal, weight: 400 },
  badge: { size: textSize.badge, fill: textColour.strong, line: textColour.outline, lineWidth: 4 },
} satisfies Record<string, Lettering>;

export function say(pen: Pen, voice: keyof typeof voices, text: string, x: number, y: number, more: Partial<Lettering> = {}): void {
  write(pen, text, x, y, { ...voices[voice], ...more });
}
