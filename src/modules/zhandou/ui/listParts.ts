/** What stands at the edges of the screen while players fight over bosses is written over the world. */
export const onWorld = { type: "Text", valign: "middle", stroke: 2, strokeColor: "#10181c" } as const;

/** A track with its bar. */
export const track = { type: "Image", skin: "zhujiemian/pro_zhandou_xiaodi.png", sizeGrid: "7,10,7,10" } as const;
export const life = { type: "Image", skin: "zhujiemian/pro_zhandou_xiao.png", sizeGrid: "7,10,7,10" } as const;
