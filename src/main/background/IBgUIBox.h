#pragma once
#include "Vocabulary.h"

namespace client::background {

// The picture under everything else: the lobby, the machines and the dialogs.
class IBgUIBox {
public:
    virtual ~IBgUIBox() = default;

    // Both groups outlive the background: that of its first picture, and that of all later ones.
    virtual void init(TextureGroup& preloadTextureGroup, TextureGroup& textureGroup) = 0;
    virtual void resizeH() = 0;
    virtual void destroy() = 0;
    virtual void hide() = 0;
    virtual void draw() = 0;
    virtual std::shared_ptr<UIObject> getUI() = 0;  // for the screen's layout
    virtual void play() = 0;
    virtual void pause() = 0;
    virtual void changeBackground() = 0;  // the player's data are in place
};

}  // namespace client::background
