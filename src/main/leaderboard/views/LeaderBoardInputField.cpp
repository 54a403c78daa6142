/*
 * Builds a framed text field from a native input and a drawing of the same text, of which
 * setCovered shows one at a time. The native field holds the text; the drawing gets a copy
 * whenever setCovered is called.
 */
#include "main/leaderboard/views/LeaderBoardInputField.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/UIHelper.h"
#include "platform/drawing/TextEditor.h"
#include "platform/drawing/TextField.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::leaderboard::views {

using zel::ui::text::TextDynamicProperties;

LeaderBoardInputField::LeaderBoardInputField(const IThemeHelper& theme,
                                             const std::shared_ptr<TextureGroup>& textureGroup, const Kind& kind,
                                             double width)
    : _field(create<zel::layout::UINativeInputText>(kind.multiline)),
      _drawing(theme.text(textureGroup, "",
                          {.mode = TextMode::UNDEFINED, .id = "LeaderBoardInputField_text", .dynamic = true})) {
    constexpr double LINE = 26;
    constexpr double LINES = 60;
    constexpr double MARGIN_H = 8;
    constexpr double MARGIN_V = 4;
    constexpr double SLICE = 12;
    const double height = kind.multiline ? LINES : LINE;
    // What is left between the side margins, for the native field and the drawing alike: a width
    // of 300 leaves 284.
    const double room = width - 2 * MARGIN_H;
    ui::UIHelper::setup(Gui::commonStyleHelper->STYLE_NORMAL_INPUT, {}, _field.get());
    _field->id = kind.id;
    _field->setFixedSize(room, height);
    auto& editor = *_field->getNativeField().editor();
    editor.maxChars = kind.maxChars;
    editor.returnKeyLabel = kind.returnKeyLabel;
    editor.softKeyboardType = kind.softKeyboardType;
    editor.signalFocusOut.add(this, Core::fixMenu);

    // Several lines wrap at this width, while a single one is squeezed to fit into it.
    _drawing->setDynamicProperty(
        kind.multiline ? TextDynamicProperties::LINEWIDTH : TextDynamicProperties::SCALE_X_TEXT_FIT, room);
    _drawing->attachLeft(MARGIN_H);
    if (kind.multiline) _drawing->attachTop(MARGIN_V);
    _drawing->setVisible(false);
    // 34 high for one line, 68 for several.
    setFixedSize(width, height + 2 * MARGIN_V);
    addChild(theme.nineSlice("dialogs.InputBg", SLICE));
    addChild(_drawing);
    addChild(_field);
}

void LeaderBoardInputField::setCovered(bool isCovered) {
    // Typed text may contain markup signs, which the drawing would otherwise interpret instead of
    // showing them.
    _drawing->setText(base::text::escapeMarkup(getText()));
    _drawing->setVisible(isCovered);
    _field->setVisible(!isCovered);
}

}  // namespace client::leaderboard::views
