/*
 * Opens the inbox unless one is open already, as the grouped dialog when the collect limit is
 * above zero and as the single list otherwise. Once the dialog has closed, the inbox is told to
 * send its next batch.
 */
#include "main/ui/dialogs/requests/RequestsDialogs.h"

#include "main/Core.h"
#include "main/fb/RequestInManager.h"
#include "main/ui/dialogs/requests/RequestsDialog.h"
#include "main/ui/dialogs/requests/RequestsGroupDialog.h"

namespace client::Dialog {

void openRequests() {
    using namespace ui::dialogs::requests;
    // Weak, so that it doesn't keep a closed dialog alive; one still held elsewhere is caught by
    // isClosed.
    static std::weak_ptr<DisplayDialog> last;
    if (const auto open = last.lock(); open && !open->isClosed()) return;
    RequestInManager* const inbox = Core::requestInManager;
    const Opened<DisplayDialog> dialog = inbox->giftInboxMaxCollect() > 0
                                             ? Opened<DisplayDialog>(create<RequestsGroupDialog>())
                                             : create<RequestsDialog>();
    last = queue(Turn::PRIORITY, dialog);
    dialog->signalPostClose.add(inbox, [inbox] {
        Log::debug(inbox, "RequestInManager sendNextBatch");
        inbox->sendNextBatch();
    });
}

}  // namespace client::Dialog
