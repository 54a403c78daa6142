#pragma once
#include "main/genericassets/models/GenericAssetsModelVO.h"
#include "main/genericassets/models/IGenericAssetSource.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationActionVO.h"

namespace client::playersegmentationoffers::models {

// Where an offer shows.
struct PlayerSegmentationOfferTypes {
    static constexpr std::string_view TYPE_DIALOG = "dialog";
    static constexpr std::string_view TYPE_UI_PLACEHOLDER = "ui_placeholder";  // in the place of the same id
    static constexpr std::string_view TYPE_BUYCOINS_HIGHLIGHT =
        "buycoins_highlight";  // on the shop's tile of its price
    static constexpr std::string_view TYPE_BUYGEMS_HIGHLIGHT = "buygems_highlight";
};

// An offer that the server has composed for this player. An asset pack draws it; the offer fills the pack's texts and
// says what its buttons do. Its texts may name goods as "sku_1", and an update then tells which these are.
class PlayerSegmentationOfferVO : public genericassets::models::IGenericAssetSource {
public:
    using Texts = std::map<std::string, std::string>;  // by the element's id
    using Actions = std::vector<PlayerSegmentationActionVO>;
    using Pack = std::shared_ptr<genericassets::models::GenericAssetsModelVO>;

    explicit PlayerSegmentationOfferVO(Value record);

    std::string id() const override { return _record["id"].text(); }
    const std::string type;
    const std::string assetSourceID;
    const bool loadAssetsOnStartUp;
    const Actions activateActions;  // whenever a view of it opens
    const Actions expireActions;

    void updateDynamicData(const Value& update);
    const Texts& texts() const { return _texts; }
    const Texts& buttonTexts() const { return _buttonTexts; }
    Actions actionsOf(const std::string& buttonID) const;
    const std::optional<std::vector<std::string>>& getSKUIDS() const { return _skus; }  // none before an update

    bool isLoaded() const;  // all is there to show it
    bool hasExpired(std::int64_t serverTimeSec) const;
    double secondsLeft(std::int64_t serverTimeSec) const;  // NaN: it has no end
    int packagesLeft() const { return _packagesLeft; }
    void decrementPackagesRemaining();

    std::string debug() const;

    Pack genericAssetsModelVO;        // once it has loaded; null before
    bool dynamicTextUpdated = false;  // no update names goods that the store does not sell

private:
    using Placeholders = std::vector<std::pair<std::string, std::string>>;

    void fillIn(const Placeholders& skus);
    bool containsDynamicData() const;

    const Value _record;
    Texts _texts;
    Texts _buttonTexts;
    std::map<std::string, Actions> _actions;
    std::optional<std::vector<std::string>> _skus;
    double _expiryTime;
    int _packagesLeft;
    const bool _templateContainsDynamicData;
};

using Offer = std::shared_ptr<PlayerSegmentationOfferVO>;

}  // namespace client::playersegmentationoffers::models
