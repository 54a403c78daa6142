#pragma once
#include <memory>

namespace zel::gpustage {
class GpuStage;
namespace s2d {
class Quad2d;
}
namespace texture {
class TextureGroup;
class TextureManager;
}  // namespace texture
}  // namespace zel::gpustage

namespace client::ui {

// Darkens the screen and shows a spinner on top of everything, while work holds up the game.
class LongLoadIndicator {
public:
    LongLoadIndicator(zel::gpustage::GpuStage& stage, zel::gpustage::texture::TextureManager& textures);

    void show();
    void hide();
    bool isShown() const { return _isShown; }

private:
    zel::gpustage::GpuStage& _stage;
    std::shared_ptr<zel::gpustage::texture::TextureGroup> _textures;
    std::shared_ptr<zel::gpustage::s2d::Quad2d> _spinner;
    std::shared_ptr<zel::gpustage::s2d::Quad2d> _modal;
    bool _isShown = false;
};

}  // namespace client::ui
