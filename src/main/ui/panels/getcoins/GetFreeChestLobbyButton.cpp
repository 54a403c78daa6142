/*
 * Switches a lobby button between two boxes at the same spot: dancing coins when a free chest can
 * be collected, and a picture with a countdown otherwise. The state and the seconds are pushed in
 * from outside; the button keeps no clock of its own. setUp builds both boxes and has to run
 * before showState, setFreeChestCooldownText or tick, since these reach into them without a check.
 */
#include "main/ui/panels/getcoins/GetFreeChestLobbyButton.h"

#include "main/Core.h"
#include "zel/convert/TimeConvert.h"

namespace client::ui::panels::getcoins {

void GetFreeChestLobbyButton::setUp() {
    _coinAnimation = create<AtlasAnimation2d>(_theme.globalGuiTextureGroup().getAnimation("CollectBonusCoins"));
    _availableBox =
        with(_theme.styled(create<UIBox>(), UIObjectIDs::GetCoinsLobbyButton_COINS_AVAILABLE_BOX_UIBOX),
             {create<UIBox>(_coinAnimation), _theme.text(_textureGroup, Core::localString->load("Collect"),
                                                         TextStyleIDs::GET_COINS_LOBBY_BUTTON_MORE_COINS_TEXT)});
    _cooldownText = _theme.text(
        _textureGroup, "",
        {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::GET_COINS_LOBBY_BUTTON_TIMER_TEXT, .dynamic = true});
    _getCoinsBox = with(_theme.styled(create<UIBox>(), UIObjectIDs::GetCoinsLobbyButton_GET_COINS_BOX_UIBOX),
                        {_theme.picture("lobby.GetCoinsA"), _cooldownText});
    with(_ui, {_availableBox, _getCoinsBox})->attachBottom();
    // The countdown box shows until a later call says that there is a chest to collect.
    showState(STATE_COINS_COLLECTED);
    IButton::setUp();
}

void GetFreeChestLobbyButton::setState(int state) {
    IButton::setState(state);
    const double brightness = state == OVER_STATE || state == DOWN_STATE ? 1.2 : 1;
    getDisplay()->setColor(brightness, brightness, brightness);
}

void GetFreeChestLobbyButton::showState(FreeBoxState state) {
    _availableBox->setVisible(state == STATE_COINS_AVAILABLE);
    _getCoinsBox->setVisible(state == STATE_COINS_COLLECTED);
}

void GetFreeChestLobbyButton::setFreeChestCooldownText(int seconds) {
    const std::string time = zel::convert::TimeConvert::formatTimeChar(seconds, false, true, true, true);
    _cooldownText->setText(Core::localString->loadString("{time}", time, "{time}"));
}

void GetFreeChestLobbyButton::tick(double dt) {
    // Hidden coins stand still, and go on from the same frame when they show again.
    if (_availableBox->getVisible()) _coinAnimation->tick(dt);
}

}  // namespace client::ui::panels::getcoins
