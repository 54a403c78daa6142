#include "main/ui/panels/lobby/LobbyHudPanelBottom.h"

#include "main/paytable/PayTableDialogs.h"
#include "vq/sfx/Sounds.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::panels::lobby {

namespace {

constexpr double BOTTOM_BAR_HEIGHT = 82.5;
constexpr double VELVET_HEIGHT = 62;  // the page numbers and the buttons' notices reach into the rest

}  // namespace

void LobbyHudPanelBottom::setUp() {
    setFillMode(true, false);
    setFixedHeight(BOTTOM_BAR_HEIGHT);
    const auto velvet = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId("lobby.HudBgA"));
    const auto background = create<UIBox>();
    background->setFillMode(true, false);
    background->setFixedHeight(VELVET_HEIGHT);
    background->attachBottom();
    with(background, {create<zel::layout::UIDisplayFill>(velvet), _theme.picture("lobby.HudCrest")});

    const auto info = _theme.button(_textureGroup, "",
                                    {.contexts = {StyleContextTypes::HUD},
                                     .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_NEWS_BTN,
                                     .types = {SpecialisedButtonTypes::ICON_MENU}});
    info->getUI()->id = "INFO";
    info->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
    info->signalClicked.add(this, [] { Dialog::openLobbyInfoDialog(); });
    const auto leftGroup = with(create<UIHBox>(), {info->getUI()});
    leftGroup->setGap(BUTTON_H_PADDING);
    leftGroup->attachLeft(BUTTON_H_PADDING);
    leftGroup->attachBottom(4);

    _balancePanel = create<BalanceXpPanel>(_textureGroup, _theme.textStyleFactory(), false);
    const auto rightGroup = with(create<UIHBox>(), {_balancePanel});
    rightGroup->attachRight(BUTTON_H_PADDING);
    rightGroup->attachBottom(1);

    _centerWrap->setFillMode(true, true);
    with(sharedFrom(this), {background, with(_centerWrap, {leftGroup, rightGroup})});
}

}  // namespace client::ui::panels::lobby
