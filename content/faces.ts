/** The faces of the chat: those that stand in texts, by what the player types, and those that move. */
export const faces = [
  ["笑", "smile"],
  ["大笑", "laugh"],
  ["偷笑", "snicker"],
  ["调皮", "tongue"],
  ["眨眼", "wink"],
  ["花痴", "adore"],
  ["亲亲", "kiss"],
  ["墨镜", "cool"],
  ["害羞", "shy"],
  ["得意", "proud"],
  ["财迷", "rich"],
  ["流汗", "sweat"],
  ["难过", "sad"],
  ["大哭", "cry"],
  ["生气", "angry"],
  ["怒火", "rage"],
  ["惊讶", "shock"],
  ["晕", "dizzy"],
  ["困", "sleep"],
  ["疑问", "doubt"],
  ["无语", "flat"],
  ["闭嘴", "hush"],
  ["奸笑", "sly"],
  ["阵亡", "dead"],
] as const;

export const movingFaces = ["笑翻", "泪崩", "冒火", "心动", "转晕", "发财", "睡着", "吓到"] as const;

export type Mood = (typeof faces)[number][1];

export const FRAMES = 8;
const [FIRST, FIRST_MOVING] = [1001, 3001];
export const faceId = (place: number): number => FIRST + place;
export const movingFaceId = (place: number): number => FIRST_MOVING + place;
