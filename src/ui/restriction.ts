import { Dispatcher } from "#core/Dispatcher";
import { type ErrorRecord, RESTClient } from "#core/RESTClient";
import { showBox } from "#core/showBox";

const goTo = (address: string) => (close: () => void) => {
  close();
  Dispatcher.trigger("route.navigate", address, { trigger: true });
};

/** The staff keep the player from a feature: where he can read why. */
const showRestriction = (title: string, message: string): void =>
  showBox(title, message, {
    buttonText: "Back to Camp",
    buttonCallback: goTo("#camp"),
    extraButtons: [
      {
        buttonText: "View Info",
        buttonClassName: "blue medium fluid",
        buttonCallback: goTo("settings/accountstatus"),
      },
    ],
  });

/** For a request's failure: false if it has nothing to do with that. */
export const explainRestriction =
  (title: string, message: string) =>
  (record: ErrorRecord): boolean => {
    const isRestricted = RESTClient.isUserAccessError(record);
    if (isRestricted) showRestriction(title, message);
    return isRestricted;
  };
