/*
 * Shows the amount won on a poster between two cheering figures, with a skip button and, where
 * sharing is possible, a share button. init() builds the whole scene in one box and hands it to
 * the base class; tick() then drives the figures, the coin shower and the poster's entrance.
 */
#include "bonus/zazavizuriro/ui/screens/end/EndScreen.h"

#include "bonus/pick/Amount.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/theme/zazavizuriro/SkipShareButton.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace bonus::zazavizuriro::ui::screens::end {

using client::ui::dialogs::anchor;
using machine::theme::zazavizuriro::SkipShareButton;

void EndScreen::loadResources(BonusResources& resources) {
    BaseEndScreen::loadResources(resources);
    _sounds.load(resources, {{"EndScreen"}});
}

void EndScreen::init() {
    TextureGroup& machinePictures = MachineBase::open()->getMachineTextureGroup();
    const auto box = anchor({});
    // The gamblers go into the box before the poster, which is therefore drawn over them.
    _animations = addGamblers(*box->getContainer(), *_resources, pick::Figure::CHEER, {290, 190}, 0.9);
    const auto poster = addLayer(*box->getContainer());
    poster->addChild(GpuHelper::quad2dFromTexture(machinePictures.getTextureId("EndWinShareBg")));
    // The shower joins _animations so that tick() runs it too. The reference points into the
    // vector, so nothing may be added to that while it is in use.
    const auto& shower = _animations.emplace_back(_resources->createAnimation("CoinShower", false));
    shower->setId("CoinShower");
    poster->addChild(shower);
    addLabel(*poster, _textureGroup, Core::localString->load("YOU HAVE WON"), Lettering::style(44), {0, -72}, 380);
    const std::string win = std::to_string(_payout);
    // Its letters are hollow, and the glow fills them: it is as thick as suits their size.
    const double size = std::min(100.0, 520.0 / static_cast<double>(win.size()));
    const double glow = size / 10;
    const platform::drawing::GlowFilter brass{
        .color = Lettering::BRASS, .blurX = glow, .blurY = glow, .strength = 12, .quality = 2};
    const TextStyle winStyle(FontCore::insaneRodeoFont, size, 0x560828, platform::drawing::FilterList{brass});
    addLabel(*poster, _textureGroup, win, winStyle, {0, 30}, 350)->setId(WIN_ID);
    _motions.popUp(poster, 0.4);

    const auto skip = SkipShareButton::createSkip(machinePictures, _textureGroup);
    skip->getUI()->id = SKIP_ID;
    setSkipButton(skip);
    const auto buttons = anchor({skip->getUI()}, {0, 165});
    // Without sharing, the skip button keeps its place alone; with it, the two are arranged as a
    // pair.
    if (Dialog::canShare()) {
        const auto share = SkipShareButton::createShare(machinePictures, _textureGroup);
        share->getUI()->id = SHARE_ID;
        setShareButton(share);
        buttons->addChild(share->getUI());
        client::ui::dialogs::standSideBySide(*share->getUI(), *skip->getUI());
    }
    box->addChild(buttons);
    setUI(box);
}

void EndScreen::tick(double dt) {
    for (const auto& animation : _animations) animation->tick(dt);
    _motions.tick(dt);
    BaseEndScreen::tick(dt);
}

}  // namespace bonus::zazavizuriro::ui::screens::end
