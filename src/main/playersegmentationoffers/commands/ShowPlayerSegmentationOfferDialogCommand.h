/*
 * Checks that an offer can be sold and shows it as a dialog, loading its pack if that is missing.
 * The choice between open and load is made in execute; load leads on to loadedH, which calls open,
 * while end gives up and closes what the command has put up. Both dialogs are only watched, not
 * owned.
 */
#pragma once
#include "main/common/purchasing/StoreModel.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferDialogEvent.h"

namespace client::ui::dialogs::loading {
// Enough for the weak_ptr below, so the full header isn't needed here.
class LoadingDialog;
}

namespace client::playersegmentationoffers::commands {

// Opens an offer as a dialog. A pack that it has to load first it loads behind a spinner, and unloads with the dialog.
class ShowPlayerSegmentationOfferDialogCommand : public Command {
public:
    ShowPlayerSegmentationOfferDialogCommand(const events::PlayerSegmentationOfferDialogEvent& event,
                                             const common::purchasing::StoreModel& store, const TimeManager& time,
                                             const genericassets::views::GenericLayoutProviderFactory& factory,
                                             EventDispatcher& eventBus, Context& context)
        : _event(event),
          _offer(event.vo),
          _isQueued(event.queued),
          _store(store),
          _time(time),
          _factory(factory),
          _eventBus(eventBus),
          _context(context) {}

    void execute() override;

private:
    bool isForSale() const;
    void load();
    void loadedH();
    void end();
    // Needs the offer's pack to be set, since it reads through genericAssetsModelVO.
    std::shared_ptr<genericassets::views::GenericDialog> open() const;

    const events::PlayerSegmentationOfferDialogEvent& _event;  // while it executes
    const models::Offer _offer;
    const bool _isQueued;
    const common::purchasing::StoreModel& _store;
    const TimeManager& _time;
    const genericassets::views::GenericLayoutProviderFactory& _factory;
    EventDispatcher& _eventBus;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _wait;
    // Expired before the dialog is opened as well as after it has gone, which is what loadedH
    // tests.
    std::weak_ptr<genericassets::views::GenericDialog> _dialog;
};

}  // namespace client::playersegmentationoffers::commands
