#pragma once
#include "main/benefit/BenefitDialog.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::benefit {

// Keeps the list of goals up to date, and leads from it to a card or to its machine.
class BenefitDialogMediator : public Mediator {
public:
    BenefitDialogMediator(BenefitDialog& view, const quests::models::QuestsModel& cards, const ShopModel& shop,
                          MachinesModel& machines, EventDispatcher& eventBus)
        : _view(view), _cards(cards), _shop(shop), _machines(machines), _eventBus(eventBus) {}

    void initialize() override;
    void destroy() override;

private:
    void update();
    void tileClickedH(const Quest& card);

    BenefitDialog& _view;
    const quests::models::QuestsModel& _cards;
    const ShopModel& _shop;
    MachinesModel& _machines;
    EventDispatcher& _eventBus;
};

}  // namespace client::benefit
