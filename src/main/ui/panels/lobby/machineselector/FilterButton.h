#pragma once
#include "main/theming/buttons/IThemeButtonsFactory.h"

namespace client::ui::panels::lobby::machineselector {

// One of several choices: a button with one face for when it is the chosen one, and another for when it is not.
class FilterButton : public UIBox {
public:
    FilterButton(const IThemeButtonsFactory& buttonFactory, std::string_view type, std::string text)
        : _buttonFactory(buttonFactory), _type(type), _text(std::move(text)) {}

    void init(const std::shared_ptr<TextureGroup>& textureGroup, std::string_view styleActiveId,
              std::string_view styleInactiveId);

    const std::string& type() const { return _type; }
    bool active() const { return _active; }
    void active(bool active);  // it shows no face before

    Signal<FilterButton&> clickSignal;

private:
    const IThemeButtonsFactory& _buttonFactory;
    const std::string _type;
    const std::string _text;
    std::shared_ptr<IButton> _activeButton;
    std::shared_ptr<IButton> _inActiveButton;
    bool _active = false;
};

}  // namespace client::ui::panels::lobby::machineselector
