/*
 * Counts a win up on the screen and reports each amount shown to the host. After a short delay the
 * number appears and the count starts, led by a win sound if one is playing and otherwise by a
 * tween; tick moves it on. The normal end, a forced finish and closing all go through stopCount,
 * which clears both ways of counting. The host is held weakly and looked up at each use, so the
 * count also runs without one.
 */
#include "main/ui/dialogs/spinwin/anounce/AnnounceNumberDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/DrawnNumberCountup.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::dialogs::spinwin::anounce {

namespace {

constexpr double APPEAR_DELAY = 0.1;  // seconds
constexpr double RECOUNT_TIME = 0.5;
constexpr auto SOUND_TAIL = 2s;  // a win sound rings on after the count
constexpr int TICKS_PER_CHANGE = 4;
constexpr double PLAQUE_END = 112;  // the palmette and the curve, which keep their size
constexpr double PLAQUE_MARGIN = 92;

}  // namespace

// A negative time is taken as 0, which means no count: the whole win is there from the start. A
// win of 0 or less cancels the opening, and initialise then builds nothing.
AnnounceNumberDialog::AnnounceNumberDialog(std::int64_t winAmount, double countUpTime, AnnounceLook look,
                                           XmlSection settings)
    : AnnounceTextDialog(std::move(look), std::move(settings)),
      _winAmount(winAmount),
      _countUpTime(countUpTime > 0 ? countUpTime : 0),
      _appearDelay(APPEAR_DELAY) {
    if (winAmount > 0) return;
    Log::debug(this, "announce number dialog winamount less <= 0");
    cancelOpen();
}

AnnounceTextures AnnounceNumberDialog::setupGlobalTextures(const std::shared_ptr<TextureGroup>& textureGroup) const {
    AnnounceTextures textures = AnnounceTextDialog::setupGlobalTextures(textureGroup);
    textures.number = getNumberText(textureGroup);
    return textures;
}

AnnounceNumberDialog::Number AnnounceNumberDialog::getNumberText(
    const std::shared_ptr<TextureGroup>& textureGroup) const {
    return std::make_shared<numbercountup::DrawnNumberCountup>(textureGroup, 1);
}

void AnnounceNumberDialog::initialise() {
    if (isOpenCancelled() || isClosed()) return;
    AnnounceTextDialog::initialise();
    // Covers the count and the stay after it: a count of 5 seconds and a wait of 2 make 7.
    if (_countUpTime > 0 && !isForceFinished()) _waitTime = _countUpTime + _defaultWaitTime;

    // The whole win is written first because the plaque measures the number's bounds. The 0 that a
    // count starts from may only replace it afterwards.
    write(_winAmount);
    _textures.number->setNumberPosition(titleHeight());
    if (_look.isRoyal) addPlaque();
    _numberContainer->addChild(_textures.number->getRootDisplay());
    _numberContainer->setVisible(false);
    // Three reels have no room for it; it counts for their HUD alone.
    if (!isOnThreeReels()) _container->addChild(_numberContainer, 0);

    if (_countUpTime > 0) {
        write(0);
    } else if (const auto host = _host.lock()) {
        // No count will report the win, so the host gets it here.
        host->showWin(_winAmount);
    }
}

// As wide as the whole win will be.
void AnnounceNumberDialog::addPlaque() {
    const auto texture = Gui::guiTextureGroup->getTextureId("announce.Plaque");
    const auto plaque = GpuHelper::quadSlice2dFromTexture(texture, PLAQUE_END, 0, PLAQUE_END, 0);
    const Rectangle number = _textures.number->getBounds();
    // A number 300 wide asks for 300 + 2 * 92 = 484, but the plaque is never narrower than its
    // texture.
    const double width = std::max(number.width + 2 * PLAQUE_MARGIN, plaque->getWidth());
    const double height = plaque->getHeight();
    plaque->setDimensions(width, height);
    plaque->setPosition(-width / 2, number.y + (number.height - height) / 2);
    _numberContainer->addChild(plaque);
}

void AnnounceNumberDialog::tick(double dt) {
    AnnounceTextDialog::tick(dt);
    // The base's tick may have closed the dialog, and then nothing may start or count any more.
    if (isClosed()) return;
    if (_textTween) _textures.number->transitionIn(_textTween->getValue(), *_numberContainer);
    // The first test lets this happen once: a delay that has run out is not counted down again.
    if (_appearDelay > 0 && (_appearDelay -= dt) <= 0) appear();

    if (_countUpTween) _countUpTween->tick(dt);
    // The tween moves at every tick, but the number changes only at every fourth: 15 times a
    // second at 60 ticks.
    if (++_countDelay < TICKS_PER_CHANGE) return;
    _countDelay = 0;
    if (_countUpTween) {
        countByClock();
    } else if (_soundLength > 0ms) {
        countBySound();
    }
}

