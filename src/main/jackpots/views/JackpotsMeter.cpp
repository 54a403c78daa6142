/*
 * Draws the bar as a full-height animation under a mask that slides with the jackpot's progress.
 * jackpotUpdated turns a jackpot into the amount, the mask's position, the glow and the number of
 * stars, while tick just moves the animations on. The stars have two masters: while the popout is
 * open, updates leave them alone, and when it closes keepStars sets them again from the last
 * _ratio.
 */
#include "main/jackpots/views/JackpotsMeter.h"

#include "base/Random.h"
#include "main/jackpots/views/JackpotCounter.h"
#include "main/ui/dialogs/Anchor.h"

namespace client::jackpots::views {

namespace {

constexpr double FILL_WIDTH = 22.5;
constexpr double FILL_HEIGHT = 110;
constexpr double STARS_RISE = 20;  // of the stars at its foot
constexpr double AMOUNT_Y = -68;
constexpr double JACKPOT_HIGHLIGHT = 0.75;
// Reaches from -84 to 66, and so takes in the amount at -68 as well as the bar, whose foot is at
// 55.
constexpr Rectangle TOUCH_AREA{-46, -84, 92, 150};

const std::string PICTURES = "panels.machine.hud.jackpot.meter.";

std::shared_ptr<Quad2d> createQuad(const std::string& name) {
    return GpuHelper::quad2dFromTexture(IThemeHelper::globalGuiTextureGroup().getTextureId(PICTURES + name));
}

std::shared_ptr<AtlasAnimation2d> createAnimation(const std::string& name) {
    return create<AtlasAnimation2d>(IThemeHelper::globalGuiTextureGroup().getAnimation(PICTURES + name));
}

}  // namespace

JackpotsMeter::JackpotsMeter(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup)
    : UIBox(nullptr, "jpMeter"),
      _movingStars(*textureGroup, {.width = FILL_WIDTH, .height = FILL_HEIGHT, .scaleIndex = 0.25}),
      _risingStars(*textureGroup, {.width = FILL_WIDTH, .height = -STARS_RISE, .scaleIndex = 0.5, .gravityY = -1.5}),
      _fill(createAnimation("JackpotFillA")),
      _mask(createQuad("JackpotMaskA")),
      _glow(createAnimation("JackpotSpecialGlowA")),
      _amount(theme.text(textureGroup, "0", "TextIDs_JACKPOTS_METER_AMOUNT_TEXT")) {}

void JackpotsMeter::setUp() {
    const auto filled = create<Container2d>();
    filled->setMask(_mask);
    filled->addChild(_fill);
    _movingStars.getDisplay()->setPosition(-FILL_WIDTH / 2, -FILL_HEIGHT / 2);
    _risingStars.getDisplay()->setPosition(-FILL_WIDTH / 2, FILL_HEIGHT / 2);
    // The stars go into the masked container with the fill, so they too are cut off above its
    // level.
    for (const auto* effect : {&_movingStars, &_risingStars}) filled->addChild(effect->getDisplay());
    _glow->setVisible(false);

    const auto plate = createQuad("JackpotAmountBgA");
    plate->setY(AMOUNT_Y);
    _bar->addChild(createQuad("JackpotBarBgA"));
    _bar->addChild(filled);
    _bar->addChild(_glow);
    // The meter has no size of its own: its parts are placed around the origin, and the touch area
    // below has to be given explicitly.
    setFixedSize(0, 0);
    Container2d& layers = *getContainer();
    layers.addChild(plate);
    addChild(ui::dialogs::anchor({_amount->getUI()}, {0, AMOUNT_Y}));
    layers.addChild(_bar);  // last: its mask ends the draw call
    layers.setTouch(true);
    layers.setTounchBounds(TOUCH_AREA);
    layers.signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) signalClicked.dispatch();
    });
}

void JackpotsMeter::jackpotUpdated(const Jackpot& jackpot) {
    _amount->setText(JackpotCounter::format(jackpot.coinValue));
    _ratio = jackpot.getProgress();
    // The mask moves down by the empty part of the bar: 110 when nothing is filled, 27.5 at a
    // ratio of 0.75, and 0 when full.
    _mask->setY(FILL_HEIGHT * (1 - _ratio));
    const bool glows = _ratio >= JACKPOT_HIGHLIGHT;
    // The glow starts from its first frame just when it comes on, not with each update after that.
    // The check reads the old visibility, so it has to precede setVisible.
    if (glows && !_glow->getVisible()) _glow->gotoAndPlay(0);
    _glow->setVisible(glows);
    if (!_isPopoutOpen) keepStars();
}

void JackpotsMeter::togglePopoutView(bool isOpen) {
    _isPopoutOpen = isOpen;
    if (!isOpen) return keepStars();
    _movingStars.start(150);
    _risingStars.start(25, 0.1);
}

// None in the lower half, and 30 in a full bar.
void JackpotsMeter::keepStars() {
    constexpr double STARS_IN_WHOLE = 60;
    constexpr double LONGEST_DELAY = 5;  // seconds
    // The total holds for each effect: at a ratio of 0.75 both get 0.25 * 60 = 15 stars. Each also
    // draws its own delay, so the two don't change in step.
    for (auto* effect : {&_movingStars, &_risingStars}) {
        effect->setTotal((_ratio - 0.5) * STARS_IN_WHOLE, base::random() * LONGEST_DELAY);
    }
}

void JackpotsMeter::tick(double dt) {
    _fill->tick(dt);
    if (_glow->getVisible()) _glow->tick(dt);
    _movingStars.tick(dt);
    _risingStars.tick(dt);
}

}  // namespace client::jackpots::views
