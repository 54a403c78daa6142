/*
 * Builds a grid of buttons from the font mappings. Each one sends its font's name through the
 * setFont command, which looks the font up again by that name and opens the test dialog with it.
 */
#include "debug/groups/TranslationsGroup.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/debug/CharacterTestDialog.h"

namespace debug::groups {

namespace {

constexpr int FONTS_PER_ROW = 5;
constexpr int FONT_BUTTON_WIDTH = 6;

void setFont(const Value& name) {
    Console::set("translationFontTest", name);
    Core::dialogEngine->closeActive();
    FontCore::Font chosen;
    for (const auto& [key, font] : FontCore::fontMappings) {
        // If several fonts share a name, the last one wins. If none has it, no dialog opens,
        // though the active one is already closed.
        if (font && font->getName() == name.text()) chosen = font;
    }
    if (chosen) Dialog::open<client::ui::dialogs::debug::CharacterTestDialog>(Dialog::Turn::LAST, chosen);
}

}  // namespace

TranslationsGroup::TranslationsGroup() {
    Console::addCommand("setFont", setFont);
    int count = 0;
    for (const auto& [key, font] : FontCore::fontMappings) {
        if (!font) continue;
        // The first row stays free. The eighth font, with count 7, lands at x 12 and y 4.
        button({FONT_BUTTON_WIDTH * (count % FONTS_PER_ROW), ROW * (1 + count / FONTS_PER_ROW), FONT_BUTTON_WIDTH},
               font->getName(), "setFont(" + Console::quoted(font->getName()) + ")");
        ++count;
    }
}

}  // namespace debug::groups
