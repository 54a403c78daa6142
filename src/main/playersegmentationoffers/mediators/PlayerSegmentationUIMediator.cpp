/*
 * Ties one offer to its place in a host's screen and follows the event bus from the offer's
 * arrival to its end. lookForOffer() fills _offer and _viewModel when the pack has loaded, the
 * first open() builds _layout from them, and hide() and later open() calls switch that same layout
 * off and on. empty() drops all three but goes on listening, so a pack that loads again can be
 * drawn again, while destroy() is final.
 */
#include "main/playersegmentationoffers/mediators/PlayerSegmentationUIMediator.h"

#include "main/common/time/TimeManager.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferViewEvent.h"

namespace client::playersegmentationoffers::mediators {

using events::PlayerSegmentationOfferEvent;
using events::PlayerSegmentationOfferViewEvent;
using genericassets::events::GenericAssetsEvent;
using genericassets::events::GenericViewEvent;

void PlayerSegmentationUIMediator::setUp() {
    EventDispatcher& eventBus = _services.eventBus;
    eventBus.add(GenericViewEvent::OPEN, this, &PlayerSegmentationUIMediator::onGenericViewOpen);
    eventBus.add(GenericViewEvent::CLOSE, this, &PlayerSegmentationUIMediator::onGenericViewClose);
    eventBus.add(GenericViewEvent::HIDE, this, [this](const GenericViewEvent& event) {
        if (isForPack(event.assetID)) hide();
    });
    eventBus.add(GenericAssetsEvent::ASSETS_UNLOADED, this, [this](const GenericAssetsEvent& event) {
        if (isForPack(event.assetID)) empty();
    });
    eventBus.add(PlayerSegmentationOfferEvent::CREATE, this, &PlayerSegmentationUIMediator::lookForOffer);
    eventBus.add(PlayerSegmentationOfferEvent::ASSETS_LOADED, this, &PlayerSegmentationUIMediator::lookForOffer);
    eventBus.add(PlayerSegmentationOfferEvent::REMOVED, this, &PlayerSegmentationUIMediator::destroy);
    // The offer and its pack may have come before this listened, and then no event would tell of
    // them.
    lookForOffer();
}

void PlayerSegmentationUIMediator::lookForOffer() {
    // CREATE and ASSETS_LOADED come for other offers too; once there is a view model they change
    // nothing.
    if (_viewModel) return;
    _offer = _services.model.getOfferVOByID(_host.getPlayerSegmentationID());
    if (!_offer || !_offer->genericAssetsModelVO || !_offer->genericAssetsModelVO->isLoaded()) return;
    _viewModel = _services.factory.produceViewModel(_offer, *_offer->genericAssetsModelVO);
}

void PlayerSegmentationUIMediator::open() {
    // A view model implies an offer: both are set in lookForOffer() and dropped together in
    // empty(), so _offer needs no check of its own.
    if (!_viewModel || _offer->hasExpired(_services.time.serverTimeSec())) return;
    // The first opening is told by OPENED from build(), a later one by signalViewActivate.
    if (!_layout) return build();
    _services.ticks.tickSignal.add(this, &PlayerSegmentationUIMediator::tickH);
    _layout->show();
    signalViewActivate.dispatch();
}

void PlayerSegmentationUIMediator::build() {
    UIGroup& group = _host.getPlayerSegmentationOfferUIGroup();
    _layout = _services.factory.produce(_viewModel, _host.textureGroup(), group);
    _layout->signalButtonClicked.add(this, &PlayerSegmentationUIMediator::buttonClickedH);
    _viewModel->styling.styleWithInfoProvider(group, _viewModel->stylingInfo);
    _services.ticks.tickSignal.add(this, &PlayerSegmentationUIMediator::tickH);
    // Sent last, when the layout, click handler and tick are in place, so a listener that acts on
    // the view finds it whole.
    _services.eventBus.dispatchEvent(
        PlayerSegmentationOfferViewEvent(PlayerSegmentationOfferViewEvent::OPENED, _offer, sharedFrom(this)));
}

void PlayerSegmentationUIMediator::hide() {
    if (!_layout) return;
    _services.ticks.tickSignal.remove(this, &PlayerSegmentationUIMediator::tickH);
    _layout->hide();
    signalViewDeActivate.dispatch();
}

void PlayerSegmentationUIMediator::close() {
    if (_isDestroyed) return;
    // Taking the place away may lead its owner to destroy this mediator; the hold keeps it alive
    // for destroy() below, which in that case returns at once.
    const Hold hold(*this);
    UIGroup& place = _host.getPlayerSegmentationOfferUIGroup();
    const Hold placeHold(place);  // its parent may be all that keeps it
    place.remove();
    destroy();
}

void PlayerSegmentationUIMediator::clear() {
    if (!_layout) return;
    _layout->clear();
    signalClear.dispatch(*this);
}

void PlayerSegmentationUIMediator::empty() {
    // tickH() uses _layout unchecked, so the tick must stop before the layout goes.
    _services.ticks.tickSignal.remove(this, &PlayerSegmentationUIMediator::tickH);
    _offer.reset();
    _viewModel.reset();
    if (!_layout) return;
    _layout->destroyParticles();
    _layout.reset();
    _host.getPlayerSegmentationOfferUIGroup().removeChildren();
    signalViewDestroy.dispatch();
}

void PlayerSegmentationUIMediator::destroy() {
    // The flag is set before the work, so a second call from a signalViewDestroy listener returns
    // here.
    if (std::exchange(_isDestroyed, true)) return;
    const Hold hold(*this);
    empty();
    endConnections();
}

void PlayerSegmentationUIMediator::replaceText(const std::string& id, const std::string& text) {
    // Text that comes while nothing is built is dropped, not kept for build().
    if (_layout) _layout->replaceText(id, text);
}

void PlayerSegmentationUIMediator::replaceButtonText(const std::string& styleID, const std::string& text) {
    if (_layout) _layout->replaceButtonText(styleID, text);
}

void PlayerSegmentationUIMediator::onGenericViewOpen(const GenericViewEvent& event) {
    if (isForPack(event.assetID)) open();
}

void PlayerSegmentationUIMediator::onGenericViewClose(const GenericViewEvent& event) {
    if (isForPack(event.assetID)) close();
}

void PlayerSegmentationUIMediator::buttonClickedH(const std::string& buttonID) {
    _services.eventBus.dispatchEvent(PlayerSegmentationOfferViewEvent(PlayerSegmentationOfferViewEvent::CLICKED, _offer,
                                                                      sharedFrom(this), buttonID));
}

void PlayerSegmentationUIMediator::tickH(double dt) {
    _layout->tick(dt);
}

}  // namespace client::playersegmentationoffers::mediators
