/*
 * Makes texture sources that show a drawn asset in greys. Each call of produce builds a new
 * drawing and a new source, and an asset that cannot be loaded makes it throw.
 */
#pragma once
#include "main/textures/DrawnAsset.h"
#include "main/textures/ITextureSourceFactory.h"
#include "zel/convert/ColorConvert.h"
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace client::textures {

// A drawn asset without its colours, for a control that rests.
class GreyTextureSourceFactory : public ITextureSourceFactory {
public:
    explicit GreyTextureSourceFactory(std::string assetName) : _assetName(std::move(assetName)) {}

    std::shared_ptr<zel::gpustage::texture::source::TextureSourceI> produce() const override {
        const auto source =
            std::make_shared<zel::gpustage::texture::source::DisplaySource>(create<DrawnAsset>(_assetName));
        // The filter sits on this source only, so the parsed document that other drawings of the
        // asset share keeps its colours.
        source->setFilters({zel::convert::ColorConvert::createDesaturateFilter()});
        return source;
    }

private:
    const std::string _assetName;
};

}  // namespace client::textures
