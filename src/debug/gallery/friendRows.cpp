/*
 * Builds the gallery rows for inviting friends, asking for prizes, sharing coins and reading
 * requests. The actions capture nothing and hold fixed sample values, apart from the collection
 * tier, which is read from Core when its row runs. Some go through a named opener of Dialog, and
 * the others name the dialog class and the turn themselves.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/data/CollectionData.h"
#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/invite/ReferralInviteDialog.h"
#include "main/ui/dialogs/invite/ShareCoinsDialog.h"
#include "main/ui/dialogs/requests/RequestsDialog.h"
#include "main/ui/dialogs/requests/RequestsGroupDialog.h"

namespace debug::gallery {

GalleryRows friendRows() {
    using namespace client::ui::dialogs::invite;
    namespace requests = client::ui::dialogs::requests;
    // Static, so that the lambdas below can use it without a capture, even where it is bound to a
    // reference.
    static constexpr Dialog::Turn LAST = Dialog::Turn::LAST;
    return {
        {"InviteDialogAppFriends",
         [] {
             // One run of this row opens fifteen dialogs, one for each entry; "22" stands in the
             // list twice and so is opened twice.
             for (const char* type :
                  {"22", "20", "13", "11", "14", "15", "16", "10", "8", "21", "1", "22", "2", "12", ""}) {
                 Dialog::open<InviteDialogAppFriends>(LAST, type);
             }
         }},
        {"AskForPrizesDialog", [] { Dialog::openAskForPrizes(12, 3, Core::collectionData->getTier(1)); }},
        {"AskForPrizesConfirmDialog", [] { Dialog::open<AskForPrizesConfirmDialog>(LAST, 1500, 3); }},
        {"ShareCoinsDialog", [] { Dialog::openShareCoinsDialog(); }},
        {"ReferralInviteDialog", [] { Dialog::open<ReferralInviteDialog>(LAST); }},
        {"RequestsDialog", [] { Dialog::open<requests::RequestsDialog>(LAST); }},
        {"RequestsGroupDialog", [] { Dialog::open<requests::RequestsGroupDialog>(LAST); }},
    };
}

}  // namespace debug::gallery
