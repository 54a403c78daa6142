#pragma once
#include "Vocabulary.h"
#include "platform/drawing/VectorMovie.h"

namespace client::textures {

// A drawing that is installed with the game (content/drawn/), in layout units around its own origin. A part of an asset
// is named after it: "ScrollerA.scrollBarBg". Each file is read once; one that is missing is an error.
//
//     const auto burst = DrawnAsset::quad("Sparkle", textureGroup);
class DrawnAsset : public platform::drawing::VectorMovie {
public:
    using Document = std::shared_ptr<const platform::drawing::VectorDocument>;

    explicit DrawnAsset(const std::string& assetName) : DrawnAsset(load(assetName)) {}

    // Each call draws a new texture.
    static std::shared_ptr<CoreTexture> texture(const std::string& assetName, TextureGroup& textureGroup);
    static std::shared_ptr<Quad2d> quad(const std::string& assetName, TextureGroup& textureGroup);
    // Drawn once for all who ask, in the persistent group.
    static std::shared_ptr<CoreTexture> sharedTexture(const std::string& assetName);

    // Its whole sheet, whatever is drawn on it: slices and cells are measured from there.
    Rectangle bounds() const override { return _sheet; }

private:
    explicit DrawnAsset(const Document& document) : VectorMovie(document), _sheet(document->viewBox()) { stop(); }

    static Document load(const std::string& assetName);

    const Rectangle _sheet;
};

}  // namespace client::textures
