/*
 * Shows and changes a hunter's account: login, names, picture, time zone, password and newsletter.
 * A request for a settings page goes to one of the forms by its "action", or else to a single
 * setting by its "key". The larger forms first collect the mistakes of all their fields and change
 * the player only if there are none. Passwords are kept and compared in sealed form. Where a
 * change ends the old logins, a new session has to be opened afterwards, or the player's own
 * device would be logged out as well.
 */
import { BANS, PAST_BANS } from "../bans";
import type { Call } from "../call";
import { feature } from "../feature";
import { beginAnew, RANDOM_MOUSE } from "../firstHour";
import type { Player } from "../player";
import { seal } from "../players";
import { ERROR, refuse } from "../protocol";
import { openSession } from "./accounts";

/**
 * The keys are what a form sends and the record keeps; the texts are for display.
 * save_account_info checks the sent gender against these keys.
 */
const GENDERS = { "": "Not set", female: "Female", male: "Male" };
const COUNTRIES = {
  "": "Not set",
  CA: "Canada",
  DE: "Germany",
  GB: "United Kingdom",
  NZ: "New Zealand",
  US: "United States",
};
/**
 * Time zones by their hours from Greenwich. Whole numbers as keys would lose their order on the way to the
 * client.
 */
const TIMEZONES = {
  "-8.0": "Pacific (GMT -8)",
  "-5.0": "Eastern (GMT -5)",
  "0.0": "Greenwich (GMT)",
  "1.0": "Central Europe (GMT +1)",
  "12.0": "New Zealand (GMT +12)",
};
/**
 * Whole numbers are fine as keys here: they are listed in ascending order, which is the order
 * wanted.
 */
const TIMEZONE_OFFSETS = { 0: "Standard time", 1: "Summer time (+1 hour)" };

/**
 * Letters, digits, underscores and hyphens, for usernames and passwords alike. "abc_12" passes,
 * "abc12" is too short, and a letter with an accent fails, because \w knows only the plain
 * alphabet.
 */
const SIX_PLAIN_CHARACTERS = /^[\w-]{6,}$/;
/**
 * A rough check of the form: one @, no blanks, and a last part of at least two letters after a
 * dot.
 */
const EMAIL = /^[^\s@]+@[^\s@]+\.[a-z]{2,}$/i;

/**
 * Goes by the ending of the address alone, and capitals count. No picture service is asked.
 */
const hasGravatar = ({ user }: Player): boolean => user.email.endsWith("@example.com");

/** Sources of a hunter's picture. */
const PICTURES: Record<string, (player: Player) => string> = {
  facebook: ({ user }) => `/images/hunter/facebook_${user.sn_user_id}.svg`,
  gravatar: ({ user }) => `/profilepicture.php?sn_user_id=${user.sn_user_id}`,
  random_mouse: () => RANDOM_MOUSE,
};

/**
 * Keeps the preference and the drawn picture in step. The thumbnail is a stored result, so it has
 * to be drawn again when its source changes.
 */
function setPicture(player: Player, source: string): void {
  // An unknown source is refused before anything is written, so the old picture stays whole.
  const draw = PICTURES[source] ?? refuse("There is no such picture.");
  player.profile.picture = source;
  player.user.thumbnail = draw(player);
}

/** Changes the e-mail address, and the pictures that belong to it. */
function setEmail(player: Player, email: string) {
  // Has to come first, because hasGravatar reads the address from the record.
  player.user.email = email;
  // The new picture is only offered in the reply. The hunter keeps the present one until
  // set_profile_picture chooses another.
  if (hasGravatar(player)) return { gravatar_profile_picture: PICTURES.gravatar?.(player) };
  if (player.profile.picture !== "gravatar") return {};
  // The hunter showed a gravatar and the new address has none, so a mouse takes its place.
  setPicture(player, "random_mouse");
  return { random_mouse_thumbnail: player.user.thumbnail };
}

/** Changes the password, and ends the logins of all the player's devices. */
function setPassword(player: Player, password: string): void {
  player.secrets.password = seal(password, player);
  // This includes the login that sent the request. A caller has to open a session after this call,
  // not before, or the fresh token would be lost, too.
  player.secrets.tokens = [];
}

