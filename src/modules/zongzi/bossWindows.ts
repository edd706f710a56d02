/** What all pages of bosses show. */
export const BOSS_ATLASES = ["common", "item", "ride", "top", "zongzi"].map((name) => `res/atlas/${name}.atlas`);
