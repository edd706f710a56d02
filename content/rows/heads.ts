/*
 * Makes three tables of pictures, for heads, frames and chat, from one function; the kind sets the
 * thousands of the id and the first attribute.
 */
import { headPicture, heads } from "../plan/heads";
import { materials } from "../plan/materials";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const HEADS = 238;
const PORTRAIT = 14940001;
const TOP_LEVEL = 5;
const [ATTACK, LIFE, DEFENCE, CRIT] = [1, 2, 3, 7];

/** Ids differ between the kinds, too. */
function rowsOf(kind: keyof typeof heads) {
  // The groups are flattened first, so numbering runs on from one group to the next and later
  // groups cost more. The fourth piece of kind 2 is id 2004, with 40 defence, 450 life and a cost
  // of 20.
  const pieces = heads[kind].flatMap(([groupName, names], group) => names.map((name) => ({ groupName, name, group })));
  return pieces.map(({ groupName, name, group }, i) => ({
    id: kind * 1000 + i + 1,
    type: group + 1,
    src: headPicture(name),
    groupName,
    attr: [[kind === 1 ? ATTACK : kind === 2 ? DEFENCE : CRIT, 8 * (i + 2)] as const, [LIFE, 90 * (i + 2)] as const],
    cost: [PORTRAIT, 5 * (i + 1)],
    topLevel: TOP_LEVEL,
  }));
}

export default {
  ...opens({ [HEADS]: {} }),
  ...materials([
    {
      id: PORTRAIT,
      name: "丹青残卷",
      icon: "scroll",
      desc: "历代名家的人像残卷，可绘成头像与头像框。",
      eatenBy: { [HEADS]: [5, 10, 15, 20, 25, 30] },
    },
  ]),
  head_icon: rowsOf(1),
  head_shot: rowsOf(2),
  chat_icon: rowsOf(3),
} satisfies Content;
