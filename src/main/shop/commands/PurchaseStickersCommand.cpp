#include "main/shop/commands/PurchaseStickersCommand.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/GameRequestManager.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "rigwork/Context.h"
#include "vq/sfx/Sounds.h"

namespace client::shop::commands {

using events::ShopStickersDataEvent;
using stickers::vos::StickerTypes;

namespace {

void playReveal(std::string_view rarity) {
    const auto& sound = rarity == StickerTypes::EPIC   ? vq::sfx::RevealEpicS
                        : rarity == StickerTypes::RARE ? vq::sfx::RevealRareS
                                                       : vq::sfx::RevealCommonS;
    Core::sfxEngine->playQuickSfx(sound);
}

}  // namespace

void PurchaseStickersCommand::execute() {
    if (_users.currentPlayer()->getGems()->get() < _order.gems) return Dialog::openNotEnoughGemsDialog(true);
    _context.detain(*this);
    _wait = Dialog::openLoading("PurchaseStickersCommand");
    _requests
        .send("purchaseStickersWithGems",
              {{"numGems", _order.gems}, {"stickerId", _order.stickerId}, {"expectedStickers", _order.count}})
        .then(this, &PurchaseStickersCommand::repliedH)
        .otherwise(this, [this](const Value& error) {
            Log::debug(this, "Error purchasing stickers: ", _order.stickerId, "for ", _order.gems,
                       " gems. Reason: ", error);
            end();
        });
}

void PurchaseStickersCommand::repliedH(const Value& reply) {
    if (const PurchaseStickersVO* const offer = _model.getPurchaseStickerVoById(_order.stickerId)) {
        playReveal(offer->stickerVO->type);
    }
    _users.currentPlayer()->getGems()->subtract(reply["gemsSpent"].number());
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, reply["userQuestData"]));
    end();
}

void PurchaseStickersCommand::end() {
    if (const auto wait = _wait.lock()) wait->close();
    _context.release(*this);
}

}  // namespace client::shop::commands
