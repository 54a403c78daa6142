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
    // The picture may be larger than what it shows.
    FreezeTexture(std::shared_ptr<platform::gpu::Texture> picture, int width, int height)
        : _picture(std::move(picture)), _texture(std::make_shared<Shown>(_picture.get(), width, height)) {
        _texture->setBaseTexture(this);
    }
    ~FreezeTexture() override { _texture->setBaseTexture(nullptr); }

    const std::shared_ptr<texture::CoreTexture>& getTexture() const { return _texture; }

    platform::gpu::Texture* getRawTexture() override { return _picture.get(); }
    platform::gpu::Texture* demandRawTexture() override { return nullptr; }
    base::Value getLeakInfo() const override { return base::Value::object({}); }

private:
    struct Shown final : texture::CoreTexture {
        Shown(const platform::gpu::Texture* picture, int width, int height)
            : CoreTexture(nullptr, width, height, NATIVE) {
            if (picture) place({0, 0, double(width) / picture->width(), double(height) / picture->height()}, false, 1);
        }
    };

    std::shared_ptr<platform::gpu::Texture> _picture;
    std::shared_ptr<texture::CoreTexture> _texture;
};

}  // namespace zel::gpustage
