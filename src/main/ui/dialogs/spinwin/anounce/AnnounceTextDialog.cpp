/*
 * Shows a titled announcement and carries it from pop-up to close, with every movement driven by
 * tick. initialise takes the title from Gui::cacheLookup or draws it, hangs it in nested
 * containers, sets the opening tweens and then lets celebrate start the effects. The burst's two
 * growth stages time the earliest close, and _waitTime can hold it back further. When both are
 * over, _closeTween grows and fades the container, and its end closes the dialog. forceFinish
 * leads into the same closing tween by a shorter way.
 */
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextDialog.h"

#include <numbers>

#include "main/Gui.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

constexpr double BURST_SPEED = 0.2;  // radians a second
constexpr double LIGHT_COVER = 0.35;
constexpr double TITLE_TILT = -5.2;  // degrees
constexpr double CROWN_SCALE = 0.8;
constexpr double MAX_TITLE_WIDTH = 760;
constexpr double PULSE_FREQUENCY = 0.8;  // hertz
constexpr double PULSE_DEPTH = 0.04;

// In font sizes
constexpr double LINE_HEIGHT = 1;
constexpr double TITLE_MARGIN = 0.15;
constexpr double CAPITALS_RISE = 0.12;  // they stand above the middle of their line

// Light adds its colour to what lies beneath, and hides little of it.
std::shared_ptr<Quad2d> createLight(const char* picture, std::uint32_t rgb) {
    const auto light = GpuHelper::quad2dFromTexture(textures::DrawnAsset::sharedTexture(picture));
    const auto color = zel::gpustage::ColorData::fromRgb(rgb, LIGHT_COVER);
    // Dividing by the alpha of 0.35 raises the colour channels about 2.86 times, while alpha
    // itself is passed on unchanged.
    light->setColor(color.r / color.a, color.g / color.a, color.b / color.a, color.a);
    return light;
}

GameTween delayed(GameTween tween, double delay) {
    tween.setDelay(delay);
    return tween;
}

}  // namespace

AnnounceTextDialog::AnnounceTextDialog(AnnounceLook look, XmlSection settings)
    : AnnounceBaseDialog(std::move(settings)), _look(std::move(look)) {
    setModal(_look.isModal);
    hideModal();
}

// It reads only the look and writes no member, so a dialog that never opens can draw for the
// cache. Without a title it returns null textures, which addTitle and titleHeight take to mean
// that there is nothing to place.
AnnounceTextures AnnounceTextDialog::setupGlobalTextures(const std::shared_ptr<TextureGroup>& textureGroup) const {
    if (_look.title.empty()) return {};
    const TextStyle style(FontCore::toonishFont, _look.fontSize, GoldLettering::COLOR, std::nullopt, false, "center",
                          0);
    const auto title = create<Text2d>(textureGroup);
    title->setMultiline(true, false);
    title->setFormat(style.getFormat(), false, /*forAnimation=*/true);
    title->setLetterSpacing(_look.fontSize * 0.03);
    title->setFilter(GoldLettering::rimmed(_look.fontSize, _look.rim));
    title->setFitMode(Text2d::SCALE_FIT, MAX_TITLE_WIDTH);
    title->setText(base::text::toUpper(local(_look.title)));
    // The pivot is the point the title tilts and scales around. It lies above the middle of the
    // text by 0.12 of the font size, 9.36 at size 78, to sit in the middle of the capitals.
    title->setPivot(title->getTextWidth() / 2, title->getTextHeight() / 2 - _look.fontSize * CAPITALS_RISE);
    return {.title = title, .number = nullptr};
}

