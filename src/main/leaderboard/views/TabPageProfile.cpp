/*
 * Lets the player edit his profile and sends it to the server when the page is validated. The form
 * and _avatar hold what he has entered, _profile what was last saved. entries() lays the former
 * over a copy of the latter, validate() compares the two, save() sends the entries, and
 * takeSaved() moves the server's reply into _profile. A picture chosen in the avatar dialog comes
 * back as an event and changes _avatar alone until it is saved.
 */
#include "main/leaderboard/views/TabPageProfile.h"

#include "main/Core.h"
#include "main/Dialog.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/data/Record.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/LeaderboardCustomProfileEvent.h"
#include "main/leaderboard/views/AvatarSelectDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::leaderboard::views {

using benefit::BenefitDialogEvent;
using events::LeaderboardCustomProfileEvent;

namespace {

constexpr double LEFT_WIDTH = 210;
constexpr double COLUMN_GAP = 18;
constexpr double FORM_MARGIN = 16;
constexpr double WIDEST_FORM = 430;

}  // namespace

TabPageProfile::TabPageProfile(LeaderboardCustomProfileModel& profile, LeaderBoardModel& tournament,
                               const PaidAvatarModel& forSale, const UserManager& users,
                               const vip::VIPTierHelpers& tiers, ServerManager& server, EventDispatcher& eventBus)
    : AbstractTabPageView({LeaderPages::PROFILE, "Profile", SpecialisedButtonTypes::ICON_TEXT_PROFILE}),
      _profile(profile),
      _tournament(tournament),
      _forSale(forSale),
      _users(users),
      _tiers(tiers),
      _server(server),
      _eventBus(eventBus) {}

void TabPageProfile::activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) {
    _theme = &theme;
    _textureGroup = textureGroup;
    // Entries kept from before win over the saved profile, but only once, as the exchange empties
    // _kept. The copy leaves _profile untouched.
    const LeaderboardCustomProfileModel profile = std::exchange(_kept, {}).value_or(_profile);
    // On a page 600 wide the form gets 600 - 210 - 18 - 2 * 16 = 340; on one of 700 it would be
    // 440 and is held to 430.
    const double width = std::min(WIDEST_FORM, getWidth() - LEFT_WIDTH - COLUMN_GAP - 2 * FORM_MARGIN);
    _form = create<ProfileForm>(theme, textureGroup, profile, width);
    if (const auto level = createLegacyLevel()) _form->addChild(level);
    addChild(with(theme.styled(create<UIHBox>(), "TabPageProfile_form"), {createLeftColumn(), _form}));
    // Needs the portrait that createLeftColumn() has just made. It also sets _avatar, without
    // which entries() would not match the profile shown.
    showPicture(profile.picSupplied);
    _eventBus.add(LeaderboardCustomProfileEvent::AVATAR_UPDATED, this,
                  [this](const LeaderboardCustomProfileEvent& event) { showPicture(event.avatarID); });
    _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::SHOW_PROFILE_TUTORIAL));
}

// What was not saved is gone: elsewhere, too, the player has his old picture again.
void TabPageProfile::deactivate() {
    // Comes before the views are dropped and before the event below, which would otherwise lead to
    // showPicture() with no portrait to draw into.
    _eventBus.removeOwner(*this);
    _form.reset();
    _portrait.reset();
    _portraitButton.reset();
    AbstractTabPageView::deactivate();
    // Kept entries are to come back with the next activate(), so their picture is not taken back;
    // nor is there anything to undo if the saved one is still chosen.
    if (!_kept && _avatar != _profile.picSupplied) {
        _eventBus.dispatchEvent(LeaderboardCustomProfileEvent(_profile.picSupplied));
    }
    _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::PROFILE_TAB_CLOSED));
}

void TabPageProfile::setCovered(bool isCovered) {
    // The form exists only while the tab is up, and at other times there is nothing to cover.
    if (_form) _form->setCovered(isCovered);
}

std::shared_ptr<UIObject> TabPageProfile::text(const std::string& label, std::string_view styleId) const {
    return _theme->text(_textureGroup, label, styleId);
}

