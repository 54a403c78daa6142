/*
 * Opens the dialog of an offer, at once if its pack is there, or else after a loading dialog that
 * stays up until the pack arrives. Only the second way keeps the command: it listens for the
 * outcome of the loading and for removed offers, and lets go when the dialog is destroyed or the
 * attempt ends. Either way, closing the dialog asks for the pack to be unloaded.
 */
#include "main/playersegmentationoffers/commands/ShowPlayerSegmentationOfferDialogCommand.h"

#include "main/Dialog.h"
#include "main/common/time/TimeManager.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

using events::PlayerSegmentationOfferEvent;
using genericassets::events::GenericAssetsEvent;
using genericassets::views::GenericDialog;

void ShowPlayerSegmentationOfferDialogCommand::execute() {
    if (!isForSale()) {
        Log::debug(this, "no longer for sale: " + _offer->debug());
        return _event.preventDefault();
    }
    if (_offer->genericAssetsModelVO && _offer->genericAssetsModelVO->isLoaded()) {
        open();
    } else {
        load();
    }
}

bool ShowPlayerSegmentationOfferDialogCommand::isForSale() const {
    if (_offer->hasExpired(_time.serverTimeSec())) return false;
    const auto& skus = _offer->getSKUIDS();
    const auto isSold = [this](const std::string& sku) { return _store.getStockUnit(sku) != nullptr; };
    // An offer without a list of goods counts as for sale, one with an empty list doesn't; of
    // several goods, one that the store knows is enough.
    return !skus || std::ranges::any_of(*skus, isSold);
}

void ShowPlayerSegmentationOfferDialogCommand::load() {
    _context.detain(*this);
    const std::string now = std::to_string(platform::Clock::now().count());
    _wait = Dialog::openLoading("show player seg time :" + now + " assetSourceID: " + _offer->assetSourceID);
    _eventBus.add(PlayerSegmentationOfferEvent::REMOVED, this, &ShowPlayerSegmentationOfferDialogCommand::end);
    _eventBus.add(PlayerSegmentationOfferEvent::ASSETS_LOADED, this, [this](const PlayerSegmentationOfferEvent& event) {
        if (event.vo == _offer) loadedH();
    });
    _eventBus.add(GenericAssetsEvent::ASSETS_LOAD_FAILED, this, [this](const GenericAssetsEvent& event) {
        if (event.assetID == _offer->assetSourceID) end();
    });
    // Sent last, so that an answer during the dispatch itself finds the listeners and the loading
    // dialog in place.
    _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::LOAD_ASSETS, _offer->assetSourceID));
}

void ShowPlayerSegmentationOfferDialogCommand::loadedH() {
    // While the dialog exists, a repeated ASSETS_LOADED must not open a second one.
    if (!_dialog.expired()) return;
    if (const auto wait = _wait.lock()) wait->close();
    const auto dialog = open();
    dialog->signalDestroyed.add(this, [this] { _context.release(*this); });
    _dialog = dialog;
}

// Also when any other offer goes: after a purchase none may still be there as it was.
void ShowPlayerSegmentationOfferDialogCommand::end() {
    // Keeps the members usable after the release below.
    const Hold hold(*this);
    _context.release(*this);
    if (const auto wait = _wait.lock()) wait->close();
    if (const auto dialog = _dialog.lock()) dialog->closeAndCancelPending();
}

std::shared_ptr<GenericDialog> ShowPlayerSegmentationOfferDialogCommand::open() const {
    const auto dialog = Dialog::open<GenericDialog>(
        Dialog::priorityIf(_isQueued), _factory.produceViewModel(_offer, *_offer->genericAssetsModelVO), _factory);
    // Captures the offer and the bus instead of this, because on the direct way the command isn't
    // detained and may be gone when the dialog closes.
    const auto closedH = [offer = _offer, &eventBus = _eventBus] {
        offer->decrementPackagesRemaining();
        eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::UNLOAD_ASSETS, offer->assetSourceID));
    };
    dialog->signalPostClose.add(dialog.get(), closedH, {.top = true});  // the dialog engine then ends it
    return dialog;
}

}  // namespace client::playersegmentationoffers::commands
