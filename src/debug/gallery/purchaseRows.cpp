/*
 * Builds the gallery rows for purchase results, pending payments and the multi XP dialogs. Most
 * actions open a dialog directly with a sample value. The row for completed outstanding payments
 * instead feeds made-up late replies to the payout objects and leaves it to them to react.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/common/purchasing/PurchaseCelebrationDialog.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/common/purchasing/managers/AmountPayout.h"
#include "main/common/time/TimeManager.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"

namespace debug::gallery {

namespace {

using client::common::purchasing::managers::AmountPayout;

// The reply is an object whose only key is the payout's own type, with 1500 as its value, so one
// helper serves coins, gems and keys. The time handed over lies the given number of minutes before
// the present server time.
void openDelayed(AmountPayout& payout, double minutes) {
    const Value reply = Value::object({{payout.getType(), 1500}});
    payout.handleDelayedPayout(reply, Core::timeManager->serverTimeMs() - minutes * 1min);
}

}  // namespace

GalleryRows purchaseRows() {
    return {
        {"PurchaseCelebrationDialog",
         [] {
             Dialog::open<client::common::purchasing::PurchaseCelebrationDialog>(Dialog::Turn::LAST, true, true, 200);
         }},
        {"KeyPurchaseSuccessDialog", [] { Dialog::openKeyPurchaseSuccessDialog(10); }},
        {"MultiXpBuyDialog", [] { Dialog::openMultiXpBuyDialog(); }},
        {"MultiXpOfferDialog", [] { Dialog::openMultiXpOfferDialog("123"); }},
        {"MultiXpSuccessDialog", [] { Dialog::openMultiXpSuccessDialog(16); }},
        {"MultiXpWinDialog", [] { Dialog::openMultiXpWinDialog(1234); }},
        {"OutstandingPaymentCompletedDialog",
         [] {
             // The three payouts are dated 3, 1 and 3000 minutes back; the last comes to 50 hours,
             // or just over two days.
             openDelayed(*AmountPayout::ofCoins(), 3);
             openDelayed(*AmountPayout::ofGems(), 1);
             openDelayed(*AmountPayout::ofKeys(), 3000);
         }},
        {"PendingDXPDialog", [] { Dialog::openPendingDXPDialog(236); }},
        {"PurchasePending", [] { Dialog::openAuthorisationPending(); }},
        {"PurchasesDisabled", [] { Dialog::openBuyDisabledDialog(); }},
    };
}

}  // namespace debug::gallery
