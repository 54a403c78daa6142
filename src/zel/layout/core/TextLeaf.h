#pragma once
#include "zel/layout/core/UIObject.h"
#include "zel/ui/text/IText.h"

namespace zel::layout::core {

// What the texts of the layout have in common. A text takes the room that its letters need, unless its size is fixed,
// and stands in that room as it is aligned; options that a text lacks do nothing. One without a group stands about its
// own position.
class TextLeaf : public UIObject, public ui::text::IText {
public:
    using UIObject::UIObject;

    void setFilter(const platform::drawing::FilterList&) override {}
    void redraw() override {}
    void setVisible(bool visible) override { UIObject::setVisible(visible); }
    std::shared_ptr<UIObject> getUI() override { return base::sharedFrom<UIObject>(this); }
    std::shared_ptr<ui::text::ITextAutoStyler> getAutoStyler() const override { return _autoStyler; }
    void setAutoStyler(std::shared_ptr<ui::text::ITextAutoStyler> autoStyler) override {
        _autoStyler = std::move(autoStyler);
    }
    void setDynamicProperty(std::string_view, const base::Value&) override {}
    base::Value getDynamicProperty(std::string_view) const override { return {}; }

    void setX(double x) override;
    void setY(double y) override;
    virtual void setAlignH(unsigned align);
    virtual void setAlignV(unsigned align);

    void processSize() override;

protected:
    virtual base::geom::Point textSize() const = 0;

    // From the corner of its room to that of a text of this size. The vertical alignment counts where a height was
    // given.
    base::geom::Point textOffset(double width, double height) const;
    bool hasOwnHeight() const;
    static const char* alignName(unsigned align);  // null: none that a line of text knows

    unsigned _textAlignH = CENTER;
    unsigned _textAlignV = CENTER;

private:
    std::shared_ptr<ui::text::ITextAutoStyler> _autoStyler;
};

}  // namespace zel::layout::core
