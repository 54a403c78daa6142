#pragma once
#include "main/chests/models/ChestSettingsModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/quests/models/QuestsModel.h"
#include "main/stickers/models/AchievementStickerModel.h"
#include "main/stickers/views/AchievementStickerBox.h"

namespace client::stickers::mediators {

// Keeps the row up to date. A touch tells how an achievement is earned, or opens the card that it was earned for.
class AchievementStickerBoxMediator : public Mediator {
public:
    AchievementStickerBoxMediator(views::AchievementStickerBox& view, const models::AchievementStickerModel& model,
                                  const quests::models::QuestsModel& cards, const MachinesModel& machines,
                                  const chests::models::ChestSettingsModel& settings, EventDispatcher& eventBus)
        : _view(view), _model(model), _cards(cards), _machines(machines), _settings(settings), _eventBus(eventBus) {}

    void initialize() override;

private:
    void setFreeSpins(bool areRunning);
    void touchedH(const Sticker& sticker);

    views::AchievementStickerBox& _view;
    const models::AchievementStickerModel& _model;
    const quests::models::QuestsModel& _cards;
    const MachinesModel& _machines;
    const chests::models::ChestSettingsModel& _settings;
    EventDispatcher& _eventBus;
    bool _isSpinning = false;
    bool _isFree = false;
};

}  // namespace client::stickers::mediators
