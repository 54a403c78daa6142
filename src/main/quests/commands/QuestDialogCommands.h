/*
 * Three commands that open the dialogs for a card, for its replacement and for its completion.
 * Each takes what it needs from the event in its constructor, and execute() uses only that, so no
 * reference to the event is kept.
 */
#pragma once
#include "main/Dialog.h"
#include "main/quests/events/AnnounceQuestCompeteEvent.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestReplaceEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/AnnounceQuestCompleteDialog.h"
#include "main/quests/views/QuestDialog.h"
#include "main/quests/views/QuestReplaceConfirmDialog.h"

namespace client::quests::commands {

// These open a dialog over the one that asked for it.

class QuestDialogOpenCommand : public Command {
public:
    // An event may come without a card; the id is then -1, and execute() still asks the model
    // before it opens anything.
    QuestDialogOpenCommand(const events::QuestDialogEvent& event, const models::QuestsModel& model)
        : _id(event.questVO ? event.questVO->id : -1), _model(model) {}

    void execute() override {
        // The id is looked up at this moment: if the model has no such card, no dialog opens.
        if (_model.getQuestByID(_id)) Dialog::open<views::QuestDialog>(Dialog::Turn::PRIORITY, _id);
    }

private:
    const int _id;
    const models::QuestsModel& _model;
};

// Keeps the card, not its id, and so opens the dialog without asking the model whether the card is
// still there.
class QuestReplaceConfirmOpenDialogCommand : public Command {
public:
    explicit QuestReplaceConfirmOpenDialogCommand(const events::QuestReplaceEvent& event) : _card(event.questVO) {}

    void execute() override { Dialog::open<views::QuestReplaceConfirmDialog>(Dialog::Turn::PRIORITY, _card); }

private:
    const Quest _card;
};

class AnnounceQuestCompleteDialogOpenCommand : public Command {
public:
    explicit AnnounceQuestCompleteDialogOpenCommand(const events::AnnounceQuestCompeteEvent& event)
        : _loot(event.lootVO) {}

    void execute() override { Dialog::open<views::AnnounceQuestCompleteDialog>(Dialog::Turn::PRIORITY, _loot); }

private:
    const RewardLootVO _loot;
};

}  // namespace client::quests::commands
