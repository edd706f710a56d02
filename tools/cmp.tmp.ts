/*
 * Draws each picture of a saved list with two drawing functions, compares the bytes, and prints
 * the differences, the errors and a tally by file and list.
 */
import { readFileSync } from "node:fs";
import { drawPicture as old } from "./look/ui/draw";
import { drawPicture } from "./content/drawPicture";
import { Drawings } from "./content/Drawings";
let t=performance.now(); const d = new Drawings();
const pics = JSON.parse(readFileSync("/tmp/pics-before.json","utf8")) as {path:string,width:number,height:number}[];
/**
 * The references keep the order of the list, as the loop pairs them by a running index.
 */
const refs = pics.map(p=>d.of(p.path)); console.log("refs", performance.now()-t);
const count:Record<string,number>={};
let bad=0, i=0;
for (const {path,width,height} of pics) { const r=refs[i++]!; count[r.file+" "+r.list]=(count[r.file+" "+r.list]??0)+1;
  // Each side is capped by itself: 800 by 200 becomes 300 by 200.
  const w=Math.min(width,300), h=Math.min(height,300);
  try { const a=old(path,w,h).data(), b=(await drawPicture(path,w,h,r)).data(); if (Buffer.compare(a,b)) { bad++; console.log("DIFF", path, r.file, r.name); } } catch(e) { bad++; console.log("ERR", path, r.file, r.name, String(e)); } }
console.log({bad}, count);
