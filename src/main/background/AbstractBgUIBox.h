#pragma once
#include "Vocabulary.h"
#include "main/background/IBgUIBox.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::background {

// One picture in the middle that covers the whole screen. Whoever has more to show overrides play(), pause() and
// changeBackground().
class AbstractBgUIBox : public zel::layout::MediatedUIBox, public IBgUIBox {
public:
    void init(TextureGroup& preloadTextureGroup, TextureGroup& textureGroup) override;
    void resizeH() override { draw(); }
    void destroy() override;
    void hide() override { setVisible(false); }
    void show() { setVisible(true); }
    void draw() override;
    std::shared_ptr<UIObject> getUI() override;
    void play() override {}
    void pause() override {}
    void changeBackground() override {}

protected:
    // The size of the first picture, in its own units: later ones take exactly its place.
    double LOBBY_BG_WIDTH = 0;
    double LOBBY_BG_HEIGHT = 0;

    TextureGroup* _textureGroup = nullptr;
    std::shared_ptr<Quad2d> _lobbyFullBg;
    std::shared_ptr<Container2d> _lobbyBgContainer;

private:
    std::shared_ptr<UIBox> _lobbyBgBox;
    bool _initialised = false;
};

}  // namespace client::background
