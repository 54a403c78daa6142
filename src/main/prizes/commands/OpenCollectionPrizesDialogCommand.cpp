/*
 * Picks a machine, opens its prize collection, and queues what follows when that dialog closes.
 * The follow-up is an advert event, preceded by a notice about the collections if there is one
 * that this session hasn't shown. Shared state lives in PrizeRewardModel, which holds both the
 * notice's text and the flag that it has been shown.
 */
#include "main/prizes/commands/OpenCollectionPrizesDialogCommand.h"

#include "main/Core.h"
#include "main/ads/ShowAdEvent.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/views/CollectionPrizesDialog.h"
#include "main/prizes/views/CollectionSunsettingDialog.h"
#include "vq/sfx/Sounds.h"

namespace client::prizes::commands {

void OpenCollectionPrizesDialogCommand::execute() {
    if (_dialogs.containsDialog<views::CollectionPrizesDialog>()) return;
    auto machine = _event.themeData ? _event.themeData : _machines.currentPlayableThemeData();
    if (!machine) machine = _machines.getFirstPlayableMachine();
    if (!machine) return;
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyButtonClick);
    const auto dialog = Dialog::openCollectionPrizes(machine, _event.priorityDialog);
    // Captures references to the model and the event bus rather than this, because execute()
    // returns long before the dialog closes and nothing here keeps the command alive.
    dialog->signalPostClose.addOnce(dialog.get(), [&model = _model, &eventBus = _eventBus] {
        const auto showAdvert = [&eventBus] { eventBus.dispatchEvent(ads::ShowAdEvent("view_collection")); };
        const bool isNews = !model.prizeSunsetDialogContents.empty() && !model.sunSetDialogShownInSession;
        if (!isNews) return showAdvert();
        model.sunSetDialogShownInSession = true;
        const auto notice =
            Dialog::open<views::CollectionSunsettingDialog>(Dialog::Turn::LAST, model.prizeSunsetDialogContents);
        // The advert waits for the notice to close, so each path dispatches it once and the two
        // don't compete.
        notice->signalPostClose.addOnce(notice.get(), showAdvert);
    });
}

}  // namespace client::prizes::commands
