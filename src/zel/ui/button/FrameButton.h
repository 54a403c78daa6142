#pragma once
#include <optional>

#include "base/geom/Rectangle.h"
#include "zel/ui/button/BaseButton.h"

namespace platform::drawing {
class VectorMovie;
}
namespace zel::gpustage::s2d {
class Movie2d;
}
namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::ui::button {

// A button drawn as a movie, whose frames are labelled "up", "over", "down" and "disabled"; "up" stands in for those
// that are missing.
class FrameButton : public BaseButton {
public:
    FrameButton(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup,
                std::shared_ptr<platform::drawing::VectorMovie> movie,
                const std::optional<base::geom::Rectangle>& bounds = std::nullopt);

    const std::shared_ptr<gpustage::s2d::Movie2d>& getQuad() const { return _quad; }

protected:
    void setState(int state) override;

private:
    FrameButton(std::shared_ptr<gpustage::s2d::Movie2d> quad, std::shared_ptr<platform::drawing::VectorMovie> movie);

    std::shared_ptr<gpustage::s2d::Movie2d> _quad;
    std::shared_ptr<platform::drawing::VectorMovie> _movie;
};

}  // namespace zel::ui::button
