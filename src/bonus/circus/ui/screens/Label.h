#pragma once
#include "Vocabulary.h"

namespace bonus::circus::ui::screens {

// A text as a node of a scene, placed by its middle or by the middle of one end.
class Label : public Container2d {
public:
    explicit Label(std::shared_ptr<UIText> text, Point at = {}, UIObject::Align by = UIObject::CENTER)
        : _text(std::move(text)) {
        if (by == UIObject::LEFT) _text->attachLeft();
        if (by == UIObject::RIGHT) _text->attachRight();
        setPosition(at.x, at.y);
    }

    UIText& text() const { return *_text; }

protected:
    void setUp() override {
        _box->setFixedSize(0, 0);
        _box->addChild(_text);
        addChild(_box->getDisplay());
    }

private:
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    const std::shared_ptr<UIText> _text;
};

}  // namespace bonus::circus::ui::screens
