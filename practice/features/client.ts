/*
 * Tells the client its version and modes, logs the errors it reports, and accepts two further
 * actions without doing anything.
 */
import { feature } from "../feature";

/** Requests of the client about itself. */
export const client = feature({
  paths: {
    info: ({ world, settings }) => ({
      game_version: world.version,
      dev_mode: settings.dev,
      test_mode: false,
    }),
    "action/logclienterror"({ form }) {
      // Printed as JSON, line breaks in these texts are escaped.
      const [error, resource, line] = ["error", "resource", "line"].map(name => form.text(name));
      console.error(`The client failed: ${JSON.stringify({ error, resource, line })}`);
    },
    "action/setutmparameters": () => {},
    "action/devicenotificationtoken": () => {},
  },
});
