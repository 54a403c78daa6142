#pragma once
#include "zel/layout/UINativeText.h"

namespace zel::layout {

// The native field of a form, made to be written in. It needs a fixed size: by itself it takes no room.
class UINativeInputText : public UINativeText {
public:
    explicit UINativeInputText(bool multiline = false);

    void setFormat(const platform::drawing::TextFormat& format, const font::FontItem& font,
                   bool forAnimation = false) override;
    void setFixedSize(double width, double height) override;

    void processPosition() override { UIObject::processPosition(); }

protected:
    base::geom::Point textSize() const override { return {}; }

private:
    UINativeInputText(std::shared_ptr<platform::drawing::TextField> field, bool multiline);
};

}  // namespace zel::layout
