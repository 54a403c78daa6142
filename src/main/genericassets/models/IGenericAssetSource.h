#pragma once
#include "Vocabulary.h"

namespace client::genericassets::models {

// What the view of an asset pack stands for: an offer, say.
class IGenericAssetSource {
public:
    virtual ~IGenericAssetSource() = default;
    virtual std::string id() const = 0;
};

}  // namespace client::genericassets::models
