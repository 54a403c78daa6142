#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::machine::hud::buttons {

// One of the buttons that lie on top of each other in the main button. It takes no room, and makes no sound.
class MainButtonPart : public BaseButton {
public:
    const std::shared_ptr<UIBox>& getUI() const { return _ui; }
    void setVisible(bool visible) override { _ui->setVisible(visible); }
    bool isPressed() const { return _currentState == DOWN_STATE; }

protected:
    MainButtonPart(std::string id, const std::string& picture);

    void setUp() override;
    void setState(int state) override;  // it sinks while it is pressed

    const std::shared_ptr<UIBox> _face;
    const std::shared_ptr<UIQuad> _background;

private:
    MainButtonPart(std::shared_ptr<UIBox> face, const std::string& picture);

    const std::shared_ptr<UIBox> _ui = create<UIBox>();
};

}  // namespace client::ui::panels::machine::hud::buttons