void AnnounceTextDialog::initialise() {
    Log::debug(this, "initialised");
    // typeid(*this) gives the class of the actual dialog, so each subclass finds its own entry.
    // This works here but would not in the constructor, where the type is still the base.
    const auto cached = Gui::cacheLookup.find(typeid(*this));
    _textures = cached != Gui::cacheLookup.end() ? *cached->second : setupGlobalTextures(_textureGroup);

    if (_look.burstScale > 0 && !isOnThreeReels()) addBurst();
    addTitle();
    // The title starts after 0.1 seconds and stands at 0.6; the burst starts after 0.2 and reaches
    // full size at 0.5. Both tweens are set even if there is no title or burst.
    _scaleTween = delayed(GameTween::fromTo(0, 1, 0.3), 0.2);
    _textTween = delayed(GameTween::fromTo(0, 1, 0.5, TweenFcn::outBack), 0.1);
    _root->addChild(_container);
    initialiseDisplay(_root);
    // Asked only after initialiseDisplay, so that a dialog cut short or closed by then starts no
    // effects and no timers.
    if (!isForceFinished() && !isClosed()) celebrate();
}

void AnnounceTextDialog::addBurst() {
    const auto host = _host.lock();
    const IAnnounceHost::RayColors colors = host ? host->getRayColors() : IAnnounceHost::RayColors{};
    _starburstQuad = createLight(BURST, colors.burst);
    _rays = createLight(RAYS, colors.light);
    _burst = create<Container2d>();
    _burst->addChild(_starburstQuad);
    _burst->addChild(_rays);
    // Nothing shows until placeBurst gives it a scale on the first full tick.
    _burst->setScale(0, 0);
    Gui::fireworkManager->getBackdrop()->addChild(_burst);
}

// Only the containers around the title move: it may be shared, and stays as it was drawn.
void AnnounceTextDialog::addTitle() {
    if (!_textures.title) return;
    if (_look.isRoyal && !isOnThreeReels()) {
        const auto crown = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("announce.Crown"));
        // The title exists here, so titleHeight has a value. One line at size 78 is 78 * 1.3 =
        // 101.4 high if it was not shrunk to fit, which puts the crown at -50.7. Being inside
        // _pulsing, it tilts and pulses with the title.
        crown->setY(-*titleHeight() / 2);
        crown->setScale(CROWN_SCALE, CROWN_SCALE);
        _pulsing->addChild(crown);
    }
    _pulsing->addChild(_textures.title);
    _pulsing->setRotation(TITLE_TILT);
    // Each movement has a container of its own: _pulsing tilts and pulses, _textContainer pops up,
    // and the wrapper holds the place on three reels. On a shared one they would overwrite each
    // other's scale.
    _textContainer->addChild(_pulsing);
    _textContainer->setScale(0, 0);

    const auto wrapper = create<Container2d>();
    wrapper->addChild(_textContainer);
    if (_look.onThreeReels) placeOnThreeReels(*wrapper, *_look.onThreeReels);
    _container->addChild(wrapper);
}

std::optional<double> AnnounceTextDialog::titleHeight() const {
    if (!_textures.title) return std::nullopt;
    const auto lines = static_cast<double>(1 + std::ranges::count(_look.title, '\n'));
    // The margin counts twice, above and below the lines. getDownScaleY brings in the shrinking
    // that the fit to MAX_TITLE_WIDTH may have caused.
    return _look.fontSize * (lines * LINE_HEIGHT + 2 * TITLE_MARGIN) * _textures.title->getDownScaleY();
}

bool AnnounceTextDialog::isOnThreeReels() const {
    const auto host = _host.lock();
    return host && host->hasThreeReels();
}

void AnnounceTextDialog::placeOnThreeReels(Display2d& wrapper, AnnounceLook::Place place) const {
    if (!isOnThreeReels()) return;
    const auto host = _host.lock();
    const double scale = host->getScale() * place.factor;
    wrapper.setScale(scale, scale);
    // The depth is scaled too: with a host scale of 0.5, a factor of 0.9 and a depth of 138, the
    // scale is 0.45 and the wrapper stands 62.1 below the host's offset.
    wrapper.setY(host->getVOffset() + place.depth * scale);
}

void AnnounceTextDialog::continueAfter(double seconds) {
    // The timer runs on this dialog's ticks, and forceFinish drops it if it is still pending.
    _tickTimeout.add(seconds, this, [this] { signalContinue.dispatch(); });
}

