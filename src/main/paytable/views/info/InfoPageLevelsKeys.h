/*
 * Holds only the content of a page on experience, levels and keys; the base class does the rest.
 */
#pragma once
#include "main/paytable/views/info/BasePaytablePageSubPage.h"

namespace client::paytable::views::info {

// How playing opens more machines.
class InfoPageLevelsKeys : public BasePaytablePageSubPage {
public:
    // The captions' order is their order from left to right.
    InfoPageLevelsKeys()
        : BasePaytablePageSubPage("Levels and Keys", "dialogs.paytable.info.levelsAndKeys",
                                  {"Every bet brings experience.", "Each new level brings coins and a key.",
                                   "Keys open locked machines."}) {}
};

}  // namespace client::paytable::views::info
