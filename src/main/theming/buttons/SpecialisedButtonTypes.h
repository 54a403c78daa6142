/*
 * Names the special kinds of button by string ids, which callers put into the types of a
 * ButtonLook. SpecialisedTypeButtonGenerator goes by their text: for icons it cuts off a prefix
 * and takes the rest as the name of the picture, while the ids of features are compared whole. So
 * the value decides the picture, not the name of the constant, and the two differ in places. The
 * ids also select rows of the style sheets, so a changed value affects the styling as well as the
 * picture.
 */
#pragma once
#include <string_view>
#include <vector>

namespace client::theming::buttons {

// Asks the factory for more than a plain text button. An icon is the picture "icons.NAME.STD", its name being what
// follows the prefix of the type.
struct SpecialisedButtonTypes {
    using Id = std::string_view;

    // An icon in the place of the label
    static constexpr Id ICON_HOME = "SpecialisedButtonTypes_ICON_HOME";
    static constexpr Id ICON_PLUS = "SpecialisedButtonTypes_ICON_PLUS";
    static constexpr Id ICON_LEADERBOARD = "SpecialisedButtonTypes_ICON_LEADERBOARD";
    // The value has no second underscore, so the picture is "icons.HOMEHOME.STD".
    static constexpr Id ICON_HOME_HOME = "SpecialisedButtonTypes_ICON_HOMEHOME";
    static constexpr Id ICON_CLOSE = "SpecialisedButtonTypes_ICON_CLOSE";
    // Shows "icons.TABCARDS.STD", the picture that ICON_TEXT_TABCARDS puts beside a label.
    static constexpr Id ICON_CHESTS_GOLD = "SpecialisedButtonTypes_ICON_TABCARDS";
    static constexpr Id ICON_MENU = "SpecialisedButtonTypes_ICON_MENU";
    static constexpr Id ICON_NEWS = "SpecialisedButtonTypes_ICON_NEWS";
    // Underscores after the prefix belong to the name: this is "icons.BETSELECTOR_PLUS.STD", not
    // the picture of ICON_PLUS.
    static constexpr Id ICON_BETSELECTOR_PLUS = "SpecialisedButtonTypes_ICON_BETSELECTOR_PLUS";
    static constexpr Id ICON_BETSELECTOR_MINUS = "SpecialisedButtonTypes_ICON_BETSELECTOR_MINUS";
    static constexpr Id ICON_PRIZES = "SpecialisedButtonTypes_ICON_PRIZES";
    // The picture is "icons.COOLDOWN.STD", without the PIGGY of the constant.
    static constexpr Id ICON_PIGGY_COOLDOWN = "SpecialisedButtonTypes_ICON_COOLDOWN";
    static constexpr Id ICON_GIFTS = "SpecialisedButtonTypes_ICON_GIFTS";
    static constexpr Id ICON_FRIENDS = "SpecialisedButtonTypes_ICON_FRIENDS";
    static constexpr Id ICON_FRIENDS_PLUS = "SpecialisedButtonTypes_ICON_FRIENDS_PLUS";
    // Needs a picture like the others, "icons.BLANK.STD", and drops the label as they do.
    static constexpr Id ICON_BLANK = "SpecialisedButtonTypes_ICON_BLANK";
    static constexpr Id ICON_TOURNAMENTS = "SpecialisedButtonTypes_ICON_TOURNAMENTS";
    static constexpr Id ICON_FULLSCREEN = "SpecialisedButtonTypes_ICON_FULLSCREEN";
    static constexpr Id ICON_FACEBOOK = "SpecialisedButtonTypes_ICON_FACEBOOK";
    static constexpr Id ICON_APPLE = "SpecialisedButtonTypes_ICON_APPLE";
    static constexpr Id ICON_SETTINGS = "SpecialisedButtonTypes_ICON_SETTINGS";
    static constexpr Id ICON_VIDEO = "SpecialisedButtonTypes_ICON_VIDEO";
    // From here down to ICON_VIP_GOLD the values join GOLD to the word before it, as in
    // "icons.QUESTSGOLD.STD".
    static constexpr Id ICON_QUESTS_GOLD = "SpecialisedButtonTypes_ICON_QUESTSGOLD";
    static constexpr Id ICON_UPGRADE_GOLD = "SpecialisedButtonTypes_ICON_UPGRADEGOLD";
    static constexpr Id ICON_SHOP_GOLD = "SpecialisedButtonTypes_ICON_SHOPGOLD";
    static constexpr Id ICON_REWARDS_GOLD = "SpecialisedButtonTypes_ICON_REWARDSGOLD";
    static constexpr Id ICON_PRIZES_GOLD = "SpecialisedButtonTypes_ICON_PRIZESGOLD";
    // The value also says VIPS where the constant says VIP: the picture is "icons.VIPSGOLD.STD".
    static constexpr Id ICON_VIP_GOLD = "SpecialisedButtonTypes_ICON_VIPSGOLD";
    static constexpr Id ICON_CARD_REPLACE = "SpecialisedButtonTypes_ICON_CARD_REPLACE";
    static constexpr Id ICON_QUEST_NAVIGATOR_ARROW = "SpecialisedButtonTypes_ICON_QUEST_NAVIGATOR_ARROW";
    static constexpr Id ICON_QUEST_NAVIGATOR_SETTINGS = "SpecialisedButtonTypes_ICON_QUEST_NAVIGATOR_SETTINGS";

