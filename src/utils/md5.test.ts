/*
 * Compares md5 with Node's own digest for empty, multi-byte and repeated texts; lengths 0 to 129
 * cross the padding borders at 56 and 120.
 */
import { createHash } from "node:crypto";
import { expect, it } from "vitest";
import { md5 } from "./md5";

it("agrees with others on what the digest of a text is, at every length of the last block", () => {
  for (const text of [
    "",
    "message1700000000key",
    "墓道再黑，有你便有光",
    ..."x"
      .repeat(130)
      .split("")
      .map((_, i) => "x".repeat(i)),
  ]) {
    expect(md5(text)).toBe(createHash("md5").update(text).digest("hex"));
  }
});
