/*
 * Holds the player's details in controls between two moments: the constructor takes them from a
 * profile, and readInto() writes them to one. The form saves nothing itself, so its owner decides
 * what becomes of the entries.
 */
#pragma once
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/views/LeaderBoardInputField.h"
#include "main/ui/dropdown/ChromeUIDropDown.h"

namespace client::leaderboard::views {

// What the player may write of himself.
class ProfileForm : public UIVBox {
public:
    ProfileForm(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
                const LeaderboardCustomProfileModel& profile, double width);

    void readInto(LeaderboardCustomProfileModel& profile) const;
    // Closes both lists in either case, when the form is covered and when it is uncovered again.
    void setCovered(bool isCovered);

private:
    using DropDown = std::shared_ptr<ui::dropdown::ChromeUIDropDown>;

    std::shared_ptr<LeaderBoardInputField> addField(const char* label, const LeaderBoardInputField::Kind& kind,
                                                    const std::string& text, double width);
    std::shared_ptr<UIObject> label(const char* id) const;
    // notGiven is the index of the entry for no answer, while selected is the value to choose, as
    // text.
    DropDown createList(const char* listId, std::vector<ui::dropdown::DropDownItemVO> entries, std::size_t notGiven,
                        const std::string& selected, double paneHeight, double paneWidth);
    // Reaches the three text fields only; the lists are left alone.
    void coverFields(bool isCovered);

    // Held by reference, so the theme must outlive the form.
    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<LeaderBoardInputField> _name;
    DropDown _age;
    DropDown _gender;
    std::shared_ptr<LeaderBoardInputField> _location;
    std::shared_ptr<LeaderBoardInputField> _message;
};

}  // namespace client::leaderboard::views