    // An icon beside the label
    static constexpr Id ICON_TEXT_RATE = "SpecialisedButtonTypes_ICON_TEXT_RATE";
    // Ids of this group begin with the plain icon prefix too, so no icon without a label can have
    // a name that starts with TEXT_. The name here is VIP, which is another picture than the VIPS
    // of ICON_TEXT_VIPS.
    static constexpr Id ICON_TEXT_VIP = "SpecialisedButtonTypes_ICON_TEXT_VIP";
    // Uses the same picture as ICON_FACEBOOK, "icons.FACEBOOK.STD"; only the label makes the
    // difference.
    static constexpr Id ICON_TEXT_FACEBOOK = "SpecialisedButtonTypes_ICON_TEXT_FACEBOOK";
    static constexpr Id ICON_TEXT_GEMS = "SpecialisedButtonTypes_ICON_TEXT_GEMS";
    static constexpr Id ICON_TEXT_COINS = "SpecialisedButtonTypes_ICON_TEXT_COINS";
    static constexpr Id ICON_TEXT_STICKERS = "SpecialisedButtonTypes_ICON_TEXT_STICKERS";
    static constexpr Id ICON_TEXT_CHESTS = "SpecialisedButtonTypes_ICON_TEXT_CHESTS";
    static constexpr Id ICON_TEXT_EXTRAS = "SpecialisedButtonTypes_ICON_TEXT_EXTRAS";
    static constexpr Id ICON_TEXT_KEYS = "SpecialisedButtonTypes_ICON_TEXT_KEYS";
    static constexpr Id ICON_TEXT_DOLLAR = "SpecialisedButtonTypes_ICON_TEXT_DOLLAR";
    static constexpr Id ICON_TEXT_REWARDS = "SpecialisedButtonTypes_ICON_TEXT_REWARDS";
    static constexpr Id ICON_TEXT_TABCARDS = "SpecialisedButtonTypes_ICON_TEXT_TABCARDS";
    static constexpr Id ICON_TEXT_UPGRADE = "SpecialisedButtonTypes_ICON_TEXT_UPGRADE";
    static constexpr Id ICON_TEXT_VIPS = "SpecialisedButtonTypes_ICON_TEXT_VIPS";
    static constexpr Id ICON_TEXT_PROFILE = "SpecialisedButtonTypes_ICON_TEXT_PROFILE";
    // LEADERB is the whole name of the picture, so this one and ICON_LEADERBOARD use different
    // pictures.
    static constexpr Id ICON_TEXT_LEADERB = "SpecialisedButtonTypes_ICON_TEXT_LEADERB";
    static constexpr Id ICON_TEXT_INFO = "SpecialisedButtonTypes_ICON_TEXT_INFO";
    static constexpr Id ICON_TEXT_PERKS = "SpecialisedButtonTypes_ICON_TEXT_PERKS";

    // Buttons that a feature makes
    static constexpr Id FACTORY_PIGGY_BUTTON = "SpecialisedButtonTypes_PIGGY_BUTTON";
    // Without the icon prefix an id has no picture name to cut out; the generator needs a branch
    // of its own for it.
    static constexpr Id FACTORY_GET_COINS_LOBBY_HUD_BUTTON = "SpecialisedButtonTypes_GET_COINS_LOBBY_HUD_BUTTON";
    static constexpr Id FACTORY_CHEST_INFO_OPEN_NOW_BUTTON = "SpecialisedButtonTypes_CHEST_INFO_OPEN_NOW_BUTTON";
    static constexpr Id FACTORY_CHEST_INFO_START_UNLOCK_BUTTON =
        "SpecialisedButtonTypes_CHEST_INFO_START_UNLOCK_BUTTON";
    // Here the value itself contains FACTORY_, unlike the others of this group, so it cannot be
    // worked out from their pattern.
    static constexpr Id FACTORY_BUY_KEYS_BUTTON = "SpecialisedButtonTypes_FACTORY_BUY_KEYS_BUTTON";

    // Makes a new list at each call. The generator does not consult it: an icon that is not
    // listed, such as ICON_VIDEO, still gets its button through its prefix.
    static std::vector<Id> getSpecialisedTypes() {
        return {ICON_HOME,
                ICON_PLUS,
                ICON_LEADERBOARD,
                ICON_HOME_HOME,
                ICON_MENU,
                ICON_CHESTS_GOLD,
                ICON_PRIZES,
                ICON_GIFTS,
                ICON_FRIENDS,
                ICON_BLANK,
                ICON_TOURNAMENTS,
                ICON_SETTINGS,
                ICON_FULLSCREEN,
                ICON_CLOSE,
                ICON_TEXT_FACEBOOK,
                FACTORY_PIGGY_BUTTON,
                FACTORY_GET_COINS_LOBBY_HUD_BUTTON,
                ICON_TEXT_GEMS,
                ICON_TEXT_COINS,
                ICON_TEXT_STICKERS,
                ICON_TEXT_CHESTS,
                ICON_TEXT_EXTRAS,
                ICON_TEXT_REWARDS,
                ICON_TEXT_TABCARDS,
                ICON_TEXT_UPGRADE,
                ICON_TEXT_VIPS,
                ICON_TEXT_DOLLAR,
                FACTORY_CHEST_INFO_OPEN_NOW_BUTTON,
                FACTORY_CHEST_INFO_START_UNLOCK_BUTTON};
    }
};

}  // namespace client::theming::buttons

using client::theming::buttons::SpecialisedButtonTypes;
