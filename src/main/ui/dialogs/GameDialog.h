#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs {

// The base of the game's dialogs. Everything that one draws it makes in its own texture group, which ends with it.
class GameDialog : public DisplayDialog {
public:
    ~GameDialog() override;

    // For a dialog that replaces itself with a fresh copy: nobody sees the change.
    void preventAnimatedOpen() { _preventAnimatedOpen = true; }
    void preventAnimatedClose() { _preventAnimatedClose = true; }

protected:
    void setUp() override;
    void destroy() override;

    std::shared_ptr<TextureGroup> _textureGroup;  // none before there is a GPU stage
    bool _preventAnimatedOpen = false;
    bool _preventAnimatedClose = false;

private:
    void endTextures();
};

}  // namespace client::ui::dialogs
