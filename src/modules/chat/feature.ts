import type { Feature } from "../core/Feature";
import { PANEL } from "../core/WindowConfig";
import { ChatCtrl } from "./ChatCtrl";

const CHAT = "res/atlas/chat.atlas";

export default {
  controllers: [() => ChatCtrl.instance],
  windows: [[214, PANEL, () => import("./SpecialBroadcastPanel"), CHAT, 0, 0]],
} satisfies Feature;
