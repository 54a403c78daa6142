/*
 * Plays the advertising kit with cards on the stage. Signals go out through tellLater() or when a
 * card ends, so a caller has its call behind it before it hears of the outcome. Showing takes
 * `_isShowing` at once and the end of the card gives it back; a request in between is answered by
 * the failure signal.
 */
#include "platform/adverts/LocalAdverts.h"

#include "platform/social/LocalDialog.h"

namespace platform::adverts {

namespace {

constexpr auto LENGTH = 5s;
constexpr const char* NOTHING = "There is nothing to show";

}  // namespace

void LocalAdverts::tellLater(std::function<void()> notice) {
    // `self` keeps the object alive until the notice has run, since notices capture a bare `this`.
    Loop::post([self = shared_from_this(), notice = std::move(notice)] { notice(); });
}

void LocalAdverts::setTrouble(Trouble trouble) {
    _trouble = trouble;
    // The trouble decides what hasVideo() answers. Before start() there is nothing to tell.
    if (_isStarted) tellLater([this] { signalVideoAvailability.dispatch(); });
}

bool LocalAdverts::start(const std::string&) {
    _isStarted = true;
    tellLater([this] { signalVideoAvailability.dispatch(); });
    return true;
}

void LocalAdverts::showVideo(const std::string&) {
    if (!canShow(hasVideo())) return tellLater([this] { signalVideoFailed.dispatch(NOTHING); });
    _isShowing = true;
    tellLater([this] {
        showCard("Close it early, and you get no reward.", [this](bool isWhole) {
            if (isWhole) signalVideoRewarded.dispatch();
            signalVideoClosed.dispatch();
        });
        // Only now, when the card is up.
        signalVideoStarted.dispatch();
    });
}

void LocalAdverts::loadAdvert() {
    tellLater([this] {
        // Decided when the posted call runs, so a setTrouble() straight after loadAdvert() still
        // counts.
        _isAdvertReady = _isStarted && _trouble != Trouble::NOTHING_TO_SHOW;
        if (_isAdvertReady) {
            signalAdvertReady.dispatch();
        } else {
            signalAdvertLoadFailed.dispatch(NOTHING);
        }
    });
}

void LocalAdverts::showAdvert(const std::string&) {
    if (!canShow(_isAdvertReady)) return tellLater([this] { signalAdvertFailed.dispatch(NOTHING); });
    _isShowing = true;
    // One load is good for one showing; the next needs loadAdvert() again.
    _isAdvertReady = false;
    tellLater([this] { showCard({}, [this](bool) { signalAdvertClosed.dispatch(); }); });
}

void LocalAdverts::showCard(const std::string& note, Ended ended) {
    const auto card =
        social::LocalDialog::show(_stage, {.title = "ADVERT",
                                           .text = "This stands in for an advert.\nThere is no advertiser.",
                                           .note = note,
                                           .accept = {},
                                           .decline = "CLOSE"});
    card->signalEnd.add(this, [this, ended = std::move(ended)](bool isWhole) {
        _time.stop();
        // Cleared before `ended` sends its signals, so that a listener may ask for the next
        // showing at once.
        _isShowing = false;
        ended(isWhole);
    });
    // One timer is enough, as `_isShowing` lets one card through at a time. It holds the card
    // weakly and so doesn't keep a closed one.
    _time.once(LENGTH, [weak = std::weak_ptr(card)] {
        if (const auto open = weak.lock()) open->accept();
    });
}

}  // namespace platform::adverts
