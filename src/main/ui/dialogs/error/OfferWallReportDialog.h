#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::error {

// Coins from an offer wall are paid by its vendor: this tells a player who misses some where to ask.
class OfferWallReportDialog : public ChromeUIDialog {
protected:
    // Texts by their ids. In `contact`, the token becomes the words of the link.
    struct Vendor {
        std::string introduction;
        std::string service;
        std::string contact;
        std::string token;
        std::string linkWords;
        std::string url;
    };

    void initialiseNotice(const Vendor& vendor);
};

}  // namespace client::ui::dialogs::error
