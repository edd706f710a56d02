/** Heads and frames that players can wear: the names of their pictures by kind and group. */
export const heads = {
  1: [
    ["寻常", ["explorer", "hunter", "scholar", "monk"]],
    ["江湖", ["swordsman", "thief", "healer", "general"]],
    ["传奇", ["shaman", "noble"]],
  ],
  2: [["头像框", ["frame_1", "frame_2", "frame_3", "frame_4"]]],
  3: [["聊天框", ["talk_1", "talk_2", "talk_3"]]],
} as const;

export const headPicture = (name: string): string => `head_${name}`;