void AnnounceNumberDialog::appear() {
    _numberContainer->setVisible(true);
    if (_countUpTime > 0) startCount();
}

void AnnounceNumberDialog::startCount() {
    _countDelay = 0;
    const auto host = _host.lock();
    const auto sound = host ? host->getSoundToCountBy() : nullptr;
    if (sound && sound->isPlaying()) {
        // A sound of 6 seconds counts for 4. One shorter than the tail gives 1 ms and not 0 or
        // less, because a length above 0 is what marks a count by sound, and countBySound divides
        // by it.
        _soundLength = std::max<Milliseconds>(sound->getSoundLength() - SOUND_TAIL, 1ms);
        return;
    }
    // A bracket's sound started with the dialog, and the count ends with it.
    const double time = host && host->hasDurationBrackets() ? _countUpTime - APPEAR_DELAY : _countUpTime;
    // With brackets, a count of 3 seconds gets 2.9, as the delay before the number appeared has
    // used up the rest. A very short one still gets 0.1.
    _countUpTween = GameTween::fromTo(0, static_cast<double>(_winAmount), std::max(time, APPEAR_DELAY));
    if (host && host->hasOwnCountSounds(_winAmount)) return;
    _countUpS = Core::sfxEngine->playQuickSfx(vq::sfx::CoinCountUpS, 0.6, 0);
}

void AnnounceNumberDialog::stopCount() {
    _countUpTween.reset();
    _soundLength = 0ms;
    // The member is emptied before the loop is stopped, so a repeated call finds nothing left to
    // stop.
    if (const auto loop = std::exchange(_countUpS, nullptr)) loop->stop();
}

void AnnounceNumberDialog::countByClock() {
    // Read before stopCount drops the tween, so that the last amount, the whole win, is still
    // shown.
    const double amount = _countUpTween->getValue();
    if (_countUpTween->isComplete()) stopCount();
    showCounted(amount);
}

void AnnounceNumberDialog::countBySound() {
    const auto host = _host.lock();
    const auto sound = host ? host->getSoundToCountBy() : nullptr;
    const auto win = static_cast<double>(_winAmount);
    // With a counted length of 4 seconds, the sound's position at 2 gives half the win. From 4 on
    // the ratio is held at 1 while the tail rings.
    if (sound && sound->isPlaying()) return showCounted(std::min(sound->getPosition() / _soundLength, 1.0) * win);
    // It has ended, was switched off, or has gone with its machine.
    stopCount();
    // The wait was set for _countUpTime, but the sound may have ended at another moment, so the
    // stay after the count begins anew. A wait that has already run out is left alone.
    if (_waitTime > 0) _waitTime = _defaultWaitTime;
    showCounted(win);
}

void AnnounceNumberDialog::showCounted(double amount) {
    const std::int64_t coins = std::llround(amount);
    write(coins);
    if (const auto host = _host.lock()) host->showCountedWin(coins);
}

void AnnounceNumberDialog::write(std::int64_t amount) {
    _textures.number->setText(std::to_string(amount));
}

void AnnounceNumberDialog::forceFinish() {
    _appearDelay = 0;
    stopCount();
    const auto host = _host.lock();
    // What the host shows decides whether the player cut the count short or it had reached the
    // win.
    if (host && host->getShownWin() == _winAmount) {
        forceCloseState(STATE_FORCE_CLOSE_AFTER_COMPLETE);
    } else {
        forceCloseState(STATE_FORCE_CLOSE_BEFORE_COMPETE);
        // Made after stopCount, which would have dropped it. The number runs up again from 0 in
        // half a second, by the clock even if a sound led it before.
        _countUpTween = GameTween::fromTo(0, static_cast<double>(_winAmount), RECOUNT_TIME);
    }
    AnnounceTextDialog::forceFinish();
}

void AnnounceNumberDialog::endClose() {
    // Stopped here as well as in destroy, since the dialog can end in the middle of a count with
    // its sound still looping.
    stopCount();
    AnnounceTextDialog::endClose();
}

void AnnounceNumberDialog::destroy() {
    stopCount();
    AnnounceTextDialog::destroy();
}

}  // namespace client::ui::dialogs::spinwin::anounce
