#pragma once
#include "zel/ui/button/BaseButton.h"

namespace zel::gpustage::s2d {
class Container2d;
}

namespace zel::ui::button {

// Shows one of two buttons, which serve it as looks: it takes the touches itself.
class DualButton : public BaseButton {
public:
    DualButton(std::shared_ptr<BaseButton> onButton, std::shared_ptr<BaseButton> offButton, bool mode = true);

    void setMode(bool mode);

private:
    DualButton(std::shared_ptr<gpustage::s2d::Container2d> container, std::shared_ptr<BaseButton> onButton,
               std::shared_ptr<BaseButton> offButton, bool mode);
    const BaseButton& shown() const { return _mode ? *_onButton : *_offButton; }

    std::shared_ptr<gpustage::s2d::Container2d> _container;
    std::shared_ptr<BaseButton> _onButton;
    std::shared_ptr<BaseButton> _offButton;
    bool _mode;
};

}  // namespace zel::ui::button
