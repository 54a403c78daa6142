/*
 * Runs the course that the level-up dialogs have in common: it books gems and keys on opening,
 * builds the content, moves its parts by a clock of its own, and hands the coins to the icon swarm
 * on closing. The content comes from the subclass. Its createContent must set _star and _levelText
 * and call createBurst, since showTime uses all three without a check right afterwards.
 */
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/Words.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stats/LocalStats.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::levelup {

namespace {

// Seconds from the opening
constexpr double STAR_START = 0.5;
constexpr double SHINE_START = 0.75;  // of the burst and the level's number
constexpr double SHINE_END = 2.75;

}  // namespace

// The level-up is counted on construction, not on opening, so each dialog should be constructed
// once for its level-up.
AbstractLevelUpDialog::AbstractLevelUpDialog(const LevelData& levelUpData, Motion motion)
    : _levelUpData(levelUpData), _motion(motion) {
    Core::localStats->levelUpCount->increment();
}

void AbstractLevelUpDialog::initialise() {
    enableDefaultClose();
    const PlayerData& player = Core::userData->getPlayerData();
    if (_levelUpData.getGems() > 0) player.getGems()->add(_levelUpData.getGems());
    if (_levelUpData.getUnlockKeys() > 0) player.keysCollected()->add(_levelUpData.getUnlockKeys());

    Core::sfxEngine->playQuickSfx(vq::sfx::LevelUpS);
    Core::sfxEngine->playQuickSfx(vq::sfx::CoinStackS);
    setModalAlpha(0.6);
    initialisePopup(createContent());
    // This sets the state at time 0 before the first tick: burst and number transparent, the star
    // hidden. Without it they would show at full strength for a moment.
    showTime();
}

std::shared_ptr<UIObject> AbstractLevelUpDialog::createBurst() {
    _burst = themeHelper().picture("dialogs.chestOpen.ChestStarburst", UIObjectIDs::LegacyLevelUpDialog_STAR_UIQUAD);
    _burst->setScale(1.5, 1.5);
    return _burst;
}

std::shared_ptr<UIObject> AbstractLevelUpDialog::label(const std::string& text, std::string_view styleId) const {
    return themeHelper().text(_textureGroup, text, styleId);
}

std::shared_ptr<IButton> AbstractLevelUpDialog::collectButton(std::string_view id) {
    return button(local("Collect"), closing(),
                  {.mode = DefaultButtonModes::SOCIAL, .contexts = {StyleContextTypes::UI_MEDIUM}, .id = id});
}

std::string AbstractLevelUpDialog::keysText() const {
    const int keys = _levelUpData.getUnlockKeys();
    return amountText(keys) + " " + local(keys == 1 ? "Unlock Key" : "Unlock Keys");
}

void AbstractLevelUpDialog::tick(double dt) {
    if (_time < SHINE_END) {
        _time += dt;
        showTime();
    }
    PopupDialog::tick(dt);
}

void AbstractLevelUpDialog::showTime() {
    const auto progress = [this](double start, double duration) {
        return std::clamp((_time - start) / duration, 0.0, 1.0);
    };
    _burst->rotation(_time * _motion.burstSpeed);
    // One ramp up less one ramp down: the burst appears from 0.75 to 0.95 and fades from 2.35 to
    // 2.75. At 2.55 it is 1 - 0.5 = 0.5.
    _burst->alpha(progress(SHINE_START, 0.2) - progress(SHINE_END - 0.4, 0.4));
    // The star shrinks from double size to its own, with a bounce, as the eased progress goes from
    // 0 to 1.
    const double scale = 2 - TweenFcn::outBounce(progress(STAR_START, _motion.starDropTime));
    _star->getDisplay()->setScale(scale, scale);
    _star->setVisible(_time > STAR_START);
    _levelText->alpha(progress(SHINE_START, 1));
}

// The check has to come before the base call, which completes the closing; it keeps the coins from
// being handed out again if the dialog is already closed.
void AbstractLevelUpDialog::endClose() {
    if (!isClosed()) Gui::iconSwarm->coinSwarm(_levelUpData.getCoins());
    PopupDialog::endClose();
}

}  // namespace client::ui::dialogs::levelup
