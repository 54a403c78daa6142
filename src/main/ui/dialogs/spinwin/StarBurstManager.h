#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/spinwin/PacedEmitter.h"

namespace client::ui::dialogs::spinwin {

// Stars that fly out from a point, slow down and fade. Its owner shows getDisplay(), and ticks it.
class StarBurstManager : public PacedEmitter {
public:
    // The position counts from the middle of the screen, unless it is `absolute`.
    StarBurstManager(TextureGroup& textureGroup, Point position, bool absolute = false);

    void start(int count = 40) { emit(count); }

private:
    std::shared_ptr<zel::anim::ParticleItem> createItem() const override;

    const std::shared_ptr<CoreTexture> _texture;
    const Point _position;
    const bool _absolute;
};

}  // namespace client::ui::dialogs::spinwin

using client::ui::dialogs::spinwin::StarBurstManager;
