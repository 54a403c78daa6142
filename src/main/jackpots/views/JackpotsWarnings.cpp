/*
 * Uses the box itself as the bubble: it has children while a warning is up, and a value in _fade
 * while that warning is leaving. showWarning replaces what was there, spinStarted begins the fade,
 * and tick carries it through to hideWarning, which clears both.
 */
#include "main/jackpots/views/JackpotsWarnings.h"

#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::jackpots::views {

using ui::panels::machine::hud::theme;

JackpotsWarnings::JackpotsWarnings(std::shared_ptr<TextureGroup> textureGroup)
    : UIBox(nullptr, "JackpotsWarnings"), _textureGroup(std::move(textureGroup)) {}

void JackpotsWarnings::showWarning(const Jackpot& jackpot, const std::vector<std::int64_t>& bets,
                                   std::int64_t currentBet) {
    // The bets must be in ascending order. With bets of 10, 25 and 50 and a minimum of 20 this
    // finds 25, the lowest bet that can really be placed, and the text names that one.
    const auto lowest = std::ranges::lower_bound(bets, jackpot.minimumBet);
    if (lowest == bets.end()) return;
    const bool isEligible = currentBet >= *lowest;
    const std::string headline =
        local(isEligible ? "You are eligible\nfor the Jackpot!" : "Your bet is not high\nenough for the jackpot!");
    const std::string detail =
        isEligible ? local("GOOD LUCK!")
                   : Core::localString->loadNumber("Min bet: {bet}", static_cast<double>(*lowest), false, "{bet}");
    hideWarning();
    // An earlier fade leaves the box at 0, or part of the way there if it was cut short.
    alpha(1);
    with(sharedFrom(this), {theme().picture(isEligible ? "panels.machine.hud.betselector.jackpotGreenBlurb"
                                                       : "panels.machine.hud.betselector.jackpotRedBlurb"),
                            theme().text(_textureGroup, headline, "TextIDs_JACKPOT_BLURB_HEADLINE_TEXT")->getUI(),
                            theme().text(_textureGroup, detail, "TextIDs_JACKPOT_BLURB_DETAIL_TEXT")->getUI()});
}

void JackpotsWarnings::hideWarning() {
    _fade.reset();
    removeChildren();
}

void JackpotsWarnings::spinStarted() {
    constexpr double FADE_SECONDS = 0.5;
    // A second spin during the fade must not start it afresh.
    if (getChildCount() == 0 || _fade) return;
    _fade = GameTween::fromTo(1, 0, FADE_SECONDS);
}

void JackpotsWarnings::tick(double dt) {
    if (!_fade) return;
    _fade->tick(dt);
    alpha(_fade->getValue());
    // Comes last, since hideWarning empties _fade.
    if (_fade->isComplete()) hideWarning();
}

}  // namespace client::jackpots::views
