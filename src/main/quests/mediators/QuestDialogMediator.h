#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/common/time/TimeManager.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestDialog.h"
#include "main/shop/models/ShopModel.h"
#include "main/stickers/models/StickersModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::quests::mediators {

// Shows the cards of the model, turns drags into moves of stickers, and has a full card announced and paid.
class QuestDialogMediator : public Mediator {
public:
    QuestDialogMediator(views::QuestDialog& view, models::QuestsModel& cards, ShopModel& shop,
                        stickers::models::StickersModel& stickers, MachinesModel& machines, const TimeManager& time,
                        zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _view(view),
          _cards(cards),
          _shop(shop),
          _stickers(stickers),
          _machines(machines),
          _time(time),
          _store(store),
          _eventBus(eventBus) {}

    void initialize() override;
    void destroy() override;

private:
    void listen();
    Quest card() const { return _cards.getQuestByID(_view.cardId()); }
    void show(const Quest& card);
    void showStickers(const Quest& card);
    void showTime();
    void refresh();
    void pageH(int step);
    void sortH();
    void titleH();
    void move(bool removes, int slot);
    void completeH();
    void createLoot();

    views::QuestDialog& _view;
    models::QuestsModel& _cards;
    ShopModel& _shop;
    stickers::models::StickersModel& _stickers;
    MachinesModel& _machines;
    const TimeManager& _time;
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
    bool _isComplete = false;
    std::optional<int> _secondsToLoot;
};

}  // namespace client::quests::mediators
