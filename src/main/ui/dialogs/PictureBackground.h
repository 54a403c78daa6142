#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/dialogs/IBackgroundProvider.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::dialogs {

// A picture of the interface's atlas that fills the frame of a dialog, which is as large as that.
class PictureBackground : public IBackgroundProvider {
public:
    PictureBackground(const IThemeHelper& theme, const std::string& textureId)
        : _theme(theme), _quad(GpuHelper::quad2dFromTexture(theme.globalGuiTextureGroup().getTextureId(textureId))) {}

    void createBackground(UIBox& box) override {
        const auto inset = create<UIBox>();
        inset->setFillMode();
        inset->setPadding(_theme.getDialogBorderEdgeSize({StyleContextTypes::CHROME_PANEL}));
        box.addChild(with(inset, {create<zel::layout::UIDisplayFill>(_quad)}));
    }

    // For the dialog's content: the frame's padding makes up for the rest.
    std::shared_ptr<UIBox> createContentBox() const {
        const StyleContexts contexts{StyleContextTypes::DIALOG};
        auto box = create<UIBox>();
        box->setFixedSize(_quad->getWidth() - 2 * _theme.getDialogHorizontalPadding(contexts),
                          _quad->getHeight() - 2 * _theme.getDialogVerticalPadding(contexts));
        return box;
    }

private:
    const IThemeHelper& _theme;
    const std::shared_ptr<Quad2d> _quad;
};

}  // namespace client::ui::dialogs