std::shared_ptr<UIObject> TabPageProfile::createLeftColumn() {
    const int level = static_cast<int>(_users.currentPlayer()->getLevel()->get());
    _portrait = create<ProfilePortrait>(*_theme, _textureGroup, std::to_string(level));
    _portrait->id = "PROFILE_PICTURE";
    _portrait->addChild(_theme->picture("forms.formedit", "TabPageProfile_editProfileIcon"));
    // The whole portrait is the button, with the edit icon that was added to it above.
    _portraitButton = create<BaseButton>(_portrait->getDisplay());
    _portraitButton->signalClicked.add(this, &TabPageProfile::choosePicture);
    const auto column = _theme->styled(create<UIVBox>(), "TabPageProfile_leftColumn");
    column->setFixedWidth(LEFT_WIDTH);
    for (const auto& item :
         {std::shared_ptr<UIObject>(_portrait), createPhotoButton(), createTierRow(), createVipStatus()}) {
        // All but the portrait may be null: each maker returns nothing when its part does not
        // apply to this player.
        if (item) column->addChild(item);
    }
    return column;
}

std::shared_ptr<UIObject> TabPageProfile::createPhotoButton() {
    if (!Core::localMode || !Core::isFbLoginEnabled) return nullptr;
    const auto button = _theme->button(_textureGroup, Core::localString->load("Use your Facebook photo"),
                                       {.mode = DefaultButtonModes::SOCIAL, .id = "TabPageProfile_FB"});
    button->signalClicked.add(this, [] { Dialog::openFBLoadingDialog(false); });
    return button->getUI();
}

std::shared_ptr<UIObject> TabPageProfile::createTierRow() const {
    const LeaderBoardTierVO& tier = _tournament.tier;
    if (!tier.type) return nullptr;
    std::string stage = Core::localString->load(tier.type->name) + " " + std::to_string(tier.curStage);
    // With stage 2 of 5 the text ends in "2/5"; if the number of stages is not known, in "2"
    // alone.
    if (tier.maxStage > 0) stage += "/" + std::to_string(tier.maxStage);
    return with(_theme->styled(create<UIHBox>(), "TabPageProfile_row"),
                {_theme->picture("leaderboard.tiers.medal_" + base::text::toLower(tier.type->name),
                                 "TabPageProfile_tournamentTierIcon"),
                 text(stage, "TabPageProfile_stage")});
}

std::shared_ptr<UIObject> TabPageProfile::createVipStatus() {
    constexpr double SLICE = 14;
    constexpr double MARGIN = 10;
    const vip::VIPOverviewViewModel vip = _tiers.overviewOf(_users.currentPlayer()->vipPoints());
    if (!vip.currentTier) return nullptr;
    // Makes the line for one tier, with its name in the colour that belongs to its index. It
    // serves the current tier and the next one, which differ in label and style.
    const auto line = [this](const char* label, const vip::VIPTier& tier, std::string_view styleId) {
        const auto name = _theme->text(_textureGroup, tier.nameTitleCase(), styleId);
        name->setColor(vip::VIPTier::getBadgeTextColor(tier.index));
        return with(create<UIHBox>(),
                    {text(Core::localString->load(label), styleId),
                     _theme->picture(tier.getVIPThemeLocationName(), "TabPageProfile_vipStatusIcon"), name});
    };
    const auto lines = _theme->styled(create<UIVBox>(), "TabPageProfile_vipStatusVBox");
    lines->setPadding(MARGIN, MARGIN);
    lines->addChild(line("VIP Status: ", *vip.currentTier, "TabPageProfile_vipStatus"));
    // Without a next tier the status has just the one line.
    if (vip.nextTier) lines->addChild(line("Next: ", *vip.nextTier, "TabPageProfile_vipNextStatus"));
    const auto view = _theme->button(_textureGroup, Core::localString->load("View VIP Status"),
                                     {.mode = DefaultButtonModes::EARN, .id = "TabPageProfile_viewVip"});
    view->signalClicked.add(this, [this] {
        _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::VIP_BENEFITS)));
    });
    lines->addChild(view->getUI());
    return with(create<UIBox>(), {_theme->nineSlice("dialogs.Well", SLICE), lines});
}

// Of those who have played before levels were counted anew.
std::shared_ptr<UIObject> TabPageProfile::createLegacyLevel() const {
    constexpr double STAR = 20;
    const double level = _users.currentPlayer()->getLegacyXpLevel();
    // Put as a negation so that a level that is not a number, for which every comparison is false,
    // shows nothing, just like 1 or less.
    if (!(level > 1)) return nullptr;
    const auto star = _theme->picture("dialogs.levelup.legacystar");
    star->setFixedSize(STAR, STAR);
    return with(_theme->styled(create<UIHBox>(), "TabPageProfile_row"),
                {text(Core::localString->load("Legacy Level: "), "TabPageProfile_legacyXpLabel"), star,
                 text(base::number::toText(level), "TabPageProfile_legacyXpText")});
}

