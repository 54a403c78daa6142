#include "main/stickers/commands/AStickerProcessStickerLibraryCommand.h"
#include "main/stickers/commands/AStickerUpdateModelCommand.h"
#include "main/stickers/models/StickersModel.h"

namespace client {

void wireStickers(Wiring& w) {
    using namespace stickers;
    using events::AStickerEvent;
    w.single<models::StickersModel>();
    w.single<models::AchievementStickerModel>();
    w.on<commands::AStickerProcessStickerLibraryCommand>(AStickerEvent::SET_STICKER_LIBRARY);
    w.on<commands::AStickerUpdateModelCommand>(AStickerEvent::UPDATE_MODEL);
}

}  // namespace client
