/*
 * Builds the gallery rows for news, notifications, rating and settings. Most actions only call an
 * opener of Dialog. Two of them look at the app's state first: the rating row sets the flow type
 * in a model, and the external news row chooses between two addresses.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/appnews/AppNewsDialogs.h"
#include "main/externalnews/ExternalNewsDialog.h"
#include "main/externalnews/ExternalNewsModel.h"
#include "main/notifications/OptInToNotificationsDialog.h"
#include "main/rateapp/RateAppDialogs.h"
#include "main/rateapp/RateAppModel.h"
#include "main/settings/SettingsDialogs.h"

namespace debug::gallery {

namespace {

void openRateApp() {
    using namespace client::rateapp;
    // Set before the dialog opens, so that the forced flow is already in the model by then.
    // Nothing here puts the earlier value back.
    Core::injector->getInstance<RateAppMetricsModel>().flowType = RateAppMetricsModel::FORCE_SHOW;
    // The flag is turned round: a player who has played a previous version gives false, and one
    // who has not gives true.
    Dialog::openRateAppDialog(1000, !Core::injector->getInstance<RateAppModel>().hasPlayedPreviousVersion);
}

// The server's page, or another where it has none.
void openExternalNews() {
    // Read when the row runs, so an address that reaches the model after the gallery was built
    // still counts. While it is empty, the boot variable faqURL takes its place.
    const std::string& page = Core::injector->getInstance<client::externalnews::ExternalNewsModel>().externalURL;
    Dialog::open<client::externalnews::ExternalNewsDialog>(Dialog::Turn::PRIORITY,
                                                           page.empty() ? Core::bootVars["faqURL"].text() : page);
}

}  // namespace

GalleryRows settingsRows() {
    return {
        {"AppNewsDialog", [] { Dialog::openAppNewsDialog(); }},
        {"ExternalNewsDialog", openExternalNews},
        {"OptInToNotificationsDialog",
         [] { Dialog::open<client::notifications::OptInToNotificationsDialog>(Dialog::Turn::LAST); }},
        {"RateAppDialog", openRateApp},
        {"RateAppDirectFlowDialog", [] { Dialog::openRateAppDirectFlowDialog(); }},
        {"RateAppNegativeFeedbackDialog", [] { Dialog::openRateNegativeFeedbackDialog(); }},
        {"RateAppStoreOpeningDialog", [] { Dialog::openRateAppStoreOpeningDialog(); }},
        {"SettingsDeleteAccountPromptDialog", [] { Dialog::openSettingsDeleteAccountPromptDialog(); }},
        {"SettingsDialog", [] { Dialog::openSettingsDialog(false); }},
    };
}

}  // namespace debug::gallery
