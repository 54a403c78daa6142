#pragma once
#include "Vocabulary.h"

namespace client::ui {

// Darkens the screen and shows a spinner on top of everything, while work holds up the game.
class LongLoadIndicator {
public:
    LongLoadIndicator(GpuStage& stage, TextureManager& textures);

    void show();
    void hide();
    bool isShown() const { return _isShown; }

private:
    GpuStage& _stage;
    std::shared_ptr<TextureGroup> _textures;
    std::shared_ptr<Quad2d> _spinner;
    std::shared_ptr<Quad2d> _modal;
    bool _isShown = false;
};

}  // namespace client::ui
