/*
 * Sets up the online gift: 600 seconds of waiting, then one token for each partner whose look is
 * the healer's. Without such a partner, the gift and its label are both empty.
 */
import { partners, tokenOf } from "../companions";
import { opens } from "../plan/opens";
import type { Content } from "../table";

const SECONDS = 600;
const HEALER = "healer";

/** Who comes along with whoever stays for a while. */
const guest = partners.filter(({ look }) => look === HEALER);

export default {
  ...opens({ 409: { place: 3, keepFolded: 1, uiName: "btn_zaixian.png" } }),
  blend: [
    { id: 81001, note: "在线礼包所需的在线秒数", numbers: [SECONDS] },
    { id: 81002, note: "在线礼包", numbers: guest.flatMap((partner) => [tokenOf(51, partner), 1]) },
  ],
  language: guest.map(({ name }) => ({ id: 445003, text: `领取${name}` })),
} satisfies Content;
