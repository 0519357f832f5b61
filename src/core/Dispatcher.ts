import type { ErrorRecord, IsAnswered } from "#core/RESTClient";
import type { SearchableFriend } from "#models/HunterRecords";
import type { UserModel } from "#models/UserModel";
import type { SentUser } from "#models/UserRecord";
// biome-ignore lint/plugin: only the type, for events that hand over a view
import type { View } from "#ui/View";
import { Events } from "#utils/Events";
import type { Content } from "#utils/markup";

/** What a screen tells the shell when it comes up. */
export interface NavigatePayload {
  /** The header shows its back button. */
  back?: boolean;
  /** For the title bar. Absent: the title stays; empty or false: it is cleared. */
  title?: Content | false;
  /** Class of the navigation bar's button or tray row to mark. */
  navButton?: string;
  /** Where the back button leads. Absent: one step back in the history. */
  backHref?: string;
  /** False: the header leaves its room to the screen. */
  showHeader?: boolean;
}

export interface GameContentOptions {
  /** What the screen lies on, such as "parchment". */
  scrollerClassNames?: string[];
}

export interface OverlayRequest {
  view: View;
  /** Put into the centring wrapper. Default true; false: the view places itself. */
  centered?: boolean;
  /** Darken the screen behind it. */
  overlay?: boolean;
  /** Close the overlay now shown. Default true; false: wait for its end. */
  replace?: boolean;
  /** Only the overlay itself can close it: no other one takes its place. */
  uninterruptible?: boolean;
  /** Any other one goes before it, also one that would wait for the end of a box. */
  makesWay?: boolean;
  /** Lies over the popup that is shown, which is there again afterwards. */
  isOnTop?: boolean;
}

export interface MessageBoxButton {
  buttonText: Content;
  buttonClassName?: string;
  /**
   * Closes the box only by calling `close`; until then, or until another box takes its place, it stays open.
   */
  buttonCallback?: (close: () => void) => void;
  buttonHref?: string;
}

export interface MessageBoxOptions extends Partial<MessageBoxButton> {
  title?: Content;
  message?: Content;
  extraButtons?: MessageBoxButton[];
  /** Default true. */
  showCloseButton?: boolean;
  /** Any tap inside the box closes it. */
  quickClose?: boolean;
  /** Shown instead of message and buttons. */
  view?: View;
  onClose?: () => void;
  extraClassName?: string;
  extraMessageBoxClassName?: string;
  overlay?: boolean;
  replace?: boolean;
  /** As of `OverlayRequest`. */
  isOnTop?: boolean;
}

export interface LoaderOptions {
  message: Content;
  /** Seconds until the loader offers its close button. Default 35. */
  timeout?: number;
  /** False: the loader waits while a box is open. */
  replace?: boolean;
  /** As of `OverlayRequest`. */
  isOnTop?: boolean;
  /** Ends this loader alone. `showLoader` has one. */
  signal?: AbortSignal;
}

export interface ToasterConfig {
  /** A tile of `ui/art`. Absent: that of the item, if there is one. */
  image?: Content;
  text?: Content;
  /** With `quantity`: says how many of the item the player has, in place of `text`. */
  item_type?: string;
  quantity?: number;
  /** What a tap does, highlighted at the end of the text. */
  action?: string;
  callback?: () => void;
  /** Followed when there is no `callback`. */
  href?: string;
}

export interface ToasterRequest {
  view?: View;
  config?: ToasterConfig;
}

/** An arrow of the tutorial. Positions are in the pixels of a 320 wide page. */
export interface GuideArrowOptions {
  /** Instead of a position: the selector of the element at which the arrow points. */
  at?: string;
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
  /** A CSS angle such as "180deg". */
  angle?: string;
  zoom?: number;
  zIndex?: number;
  isAnimated?: boolean;
}

/** Parts of the frame that lessons switch off and on. An absent key leaves its part as it is. */
export interface UIConfig {
  showGold?: boolean;
  showPoints?: boolean;
  showWisdom?: boolean;
  showTravel?: boolean;
  showMice?: boolean;
  showCamp?: boolean;
  showShops?: boolean;
  showSettings?: boolean;
  showHorn?: boolean;
}

export interface NavigateOptions {
  /** Run the address's screen, not only change the address. */
  trigger?: boolean;
  /** Replace the current entry of the history. */
  replace?: boolean;
  /** Run the screen even if its address is the current one. */
  force?: boolean;
  /** Runs when the new screen is up: the place for a box, a toaster or an arrow that belongs on it. */
  opened?: () => void;
}

/** A page of a place, to which no address leads back: `address` then shows the place. */
export interface PageRequest extends NavigatePayload, GameContentOptions {
  title: string;
  address: string;
  /** The view's module loads when the page is opened. */
  view: () => Promise<View>;
}

/** A view that fills the page, without the game's frame. Its module loads when it is opened. */
interface WholePageRequest<Reply> {
  /** The request whose reply the view shows. */
  path: string;
  read: (sent: object) => Reply;
  /** Answers a failure of that request. */
  error: (record: ErrorRecord) => IsAnswered;
  view: (reply: Reply) => Promise<View>;
  /** Shown in the address bar, so that the way back leads here. No screen belongs to it. */
  address?: string;
}

