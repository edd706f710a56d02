import type { Text } from "../../engine/text/Text";

/** Writes a line in smaller letters when it is wider than its room; what is too long even then ends in an ellipsis. */
export function fitLine(text: Text, line: string, room: number, size: number, least = 16): void {
  text.fontSize = size;
  text.text = line;
  if (text.textWidth <= room) return;
  text.fontSize = Math.max(least, Math.floor((size * room) / text.textWidth));
  for (const letters = [...line]; text.textWidth > room && letters.length > 0; ) {
    letters.pop();
    text.text = `${letters.join("")}…`;
  }
}
