/*
 * Buys stickers for gems: it checks the gems, sends the order, and on the reply plays a sound,
 * subtracts the gems and passes the quest data on. The stickers themselves aren't booked here but
 * left to the listeners of that data.
 */
#include "main/shop/commands/PurchaseStickersCommand.h"

#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/shop/ShopDialogs.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "vq/sfx/Sounds.h"

namespace client::shop::commands {

using events::ShopStickersDataEvent;
using stickers::vos::StickerTypes;

namespace {

void playReveal(std::string_view rarity) {
    // Whatever is neither epic nor rare sounds common.
    const auto& sound = rarity == StickerTypes::EPIC   ? vq::sfx::RevealEpicS
                        : rarity == StickerTypes::RARE ? vq::sfx::RevealRareS
                                                       : vq::sfx::RevealCommonS;
    Core::sfxEngine->playQuickSfx(sound);
}

}  // namespace

void PurchaseStickersCommand::execute() {
    if (_users.currentPlayer()->getGems()->get() < _order.gems) return Dialog::openNotEnoughGemsDialog(true);
    showWait("purchaseStickersWithGems");
    await(
        _requests.send("purchaseStickersWithGems",
                       {{"numGems", _order.gems}, {"stickerId", _order.stickerId}, {"expectedStickers", _order.count}}),
        "Error purchasing stickers: " + _order.stickerId + " for " + std::to_string(_order.gems) + " gems. Reason: ");
}

void PurchaseStickersCommand::repliedH(const Value& reply) {
    const double gemsSpent = reply["gemsSpent"].number(_order.gems);  // none if the offer has gone meanwhile
    const PurchaseStickersVO* const offer = _model.getPurchaseStickerVoById(_order.stickerId);
    // The offer may be missing from the model by now. Then only the sound is left out, and the
    // booking goes on.
    if (offer && gemsSpent > 0) playReveal(offer->stickerVO->type);
    // With 0 spent this changes nothing, so there is no early return and the quest data below
    // still goes out.
    _users.currentPlayer()->getGems()->subtract(gemsSpent);
    _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, reply["userQuestData"]));
}

}  // namespace client::shop::commands
