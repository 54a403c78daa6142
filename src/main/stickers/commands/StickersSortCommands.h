/*
 * Keeps the chosen sort order in the model and in the persistent store. One command saves it when
 * the player picks an order, the other restores it. Both use SORT_COOKIE_NAME twice, as the key in
 * the store and as the key inside the JSON object.
 */
#pragma once
#include "base/Json.h"
#include "main/stickers/events/StickerApplicatorEvent.h"
#include "zel/data/IPersistanceManager.h"

namespace client::stickers::commands {

// The order of the stickers outlives the program, as JSON under its name.

class StickerApplicatorSaveSortTypeCommand : public Command {
public:
    StickerApplicatorSaveSortTypeCommand(const events::StickerApplicatorEvent& event, models::StickersModel& model,
                                         zel::data::IPersistanceManager& store)
        : _event(event), _model(model), _store(store) {}

    void execute() override {
        constexpr std::string_view NAME = models::StickersModel::SORT_COOKIE_NAME;
        _model.sortType = _event.sortType;
        // The name is stored and not its number, so a choice survives a new order of SORT_TYPES,
        // but not a new name for its entry.
        const std::string type(models::StickersModel::SORT_TYPES[_event.sortType]);
        _store.setData(NAME, base::json::write(Value::object({{NAME, type}})));
    }

private:
    const events::StickerApplicatorEvent& _event;
    models::StickersModel& _model;
    zel::data::IPersistanceManager& _store;
};

class StickerApplicatorProcessCookieCommand : public Command {
public:
    StickerApplicatorProcessCookieCommand(models::StickersModel& model, zel::data::IPersistanceManager& store)
        : _model(model), _store(store) {}

    void execute() override {
        using models::StickersModel;
        constexpr std::string_view NAME = StickersModel::SORT_COOKIE_NAME;
        // Text that is not valid JSON becomes an empty Value here and does not stop the command.
        const std::string stored = base::json::parse(_store.getData(NAME).text()).value_or(Value())[NAME].text();
        const auto found = std::ranges::find(StickersModel::SORT_TYPES, stored);
        const bool isKnown = found != StickersModel::SORT_TYPES.end();
        // The position in SORT_TYPES is the sort type: a name found third gives 2. The enum and
        // the table must therefore keep the same order.
        _model.sortType =
            isKnown ? StickersModel::SortType(found - StickersModel::SORT_TYPES.begin()) : StickersModel::BY_NEWEST;
    }

private:
    models::StickersModel& _model;
    zel::data::IPersistanceManager& _store;
};

}  // namespace client::stickers::commands
