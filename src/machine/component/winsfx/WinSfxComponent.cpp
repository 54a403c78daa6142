/*
 * Holds two sets of tunes and brackets, for the base game and for free spins, and answers from the
 * set that fits the present spin. Loading fills the tunes and initialise() the brackets; neither
 * reads what the other writes, so their order is free, but both come before the first question.
 * Small wins can take a run of pings instead of a tune.
 */
#include "machine/component/winsfx/WinSfxComponent.h"

#include "machine/MachineResources.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/winsfx/PingFreeSpinsWinSoundPlayer.h"
#include "machine/models/MachineModel.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::winsfx {

namespace {

constexpr double TUNE_TAIL_SECONDS = 2;  // rings out after the count
constexpr double MIN_COUNT_SECONDS = 1;

std::vector<std::shared_ptr<SoundItem>> loadTunes(MachineResources& resources, const std::string& stem) {
    auto tunes = resources.loadSeries(*Core::sfxEngine, "machine/" + stem);
    // The ids count from one, so the first tune of the stem FSWin is FSWin1.
    for (std::size_t index = 0; index < tunes.size(); ++index) tunes[index]->id = stem + std::to_string(index + 1);
    return tunes;
}

// Whether the section has such a list; `list` stays as it is if not.
bool readList(const XmlSection& section, std::string_view name, std::vector<double>& list) {
    const std::vector<XmlSection> elements = section.children(name);
    if (elements.empty()) return false;
    list.clear();
    for (const std::string& item : elements.front().texts()) list.push_back(base::number::parseFloat(item));
    // An element without items still leaves one entry, as the search for a bracket reads the first
    // ratio unchecked.
    if (list.empty()) list.push_back(std::numeric_limits<double>::quiet_NaN());
    return true;
}

void readBrackets(const XmlSection& section, const std::string& prefix, WinBrackets& brackets, const char* misfit) {
    readList(section, prefix + "WinRatioBrackets", brackets.ratios);
    const bool hasDurations = readList(section, prefix + "WinDurationBrackets", brackets.durations);
    if (hasDurations && brackets.durations.size() != brackets.ratios.size()) throw base::Error(misfit);
}

}  // namespace

WinSfxComponent::WinSfxComponent(const MachineSettings& settings, const XmlMachineSettings& xml,
                                 const SpinResultComponent& result, const MachineModel& model)
    : _settings(settings), _xml(xml), _result(result), _model(model), _pings(create<PingFreeSpinsWinSoundPlayer>()) {}

void WinSfxComponent::loadWinSfx(MachineResources& resources) {
    _base.tunes = loadTunes(resources, "Win");
    _freeSpins.tunes = loadTunes(resources, "FSWin");
    // Free spins without tunes of their own share the base game's sound items, ids included.
    if (_freeSpins.tunes.empty()) _freeSpins.tunes = _base.tunes;
    _pings->load(resources);
}

void WinSfxComponent::initialise() {
    readBrackets(_xml.winSfx(), "", _base, "WINDURATION BRACKETS MUST MATCH THE LENGTH OF WIN RATIO SOUND BRACKETS");
    // Copied before the FS lists are read, so that a list which the section lacks keeps the base
    // game's values.
    _freeSpins.ratios = _base.ratios;
    _freeSpins.durations = _base.durations;
    readBrackets(_xml.winSfx(), "FS", _freeSpins,
                 "FREE WINDURATION BRACKETS MUST MATCH THE LENGTH OF WIN RATIO SOUND BRACKETS");
}

void WinSfxComponent::destroy() {
    _pings->stop();
}

WinSFXBracketCalculator WinSfxComponent::getWinSFXCalculator() const {
    // The calculator refers to the sets in this component and must not outlive it.
    return {_result.isFreeSpin() ? _freeSpins : _base, _result};
}

std::shared_ptr<SoundItem> WinSfxComponent::getWinBracketSnd(std::int64_t win,
                                                             const std::optional<BonusResult>& bonus) const {
    // Only the log needs the player's data; the tune does not depend on it.
    if (Core::userData) {
        Log::debug(this, "expected win payout :",
                   Core::userData->getPlayerData().getCoins()->get() + static_cast<double>(win));
    }
    return getWinSFXCalculator().getWinBracketSnd(win, bonus);
}

double WinSfxComponent::getOverrideDuration(std::int64_t win) const {
    if (!_settings.useWinBracketSounds) return NO_OVERRIDE;
    const WinSFXBracketCalculator calculator = getWinSFXCalculator();
    // Configured durations take precedence over the tune's length; a bracket without a usable one
    // gives NO_OVERRIDE.
    if (!_base.durations.empty()) return calculator.getWinBracketedDurationSeconds(win, _bonus).value_or(NO_OVERRIDE);

    const auto tune = calculator.getWinBracketSnd(win, _bonus);
    // A tune of 7.5 seconds gives a count of 5.5, and one of 2.4 is raised to 1. No tune gives 0,
    // which leaves the machine's own rule in force.
    return tune ? std::max(Seconds(tune->getSoundLength()).count() - TUNE_TAIL_SECONDS, MIN_COUNT_SECONDS) : 0;
}

void WinSfxComponent::playTakeWinSfx() {
    // The calculator is a temporary, but the list belongs to this component, so the reference
    // stays valid.
    const auto& tunes = getWinSFXCalculator().getWinSfxList();
    if (!tunes.empty()) tunes.front()->play();
}

int WinSfxComponent::getNumberOfSmallWinFreeSpinSounds(std::int64_t win) const {
    return _pings->getCount(win, _model.getCurrentTotalBet());
}

bool WinSfxComponent::playSmallWinFreeSpinSound(std::int64_t win) {
    const int count = getNumberOfSmallWinFreeSpinSounds(win);
    if (count > 0) _pings->play(count);
    return count > 0;
}

}  // namespace machine::component::winsfx