void AnnounceTextDialog::tick(double dt) {
    _tickTimeout.tick(dt);
    // Asked after the timeouts, since a listener they call may have closed the dialog.
    if (isClosed()) return;
    _container->setVisible(!Gui::closeFocusFcn);  // it would lie on the open bets
    tickBurst(dt);
    tickTitle(dt);
    // Closing needs both the end of the burst's growth and a spent wait; until then the tween
    // stands still at its start.
    if (_closeTween && _waitTime <= 0) {
        _closeTween->tick(dt);
        showClosing(_closeTween->getValue());
    }
    // Comes after the closing step, so that the burst takes over this tick's scale and alpha and
    // not those of the last.
    placeBurst();
    if (_closeTween && _closeTween->isComplete()) close();
}

// Its tweens run without a burst too: they time the earliest close.
void AnnounceTextDialog::tickBurst(double dt) {
    if (_burst) {
        _starburstQuad->setAngle(_starburstQuad->getAngle() + BURST_SPEED * dt);
        _rays->setAngle(_rays->getAngle() - BURST_SPEED * dt);
    }
    if (!_scaleTween) return;
    _scaleTween->tick(dt);
    _burstGrowth = _scaleTween->getValue();
    if (!_scaleTween->isComplete()) return;
    // The first completion, at about 0.5 seconds, finds the flag false and starts the slow growth
    // to 1.1. The second, a second later, finds it true and prepares the close.
    if (std::exchange(_slowBurst, true)) return prepareClose();
    _scaleTween = GameTween::fromTo(1, 1.1, 1);
}

void AnnounceTextDialog::placeBurst() {
    if (!_burst) return;
    // The burst is no child of _root, so position, scale, alpha and visibility are copied to it by
    // hand. With a burstScale of 1.6 it ends its slow growth at 1.76 times the dialog's own scale.
    const double scale = _burstGrowth * _look.burstScale * _container->getScaleX() * _root->getScaleX();
    _burst->setPosition(_root->x(), _root->y());
    _burst->setScale(scale, scale);
    _burst->alpha(_container->alpha());
    _burst->setVisible(_container->getVisible());
}

void AnnounceTextDialog::tickTitle(double dt) {
    // The wait is not counted while the title pops up. With a _waitTime of 0 the title never
    // pulses.
    if (_textTween) {
        _textTween->tick(dt);
        _textContainer->setScale(_textTween->getValue(), _textTween->getValue());
        if (_textTween->isComplete()) _textTween.reset();
    } else if (_waitTime > 0) {
        _waitTime -= dt;
        _pulseTime += dt;
        // It eases into its first trough, so as not to jump there.
        const double depth = PULSE_DEPTH * std::min(_pulseTime * PULSE_FREQUENCY * 4, 1.0);
        // A period lasts 1.25 seconds and the depth is full after a quarter of it, 0.3125, where
        // the cosine is 0. So the scale starts at 1, peaks at 1.04 after 0.625 seconds and falls
        // to 0.96 at 1.25.
        const double scale = 1 - depth * std::cos(2 * std::numbers::pi * PULSE_FREQUENCY * _pulseTime);
        _pulsing->setScale(scale, scale);
    }
}

void AnnounceTextDialog::prepareClose() {
    _scaleTween.reset();
    // A closing already under way is kept, so a forceFinish during it does not start it again.
    if (!_closeTween) _closeTween = GameTween::fromTo(1, 2, 1, TweenFcn::outExpo);
}

void AnnounceTextDialog::showClosing(double growth) {
    _container->setScale(growth, growth);
    // Halfway, at a growth of 1.5, the alpha is 0.5; at 2 it is gone.
    _container->alpha(2 - growth);
}

void AnnounceTextDialog::forceFinish() {
    AnnounceBaseDialog::forceFinish();
    _tickTimeout.clearTimeOuts();
    _waitTime = 0;
    // The title keeps the scale it had reached, and closes from there.
    _textTween.reset();
    prepareClose();
}

void AnnounceTextDialog::destroy() {
    // The backdrop belongs to the firework manager and would keep the burst after the dialog has
    // gone. The manager itself may be gone first.
    if (_burst && Gui::fireworkManager) Gui::fireworkManager->getBackdrop()->removeChild(*_burst);
    AnnounceBaseDialog::destroy();
}

}  // namespace client::ui::dialogs::spinwin::anounce
