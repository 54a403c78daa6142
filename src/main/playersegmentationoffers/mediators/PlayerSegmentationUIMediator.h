#pragma once
#include "main/genericassets/views/GenericLayoutProviderFactory.h"
#include "main/genericassets/views/IGenericView.h"
#include "main/playersegmentationoffers/IPlayerSegmentationMediatable.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::playersegmentationoffers::mediators {

// Draws an offer into its place of a screen, once the offer and its pack are there and it is told to open. Whoever
// makes it destroys it with the place; it ends by itself when any offer goes.
class PlayerSegmentationUIMediator : public Object, public genericassets::views::IGenericView {
public:
    struct Services {
        const PlayerSegmentationOfferModel& model;
        const genericassets::views::GenericLayoutProviderFactory& factory;
        const TimeManager& time;
        TickProvider& ticks;
        EventDispatcher& eventBus;
    };

    PlayerSegmentationUIMediator(IPlayerSegmentationMediatable& host, const Services& services)
        : _host(host), _services(services) {}

    void open();  // shows a hidden one again
    void hide() override;
    void close() override;  // the place leaves the screen
    void clear() override;
    void destroy();

    void replaceText(const std::string& id, const std::string& text) override;
    void replaceButtonText(const std::string& styleID, const std::string& text) override;
    void onGenericViewOpen(const genericassets::events::GenericViewEvent& event) override;
    void onGenericViewClose(const genericassets::events::GenericViewEvent& event) override;

protected:
    void setUp() override;

private:
    bool isForPack(const std::string& assetID) const { return _offer && _offer->assetSourceID == assetID; }
    void lookForOffer();
    void build();
    void empty();
    void buttonClickedH(const std::string& buttonID);
    void tickH(double dt);

    IPlayerSegmentationMediatable& _host;
    const Services _services;
    models::Offer _offer;
    genericassets::views::GenericLayoutProviderFactory::ViewModel _viewModel;
    std::shared_ptr<genericassets::views::GenericAssetLayoutProvider> _layout;
    bool _isDestroyed = false;
};

// Makes them, with all that they need.
class PlayerSegmentationUIMediatorFactory {
public:
    PlayerSegmentationUIMediatorFactory(PlayerSegmentationOfferModel& model,
                                        genericassets::views::GenericLayoutProviderFactory& factory, TimeManager& time,
                                        TickProvider& ticks, EventDispatcher& eventBus)
        : _services{model, factory, time, ticks, eventBus} {}

    std::shared_ptr<PlayerSegmentationUIMediator> produce(IPlayerSegmentationMediatable& host) const {
        return create<PlayerSegmentationUIMediator>(host, _services);
    }

private:
    const PlayerSegmentationUIMediator::Services _services;
};

}  // namespace client::playersegmentationoffers::mediators

using client::playersegmentationoffers::mediators::PlayerSegmentationUIMediator;
using client::playersegmentationoffers::mediators::PlayerSegmentationUIMediatorFactory;