void TabPageProfile::choosePicture() {
    _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::PROFILE_CLICKED));
    // Taken by reference, so that the prices land in the model's own list, which is handed to the
    // dialog below. They are filled in anew at each opening; an avatar with no price point keeps
    // what it had.
    for (LeaderBoardItemAvatarVO& avatar : _profile.avatars) {
        if (const auto sold = _forSale.getPricePoint(avatar.sku)) avatar.price = Core::buyer->getFormattedPrice(*sold);
    }
    const auto photo =
        _tournament.getFBImage(_users.currentUser()->getId(), FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE);
    // The dialog gets the picture now on screen, not the saved one, so an earlier choice that is
    // not saved yet still counts as the current one.
    Dialog::open<AvatarSelectDialog>(Dialog::Turn::PRIORITY, _avatar, _profile.avatars, photo);
}

void TabPageProfile::showPicture(int avatar) {
    _avatar = avatar;
    // The photo is looked up anew each time. While there is none, ProfilePicture shows the default
    // in its place.
    _portrait->show(avatar, _tournament.getFBImage(_users.currentUser()->getId(),
                                                   FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE));
}

LeaderboardCustomProfileModel TabPageProfile::entries() const {
    // Starts from a copy of the saved profile, so that whatever the form does not show keeps its
    // value. With no form the saved details stand, and only the picture can differ.
    LeaderboardCustomProfileModel profile = _profile;
    if (_form) _form->readInto(profile);
    profile.picSupplied = _avatar;
    return profile;
}

// The promise resolves with true when there was nothing to save or the server has taken it, and is
// rejected otherwise; it does not resolve with false.
Promise<bool> TabPageProfile::validate() {
    const Deferred<bool> answer;
    const LeaderboardCustomProfileModel wanted = entries();
    // With no change there is nothing to send, and the answer is given at once.
    if (wanted.saved() == _profile.saved()) {
        answer.resolve(true);
    } else {
        save(wanted, answer);
    }
    return answer.promise();
}

// The answer is taken even if he has closed the dialog meanwhile.
void TabPageProfile::save(const LeaderboardCustomProfileModel& wanted, const Deferred<bool>& answer) {
    // Set as soon as a save is tried, whatever the server answers.
    _tournament.hasEditedProfile = true;
    // Held weakly, as the loading dialog may be gone before the reply comes; settle() closes it
    // only if it is still there.
    const std::weak_ptr<ui::dialogs::loading::LoadingDialog> loading = Dialog::openLoading("TabPageProfileMediator");
    const auto request = ServerRequest::withRetry("remote/updateProfile.php");
    request->addPostVar("name", wanted.name);
    request->addPostVar("msg", wanted.msg);
    request->addPostVar("age", wanted.age);
    request->addPostVar("gender", wanted.gender);
    request->addPostVar("location", wanted.location);
    request->addPostVar("pic_supplied", wanted.picSupplied);
    // The one ending for every outcome: it closes the loading dialog, then resolves or rejects the
    // answer. Both handlers hold a copy, and its self keeps the page alive until the reply has
    // come, which lets them use the page even after its dialog was closed.
    const auto settle = [self = sharedFrom(this), answer, loading](bool isSaved, const std::string& complaint) {
        if (const auto dialog = loading.lock()) dialog->close();
        if (isSaved) return answer.resolve(true);
        if (!complaint.empty()) {
            // The complaint is plain text, and escaping keeps signs such as angle brackets in it
            // from being read as markup. An empty one rejects the answer without a dialog.
            Dialog::openVar(Core::localString->load("Error"), base::text::escapeMarkup(complaint), {}, true);
        }
        answer.reject({});
    };
    _server.executeRequest(request)
        .then(this, [this, settle](const Value& reply) { settle(takeSaved(reply), reply["msg"].text()); })
        .otherwise(this, [settle](const Value& error) { settle(false, error.text()); });
}

bool TabPageProfile::takeSaved(const Value& reply) {
    const Value& saved = reply["customProfile"];
    // Anything but "ok" with a profile object leaves _profile as it was, so the next validate()
    // still finds the changes and sends them again.
    if (reply["status"].text() != "ok" || !saved.isObject()) return false;
    // The server's version is taken, not what was typed, since it may differ. Each value falls
    // back on the present one if the reply does not have it.
    _profile.name = saved["name"].text(_profile.name);
    _profile.msg = saved["msg"].text(_profile.msg);
    _profile.age = data::toInt(saved["age"], _profile.age);
    _profile.gender = saved["gender"].text(_profile.gender);
    _profile.location = saved["location"].text(_profile.location);
    // Once this equals _avatar, deactivate() has no old picture to bring back.
    _profile.picSupplied = data::toInt(saved["pic_supplied"], _profile.picSupplied);
    return true;
}

}  // namespace client::leaderboard::views