function findNameMistake({ players, player }: Call, name: string): string | undefined {
  if (!SIX_PLAIN_CHARACTERS.test(name))
    return "Usernames must have at least 6 characters and no special characters.";
  // A player may send their own present name again; only another hunter's name counts as taken.
  const owner = players.byAccountName(name);
  if (owner && owner.user.sn_user_id !== player.user.sn_user_id) return "This username is taken.";
}

const findPasswordMistake = (password: string): string | undefined =>
  SIX_PLAIN_CHARACTERS.test(password)
    ? undefined
    : "Passwords must have at least 6 characters and no special characters.";

const findEmailMistake = (email: string): string | undefined =>
  EMAIL.test(email) ? undefined : "This email address is invalid.";

/** The mistake in the current password, which a change needs. */
const findProofMistake = ({ form, player }: Call): string | undefined =>
  player.secrets.password === seal(form.text("current_password"), player)
    ? undefined
    : "This is not your current password.";

/** Grants a change, or replies with a text for each field that is wrong. */
function grant(mistakes: Record<string, string | undefined>, run: () => object) {
  // Only undefined means that a field is right. The change comes as a function so that it runs
  // after all the checks, and a form with one mistake changes nothing.
  const isWrong = Object.values(mistakes).some(mistake => mistake !== undefined);
  return isWrong ? { success: false, ...mistakes } : { success: true, ...run() };
}

/** The forms of the settings pages, by their field "action". */
const FORMS: Record<string, (call: Call) => object> = {
  change_email(call) {
    // Taken as typed: a blank before or after the address makes it invalid here, while
    // save_account_info trims it first.
    const email = call.form.text("email");
    const mistakes = {
      email_error: findEmailMistake(email),
      current_password_error: findProofMistake(call),
    };
    return grant(mistakes, () => setEmail(call.player, email));
  },

  change_password(call) {
    const password = call.form.text("new_password");
    const isConfirmed = password === call.form.text("confirm_password");
    const mistakes = {
      current_password_error: findProofMistake(call),
      new_password_error: findPasswordMistake(password),
      confirm_password_error: isConfirmed ? undefined : "The passwords are not the same.",
    };
    // The order matters: setPassword empties the tokens, then openSession adds the one that this
    // device goes on with.
    return grant(mistakes, () => {
      setPassword(call.player, password);
      return openSession(call.player);
    });
  },

  save_account_info(call) {
    const { player, form } = call;
    const { user, profile } = player;
    const first_name = form.text("first_name").trim();
    const last_name = form.text("last_name").trim();
    const email = form.text("email").trim();
    const username = form.text("username");
    const password = form.text("new_password");
    // One filled field is enough to ask for a login, and then both are checked. A password without
    // a username is thus a mistake in the username.
    const wantsLogin = username !== "" || password !== "";
    // The address may stay blank as long as the hunter has none. Once there is one, a blank field
    // is a mistake, so this form can't remove it.
    const mistakes = {
      name_error: first_name ? undefined : "Please enter your first name.",
      email_error: email || user.email ? findEmailMistake(email) : undefined,
      username_error: wantsLogin ? findNameMistake(call, username) : undefined,
      new_password_error: wantsLogin ? findPasswordMistake(password) : undefined,
      gender_error: form.text("gender") in GENDERS ? undefined : "Please choose from the list.",
    };
    return grant(mistakes, () => {
      // The full name is put together from both parts. The trim drops the blank that would be left
      // behind without a last name: "Ada" and nothing give "Ada".
      Object.assign(user, {
        first_name,
        last_name,
        name: `${first_name} ${last_name}`.trim(),
        gender: form.text("gender"),
      });
      for (const name of ["country", "timezone", "timezone_offset"] as const)
        profile[name] = form.text(name);
      // The password is written directly, because setPassword would end the logins and this reply
      // carries no new token.
      if (wantsLogin) {
        user.account_name = username;
        player.secrets.password = seal(password, player);
      }
      // setEmail stores the address here, while the reply is being built, and adds the pictures
      // that changed with it.
      return { can_subscribe: email !== "", ...setEmail(player, email) };
    });
  },

  set_profile_picture({ player, form }) {
    setPicture(player, form.text("value"));
    return { success: true };
  },

  /** Ends the hint about the profile. */
  opt_out_profile({ player }) {
    player.user.has_opted_out_profile_hint = true;
    return {};
  },
};

