/*
 * Shows samples of the body texts above a row of buttons, all made by the theme in the same
 * contexts, which the title dialog receives too. The buttons have no handlers.
 */
#include "main/ui/dialogs/debug/TextStyleTestTitleDialog.h"

namespace client::ui::dialogs::debug {

namespace {

constexpr double SAMPLER_WIDTH = 450;  // at least

// Cuts up to the first underscore: "a_b_c" gives "b_c". Without one, find returns npos, which plus
// 1 wraps to 0, and the id stays whole.
std::string withoutFamily(std::string_view id) {
    return std::string(id.substr(id.find('_') + 1));
}

}  // namespace

void TextStyleTestTitleDialog::initialise() {
    // An empty size means no context at all, not one with an empty name.
    const StyleContexts contexts = _styleSize.empty() ? StyleContexts() : StyleContexts{_styleSize};
    const auto texts = column(0, {});
    texts->setPadding(10);
    for (const auto mode :
         {TextMode::BODY_TEXT_1, TextMode::BODY_TEXT_2, TextMode::BODY_TEXT_3, TextMode::BODY_TEXT_4}) {
        texts->addChild(themeHelper().text(_textureGroup, _styleSize + " " + withoutFamily(mode),
                                           {.mode = mode, .contexts = contexts}));
    }
    const auto buttons = row(6, {});
    for (const auto mode : {DefaultButtonModes::STANDARD, DefaultButtonModes::SOCIAL, DefaultButtonModes::EARN,
                            DefaultButtonModes::PURCHASE}) {
        buttons->addChild(
            themeHelper().button(_textureGroup, withoutFamily(mode), {.mode = mode, .contexts = contexts})->getUI());
    }
    initTitleDialog(column(0, {create<UISpacer>(SAMPLER_WIDTH), texts, buttons}), "HEADER TEXT",
                    {.hasCloseButton = true, .dialogContexts = contexts});
}

}  // namespace client::ui::dialogs::debug
