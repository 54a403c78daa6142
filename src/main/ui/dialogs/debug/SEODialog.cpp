/*
 * Scrolls one long text through a window of fixed height. The whole text is a single item of the
 * list, so the list's position is a fraction of the page, while the scroll bar works in layout
 * units. The page's height converts between the two in both directions: a drag of the bar sets the
 * list, and each tick sets the scrubber from the list.
 */
#include "main/ui/dialogs/debug/SEODialog.h"

#include "zel/ui/control/GridScrollItem.h"

namespace client::ui::dialogs::debug {

namespace {

constexpr double WINDOW_HEIGHT = 340;

// The pieces are joined exactly as they stand, so one that ends within a sentence needs its own
// trailing space. Line breaks come only from the escapes.
constexpr const char* STORE_DESCRIPTION =
    "WELCOME TO THE SALON\n"
    "The lamps are lit, the velvet is brushed and a queen waits in every machine. Velvet Queens Dovadu brings the "
    "grandest slots of the evening to your phone and tablet, with a purse of free coins to begin the night.\n\n"
    "A QUEEN FOR EVERY MOOD\n"
    "Stroll through a rose garden, sail with the pirates, climb Olympus or take a front seat at the circus. Each "
    "machine "
    "has its own music, its own treasures and its own way of surprising you, and new ones open as you rise in rank.\n\n"
    "WHY YOU WILL LOVE IT\n"
    "★ Free spins, wilds and scatters, with big, super and mega wins that fill the screen with gold\n"
    "★ Bonus games to play with your own hands: grow flowers, race ducks and dig for sunken treasure\n"
    "★ A daily wheel whose prizes grow with every day on which you come back\n"
    "★ Prizes to collect on every machine, and rich rewards for each set that you complete\n"
    "★ Jackpots that swell with every spin until one lucky guest takes them home\n"
    "★ Tournaments against players from all over the world, new every morning\n"
    "★ A VIP programme with more coins, more gifts and more attention at every tier\n"
    "★ Double your win with the turn of a card, if you dare\n\n"
    "BETTER WITH FRIENDS\n"
    "Connect with Facebook to send and receive gifts, swap the prizes that you are missing and see who is ahead. Your "
    "coins and your level then follow you from one device to the next.\n\n"
    "MADE WITH CARE\n"
    "Every reel, every gem and every note was made for this salon. The game starts quickly, is kind to your battery, "
    "and "
    "fetches a machine only when you ask for it, so that it leaves room for your photos.\n\n"
    "MORE FROM KEST RUNE\n"
    "If you enjoy an evening here, try Velvet Kings and Salon Solitaire as well. They come from the same workshop, and "
    "are "
    "just as free to play.\n\n"
    "WE ARE LISTENING\n"
    "Is something amiss, or is there a machine that you dream of? Write to us from the settings. A real person reads "
    "every letter, and many of the best things in the salon began as the wish of a guest.\n\n"
    "Take your seat. The reels are waiting!\n\n"
    "• The game is meant for adults, and for amusement only.\n"
    "• It offers no gambling with real money, and no chance to win real money or prizes.\n"
    "• Practice or success in it does not imply future success at gambling with real money.";

}  // namespace

void SEODialog::initialise() {
    const auto sample =
        themeHelper().text(_textureGroup, STORE_DESCRIPTION,
                           {.contexts = {StyleContextTypes::UI_SMALL}, .id = TextStyleIDs::NEWS_SPECIAL_BODY_TEXT_1});
    const auto page = themeHelper().styled(column(0, {sample}), UIObjectIDs::TextStyleTestDialog_VBOX);
    // Never less than the window. A text 200 high counts as 340, which keeps the share in view at
    // 1 and the way to scroll at 0 instead of below it.
    _pageHeight = std::max(page->getHeight(), WINDOW_HEIGHT);

    _list = create<zel::ui::control::TouchGridScrollControl>();
    // The last argument is how many items fit in view, here a part of one: a page of 1360 gives
    // 340 / 1360 = 0.25.
    _list->setupGrid(page->getWidth(), _pageHeight, true, WINDOW_HEIGHT / _pageHeight);
    _list->setLimits(0, 1);
    _list->addItem(create<zel::ui::control::GridScrollItem>(page));

    _scrollBar = create<scrollbar::ChromeUIScrollBar>(*_textureGroup, WINDOW_HEIGHT);
    // The bar's range is what the window can't show: 1360 - 340 = 1020.
    _scrollBar->updateScrollBar(_pageHeight - WINDOW_HEIGHT, WINDOW_HEIGHT);
    // From layout units to pages: 510 on the bar of a page of 1360 is 0.375 for the list.
    _scrollBar->signalUpdated.add(this, [this](double position) { _list->setScroll(position / _pageHeight); });
    initialiseChrome(row(10, {_list->getUI(), _scrollBar}));
}

void SEODialog::tick(double dt) {
    _list->tick(dt);
    // The way back, 0.375 * 1360 = 510. It follows the list's own tick, so the scrubber shows
    // where the list is now and not where it was a tick ago.
    _scrollBar->updateScrollBarScrubber(_list->getScroll() * _pageHeight, false);
    ChromeUIDialog::tick(dt);
}

}  // namespace client::ui::dialogs::debug
