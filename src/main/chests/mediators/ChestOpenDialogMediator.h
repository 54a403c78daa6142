/*
 * Passes the contents of an opened box on for booking and settles what is left when the dialog
 * ends. Items go out one by one as the view reports them, and destroy sends the rest. Before the
 * dialog closes, closedH reports a used free box, refreshes the quest notifications and may bring
 * the tray back. If the tutorial stands at GOTPRIZES, the tray stays away and destroy activates
 * that step instead.
 */
#pragma once
#include "main/Core.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/chests/events/ChestLootItemEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/models/FreeChestsModel.h"
#include "main/chests/views/ChestOpenDialog.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::chests::mediators {

// Has each thing booked, also those that the player did not wait for; and then the tray comes back. From his first box
// the tutorial leads him on.
class ChestOpenDialogMediator : public Mediator {
public:
    ChestOpenDialogMediator(views::ChestOpenDialog& view, const FreeChestsModel& freeBox,
                            const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _freeBox(freeBox), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override {
        _view.collectItemSignal.add(this, &ChestOpenDialogMediator::collectH);
        _view.signalPreClose.add(this, &ChestOpenDialogMediator::closedH);
    }
    void destroy() override {
        using cheststutorial::events::ChestStagedTutorialEvent;
        // Goes over the whole list, since collectH passes over items already marked as collected.
        // With three items and one of them collected, two events go out.
        for (const LootItem& item : _view.lootItemsToShow()) collectH(item);
        if (!leadsOn()) return;
        const auto step = _tutorial.currentStage();
        _eventBus.dispatchEvent(ChestStagedTutorialEvent(step->activateEventType, step));
    }

private:
    bool leadsOn() const {
        return _tutorial.currentStage() == cheststutorial::enums::ChestTutorialStageTypeEnum::GOTPRIZES;
    }
    void collectH(const LootItem& item) {
        if (!item->collected) _eventBus.dispatchEvent(events::ChestLootItemEvent(item));
    }
    void closedH() {
        using quests::events::QuestNotificationEvent;
        // Seconds left until the next free box mean that this one was taken. If it can still be
        // collected, nothing is reported.
        if (_view.boxType() == ChestTypes::FREE && !_freeBox.isCollectable()) {
            _eventBus.dispatchEvent(offers::FreeCoinsCollectedEvent());
        }
        _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE));
        const bool isFromTray = _view.boxType() != ChestTypes::FREE && _view.boxType() != ChestTypes::DAILY;
        const bool isLast = Core::dialogEngine->getDialogCount() <= 1;  // it still counts itself
        // With another dialog waiting, so a count of 2, the tray stays down, as it would lie over
        // that dialog.
        if (isFromTray && isLast && !leadsOn()) _eventBus.dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::SHOW));
    }

    views::ChestOpenDialog& _view;
    const FreeChestsModel& _freeBox;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
