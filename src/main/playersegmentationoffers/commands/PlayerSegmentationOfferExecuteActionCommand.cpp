/*
 * Carries out a single action by its type: it leaves the view, plays a sound, opens the shop
 * dialog or starts a purchase. Whatever leaves the view goes through leaveView, which also tells
 * the server if the action asks for it. A purchase gets there only from its then handler, so until
 * that runs the command neither hides the view nor tells the server.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferExecuteActionCommand.h"

#include "main/genericassets/events/GenericAssetsSoundItemEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/shop/ShopDialogs.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

using genericassets::events::GenericAssetsSoundItemEvent;
using genericassets::views::IGenericView;
using Action = models::PlayerSegmentationActionVO;

void PlayerSegmentationOfferExecuteActionCommand::execute() {
    const Action& action = _event.action;
    if (action.type == Action::TYPE_BUY) return buy();
    if (action.type == Action::TYPE_CLOSE) return leaveView(&IGenericView::close);
    if (action.type == Action::TYPE_HIDE) return leaveView(&IGenericView::hide);
    if (action.type == Action::TYPE_CLEAR) return leaveView(&IGenericView::clear);
    if (action.type == Action::TYPE_PLAYSOUND) {
        _eventBus.dispatchEvent(
            GenericAssetsSoundItemEvent(GenericAssetsSoundItemEvent::PLAY, _event.vo->assetSourceID, action.path));
    } else if (action.type == Action::OPEN_DIALOG && action.dialogToOpen == "buyDialog") {
        Dialog::openShopDialog(action.dialogOpenSource);
    }
}

void PlayerSegmentationOfferExecuteActionCommand::leaveView(void (IGenericView::*leave)()) {
    notifyServer();
    (*_event.view.*leave)();
}

void PlayerSegmentationOfferExecuteActionCommand::buy() {
    const Sku goods = _store.getStockUnit(_event.action.sku);
    // Goods missing from the stock end it here, before detain, so there is nothing to release and
    // the view stays as it is.
    if (!goods) return Log::debug(this, "not in the stock list: " + _event.action.sku);
    // Both handlers capture this and may run after execute has returned, so the command has to be
    // kept for them.
    _context.detain(*this);
    _purchases.purchase(goods, _event.view->signalViewDestroy, _event.vo->id())
        .then(this,
              [this](bool) {
                  _context.release(*this);
                  leaveView(&IGenericView::hide);
              })
        .otherwise(this, [this] { _context.release(*this); });
}

// Nothing waits for the answer.
void PlayerSegmentationOfferExecuteActionCommand::notifyServer() const {
    if (!_event.action.notifyBackend) return;
    _requests.sendEach("notifyActionComplete", {{"a", _event.action.type}, {"offerID", _event.vo->id()}});
}

}  // namespace client::playersegmentationoffers::commands
