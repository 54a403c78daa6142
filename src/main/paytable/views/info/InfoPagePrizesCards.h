#pragma once
#include "main/paytable/views/info/BasePaytablePageSubPage.h"

namespace client::paytable::views::info {

// How boxes lead to prizes, and those to rewards.
class InfoPagePrizesCards : public BasePaytablePageSubPage {
public:
    InfoPagePrizesCards()
        : BasePaytablePageSubPage("Boxes, Prizes and Goals", "dialogs.paytable.info.diagram",
                                  {"Win prize boxes while you spin.", "Open them to collect prizes.",
                                   "Complete goals with your prizes to earn rewards."}) {}
};

}  // namespace client::paytable::views::info
