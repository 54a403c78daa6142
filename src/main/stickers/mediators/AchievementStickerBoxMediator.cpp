#include "main/stickers/mediators/AchievementStickerBoxMediator.h"

#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/stickers/events/AStickerEvent.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::stickers::mediators {

using ::machine::component::freespins::FreeSpinComponentEvent;
using quests::events::QuestDialogEvent;

void AchievementStickerBoxMediator::initialize() {
    _view.signalTouched.add(this, &AchievementStickerBoxMediator::touchedH);
    _eventBus.add(events::AStickerEvent::MODEL_UPDATED, this, [this] { _view.update(_model.stickerVos); });
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { _isSpinning = true; });
    _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] {
        _isSpinning = false;
        _view.spinFinished();
    });
    _eventBus.add(FreeSpinComponentEvent::BEGIN_FREE_SPINS_DIALOG, this, [this] { setFreeSpins(true); });
    _eventBus.add(SpinEvent::PENDING_FREE_SPIN_RESUMED, this, [this] { setFreeSpins(true); });
    _eventBus.add(FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN, this, [this] { setFreeSpins(false); });
    _eventBus.add(chests::events::ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, this, [this] { setFreeSpins(_isFree); });
    _view.update(_model.stickerVos);
    setFreeSpins(false);
}

void AchievementStickerBoxMediator::setFreeSpins(bool areRunning) {
    _isFree = areRunning;
    _view.setVisible(!_isFree && _settings.eventsEnabled);
}

void AchievementStickerBoxMediator::touchedH(const Sticker& sticker) {
    constexpr double TIP_SECONDS = 3;
    static constexpr std::string_view MACHINE = "{machine name}";
    if (_isSpinning) return;
    const Quest card = _cards.getQuestByID(sticker->questId);
    if (sticker->achievementComplete) {
        if (card) _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPEN, card));
        return;
    }
    const bool fitsAnyGame = card && card->type == quests::enums::QuestTypesEnum::ANY_GAME.type;
    std::string message = fitsAnyGame ? sticker->infoMessageAGC : sticker->infoMessage;
    if (const std::size_t token = message.find(MACHINE); token != std::string::npos) {
        message.replace(token, MACHINE.size(), _machines.getCurrentMachineName());
    }
    Gui::touchTip->openTip({Core::screenWidth / 2, Core::screenHeight / 2}, message, TIP_SECONDS);
}

}  // namespace client::stickers::mediators
