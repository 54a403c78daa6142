#pragma once
#include "Vocabulary.h"
#include "base/ClassName.h"

namespace client::textures {

// Draws one picture that many screens share.
class ITextureSourceFactory {
public:
    virtual ~ITextureSourceFactory() = default;
    virtual std::shared_ptr<zel::gpustage::texture::source::TextureSourceI> produce() const = 0;
    virtual std::string id() const { return base::className(*this); }  // of one picture, one id
};

}  // namespace client::textures
