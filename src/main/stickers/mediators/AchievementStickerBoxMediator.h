/*
 * Declares the link between an achievement box and the models that decide what it shows. The same
 * class serves the box in the machine's HUD and the one in the tray, and tells them apart by the
 * view's context. It changes no model's list and asks for dialogs through events.
 */
#pragma once
#include "main/chests/models/ChestSettingsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/quests/models/QuestsModel.h"
#include "main/stickers/models/AchievementStickerModel.h"
#include "main/stickers/views/AchievementStickerBox.h"

namespace client::stickers::mediators {

// Keeps the achievements up to date. A touch on a complete one opens the card for which it was earned.
class AchievementStickerBoxMediator : public Mediator {
public:
    AchievementStickerBoxMediator(views::AchievementStickerBox& view, const models::AchievementStickerModel& model,
                                  const quests::models::QuestsModel& cards, const MachinesModel& machines,
                                  const chests::models::ChestSettingsModel& settings,
                                  const ChestTutorialModel& tutorial, const UserManager& users,
                                  EventDispatcher& eventBus)
        : _view(view),
          _model(model),
          _cards(cards),
          _machines(machines),
          _settings(settings),
          _tutorial(tutorial),
          _users(users),
          _eventBus(eventBus) {}

    void initialize() override;

private:
    void refresh();
    void setFreeSpins(bool areRunning);
    // Must be called after each change of _isFree that should be seen at once, since nothing
    // watches the field itself.
    void showIfDue();
    void touchedH(const Sticker& sticker);

    views::AchievementStickerBox& _view;
    // Const covers the list but not the stickers it points to, whose messages refresh() rewrites.
    const models::AchievementStickerModel& _model;
    const quests::models::QuestsModel& _cards;
    const MachinesModel& _machines;
    const chests::models::ChestSettingsModel& _settings;
    const ChestTutorialModel& _tutorial;
    const UserManager& _users;
    EventDispatcher& _eventBus;
    // From the start of a spin to its end; touches are ignored meanwhile.
    bool _isSpinning = false;
    // While free spins run, the stickers stay out of sight.
    bool _isFree = false;
};

}  // namespace client::stickers::mediators
