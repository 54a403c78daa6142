/*
 * Shows or hides the button by asking shouldShow() in each tick, not in answer to an event. That
 * check joins the model's offer, the state of the reels and _isWinTold, which the start of a spin
 * clears and an announcement sets. The animation starts afresh on each change from hidden to
 * visible.
 */
#include "main/doubleyourwin/views/DoubleYourWinHudButton.h"

#include "machine/MachineBase.h"
#include "machine/component/announcement/AnnounceComponentEvent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/spins/SpinEvent.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/FontCore.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/dialogs/spinwin/anounce/GoldLettering.h"

namespace client::doubleyourwin::views {

void DoubleYourWinHudButton::setUp() {
    constexpr double FONT_SIZE = 17;
    UIBox::setUp();
    Core::injector->getInstance<IThemeHelper>().uiObjectStylerFactory().produceAndStyleByContext(
        *this, UIObjectIDs::DoubleYourWinHudButton_RT_UIBOX, {});

    _animation = create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("doubleButton"), false);
    const auto face = ui::dialogs::anchor({});
    face->getContainer()->addChild(_animation);
    const TextStyle style(FontCore::doubleYourWinButtonFontItem, FONT_SIZE, ui::Palette::CREAM,
                          ui::dialogs::spinwin::anounce::GoldLettering::outline(FONT_SIZE));
    _text = ui::dialogs::anchor({UIHelper::getBuiltText(Core::localString->load("DOUBLE!"), _textureGroup, style)},
                                {-0.5, 12});
    addChild(face);
    addChild(_text);

    // Hidden at first, so that the first tick with an offer sees the change and sets up the
    // animation.
    setVisible(false);
    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        // Things may have changed since the last tick, so the tap asks again instead of relying on
        // the button being visible.
        if (event.getType() == SwipeEvent::CLICK && shouldShow()) tapped.dispatch();
    });
    Core::eventBus->add(SpinEvent::SPIN_STARTED, this, [this] { _isWinTold = false; });
    Core::eventBus->add(AnnounceComponentEvent::SET_ANNOUNCE, this, [this] { _isWinTold = true; });
}

// Not before the win is told: mystery symbols may still hide it, or the offer be that of the last visit.
bool DoubleYourWinHudButton::shouldShow() const {
    constexpr auto DELAY = 500ms;
    if (!_model.isOffered() || !_isWinTold) return false;
    const ReelsComponent& reels = _machine.getReelsComponent();
    // Reels that stopped 499 ms ago still keep the button hidden; at 500 ms it may show.
    return !reels.areWheelsSpinning() && reels.getTimeSinceWheelsStoppedMs() >= DELAY;
}

void DoubleYourWinHudButton::tick(double dt) {
    if (!shouldShow()) return setVisible(false);
    if (!getVisible()) {
        setVisible(true);
        _animation->gotoAndStop(0);
        _animation->play();
        // Grows from 0.3 to a little over 1 and settles back, all within 0.2 seconds.
        _textScale = GameTween::fromTo(0.3, 1, 0.2, TweenFcn::outBack);
    }
    // Empty until the block above has run once, so making the button visible from elsewhere before
    // that would leave no tween to tick here.
    _textScale->tick(dt);
    _text->setScale(_textScale->getValue(), _textScale->getValue());
    _animation->tick(dt);
}

}  // namespace client::doubleyourwin::views
