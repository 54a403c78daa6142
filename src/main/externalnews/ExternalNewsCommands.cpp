/*
 * Opens the server's page at the start and, where the start waits for it, reports once that it has
 * gone.
 */
#include "main/externalnews/ExternalNewsCommands.h"

#include "main/externalnews/ExternalNewsDialog.h"
#include "main/externalnews/ExternalNewsDialogs.h"
#include "main/externalnews/ExternalNewsEvent.h"

namespace client::externalnews {

void ExternalNewsShowOnStartupCommand::execute() {
    if (!_model.enabled) return;
    const auto page = Dialog::openExternalNewsDialog();
    if (!_model.holdsStart()) return;
    // Both signals may come for one page. The exchange lets the first through alone, and clears
    // enabled, so that this page isn't shown again.
    const auto goOn = [&model = _model, &eventBus = _eventBus] {
        if (!std::exchange(model.enabled, false)) return;
        eventBus.dispatchEvent(ExternalNewsEvent(ExternalNewsEvent::EXTERNAL_NEWS_DIALOG_CLOSED));
    };
    page->signalPostClose.add(page.get(), goOn);
    page->signalDestroyed.add(page.get(), goOn);  // one that fails to open never closes
}

}  // namespace client::externalnews
