#pragma once
#include "Vocabulary.h"

namespace machine::fountain {

// The pictures of a turning coin, cut out of their sheet.
class CoinFlyIconRaster {
public:
    static constexpr std::size_t TOTAL_FRAMES = 30;
    static constexpr double CELL = 50;  // the size of a frame at scale 1

    explicit CoinFlyIconRaster(TextureGroup& textureGroup);

    const std::shared_ptr<CoreTexture>& frame(std::size_t index) const { return _frames.at(index); }

private:
    std::array<std::shared_ptr<CoreTexture>, TOTAL_FRAMES> _frames;
};

}  // namespace machine::fountain
