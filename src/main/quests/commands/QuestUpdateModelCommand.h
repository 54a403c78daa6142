#pragma once
#include "main/common/time/TimeManager.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/models/QuestsModel.h"

namespace client::quests::commands {

// Reads the cards of a reply. One that says nothing of cards leaves the old ones.
class QuestUpdateModelCommand : public Command {
public:
    QuestUpdateModelCommand(const events::QuestEvent& event, models::QuestsModel& model, const TimeManager& time,
                            EventDispatcher& eventBus)
        : _event(event), _model(model), _time(time), _eventBus(eventBus) {}

    void execute() override;

private:
    Quests parse(const Value& cards) const;
    Quest parse(int id, const Value& record) const;  // null if its stickers are unknown
    bool isOpen(const QuestVO& quest) const;

    const events::QuestEvent& _event;
    models::QuestsModel& _model;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::commands
