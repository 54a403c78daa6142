/*
 * Connects the sticker feature to the rest of the program: it registers the two models, binds
 * commands to the events that run them, and pairs the two views with their mediators. Nothing is
 * carried out here; the work starts when one of the events arrives or a view is mediated.
 */
#include "main/app/events/AppEvent.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/data/InitDataEvent.h"
#include "main/stickers/commands/AStickerProcessStickerLibraryCommand.h"
#include "main/stickers/commands/AStickerUpdateModelCommand.h"
#include "main/stickers/commands/StickerTexturesCommands.h"
#include "main/stickers/commands/StickersMoveCommand.h"
#include "main/stickers/commands/StickersSortCommands.h"
#include "main/stickers/mediators/AchievementStickerBoxMediator.h"
#include "main/stickers/mediators/AchievementStickerChestPanelUIMediator.h"

namespace client {

void wireStickers(Wiring& w) {
    using namespace stickers;
    using events::AStickerEvent;
    using events::StickersEvent;
    // Registered as single objects, so that whoever asks for a model shares its state, such as the
    // count of pending responses.
    w.single<models::StickersModel>();
    w.single<models::AchievementStickerModel>();
    w.on<commands::AStickerProcessStickerLibraryCommand>(AStickerEvent::SET_STICKER_LIBRARY);
    w.on<commands::AStickerUpdateModelCommand>(AStickerEvent::UPDATE_MODEL);
    // This and the next line belong together: the textures made when the initial data is processed
    // are given up at a soft reset.
    w.on<commands::CreateStickerTexturesCommand>(data::InitDataEvent::PROCESS);
    w.on<commands::DestroyStickerTexturesCommand>(app::events::AppEvent::SOFT_RESET);
    w.on<commands::StickerApplicatorProcessCookieCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<commands::StickerApplicatorSaveSortTypeCommand>(events::StickerApplicatorEvent::SORT_TYPE_UPDATED);
    // Applying and removing stickers run through the same command.
    w.on<commands::StickersMoveCommand>(StickersEvent::APPLY);
    w.on<commands::StickersMoveCommand>(StickersEvent::REMOVE);
    w.mediate<views::AchievementStickerBox, mediators::AchievementStickerBoxMediator>();
    w.mediate<views::AchievementStickerChestPanelUI, mediators::AchievementStickerChestPanelUIMediator>();
}

}  // namespace client
