#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/data/InitDataEvent.h"
#include "main/shop/models/ShopModel.h"

namespace client::shop::commands {

// The shop's part of a log-in. It runs before the commands of boxes and cards, which need the library of stickers.
class ShopProcessInitDataCommand : public Command {
public:
    ShopProcessInitDataCommand(const data::InitDataEvent& event, ShopModel& model, KeysModel& keys,
                               EventDispatcher& eventBus)
        : _event(event), _model(model), _keys(keys), _eventBus(eventBus) {}

    void execute() override;

private:
    const data::InitDataEvent& _event;
    ShopModel& _model;
    KeysModel& _keys;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::commands
