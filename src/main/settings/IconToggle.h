#pragma once
#include "Vocabulary.h"

namespace client::settings {

// A switch of two pictures, one for on and one for off.
class IconToggle : public Object {
public:
    IconToggle(bool status, std::shared_ptr<CoreTexture> onTexture, std::shared_ptr<CoreTexture> offTexture);

    Signal<IconToggle&> signalUpdated;  // by a touch

    bool getValue() const { return _value; }
    void setValue(bool value);
    void setEnabled(bool enabled);  // a disabled one keeps its value, also against setValue()
    const std::shared_ptr<UIBox>& getUI() const { return _ui; }

protected:
    void setUp() override;

private:
    void clickedH();

    const std::shared_ptr<UIQuad> _onIcon;
    const std::shared_ptr<UIQuad> _offIcon;
    const std::shared_ptr<UIBox> _ui = create<UIBox>();
    std::shared_ptr<BaseButton> _button;
    bool _value;
    bool _enabled = true;
};

}  // namespace client::settings

using client::settings::IconToggle;
