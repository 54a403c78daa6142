#pragma once
#include "main/ui/dialogs/Anchor.h"

namespace bonus {

// A text as a node of a scene, placed by its middle.
class Label : public Container2d {
public:
    explicit Label(std::shared_ptr<UIText> text, Point at = {}) : _text(std::move(text)) { setPosition(at.x, at.y); }

    UIText& text() const { return *_text; }

protected:
    void setUp() override { addChild(_box->getDisplay()); }

private:
    const std::shared_ptr<UIText> _text;
    const std::shared_ptr<UIBox> _box = client::ui::dialogs::anchor({_text});
};

}  // namespace bonus
