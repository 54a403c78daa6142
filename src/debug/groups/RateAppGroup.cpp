/*
 * Puts the shared RateAppModel on view and lets its spin count be changed by hand. The slider and
 * the first toggle write into the model through the signals of their registers, and show() carries
 * the model's values back to the slider and labels. It runs once at set-up, after each change of
 * the slider, on each started spin and when the player cancels.
 */
#include "debug/groups/RateAppGroup.h"

#include <ctime>

#include "main/Core.h"
#include "main/common/spins/SpinEvent.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/rateapp/RateAppModel.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/view/ViewLabel.h"

namespace debug::groups {

using client::rateapp::RateAppModel;
using client::rateapp::RateAppSaveCookieEvent;
using client::rateapp::RateAppUserActionEvent;

namespace {

constexpr const char* SHOWN_SPINS = "tag_spins_label";
constexpr const char* SPINS = "tag_spins_slider";
constexpr const char* IS_EXISTING = "tag_existing_toggle_button";
constexpr const char* DATE_IS_REACHED = "tag_fake_date_toggle_button";
constexpr const char* SUMMARY = "tag_data_label";
constexpr double MOST_SPINS = 1000;

RateAppModel& model() {
    return Core::injector->getInstance<RateAppModel>();
}

std::string dateOf(std::int64_t seconds) {
    // A date of 0 or below gives empty text, so an unset one does not appear as a day around 1970.
    if (seconds <= 0) return {};
    const auto time = static_cast<std::time_t>(seconds);
    std::tm local{};
    localtime_r(&time, &local);
    // The format fills 19 characters and the end mark, as in "2030-01-02 03:04:05".
    char text[32];
    return {text, std::strftime(text, sizeof text, "%F %T", &local)};
}

std::string lineOf(const std::string& version, std::int64_t spins, std::int64_t rating, std::int64_t date) {
    return "\"v." + version + "\"; Spins: " + std::to_string(spins) + "; Rating: " + std::to_string(rating) +
           "; Date: " + dateOf(date) + "\n";
}

// This version's, then those of others that the record still held.
std::string summary() {
    const RateAppModel& state = model();
    std::string lines = lineOf(state.lastPlayedVersion, state.spinsThisVersion, state.rating, state.dateToPromptAgain);
    for (const auto& [version, entry] : state.allVersionsObj.members()) {
        // The model's own fields have already given the line for this version. Entries that are no
        // objects have no fields to read.
        if (version == state.lastPlayedVersion || !entry.isObject()) continue;
        lines += lineOf(version, entry["spins"].whole(), entry["rating"].whole(), entry["dateToPromptAgain"].whole());
    }
    return lines;
}

}  // namespace

void RateAppGroup::setUp() {
    // A first trigger of 50 makes the slider run from 0 to 50, while one of 5000 is cut to 1000.
    const double trigger = model().spinTriggers[0].number(MOST_SPINS);
    addItem(create<zel::debug::view::ViewLabel>("SPINS", 3), 0, 0);
    display({3, 0, 2}, SHOWN_SPINS);
    _spins = &slider({0, ROW, 5}, SPINS, 0, std::min(trigger, MOST_SPINS));
    toggle({5, 0, 4}, "isExisting", IS_EXISTING);
    toggle({9, 0, 4}, "Re-prompt", DATE_IS_REACHED);
    display({0, 2 * ROW, 20}, SUMMARY);

    // Set before the handler is attached, so that merely making the group does not send a save
    // event.
    _spins->setRegister(static_cast<double>(model().spinsThisVersion));
    Console::cell(SPINS).signalUpdated.add(this, &RateAppGroup::spinsChosenH);
    Console::cell(IS_EXISTING).signalUpdated.add(this, [](const Value& isExisting) {
        model().hasPlayedPreviousVersion = isExisting.toBool();
    });
    Core::eventBus->add(SpinEvent::SPIN_STARTED, this, &RateAppGroup::show);
    Core::eventBus->add(RateAppUserActionEvent::CANCELLED, this, &RateAppGroup::show);
    show();
}

void RateAppGroup::spinsChosenH(const Value& spins) {
    model().spinsThisVersion = spins.whole();
    Core::eventBus->dispatchEvent(RateAppSaveCookieEvent(RateAppSaveCookieEvent::SAVE));
    show();
}

void RateAppGroup::show() {
    _spins->setRegister(static_cast<double>(model().spinsThisVersion));
    Console::set(SHOWN_SPINS, model().spinsThisVersion);
    Console::set(SUMMARY, summary());
}

}  // namespace debug::groups
