/*
 * Decides when each hint is due and what takes it away. Each execute returns early if its
 * conditions fail; otherwise the context keeps the command until the hint ends. A touch completes
 * a shown hint, whereas closing the dialog of a goal or card calls end alone, which does not
 * report it complete.
 */
#include "main/cheststutorial/commands/unstaged/HintCommands.h"

#include "main/benefit/BenefitPages.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/helpers/QuestStickerHelper.h"

namespace client::cheststutorial::commands::unstaged {

using benefit::BenefitDialogEvent;
using quests::enums::QuestTypesEnum;
using quests::events::QuestDialogEvent;
using quests::events::QuestViewEvent;

void ChestTutorialUnstagedTabPageQuestsOpenCommand::execute() {
    if (!isDue() || _page != BenefitPages::GOALS) return;
    _context.detain(*this);
    _eventBus.add(BenefitDialogEvent::CLOSED, this, [this] { end(); });
    show();
    completeAtTouch();
}

void CardHintCommand::execute() {
    if (!isDue()) return;
    _context.detain(*this);
    _eventBus.add(QuestDialogEvent::CLOSED, this, [this] { end(); });
    _eventBus.add(QuestViewEvent::VIEW, this,
                  [this](const QuestViewEvent& event) { look(_cards.getQuestByID(event.id)); });
    // The listeners are in place before the first look. If the opened card does not fit, they
    // stay, and the next card viewed is tried.
    look(_opened);
}

void CardHintCommand::look(const Quest& card) {
    // The card is tested before it is dereferenced, and isDue is asked again because stages or
    // hint may have changed since execute.
    if (_isShown || !card || !isDue() || !isAbout(*card)) return;
    _isShown = true;
    show();
    completeAtTouch();
}

bool ChestTutorialUnstagedQuestDialogOpenCommand::isAbout(const QuestVO& card) const {
    // There may be no data for the card's machine, so the result is tested below before isUnlocked
    // is called.
    const auto machine = _machines.getThemeDataById(card.machineId);
    return card.type != QuestTypesEnum::ANY_GAME.type && card.machineId != _machines.getCurrentMachineId() && machine &&
           machine->isUnlocked() &&
           !QuestStickerHelper::getAchievementStickersNotAchieved(card, _shop.availableStickers).empty();
}

bool ChestTutorialUnstagedAnyGameQuestDialogOpenCommand::isAbout(const QuestVO& card) const {
    return card.type == QuestTypesEnum::ANY_GAME.type;
}

void ChestTutorialUnstagedLobbyButtonOpenCommand::execute() {
    if (!isDue() || _keys <= 0) return;
    _context.detain(*this);
    _adverts.isWayHomeShown = true;
    show();
    completeAtTouch();
}

void ChestTutorialUnstagedLobbyButtonOpenCommand::end() {
    // The flag is taken back before the release, after which the command may be gone.
    _adverts.isWayHomeShown = false;
    HintCommand::end();
}

}  // namespace client::cheststutorial::commands::unstaged
