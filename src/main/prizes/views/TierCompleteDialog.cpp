/*
 * Builds the dialog for a finished tier and lets labels of the box drive it: "coins" starts the
 * counter, "continue" calls letContinue(). In continueH() the coins fly, the dialog closes and the
 * tier rises, in that order.
 */
#include "main/prizes/views/TierCompleteDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/prizes/views/TierIcons.h"
#include "main/ui/dialogs/Anchor.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "vq/sfx/Sounds.h"

namespace client::prizes::views {

using ui::dialogs::anchor;

namespace {

constexpr double TIERS = -150;
constexpr double MESSAGE = -112;
constexpr double COUNTER = 130;

}  // namespace

void TierCompleteDialog::initialise() {
    PrizeBoxDialog::initialise();
    // The tier rises only in continueH(), so the one just completed is still one ahead of the
    // model: with getTier() at 0 the ribbon says TIER 1 and one crown shines.
    const int tier = _progress->getTier() + 1;
    const auto tiers = create<TierIcons>(themeHelper(), Core::collectionData->getNumTiers());
    tiers->show(tier);
    _counter = themeHelper().text(_textureGroup, {}, {.id = "TierCompleteDialog_coins", .dynamic = true});
    with(_stage, {createRibbon(Core::localString->loadNumber("TIER {n} COMPLETE", tier, false, "{n}")),
                  anchor({tiers}, {0, TIERS}), createMessage(tier), anchor({_counter}, {0, COUNTER})});
    _box->setLabelCallback("coins", this, &TierCompleteDialog::countUp);
    _box->setLabelCallback("continue", this, [this] { letContinue(); });
}

std::shared_ptr<UIObject> TierCompleteDialog::createMessage(int tier) const {
    Core::localString->load("Great job! You've completed Tier {tier_number} of the \n{machine_name} Prize Collection");
    // The name is put into a text that may hold markup, so its own special characters are escaped
    // first.
    const std::string machine = base::text::escapeMarkup(_progress->getSlotThemeData()->getMachineName());
    // replaceStrings() is given no text, only values and placeholders: it works on what load()
    // fetched above, so nothing may load another text in between.
    const std::string message =
        Core::localString->replaceStrings({std::to_string(tier), machine}, {"{tier_number}", "{machine_name}"});
    return anchor({themeHelper().text(_textureGroup, message, "TierCompleteDialog_message")}, {0, MESSAGE});
}

void TierCompleteDialog::countUp() {
    constexpr double SECONDS = 1.5;
    const auto coins = static_cast<double>(_coins);
    _timeline.add(GameTween::fromTo(0, coins, SECONDS), [this](double shown) {
        // Rounded down, so that the counter never runs ahead of the tween: 99.7 shows as 99.
        _counter->setText(Core::localString->loadNumber("{number} coins", std::floor(shown)));
    });
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
}

void TierCompleteDialog::continueH() {
    // _progress is still used after close(), so the dialog has to outlive that call.
    const Hold hold(*this);
    Gui::iconSwarm->coinSwarm(_coins);
    close();
    _progress->tierUp();
}

}  // namespace client::prizes::views
