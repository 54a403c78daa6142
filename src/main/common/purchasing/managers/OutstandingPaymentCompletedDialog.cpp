/*
 * Builds the dialog for a late purchase from a text with its age and one button. The button and
 * the default close both end in `collectH`, which closes the dialog and then sends out the
 * button's place.
 */
#include "main/common/purchasing/managers/OutstandingPaymentCompletedDialog.h"

#include "main/Core.h"
#include "main/common/time/TimeManager.h"

namespace client::common::purchasing::managers {

namespace {

constexpr double WIDTH = 470;

struct Unit {
    const char* name;
    std::chrono::seconds length;
};
constexpr Unit UNITS[] = {{"day", 24h}, {"hour", 1h}, {"minute", 1min}, {"second", 1s}};

}  // namespace

void OutstandingPaymentCompletedDialog::initialise() {
    _collect = mainButton(local(_goods.button), [this] { collectH(); });
    initialiseChrome(column(15, {heading(local("Purchase Complete")), text(describe(), 18, CREAM, WIDTH), _collect}),
                     {.hasCloseButton = false, .emblem = "Gift"});
}

std::string OutstandingPaymentCompletedDialog::describe() const {
    const Milliseconds elapsed = Core::timeManager->serverTimeMs() - _transactionTimeMs;
    // The units run from longest to shortest, so the first that fits is the largest: 90 minutes
    // become 1 hour, with the fraction cut off.
    const Unit* unit = std::ranges::find_if(UNITS, [&](const Unit& each) { return elapsed >= each.length; });
    // An age below one second fits none, so seconds are used.
    if (unit == std::end(UNITS)) --unit;
    const std::string id = base::text::replaceAll(_goods.days, "day", unit->name);
    std::string purchase = Core::localString->loadPlural(id, std::trunc(elapsed / unit->length));
    if (*_goods.token) purchase = base::text::replaceAll(purchase, _goods.token, base::number::toText(_amount));
    return purchase + " " + local("It has now successfully completed.");
}

void OutstandingPaymentCompletedDialog::collectH() {
    // A second press during closing is ignored, so `signalCollect` is not sent twice.
    if (!isActive() || isClosing()) return;
    const Point button = _collect->getUI()->getGlobalBounds().middle();
    close();
    signalCollect.dispatch(button);
}

}  // namespace client::common::purchasing::managers