/** What the server says to the horn. */
export interface HornReply {
  /** False: the horn was refused. The hunter's record then tells who was quicker. */
  isHunted: boolean;
  /** The player as of this reply. The game's own record may be that of a later request, which was answered first. */
  hunter: UserModel;
  /** Hunts since the last visit. Absent: there may be some. */
  numPassiveEntries?: number | undefined;
}

/** A hunt that begins when its scene is there. */
export interface HuntRequest {
  /**
   * Resolves to a text if no hunt is known of, and to nothing if there is nothing to tell. `whenLost` runs if the
   * answer is lost: then it takes longer.
   */
  ask: (whenLost?: () => void) => Promise<HornReply | string | undefined>;
  /** There is no scene, and so no hunt. */
  cancel: () => void;
}

export interface FriendPicker {
  /** Default: "Search Friends". */
  title?: string;
  /** What the loader says. */
  message?: string;
  /** Absent: all friends of the player. */
  friends?: readonly SearchableFriend[] | undefined;
  /** Absent: a friend's row leads to their profile. */
  callback?: (friend: SearchableFriend) => void;
  /** Gets all friends as soon as the server has sent them. */
  loaded?: (friends: SearchableFriend[]) => void;
}

/** The events. A file is named beside those that it alone hears. */
interface DispatcherEvents {
  /** Shows a full page. Given a class, keeps the present page if it is of that class. */
  "ui.appContent": [view: View | (new () => View)]; // AppView
  /** Shows a screen in the game's frame. */
  "ui.gameContent": [view: View, options?: GameContentOptions];
  /** Opens a page of the place where the player is. */
  "ui.openPage": [page: PageRequest]; // AppRouter
  /** Opens what fills the page, such as a game. */
  // biome-ignore lint/suspicious/noExplicitAny: each has its own reply
  "ui.openWholePage": [page: WholePageRequest<any>]; // AppRouter
  /** Lets the player pick a friend by name, on a screen of its own. */
  "ui.pickFriend": [picker: FriendPicker]; // AppRouter
  "ui.showLoader": [options: LoaderOptions]; // AppView
  /**
   * Closes the overlay that is shown, even if it isn't a loader. What `showLoader` returns ends only its own.
   */
  "ui.hideLoader": []; // AppView
  /** The player has closed a loader, and goes on while the thing is under way. */
  "ui.leaveLoader": [];
  "ui.showMessageBox": [options: MessageBoxOptions]; // AppView
  /** Closes the overlay that is shown, even if it isn't a message box. */
  "ui.removeMessageBox": []; // AppView
  "ui.showOverlayView": [request: OverlayRequest]; // AppView
  /** Other parts of the frame are shown: `isPartShown`. */
  "ui.config": [];
  "ui.displayChange": [display: { retina: boolean }]; // HeaderView
  "ui.showToaster": [request: ToasterRequest]; // GameView
  "ui.hideToaster": []; // GameView
  "ui.showGuideArrow": [options: GuideArrowOptions]; // GameView
  "ui.removeGuideArrows": []; // GameView
  "ui.scrollTo": [place: { target: HTMLElement; offsetY?: number }]; // GameView
  "ui.pointToHorn": []; // HornTimerView
  /** Half a minute has passed, or the player looks at the page again: what depends on the time is drawn anew. */
  "ui.timePassed": [];
  /** Below a short page the land has come to light. */
  "ui.landSeen": [];
  /** Opens the scene of a hunt. */
  "ui.openHunt": [request: HuntRequest]; // AppView
  "ui.hornResultOverlayOpened": [];
  "ui.hornResultOverlayClosed": [];
  /** Runs a step as soon as nothing lies over the screen. */
  "ui.whenUncovered": [run: () => void]; // AppView
  /** Another screen comes: whatever belongs to the old one closes. */
  "ui.leaveScreen": [];
  /** The next screen hasn't come: the player is still on the old one. */
  "ui.stayed": [];
  /** The player is on the way to a screen. Until it is there, the frame shows the old one's title. */
  "ui.headFor": [payload: NavigatePayload];
  /** A screen says what the frame shows around it. To go somewhere, use `goTo`. */
  navigate: [payload: NavigatePayload];
  /** Asks the router for another screen. Use `goTo`. */
  "route.navigate": [fragment: string, options?: NavigateOptions]; // AppRouter
  /** The player has opened their personal data: no reminder needs to lead there any more. */
  "user.profileOpened": []; // HeaderView
  /** The horn begins to sound, or rests again. */
  "user.hornChanged": []; // HornTimerView
  "user.hornSuccess": [user: UserModel];
  "session.starting": [];
  "session.started": [user: UserModel];
  "session.login": [];
  "session.logout": [];
  /** The player's record has come with a reply, whole or in part. */
  "session.updateUser": [record: SentUser];
  purchaseGoldenShield: []; // GameView
  /** What the device knows of payments for real money has changed. */
  "payments.updated": [];
  /** The player's coupons have come, or one is used. */
  "promotions.updated": [];
  "intro.completed": [];
  /** The tutorial talks about the first catch: the camp shows it. */
  "ui.shownFirstCatch": []; // IntroCampView
}

/** The app-wide event bus: the contract between the screens, the shell and the session. */
export const Dispatcher = new Events<DispatcherEvents>();
