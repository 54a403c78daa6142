/*
 * Names the picture and the words for a page on betting, spinning and winning, which the base
 * class lays out.
 */
#pragma once
#include "main/paytable/views/info/BasePaytablePageSubPage.h"

namespace client::paytable::views::info {

// From a bet to a win.
class InfoPageHowToPlay : public BasePaytablePageSubPage {
public:
    // Three captions split the picture into three equal scenes.
    InfoPageHowToPlay()
        : BasePaytablePageSubPage("How to Play", "dialogs.paytable.info.howToPlay",
                                  {"Choose your bet. Higher bets pay more.", "Tap to spin, or hold to spin on.",
                                   "Line up symbols from the left to win."}) {}
};

}  // namespace client::paytable::views::info
