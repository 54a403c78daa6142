/*
 * Puts a face with a background picture into an outer box of zero size, and moves the face down by
 * one while the button is pressed. Subclasses add their texts and glows to the face.
 */
#include "main/ui/panels/machine/hud/buttons/MainButtonPart.h"

#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::buttons {

MainButtonPart::MainButtonPart(std::string id, const std::string& picture)
    : MainButtonPart(create<UIBox>(nullptr, std::move(id)), picture) {}

MainButtonPart::MainButtonPart(std::shared_ptr<UIBox> face, const std::string& picture)
    : BaseButton(face->getDisplay()), _face(std::move(face)), _background(theme().picture(picture)) {
    _face->addChild(_background);
    // Fixed while the face holds only the background, so what subclasses add later does not count
    // towards the size used below.
    _face->fixSize();
    _face->getContainer()->setTounchBounds(Rectangle{0, 0, _face->getWidth(), _face->getHeight()});  // not its glow
    _ui->setFixedSize(0, 0);
    _ui->addChild(_face);
}

void MainButtonPart::setUp() {
    BaseButton::setUp();
    setTouchBorder(0, 0);
    setClickSoundClass(std::nullopt);
}

void MainButtonPart::setState(int state) {
    BaseButton::setState(state);
    // Reads the state that the base call has just left in _currentState, not the argument.
    _face->setOffset(0, _currentState == DOWN_STATE ? 1 : 0);
}

}  // namespace client::ui::panels::machine::hud::buttons
