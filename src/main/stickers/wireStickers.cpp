#include "main/common/bootvars/BootvarsEvent.h"
#include "main/stickers/commands/AStickerProcessStickerLibraryCommand.h"
#include "main/stickers/commands/AStickerUpdateModelCommand.h"
#include "main/stickers/commands/StickersMoveCommand.h"
#include "main/stickers/commands/StickersSortReadCommand.h"
#include "main/stickers/mediators/AchievementStickerBoxMediator.h"
#include "main/stickers/mediators/AchievementStickerChestPanelUIMediator.h"

namespace client {

void wireStickers(Wiring& w) {
    using namespace stickers;
    using events::AStickerEvent;
    using events::StickersEvent;
    w.single<models::StickersModel>();
    w.single<models::AchievementStickerModel>();
    w.on<commands::AStickerProcessStickerLibraryCommand>(AStickerEvent::SET_STICKER_LIBRARY);
    w.on<commands::AStickerUpdateModelCommand>(AStickerEvent::UPDATE_MODEL);
    w.on<commands::StickersSortReadCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<commands::StickersMoveCommand>(StickersEvent::APPLY);
    w.on<commands::StickersMoveCommand>(StickersEvent::REMOVE);
    w.mediate<views::AchievementStickerBox, mediators::AchievementStickerBoxMediator>();
    w.mediate<views::AchievementStickerChestPanelUI, mediators::AchievementStickerChestPanelUIMediator>();
}

}  // namespace client
