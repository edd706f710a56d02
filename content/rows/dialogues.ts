/*
 * Holds one conversation, whose lines pair a speaker's number with a text, and a blend row listing
 * map 1001.
 */
import type { Content } from "../table";

const [SCHOLAR, HUNTER] = [0, 1];

export default {
  dialogue: [
    {
      id: 100360,
      lines: [
        [HUNTER, "这封信在我手里压了二十年……信上画的，是青铜谷里那扇谁也没能推开的门。"],
        [SCHOLAR, "门上的铭文我认得一半。剩下的一半，得有人下到墓里，替我拓回来。"],
        [HUNTER, "我老了，这把洛阳铲归你。墓里的东西凶得很，拖动手指就能带着自己走，别硬扛。"],
      ],
    },
  ],
  blend: [{ id: 340001, note: "离开后恢复摇杆的地图", numbers: [1001] }],
} satisfies Content;
