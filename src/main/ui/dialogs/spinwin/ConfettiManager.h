#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/spinwin/PacedEmitter.h"

namespace client::ui::dialogs::spinwin {

// Confetti that swings down the middle of the screen.
class ConfettiManager : public PacedEmitter {
public:
    // `origin` is where the screen's upper left corner lies.
    explicit ConfettiManager(TextureGroup& textureGroup, Point origin = {});

    void start(int count = 12) { emit(count); }

private:
    std::shared_ptr<zel::anim::ParticleItem> createItem() const override;

    std::array<std::shared_ptr<CoreTexture>, 7> _textures;
    const Point _origin;
};

}  // namespace client::ui::dialogs::spinwin

using client::ui::dialogs::spinwin::ConfettiManager;
