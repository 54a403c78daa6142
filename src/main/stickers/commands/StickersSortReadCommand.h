/*
 * Sets the model's sort order from the text that the store holds under SORT_COOKIE_NAME. The whole
 * text is compared with the names in SORT_TYPES.
 */
#pragma once
#include "main/stickers/models/StickersModel.h"
#include "zel/data/IPersistanceManager.h"

namespace client::stickers::commands {

// How the player sorted his stickers last; the newest first if he never did.
class StickersSortReadCommand : public Command {
public:
    StickersSortReadCommand(models::StickersModel& model, zel::data::IPersistanceManager& store)
        : _model(model), _store(store) {}

    void execute() override {
        const std::string stored = _store.getData(models::StickersModel::SORT_COOKIE_NAME).text();
        const auto found = std::ranges::find(models::StickersModel::SORT_TYPES, stored);
        const bool isKnown = found != models::StickersModel::SORT_TYPES.end();
        // The distance from the start of the table is the order's number, so the second name gives
        // 1. Text that matches no name gives 0, the first entry.
        _model.sortType = isKnown ? static_cast<std::size_t>(found - models::StickersModel::SORT_TYPES.begin()) : 0;
    }

private:
    models::StickersModel& _model;
    zel::data::IPersistanceManager& _store;
};

}  // namespace client::stickers::commands
