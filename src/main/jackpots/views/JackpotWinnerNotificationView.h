#pragma once
#include "main/data/UserData.h"
#include "main/jackpots/models/JackpotWinner.h"
#include "main/theming/IThemeHelper.h"

namespace client::jackpots::views {

// Tells who has won which machine's jackpot: it fades in, stays for some seconds, and fades out.
class JackpotWinnerNotificationView : public UIBox {
public:
    static constexpr double SHOW_SECONDS_DELAY = 5;

    JackpotWinnerNotificationView(JackpotWinner winner, std::shared_ptr<TextureGroup> textureGroup,
                                  const IThemeHelper& theme);

    void fadeOut();        // before its time
    bool tick(double dt);  // false once it is over

protected:
    void setUp() override;

private:
    void addHeading();
    void addAvatar();
    void addText(const std::string& label, std::string_view styleId);

    const JackpotWinner _winner;
    UserData& _user;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    double _time = 0;
};

}  // namespace client::jackpots::views
