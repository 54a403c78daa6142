/*
 * Builds the frame around the content first, then a title bar to the frame's inner width, and
 * moves the content down by the bar's height. The order matters, as the bar is measured against a
 * frame that must already stand. Later changes of width reach the bar through resizeH.
 */
#include "main/ui/dialogs/titledialog/TitleDialog.h"

#include "base/ClassName.h"

namespace client::ui::dialogs::titledialog {

void TitleDialog::initTitleDialog(std::shared_ptr<UIObject> contentUI, const std::string& titleText,
                                  TitleOptions options) {
    initialiseChrome(std::move(contentUI), {.size = options.size,
                                            .hasCloseButton = options.hasCloseButton,
                                            .background = options.background,
                                            .contexts = options.dialogContexts});
    // A dialog that names no contexts of its own keeps the frame's from its title.
    const StyleContexts inherited = options.dialogContexts.empty() ? StyleContexts() : dialogStyleContexts();
    // Only a dialog that is sized by its content and has no background may grow for a long title.
    // For the others the bar's upper limit is the width they already have.
    const bool mayWiden = options.size == ChromeOptions::CONTENT && !options.background;
    const double width = getInnerBorderWidth();
    _titleBar = themeHelper().createTitle(titleText, _textureGroup,
                                          {.innerBorderWidth = width,
                                           .mostWidth = mayWiden ? getMaxInnerConentWidth() : width,
                                           .leftUI = options.leftUI,
                                           .rightUI = options.rightUI,
                                           .dialogId = base::className(*this),
                                           .contexts = options.titleContexts + inherited});
    const double missing = _titleBar->getUI()->getWidth() - width;
    // The spacer stretches the padding box by what the bar lacks: an inner border of 400 and a bar
    // of 460 give a spacer 60 wider than the box is inside.
    if (missing > 0) _paddingUI->addChild(create<UISpacer>(_paddingUI->getInnerWidth() + missing));
    _titleUIWrap->addChild(_titleBar->getUI());
    _paddingUI->setPaddingT(_titleBar->getUI()->getHeight());
}

void TitleDialog::resizeH() {
    ChromeUIDialog::resizeH();
    // There is no bar until initTitleDialog has made it, and a resize may come before that.
    if (_titleBar) _titleBar->getUI()->setFixedWidth(getInnerBorderWidth());
}

TitleOptions TitleDialog::page(const std::string& iconTextureId) {
    return {.size = ChromeOptions::FULL_SCREEN,
            .hasCloseButton = true,
            .leftUI = themeHelper().picture(iconTextureId, UIObjectIDs::DIALOG_TILE_ICON),
            .titleContexts = {StyleContextTypes::DIALOG_HEADING_STYLE_1}};
}

}  // namespace client::ui::dialogs::titledialog
