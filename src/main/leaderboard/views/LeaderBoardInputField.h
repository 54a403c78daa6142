#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/layout/UINativeInputText.h"

namespace client::leaderboard::views {

// A line of a form, or several, to write in. The field for it lies above all of the game's picture: when something else
// covers the form, a drawing of its text takes its place.
class LeaderBoardInputField : public UIBox {
public:
    struct Kind {
        const char* id;
        std::size_t maxChars;
        bool multiline = false;
        const char* returnKeyLabel = "next";
        const char* softKeyboardType = "default";
    };

    LeaderBoardInputField(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                          const Kind& kind, double width);

    std::string getText() const { return _field->getText(); }
    void setText(const std::string& text) { _field->setText(text); }
    void setCovered(bool isCovered);

private:
    const std::shared_ptr<zel::layout::UINativeInputText> _field;
    const IThemeHelper::Text _drawing;
};

}  // namespace client::leaderboard::views
