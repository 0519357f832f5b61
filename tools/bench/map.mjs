const FRAME = 16;
/** The steps of a gesture, one for each frame. */
const STEPS = 90;

/** Measures the world map under one finger and between two, beside the same page at rest. */
export async function* measureMap({ open }) {
  const { page, devtools, close } = await open("#/map");
  await page.locator(".mapView").waitFor();
  await page.waitForLoadState("networkidle");
  // The pause lets the browser unpack the pictures.
  await page.waitForTimeout(3000);

  /** `placesAt`: returns the places of the fingers for a part of the gesture. */
  const move = async placesAt => {
    const touch = (type, places) =>
      devtools.send("Input.dispatchTouchEvent", {
        type,
        touchPoints: places.map(([x, y], id) => ({ x, y, id })),
      });
    await touch("touchStart", placesAt(0));
    for (let step = 1; step <= STEPS; step += 1) {
      touch("touchMove", placesAt(step / STEPS));
      await page.waitForTimeout(FRAME);
    }
    await touch("touchEnd", []);
  };
  const count = async run => {
    await page.evaluate(countFrames);
    await run();
    return page.evaluate(() => window.endCount());
  };

  const bare = await count(() => page.waitForTimeout(STEPS * FRAME));
  const pan = await count(() => move(part => [[300 - 220 * part, 600 - 350 * part]]));
  const unit = "frames/s";
  yield { name: "the map moved", game: pan, bare, unit };
  const spread = part => 180 - 140 * part;
  const zoom = await count(() =>
    move(part => [
      [195 - spread(part), 420],
      [195 + spread(part), 420],
    ]),
  );
  yield { name: "the map zoomed out", game: zoom, bare, unit };
  await close();
}

/** Runs in the page. */
function countFrames() {
  const begun = performance.now();
  let frames = 0;
  let isOver = false;
  const next = () => {
    frames += 1;
    if (!isOver) requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
  window.endCount = () => {
    isOver = true;
    return (frames * 1000) / (performance.now() - begun);
  };
}
