/*
 * Connects the events toggle on the achievement chest panel with the chest settings. A click is
 * only sent on as a request; the settings are not written here. When they report a change, show()
 * reads them again and sets the toggle, so that the panel follows the settings and not the click.
 */
#pragma once
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/models/ChestSettingsModel.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/stickers/views/AchievementStickerChestPanelUI.h"

namespace client::stickers::mediators {

// Passes on whether the player wants to be interrupted. The tutorial needs no such choice.
class AchievementStickerChestPanelUIMediator : public Mediator {
public:
    AchievementStickerChestPanelUIMediator(views::AchievementStickerChestPanelUI& view,
                                           const chests::models::ChestSettingsModel& settings,
                                           const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _settings(settings), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override {
        using chests::events::ChestSettingsEvent;
        using cheststutorial::events::ChestStagedTutorialEvent;
        // UPDATE_EVENTS_TOGGLE asks for the change, and EVENTS_TOGGLE_UPDATED below reports that
        // it was made.
        _view.signalEventToggleClicked.add(this, [this](bool isOn) {
            _eventBus.dispatchEvent(ChestSettingsEvent(ChestSettingsEvent::UPDATE_EVENTS_TOGGLE, isOn));
        });
        _eventBus.add(ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, this, [this] { show(); });
        _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] { show(); });
        // Brings the panel in line with the settings and the tutorial as they are now, before any
        // event has come.
        show();
    }

private:
    void show() {
        _view.showToggle(_settings.eventsEnabled);
        // Hides the whole panel and not just the toggle, until TUTORIAL_COMPLETED leads here
        // again.
        _view.setVisible(!_tutorial.stagesActive());
    }

    views::AchievementStickerChestPanelUI& _view;
    const chests::models::ChestSettingsModel& _settings;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::stickers::mediators
