import { FRAMES, faceId, faces, type Mood } from "../../../content/faces";
import { type Draw, type Drawings, framesTo } from "../ui/drawing";
import { mood } from "../ui/moods";
import { flourish, strip } from "../ui/panels";

const moving = (name: Mood): Draw => framesTo(FRAMES, (pen, w, h, t) => mood(pen, w, h, name, t));

export default {
  "resources/icon/expression/*": (pen, w, h, found) => {
    const face = faces.find((_, i) => faceId(i) === Number(found[1]));
    if (face) mood(pen, w, h, face[1]);
  },
  "face3001/*": moving("laugh"),
  "face3002/*": moving("cry"),
  "face3003/*": moving("rage"),
  "face3004/*": moving("adore"),
  "face3005/*": moving("dizzy"),
  "face3006/*": moving("rich"),
  "face3007/*": moving("sleep"),
  "face3008/*": moving("shock"),
  "chat/img_liaotian_gonggao": (pen, w, h) => {
    strip(pen, w, h, "#24100c", 0.9);
    flourish(pen, w / 2, 6, w * 0.42, 6);
    flourish(pen, w / 2, h - 7, w * 0.42, 6);
  },
} satisfies Drawings;
