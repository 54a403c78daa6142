#pragma once
#include <memory>

#include "platform/gpu/GpuContext.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/IBaseTexture.h"

namespace zel::gpustage {

// The page under the picture of a frozen screen, and the picture's texture, which is left without pixels when this
// goes.
class FreezeTexture final : public texture::IBaseTexture {
public:
    explicit FreezeTexture(std::shared_ptr<platform::gpu::Texture> picture)
        : _picture(std::move(picture)),
          _texture(std::make_shared<texture::CoreTexture>(nullptr, _picture ? _picture->width() : 0,
                                                          _picture ? _picture->height() : 0,
                                                          texture::CoreTexture::NATIVE)) {
        _texture->setBaseTexture(this);
    }
    ~FreezeTexture() override { _texture->setBaseTexture(nullptr); }

    const std::shared_ptr<texture::CoreTexture>& getTexture() const { return _texture; }

    platform::gpu::Texture* getRawTexture() override { return _picture.get(); }
    platform::gpu::Texture* demandRawTexture() override { return nullptr; }
    base::Value getLeakInfo() const override { return base::Value::object({}); }

private:
    std::shared_ptr<platform::gpu::Texture> _picture;
    std::shared_ptr<texture::CoreTexture> _texture;
};

}  // namespace zel::gpustage
