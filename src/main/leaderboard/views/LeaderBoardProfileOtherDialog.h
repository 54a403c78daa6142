#pragma once
#include "main/leaderboard/views/ProfilePortrait.h"
#include "main/leaderboard/vos/LeaderBoardItemVO.h"
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::leaderboard::views {

// What somebody on the board tells of himself.
class LeaderBoardProfileOtherDialog : public TitleDialog {
public:
    explicit LeaderBoardProfileOtherDialog(LeaderBoardItemVO row) : _row(std::move(row)) {}

    void initialise() override;
    void setFBImage(const std::shared_ptr<platform::drawing::Bitmap>& photo) { _portrait->show(0, photo); }

    const LeaderBoardItemVO& player() const { return _row; }

    // Gender, age and place, as far as he has given them.
    static std::string detailsOf(const LeaderBoardItemVO& row);

private:
    Item line(const std::string& label, std::string_view styleId) const;  // none without a label
    Item createTier() const;
    Item createStatus() const;

    const LeaderBoardItemVO _row;
    std::shared_ptr<ProfilePortrait> _portrait;
};

}  // namespace client::leaderboard::views
