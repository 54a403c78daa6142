/*
 * Supplies one vendor's texts to the base class's initialiseNotice, which builds the whole dialog.
 * The support address serves twice: as it stands for the words of the link, and behind "mailto:"
 * for its target, so what the player reads and where the mail goes come from one setting.
 */
#pragma once
#include "main/app/settings/ProductSettings.h"
#include "main/ui/dialogs/error/OfferWallReportDialog.h"

namespace client::ui::dialogs::error {

// Leads to an e-mail to the vendor's support.
class NativeXReportDialog : public OfferWallReportDialog {
public:
    void initialise() override {
        const std::string& address = app::settings::ProductSettings::nativeXSupportAddress;
        initialiseNotice({
            .introduction = "Offers are provided by NativeX, a separate company that provides offers for many apps.",
            .service = "NativeX has its own customer services for issues related to offers.",
            .contact = "Please contact NativeX at {email_link}",
            .token = "{email_link}",
            .linkWords = address,
            .url = "mailto:" + address,
        });
    }
};

}  // namespace client::ui::dialogs::error
