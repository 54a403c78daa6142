#pragma once
#include "Vocabulary.h"
#include "main/theming/StyleIds.h"

namespace client::ui::buttons {

// What every themed button offers beyond the signals and states of the base button: a place in the layout, and what the
// style sheets need to know of it.
class IButton : public BaseButton {
public:
    // For the layout, which holds the whole button by it: who only listens need not keep the button.
    std::shared_ptr<UIObject> getUI() { return {shared_from_this(), _ui.get()}; }

    virtual void pulse() {}
    virtual void setUIEnabled(bool /*enabled*/) {}  // the look of its icons
    virtual void enabled(bool /*enabled*/) {}       // dims it; it still takes touches

    // By the names of ButtonDynamicProperties.
    virtual void setDynamicProperty(std::string_view /*name*/, const Value& /*value*/) {}
    virtual Value getDynamicProperty(std::string_view /*name*/) const { return {}; }

    virtual StyleIds getStyleClasses() const { return {}; }  // of ButtonClassTypes
    virtual void update() {}                                 // its present offset is the one that it rests at

protected:
    // `display` takes the touches; without one the whole of `ui` does.
    explicit IButton(std::shared_ptr<UIBox> ui, const std::shared_ptr<Display2d>& display = nullptr)
        : BaseButton(display ? display : ui->getDisplay()), _ui(std::move(ui)) {}

    const std::shared_ptr<UIBox> _ui;
};

}  // namespace client::ui::buttons

using client::ui::buttons::IButton;
