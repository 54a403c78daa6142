/*
 * Two texts share one box, the amount and a fixed word, and whoever sets the amount also decides
 * whether the word is seen.
 */
#pragma once
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud {

// The win on the main button. Until there is one to count, a word stands in its place.
class WinLabel : public UIBox {
public:
    static constexpr std::string_view ACTIVE_TEXT = "TextIDs_MACHINE_BUTTON_WIN_TEXT_active";
    static constexpr std::string_view INACTIVE_TEXT = "TextIDs_MACHINE_BUTTON_WIN_TEXT_inactive";

    WinLabel(const std::shared_ptr<TextureGroup>& textureGroup, std::string_view wordId)
        : _amount(dynamicText(textureGroup, ACTIVE_TEXT)),
          _word(dynamicText(textureGroup, "TextIDs_MACHINE_BUTTON_WIN_WORD_TEXT", local(wordId))) {}

    void setWin(const std::string& text) {
        _amount->setText(text);
        // An empty string is the sign for no win: it blanks the amount and brings the word back. A
        // caller that passes "0" gets a zero and no word.
        _word->setVisible(text.empty());
    }
    void setEnabled(bool active) {
        theme().textStyleFactory().style(*_amount,
                                         {.mode = TextMode::UNDEFINED, .id = active ? ACTIVE_TEXT : INACTIVE_TEXT});
    }

protected:
    void setUp() override { with(sharedFrom(this), {_word, _amount}); }

private:
    const IThemeHelper::Text _amount;
    const IThemeHelper::Text _word;
};

}  // namespace client::ui::panels::machine::hud
