/*
 * Puts together the body of a dialog about a box from the numbers in its ChestVO: picture, name,
 * loot and guaranteed stickers, in one column. Subclasses call createContents and place the column
 * in a layout of their own.
 */
#include "main/chests/views/ChestContentsDialog.h"

#include "main/Core.h"
#include "main/Words.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace client::chests::views {

// Without a tier, the count for index 0 is used.
int ChestContentsDialog::stickerCount() const {
    const auto* const tier = Core::injector->getInstance<LeaderBoardModel>().tier.type;
    return _box.stickersInTier(tier ? tier->index() : 0);
}

std::shared_ptr<UIVBox> ChestContentsDialog::createContents() const {
    // Equal bounds give a single figure, others a range: 100 and 250 read "100 - 250".
    const std::string coins = _box.minCoins == _box.maxCoins
                                  ? amountText(_box.maxCoins)
                                  : base::number::toText(_box.minCoins) + " - " + base::number::toText(_box.maxCoins);
    const std::string stickers = base::number::toText(std::int64_t{stickerCount()});
    // An empty pointer takes the place of an amount that is zero.
    const Item nothing = std::shared_ptr<UIObject>();
    const auto loot = row(24, {_box.maxCoins > 0 ? amount("dialogs.chestinfo.coin", coins) : nothing,
                               stickerCount() > 0 ? amount("stickers.iconcommon", stickers) : nothing});
    return column(10, {themeHelper().picture("chests." + _box.type), heading(local(_box.name())),
                       text(local("contains:"), 14, ACCENT), loot, guarantee()});
}

ChestContentsDialog::Item ChestContentsDialog::amount(const std::string& picture, const std::string& number) const {
    return row(6, {themeHelper().picture(picture), text(number, 20)});
}

// With no epics and 1 rare the line holds the rare picture and "1 Rare"; 3 epics load the plural
// pattern with the number 3. With neither there is no line at all, not even its heading.
ChestContentsDialog::Item ChestContentsDialog::guarantee() const {
    if (_box.minEpics == 0 && _box.minRares == 0) return std::shared_ptr<UIObject>();
    const auto line = row(8, {text(local("Guaranteed:"), 16)});
    const auto add = [&](int number, const char* picture, const char* one, const char* more) {
        if (number == 0) return;
        const std::string words = Core::localString->loadNumber(number == 1 ? one : more, number);
        with(line, {themeHelper().picture(picture), text(words, 16)});
    };
    add(_box.minEpics, "stickers.iconepic", "1 Epic", "{number} Epics");
    add(_box.minRares, "stickers.iconrare", "1 Rare", "{number} Rare");
    return line;
}

}  // namespace client::chests::views
