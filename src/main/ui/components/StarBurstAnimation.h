#pragma once
#include "Vocabulary.h"

namespace client::ui::components {

// Rays of light that turn behind a reward. They are hidden until fadeIn(); their owner ticks them.
class StarBurstAnimation : public Container2d {
public:
    explicit StarBurstAnimation(TextureGroup& textureGroup, bool useMask = true, bool performFadeOut = true);

    void fadeIn();
    void tick(double dt);
    const std::shared_ptr<Quad2d>& burstGraphic() const { return _burstGraphic; }

private:
    const std::shared_ptr<Quad2d> _burstGraphic;
    const bool _performFadeOut;
    double _degrees = 0;
    std::optional<GameTween> _fadeIn;
    std::optional<GameTween> _fadeOut;
};

}  // namespace client::ui::components
