/*
 * Makes a button from a pick's title and its two pictures, then gives it the size of the one for
 * the up state.
 */
#include "main/doubleyourwin/views/GambleButton.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "zel/gpustage/texture/source/TextureSourceI.h"

namespace client::doubleyourwin::views {

namespace {

std::shared_ptr<CoreTexture> faceOf(const models::CardPickVO& pick, const char* state) {
    // The pick's id is part of the picture's name, so a new pick needs both of its pictures in the
    // atlas.
    return Gui::guiTextureGroup->getTextureId(std::string("doubleyourwin.buttons.") + pick.id + "Button" + state);
}

}  // namespace

GambleButton::GambleButton(std::shared_ptr<TextureGroup> textureGroup, const models::CardPickVO& pick,
                           const TextStyle& style)
    : ExpandableQuadTextTextureButton(
          std::move(textureGroup), Core::localString->load(pick.title),
          {.up = faceOf(pick, ""), .disabled = faceOf(pick, "Disabled"), .textStyle = style}),
      vo(pick) {}

void GambleButton::setUp() {
    // Goes first, as the lines below work on the parts of the finished button.
    ExpandableQuadTextTextureButton::setUp();
    _ui->id = std::string(vo.id) + "GambleButton";
    setFixedSize(_upTexture->getSource()->getWidth(), _upTexture->getSource()->getHeight());
    getLabel().setOffset(0, -4);
}

}  // namespace client::doubleyourwin::views
