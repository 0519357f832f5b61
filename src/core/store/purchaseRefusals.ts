import { RESTClient } from "#core/RESTClient";
import { globals } from "#globals";

export interface Refusal {
  codes: number[];
  title?: string;
  message: (isRestored: boolean) => string;
  /** The player has paid and received nothing: the transaction is kept on the device for another try. */
  isKept?: boolean;
  /** The goods have been handed out before. */
  isCompleted?: boolean;
}

const contactSupport = (): string =>
  `Please contact ${globals.supportEmail || "us"} for help completing this purchase.`;

/** Answers of the game server that end a payment without the goods. */
export const REFUSALS: readonly Refusal[] = [
  {
    codes: [RESTClient.ERROR_CODE_ACTION_FAILURE],
    message: isRestored =>
      `${isRestored ? "This" : "You are a Beta Tester or this"} purchase was already completed. Please check your inventory for your items.`,
    isCompleted: true,
  },
  {
    codes: [
      RESTClient.ERROR_CODE_INVALID_IDENTIFIER,
      RESTClient.ERROR_CODE_INVALID_FIELD,
      RESTClient.ERROR_CODE_INVALID_INPUT,
    ],
    message: () => `There was a problem adding items to your inventory. ${contactSupport()}`,
  },
  {
    codes: [
      RESTClient.ERROR_CODE_MAINTENANCE,
      RESTClient.ERROR_CODE_FEATURE_UNAVAILABLE,
      RESTClient.ERROR_CODE_LOCK,
      RESTClient.ERROR_CODE_DATA_LAYER_CONNECTION,
    ],
    message: () => `The game is currently under maintenance. ${contactSupport()}`,
    isKept: true,
  },
  {
    codes: [
      RESTClient.ERROR_CODE_SESSION,
      RESTClient.ERROR_CODE_INVALID_USER,
      RESTClient.ERROR_CODE_USER_ACCESS,
    ],
    message: () => `You were logged out before the purchase could complete. ${contactSupport()}`,
    isKept: true,
  },
  {
    codes: [RESTClient.ERROR_CODE_INVALID_REQUEST],
    title: "Premium Shoppe Disabled",
    message: () =>
      "Purchasing items from the premium shoppe is disabled for iOS Beta Testers. Please use the latest production App Store build to make purchases.",
  },
];
