#include "main/externalnews/ExternalNewsCommands.h"

#include "main/externalnews/ExternalNewsDialog.h"
#include "main/externalnews/ExternalNewsDialogs.h"
#include "main/externalnews/ExternalNewsEvent.h"

namespace client::externalnews {

void ExternalNewsShowOnStartupCommand::execute() {
    if (!_model.enabled) return;
    const auto page = Dialog::openExternalNewsDialog();
    if (!_model.holdsStart()) return;
    page->signalPostClose.add(page.get(), [&model = _model, &eventBus = _eventBus] {
        model.enabled = false;
        eventBus.dispatchEvent(ExternalNewsEvent(ExternalNewsEvent::EXTERNAL_NEWS_DIALOG_CLOSED));
    });
}

}  // namespace client::externalnews
