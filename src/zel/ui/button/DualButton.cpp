/*
 * Swaps two buttons' displays in a container, which is this button's own display and so receives
 * the touches.
 */
#include "zel/ui/button/DualButton.h"

#include "zel/gpustage/s2d/Container2d.h"

namespace zel::ui::button {

// The container is made here so that the private constructor can give the same one to BaseButton
// and to _container.
DualButton::DualButton(std::shared_ptr<BaseButton> onButton, std::shared_ptr<BaseButton> offButton, bool mode)
    : DualButton(base::create<gpustage::s2d::Container2d>(), std::move(onButton), std::move(offButton), mode) {}

DualButton::DualButton(std::shared_ptr<gpustage::s2d::Container2d> container, std::shared_ptr<BaseButton> onButton,
                       std::shared_ptr<BaseButton> offButton, bool mode)
    : BaseButton(container),
      _container(std::move(container)),
      _onButton(std::move(onButton)),
      _offButton(std::move(offButton)),
      _mode(mode) {
    for (const auto& look : {_onButton, _offButton}) look->getDisplay()->button.reset();  // they are parts of this one
    _container->addChild(shown().getDisplay());
}

void DualButton::setMode(bool mode) {
    if (mode == _mode) return;
    // shown() follows _mode, so the old look must go before the flag changes and the new one come
    // after.
    _container->removeChild(*shown().getDisplay());
    _mode = mode;
    _container->addChild(shown().getDisplay());
}

}  // namespace zel::ui::button
