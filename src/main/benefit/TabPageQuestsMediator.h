#pragma once
#include "main/benefit/TabPageQuests.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::benefit {

// Keeps the list of goals up to date, and leads from it to a card or to its machine.
class TabPageQuestsMediator : public Mediator {
public:
    TabPageQuestsMediator(TabPageQuests& view, const quests::models::QuestsModel& cards, const ShopModel& shop,
                          MachinesModel& machines, const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _cards(cards), _shop(shop), _machines(machines), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override;

private:
    QuestScrollItem::State stateOf(const QuestVO& card);
    void openH(const Quest& card);
    void tileClickedH(const Quest& card);

    TabPageQuests& _view;
    const quests::models::QuestsModel& _cards;
    const ShopModel& _shop;
    MachinesModel& _machines;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::benefit
