#include "main/benefit/BenefitDialogMediator.h"

#include "main/app/events/AppEvent.h"
#include "main/app/events/AppLoadMachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/TabPageQuestsEvent.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestDisableOnMachineEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/events/QuestUpdateCooldownEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/helpers/QuestStickerHelper.h"

namespace client::benefit {

using app::events::AppEvent;
using app::events::AppLoadMachineEvent;
using quests::enums::QuestTypesEnum;
using quests::events::QuestDialogEvent;
using quests::events::QuestEvent;
using quests::events::QuestUpdateCooldownEvent;

void BenefitDialogMediator::initialize() {
    _view.signalOpen.add(
        this, [this](const Quest& card) { _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPEN, card)); });
    _view.signalTileClicked.add(this, &BenefitDialogMediator::tileClickedH);
    _view.signalPostOpen.add(this, [this] {
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPENED));
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::START_TRACKING_EXPIRY));
    });
    _eventBus.add(QuestEvent::IS_UPDATED, this, [this] { update(); });
    _eventBus.add(quests::events::QuestViewEvent::QUEST_VIEW_DIALOG_CLOSED, this, [this] { update(); });
    _eventBus.add(QuestUpdateCooldownEvent::UPDATE, this,
                  [this](const QuestUpdateCooldownEvent& event) { _view.updateCoolDownLabels(event.expireTimes); });
    const auto closeH = [this] { _view.close(); };
    _eventBus.add(BenefitDialogEvent::CLOSE, this, closeH);
    _eventBus.add(AppEvent::ATTEMPT_BACK_TO_LOBBY, this, closeH);
    _eventBus.add(AppLoadMachineEvent::LOAD_MACHINE, this, closeH);
    update();
}

void BenefitDialogMediator::destroy() {
    _eventBus.dispatchEvent(QuestEvent(QuestEvent::STOP_TRACKING_EXPIRY));
    _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::CLOSED));
}

void BenefitDialogMediator::update() {
    Quests shown;
    std::ranges::copy_if(_cards.quests, std::back_inserter(shown), [this](const Quest& card) {
        const auto machine = _machines.getThemeDataById(card->machineId);
        return card->type == QuestTypesEnum::ANY_GAME.type || (machine && machine->isVisibleInLobby());
    });
    _view.update(std::move(shown), [this](const QuestVO& card) {
        return QuestScrollItem::State{
            .machine =
                card.type == QuestTypesEnum::ANY_GAME.type ? nullptr : _machines.getThemeDataById(card.machineId),
            .canBeFilled = card.id != -1 && QuestStickerHelper::allStickersCanBeApplied(card, _shop.availableStickers),
            .missingAchievements =
                QuestStickerHelper::getAchievementStickersNotAchieved(card, _shop.availableStickers)};
    });
}

void BenefitDialogMediator::tileClickedH(const Quest& card) {
    const auto machine = _machines.getThemeDataById(card->machineId);
    if (card->type == QuestTypesEnum::ANY_GAME.type) {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::LOBBY_TILE_CLICKED));
    } else {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::MACHINE_TILE_CLICKED, card->machineId,
                                                   machine && machine->isUnlocked()));
    }
}

}  // namespace client::benefit