/** Single settings, by their field "key". */
const KEYS: Record<string, (player: Player, value: string) => void> = {
  gender: ({ user }, value) => {
    user.gender = value;
  },
  timezone: ({ profile }, value) => {
    profile.timezone = value;
  },
  timezone_offset: ({ profile }, value) => {
    profile.timezone_offset = value;
  },
  openMapInvite: ({ settings }, value) => {
    // Any text but "true" switches the invitations off. Until the setting is first made,
    // "get/accountsetting" reports it as on.
    settings.isOpenMapInvite = value === "true";
  },
};

/** Changes of a hunter's account. No mail leaves this machine. */
export const accountSettings = feature({
  paths: {
    "action/changelogin"(call) {
      const { form, player } = call;
      const account_name = form.text("username");
      const password = form.text("password");
      const email = form.text("email");
      // Whoever has a password may leave the field blank to keep it; whoever has none yet must
      // choose one.
      const needsPassword = password !== "" || player.secrets.password === "";
      // Only the first mistake is told, in the order name, password, address. The settings forms
      // tell one for each field.
      const mistake =
        findNameMistake(call, account_name) ??
        (needsPassword ? findPasswordMistake(password) : undefined) ??
        findEmailMistake(email);
      if (mistake) refuse(mistake);
      player.user.account_name = account_name;
      setEmail(player, email);
      // Before openSession, for the same reason as in change_password. With a blank password the
      // other devices stay logged in.
      if (password) setPassword(player, password);
      return {
        ...openSession(player),
        account_name,
        email,
        password_changed: password !== "",
      };
    },

    "get/accountsetting"({ player }) {
      const { user, profile, settings } = player;
      return {
        thumbnail: user.thumbnail,
        profile_picture_preference: profile.picture,
        has_multi_picture_selector: user.email !== "" || user.has_connected_facebook,
        has_setup_gravatar: hasGravatar(player),
        fb_thumbnail: PICTURES.facebook?.(player),
        gravatar_thumbnail: hasGravatar(player) ? PICTURES.gravatar?.(player) : "",
        random_mouse_thumbnail: PICTURES.random_mouse?.(player),
        possible_gender: GENDERS,
        gender_options: GENDERS,
        gender: user.gender,
        possible_countries: COUNTRIES,
        user_selected_country: profile.country,
        possible_timezone: TIMEZONES,
        timezone: profile.timezone,
        possible_timezone_offsets: TIMEZONE_OFFSETS,
        timezone_offset: profile.timezone_offset,
        is_subscribed: profile.is_subscribed,
        can_subscribe: user.email !== "",
        open_map_invite: settings.isOpenMapInvite ?? true,
      };
    },

    "action/accountsetting"(call) {
      const { form, player } = call;
      // "action" goes before "key": a request that names a known form never reaches the single
      // settings.
      const fill = FORMS[form.text("action")];
      if (fill) return fill(call);
      const set = KEYS[form.text("key")] ?? refuse("There is no such setting.");
      set(player, form.text("value"));
    },

    "get/accountstatus": ({ settings }) => ({
      active_bans: settings.ban.flatMap(name => BANS[name] ?? []),
      inactive_bans: settings.ban.length > 0 ? PAST_BANS : [],
    }),

    "action/newslettersubscription"({ player }) {
      if (!player.user.email) return { error_code: 400, message: "Email address is required." };
      // A switch, not a value: the same request sent twice leaves everything as it was.
      player.profile.is_subscribed = !player.profile.is_subscribed;
      return { is_subscribed: player.profile.is_subscribed };
    },

    /** The name and the password stay, because nobody is there any more to get the changed record. */
    "action/deleteuser"({ form, players, world, now }) {
      const player = players.byToken(form.text("login_token"));
      if (!player) refuse("Your session has expired.", ERROR.session);
      beginAnew(player, world, now);
      player.secrets.tokens = [];
    },
  },
});
