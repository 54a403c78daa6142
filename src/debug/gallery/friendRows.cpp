#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/data/CollectionData.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/invite/AskForPrizesConfirmDialog.h"
#include "main/ui/dialogs/invite/AskForPrizesDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/dialogs/invite/ReferralInviteDialog.h"
#include "main/ui/dialogs/invite/ShareCoinsDialog.h"

namespace debug::gallery {

GalleryRows friendRows() {
    using namespace client::ui::dialogs::invite;
    static constexpr Dialog::Turn LAST = Dialog::Turn::LAST;
    return {
        {"InviteDialogAppFriends", [] { Dialog::open<InviteDialogAppFriends>(LAST, RequestType::BONUS_GAME_COINS); }},
        {"AskForPrizesDialog", [] { Dialog::openAskForPrizes(12, 3, Core::collectionData->getTier(1)); }},
        {"AskForPrizesConfirmDialog", [] { Dialog::open<AskForPrizesConfirmDialog>(LAST, 1500, 3); }},
        {"ShareCoinsDialog", [] { Dialog::openShareCoinsDialog(); }},
        {"ReferralInviteDialog", [] { Dialog::open<ReferralInviteDialog>(LAST); }},
    };
}

}  // namespace debug::gallery
