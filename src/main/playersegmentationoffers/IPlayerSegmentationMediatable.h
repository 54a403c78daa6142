#pragma once
#include "Vocabulary.h"

namespace client::playersegmentationoffers {

// A place in a screen in which the offer of its id may draw itself.
class IPlayerSegmentationMediatable {
public:
    virtual ~IPlayerSegmentationMediatable() = default;
    virtual std::string getPlayerSegmentationID() const = 0;
    virtual UIGroup& getPlayerSegmentationOfferUIGroup() = 0;
    virtual const std::shared_ptr<TextureGroup>& textureGroup() const = 0;  // for its texts and buttons
};

}  // namespace client::playersegmentationoffers

using client::playersegmentationoffers::IPlayerSegmentationMediatable;
