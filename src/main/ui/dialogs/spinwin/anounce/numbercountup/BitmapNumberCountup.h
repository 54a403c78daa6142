#pragma once
#include "main/Gui.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/INumberCountup.h"
#include "zel/layout/UIBinaryBitmapText.h"

namespace client::ui::dialogs::spinwin::anounce::numbercountup {

// Takes its digits from the atlas, and sets them closer where they need more than its width. It fades into view.
class BitmapNumberCountup : public INumberCountup {
public:
    explicit BitmapNumberCountup(double textSizeMultiplier, double verticalOffset = 0)
        : INumberCountup(createText(), textSizeMultiplier, verticalOffset) {}

    void transitionIn(double ratio, Container2d& parent) const override { parent.setAlpha(ratio); }

private:
    using Text = zel::layout::UIBinaryBitmapText;

    static std::shared_ptr<Text> createText() {
        const auto text = create<Text>(Gui::guiTextureGroup->getFont("RollupFont"));
        text->setSize(80);
        text->setFitMode(Text::SCALEX_FIT, 270);
        return text;
    }
};

}  // namespace client::ui::dialogs::spinwin::anounce::numbercountup
