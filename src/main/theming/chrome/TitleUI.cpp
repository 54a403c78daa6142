/*
 * Builds a dialog's title bar in two layers: a styled box of fixed height, and over it a row with
 * the heading between its optional neighbours. init() must run before setText(), because the
 * heading is null until then.
 */
#include "main/theming/chrome/TitleUI.h"

#include "main/Core.h"

namespace client::theming::chrome {

void TitleUI::init(const std::string& titleText, const std::shared_ptr<TextureGroup>& textureGroup,
                   const TitleLook& look) {
    constexpr double HEIGHT = 50;
    constexpr double GAP = 10;
    const auto titleBox = create<UIBox>();
    titleBox->setFillMode(true, false);
    titleBox->setFixedHeight(HEIGHT);
    titleBox->attachTop();
    _ui->addChild(_theme.styled(titleBox, UIObjectIDs::DIALOG_TITLEBOX, look.contexts));
    _ui->setFixedWidth(look.innerBorderWidth);

    _txt = _theme.text(
        textureGroup, Core::localString->load(titleText),
        {.mode = TextMode::HEADING_1, .contexts = look.contexts, .id = StyleIds::join(look.dialogId, "TITLE")});
    const auto row = create<UIHBox>();
    row->setIgnoreSize();
    row->setGap(GAP);
    if (look.leftUI) row->addChild(look.leftUI);
    row->addChild(_txt);
    if (look.rightUI) row->addChild(look.rightUI);
    _ui->addChild(row);
    // The dialog's own id is joined on behind the contexts, so a row for this dialog alone can
    // refine what the shared contexts have set.
    for (const std::string& id : (look.contexts + StyleIds{look.dialogId}).qualify(UIObjectIDs::DIALOG_TITLE_WRAP)) {
        _theme.styled(row, id);
    }
    decorate(*titleBox, row, look);
}

void TitleUI::decorate(UIBox& titleBox, const std::shared_ptr<UIHBox>& /*row*/, const TitleLook& look) {
    const auto line = _theme.picture("dialogs.DialogSeperatorA");
    line->attachBottom();
    // With an inner border width of 600 the line is 590 wide.
    line->setFixedWidth(look.innerBorderWidth - SEPARATOR_PADDING);
    titleBox.addChild(line);
}

}  // namespace client::theming::chrome
