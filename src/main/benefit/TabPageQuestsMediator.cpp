/*
 * Ties the goal page to the models and the event bus. A changed set of cards rebuilds the list, a
 * closed card dialog just refreshes the rows, and clicks on the page go out as events. stateOf()
 * is where the models are turned into what a row shows, and the page calls it back for each row.
 * The page must have been initialised before initialize() runs, since that fills the list at once.
 */
#include "main/benefit/TabPageQuestsMediator.h"

#include "main/benefit/TabPageQuestsEvent.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestDisableOnMachineEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/events/QuestUpdateCooldownEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/helpers/QuestStickerHelper.h"

namespace client::benefit {

using quests::enums::QuestTypesEnum;
using quests::events::QuestDialogEvent;
using quests::events::QuestEvent;
using quests::events::QuestUpdateCooldownEvent;
using quests::events::QuestViewEvent;
using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;

void TabPageQuestsMediator::initialize() {
    const TabPageQuests::States states = [this](const QuestVO& card) { return stateOf(card); };
    const auto update = [this, states] {
        _view.update(_cards.quests, states);
        // Has to follow the view's update(), which takes the hand away and switches scrolling on
        // again. While the tutorial runs, each rebuild therefore points anew.
        if (_tutorial.stagesActive()) _view.pointAtTutorialCard(_tutorial.currentStage() == Stages::INTRODUCINGCARD);
    };
    _view.signalOpen.add(this, &TabPageQuestsMediator::openH);
    _view.signalTileClicked.add(this, &TabPageQuestsMediator::tileClickedH);
    _eventBus.add(QuestEvent::IS_UPDATED, this, update);
    _eventBus.add(QuestViewEvent::VIEW, this, [this](const QuestViewEvent& event) { _view.questViewed(event.id); });
    // The cards are still the same, but the stickers at hand may not be, so new states are enough
    // and the list isn't rebuilt.
    _eventBus.add(QuestViewEvent::QUEST_VIEW_DIALOG_CLOSED, this,
                  [this, states] { _view.updateStickersAppliedStatus(states); });
    _eventBus.add(QuestUpdateCooldownEvent::UPDATE, this,
                  [this](const QuestUpdateCooldownEvent& event) { _view.updateCoolDownLabels(event.expireTimes); });
    update();
}

QuestScrollItem::State TabPageQuestsMediator::stateOf(const QuestVO& card) {
    QuestScrollItem::State state{
        .canBeFilled = QuestStickerHelper::allStickersCanBeApplied(card, _shop.availableStickers),
        .missingAchievements = QuestStickerHelper::getAchievementStickersNotAchieved(card, _shop.availableStickers)};
    // Neither belongs to one machine: the row draws its own picture for them, so the tile stays
    // null without being reported below.
    if (card.id == -1 || card.type == QuestTypesEnum::ANY_GAME.type) return state;
    const auto machine = _machines.getThemeDataById(card.machineId);
    const std::string tile = "machine." + (machine ? machine->getIdName() : "") + ".LobbyTile";
    state.tile = IThemeHelper::globalGuiTextureGroup().getTextureId(tile, false);
    // A machine that the model doesn't know counts as locked.
    state.isLocked = !machine || !machine->isUnlocked();
    // Sent whenever a state is worked out, so a machine without a texture is reported again with
    // each rebuild or refresh, in the midst of the page's loop over its rows.
    if (!state.tile) _eventBus.dispatchEvent(quests::events::QuestDisableOnMachineEvent(card.machineId));
    return state;
}

void TabPageQuestsMediator::openH(const Quest& card) {
    // While the tutorial runs, the buttons of the other cards do nothing.
    if (_tutorial.stagesActive() && card->type != QuestTypesEnum::TUTORIAL.type) return;
    Log::debug(this, "Quest item opened: ", card->name);
    _eventBus.dispatchEvent(QuestDialogEvent(QuestDialogEvent::OPEN, card));
}

void TabPageQuestsMediator::tileClickedH(const Quest& card) {
    const auto machine = _machines.getThemeDataById(card->machineId);
    if (card->type == QuestTypesEnum::ANY_GAME.type) {
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::LOBBY_TILE_CLICKED));
    } else {
        // The lock travels with the event, and a machine that isn't found is reported as not
        // unlocked.
        _eventBus.dispatchEvent(TabPageQuestsEvent(TabPageQuestsEvent::MACHINE_TILE_CLICKED, card->machineId,
                                                   machine && machine->isUnlocked()));
    }
}

}  // namespace client::benefit
