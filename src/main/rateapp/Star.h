#pragma once
#include "Vocabulary.h"
#include "main/theming/IThemeHelper.h"

namespace client::rateapp {

// One of the stars that a player gives. A dull one shows its number.
class Star : public UIBox {
public:
    Star(int number, const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);

    Signal<const Star&> signalStarClicked;

    int number() const { return _number; }
    void setActive(bool active);

protected:
    void setUp() override;

private:
    const int _number;
    const std::shared_ptr<UIObject> _lit;
    const std::shared_ptr<UIObject> _dull;
    const std::shared_ptr<UIObject> _label;
};

}  // namespace client::rateapp
