/*
 * Declares the page where the player edits his custom profile and picks a picture. The theme, the
 * textures and the widgets belong to the time between activate() and deactivate(), while the
 * references from the constructor stay for the whole life of the page. What the player has entered
 * passes through entries(), and keepEntries() puts it aside so that it outlives a rebuild.
 */
#pragma once
#include "main/cheststutorial/events/LeaderboardTutorialEvent.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/models/PaidAvatarModel.h"
#include "main/leaderboard/views/ProfileForm.h"
#include "main/leaderboard/views/ProfilePortrait.h"
#include "main/net/ServerManager.h"
#include "main/ui/tabs/AbstractTabPageView.h"
#include "main/vip/VIPTierHelpers.h"

namespace client::leaderboard::views {

// What the others see of the player. It is saved when he leaves the page, and keeps him there if the server refuses it.
class TabPageProfile : public ui::tabs::AbstractTabPageView {
public:
    // The page keeps references to all of these and owns none, so they must outlive it. The
    // avatars for sale, the users and the tiers come in as const: the page only reads them.
    TabPageProfile(LeaderboardCustomProfileModel& profile, LeaderBoardModel& tournament, const PaidAvatarModel& forSale,
                   const UserManager& users, const vip::VIPTierHelpers& tiers, ServerManager& server,
                   EventDispatcher& eventBus);

    void activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) override;
    void deactivate() override;
    // entries() returns by value, so what is kept is a copy that no longer follows the page.
    void keepEntries() override { _kept = entries(); }
    void setCovered(bool isCovered) override;
    // The answer is a promise because it may have to wait for the server's reply to a save.
    Promise<bool> validate() override;

private:
    using LeaderboardTutorialEvent = cheststutorial::events::LeaderboardTutorialEvent;

    std::shared_ptr<UIObject> text(const std::string& label, std::string_view styleId) const;
    std::shared_ptr<UIObject> createLeftColumn();
    std::shared_ptr<UIObject> createPhotoButton();
    std::shared_ptr<UIObject> createTierRow() const;
    std::shared_ptr<UIObject> createVipStatus();
    std::shared_ptr<UIObject> createLegacyLevel() const;
    LeaderboardCustomProfileModel entries() const;
    void choosePicture();
    void showPicture(int avatar);
    void save(const LeaderboardCustomProfileModel& wanted, const Deferred<bool>& answer);
    bool takeSaved(const Value& reply);

    LeaderboardCustomProfileModel& _profile;
    // An optional, so that having kept nothing differs from having kept a profile with blank
    // fields.
    std::optional<LeaderboardCustomProfileModel> _kept;  // not yet saved, while the page is built anew
    LeaderBoardModel& _tournament;
    const PaidAvatarModel& _forSale;
    const UserManager& _users;
    const vip::VIPTierHelpers& _tiers;
    ServerManager& _server;
    EventDispatcher& _eventBus;

    // Between activate() and deactivate()
    const IThemeHelper* _theme = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<ProfilePortrait> _portrait;
    std::shared_ptr<BaseButton> _portraitButton;
    std::shared_ptr<ProfileForm> _form;
    int _avatar = 0;  // chosen, but perhaps not yet saved
};

}  // namespace client::leaderboard::views
