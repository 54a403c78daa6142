/*
 * Supplies the gallery rows for reward, video and cross-promotion dialogs, with sample data built
 * on the spot. The helpers build what a dialog expects and pass it to Dialog::open, and
 * advertRows() ties each helper to a name and its arguments. None of these rows asks for a machine
 * to be open.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/ads/CrossPromoConfirmDialog.h"
#include "main/ads/CrossPromoInfoDialog.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/offerack/OfferAckDialog.h"
#include "main/common/offerack/VideoCongratulationsDialog.h"
#include "main/offers/AdvertisingSDKVideoProvider.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"
#include "platform/drawing/Bitmap.h"

namespace debug::gallery {

namespace {

using client::ads::CrossPromoInfoDialog;
using client::common::offerack::OfferAckVO;

OfferAck sampleReward(int type, const char* description, int coins) {
    return std::make_shared<OfferAckVO>(
        Value::object({{"date", "0 sec ago"}, {"type_id", type}, {"desc", description}, {"val", coins}}), true);
}

void openSampleRewards(int count) {
    // Two different rewards come first, and the rest repeat the pointer to the first. A count of 7
    // gives these two and five repeats; a count below 2 would still give two.
    OfferAcks rewards{sampleReward(156, "Congratulations on updating!", 34), sampleReward(190, "Wall Post Coins", 100)};
    while (static_cast<int>(rewards.size()) < count) rewards.push_back(rewards.front());
    Dialog::open<client::common::offerack::OfferAckDialog>(Dialog::Turn::PRIORITY, rewards);
}

void openInfo(CrossPromoInfoDialog::Source source) {
    const Value content = Value::object({{"targetAppName", "The Other Salon"}, {"newUserCoinsTxt", "10,000 coins"}});
    // front() needs at least one playable machine in the model, whichever source is shown.
    Dialog::open<CrossPromoInfoDialog>(Dialog::Turn::PRIORITY,
                                       Core::injector->getInstance<MachinesModel>().playableMachineThemeDatas().front(),
                                       content, source);
}

void openConfirmation() {
    client::ads::CrossPromoAdVO advert(Value::object());
    // Drawn here, so that the sample needs no picture from elsewhere.
    advert.icon = std::make_shared<platform::drawing::Bitmap>(128, 128);
    advert.icon->fillRect(advert.icon->rectangle(), 0xFFA860EE);
    advert.appText = "This stands in for an advert.";
    advert.coinsText = "There is nothing to install.";
    Dialog::open<client::ads::CrossPromoConfirmDialog>(Dialog::Turn::PRIORITY, advert);
}

}  // namespace

// GalleryRow::open is a plain function pointer, so the lambdas may capture nothing. That is why
// the counts and sources are written into each row.
GalleryRows advertRows() {
    return {
        {"OfferAckDialog", [] { openSampleRewards(2); }},
        {"OfferAckDialog Long", [] { openSampleRewards(7); }},
        {"VideoCongratulationsDialog",
         [] {
             Dialog::open<client::common::offerack::VideoCongratulationsDialog>(
                 Dialog::Turn::PRIORITY,
                 sampleReward(client::offers::AdvertisingSDKVideoProvider::POINTS_TYPE_ID, "Video reward", 5000));
         }},
        {"WatchVideoForCoinsFreeCoinsCollectDialog",
         [] { Dialog::open<client::offers::WatchVideoForCoinsFreeCoinsCollectDialog>(Dialog::Turn::LAST); }},
        {"CrossPromoInfoDialog", [] { openInfo(CrossPromoInfoDialog::SOURCE_MACHINE); }},
        {"CrossPromoInfoDialog Lobby", [] { openInfo(CrossPromoInfoDialog::SOURCE_LOBBY); }},
        {"CrossPromoConfirmDialog", openConfirmation},
    };
}

}  // namespace debug::gallery
