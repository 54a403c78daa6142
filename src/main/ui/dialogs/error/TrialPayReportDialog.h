/*
 * Fills in one vendor's texts for the notice that the base class builds. The link's words are
 * translated here, while the token keeps its English spelling, since it has to match the contact
 * text. The target is a configured base with a fixed path behind it: a base of "x" gives
 * "x/social-support/social/".
 */
#pragma once
#include "main/app/settings/ProductSettings.h"
#include "main/ui/dialogs/error/OfferWallReportDialog.h"

namespace client::ui::dialogs::error {

// Leads to the vendor's support page.
class TrialPayReportDialog : public OfferWallReportDialog {
public:
    void initialise() override {
        initialiseNotice({
            .introduction = "Offers are provided by Trialpay, a separate company that provides offers for many apps.",
            .service = "Trialpay has its own customer services for issues related to offers.",
            .contact = "Please contact Trialpay via {their support website}.",
            .token = "{their support website}",
            .linkWords = local("their support website"),
            .url = app::settings::ProductSettings::trialPaySupportPath + "/social-support/social/",
        });
    }
};

}  // namespace client::ui::dialogs::error
