/*
 * Lets a special offer draw itself into a box of the shop. A page makes the place with the offer's
 * id and opens it on its offers; the getters then give the id, the group to fill and the textures
 * to draw with.
 */
#pragma once
#include "main/playersegmentationoffers/IPlayerSegmentationMediatable.h"

namespace client::shop::views {

// Where the special offer of this id draws itself into the shop.
class OfferPlace : public UIBox, public IPlayerSegmentationMediatable {
public:
    OfferPlace(std::string offerID, std::shared_ptr<TextureGroup> textureGroup)
        : _offerID(std::move(offerID)), _textureGroup(std::move(textureGroup)) {}

    std::string getPlayerSegmentationID() const override { return _offerID; }
    // The box itself is the group, so what an offer adds to it moves and goes with the box.
    UIGroup& getPlayerSegmentationOfferUIGroup() override { return *this; }
    const std::shared_ptr<TextureGroup>& textureGroup() const override { return _textureGroup; }

private:
    const std::string _offerID;
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::shop::views
