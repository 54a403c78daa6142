/*
 * Fills the dialog that tells the player an upgrade is done. The type of the upgrade picks a set
 * of texts and a picture from a table, the level is put into its text, and the parts are stacked
 * in one column above a button that closes the dialog. The change in coins and the tip are left
 * out when there is nothing to say.
 */
#include "main/benefit/UpgradeCompleteDialog.h"

#include "main/Core.h"

namespace client::benefit {

namespace {

// What the dialog says about one type of upgrade. The texts are keys that are translated when the
// dialog is built, not here.
struct UpgradeNews {
    const char* headline;
    const char* picture;
    // Contains {level}, which initialise() replaces with the number.
    const char* level;
    const char* description;
    const char* tip;
};

// By UpgradeVO::Type
constexpr std::array<UpgradeNews, 5> UPGRADE_NEWS{{
    {"Coins from free Chests upgraded!", "benefits.tabpageupgrades.FreeChestUpgrade", "Coins Upgrade level {level}",
     "From now on, all free chests will\ncontain 10% more coins!", ""},
    {"Coins from Awarded Chests upgraded!", "benefits.upgratecompletedialog.awarded_chest",
     "Coins Upgrade level {level}", "From now on, all awarded chests will\ncontain 10% more coins!",
     "Higher bets increase the coins awarded chests!"},
    {"Coins from Daily Quests upgraded!", "benefits.upgratecompletedialog.daily_quest", "Coins Upgrade level {level}",
     "From now on, all Daily Quest rewards will\ncontain 10% more coins!",
     "New quests appear every day, and stickers\n from unfinished quests are returned to you."},
    {"Coins from Royal Quests upgraded!", "benefits.upgratecompletedialog.royal_quest", "Coins Upgrade level {level}",
     "From now on, all Royal Quest rewards will\ncontain 10% more coins!",
     "Royal quests require rare stickers and will\n take time to complate but offer great rewards."},
    {"XP per Spin upgraded!", "benefits.upgratecompletedialog.xp", "Upgrade level {level}",
     "From now on, each spin will earn\n10% more XP.", "More XP means leveling up quicker."},
}};

}  // namespace

void UpgradeCompleteDialog::initialise() {
    // The position in the table is the type's number, so a new type needs its entry at the same
    // place. A number past the end makes at() throw std::out_of_range instead of reading beyond
    // the table.
    const UpgradeNews& news = UPGRADE_NEWS.at(static_cast<std::size_t>(_upgrade.type));
    // At level 3, "Coins Upgrade level {level}" reads "Coins Upgrade level 3" before translation.
    const std::string level = Core::localString->loadNumber(news.level, _upgrade.level, false, "{level}");
    // Looks at the first character, so an empty tip is never looked up as a key.
    const std::string tip = *news.tip ? local(news.tip) : "";
    // A missing tip or coin change goes in as null, so column() is relied on to pass over null
    // entries.
    const auto content = column(8, {text(local(news.headline), 20), themeHelper().picture(news.picture),
                                    text(level, 18, ACCENT), createCoinChange(), text(local(news.description), 17),
                                    tip.empty() ? nullptr : text(tip, 14, ACCENT), button(local("Close"), closing())});
    initTitleDialog(content, "CONGRATULATIONS!", {.hasCloseButton = true});
}

// Gives null for an upgrade without a starting value. Otherwise both values stand in one well:
// "100" and "110" are shown as "100 - 110".
std::shared_ptr<UIObject> UpgradeCompleteDialog::createCoinChange() const {
    constexpr double SLICE = 14;
    constexpr double WIDTH = 200;
    constexpr double HEIGHT = 32;
    constexpr double SCALE = 0.5;
    if (_upgrade.coinChangeFrom.empty()) return nullptr;
    const auto coin = themeHelper().picture("shop.Coin");
    coin->setScale(SCALE, SCALE);
    // Moves the coin out by half its width, so that it straddles the left edge of the well: one 30
    // wide is attached at -15.
    coin->attachLeft(-coin->getWidth() / 2);
    const auto change = with(create<UIBox>(), {themeHelper().nineSlice("dialogs.Well", SLICE), coin,
                                               text(_upgrade.coinChangeFrom + " - " + _upgrade.coinChangeTo, 18)});
    change->setFixedSize(WIDTH, HEIGHT);
    return change;
}

}  // namespace client::benefit
