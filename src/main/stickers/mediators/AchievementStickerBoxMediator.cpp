/*
 * Feeds the achievement box from the model and decides when it may be seen. Events about the
 * model, free spins, settings and the tutorial lead to showIfDue(), which reads the present state
 * afresh, so the order in which they come does not matter. In the machine's HUD the box keeps its
 * stickers and is hidden or shown; in the tray it is given the stickers or an empty list. Spins do
 * not hide it, they only block touches.
 */
#include "main/stickers/mediators/AchievementStickerBoxMediator.h"

#include "machine/component/freespins/followFreeSpins.h"
#include "machine/events/MachineEvent.h"
#include "main/app/events/AppEvent.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::stickers::mediators {

using quests::events::QuestDialogEvent;
using Context = views::AchievementStickerBox::Context;

void AchievementStickerBoxMediator::initialize() {
    const auto show = [this] { showIfDue(); };
    _view.signalTouched.add(this, &AchievementStickerBoxMediator::touchedH);
    _eventBus.add(events::AStickerEvent::MODEL_UPDATED, this, [this] { refresh(); });
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { _isSpinning = true; });
    _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] {
        _isSpinning = false;
        _view.spinFinished();
    });
    followFreeSpins(_eventBus, this, &AchievementStickerBoxMediator::setFreeSpins);
    _eventBus.add(chests::events::ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, this, show);
    _eventBus.add(cheststutorial::events::ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, show);
    if (_view.context == Context::TRAY) {
        _eventBus.add(chests::events::ChestsPanelEvent::SHOW, this, show);
        // The tray outlives the machine, with which spins and free spins end: for the lobby, or for another machine.
        const auto endPlay = [this] { _isFree = _isSpinning = false; };
        _eventBus.add(app::events::AppEvent::APP_BACK_TO_LOBBY, this, endPlay);
        _eventBus.add(MachineEvent::CLEARED, this, endPlay);
    }
    // The model may have been filled before this box existed, so it does not wait for the next
    // event.
    refresh();
}

// What a sticker tells of its achievement names the machine, or none if any will do.
void AchievementStickerBoxMediator::refresh() {
    static constexpr std::string_view MACHINE = "{machine name}";
    const auto& machine = _machines.currentScreenThemeData();
    for (const Sticker& sticker : _model.stickerVos) {
        const Quest card = _cards.getQuestByID(sticker->questId);
        if (card && card->type == quests::enums::QuestTypesEnum::ANY_GAME.type) {
            // Done before the replacement below, which then works on the text that is really
            // shown.
            sticker->infoMessage = sticker->infoMessageAGC;
        }
        if (machine) {
            // The text changes in the sticker itself, which other boxes share. Once the name is
            // in, a further pass finds nothing to replace, until an update of the model builds new
            // stickers.
            sticker->infoMessage = base::text::replaceAll(sticker->infoMessage, MACHINE, machine->getMachineName());
        }
    }
    // The tray gets its stickers in showIfDue() instead, which may have to withhold them.
    if (_view.context == Context::MACHINE_HUD) _view.update(_model.stickerVos);
    showIfDue();
}

void AchievementStickerBoxMediator::setFreeSpins(bool areRunning) {
    _isFree = areRunning;
    showIfDue();
}

void AchievementStickerBoxMediator::showIfDue() {
    const bool mayShow = !_isFree && !_tutorial.stagesActive() && !_users.currentPlayer()->hasLegacyPrizes();
    // Only the HUD heeds the player's setting for events; the tray shows its stickers regardless.
    if (_view.context == Context::MACHINE_HUD) return _view.setVisible(mayShow && _settings.eventsEnabled);
    // The condition covers both parts: without a current machine the tray is emptied even if
    // nothing else forbids the stickers.
    _view.update(mayShow && _machines.currentMachine() ? _model.stickerVos : Stickers());
}

void AchievementStickerBoxMediator::touchedH(const Sticker& sticker) {
    if (_isSpinning || !sticker->achievementComplete) return;
    // The card may have gone since the sticker was earned, and then a touch does nothing.
    if (const Quest card = _cards.getQuestByID(sticker->questId)) {
        _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPEN, card));
    }
}

}  // namespace client::stickers::mediators
