/*
 * Offers a payment for an unfinished bonus game, another try at it, or both. The data passed in
 * gives the machine, the win and the compensation; from these and a cookie the dialog chooses
 * which sum to offer and builds its buttons. Collecting sends one request and closes on the
 * answer, while playing closes first and then opens the machine. The cookie outlives the dialog:
 * set at one offer and found at the next, it turns the win into a compensation.
 */
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/RtAppMain.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/Record.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::ui::dialogs::resume {

ResumeBonusDialog::ResumeBonusDialog(const Value& udata)
    : _machineId(data::toInt(udata["bm"])), _won(udata["bp"].whole()), _compensation(udata["bcomp"].whole()) {}

void ResumeBonusDialog::initialise() {
    _machine = Core::injector->getInstance<MachinesModel>().getThemeDataById(_machineId);
    // Also compensates when nothing was won and the machine is gone, as there would be neither a
    // sum to collect nor a game to play. With a win of 0, a known machine and no cookie, Play is
    // the only choice.
    const bool compensates = Core::bonusCrashCookie->exists() || (_won == 0 && !_machine);
    if (compensates || _won != 0) {
        _buttons.push_back(mainButton(local("Collect"), [this, compensates] { collect(compensates); }));
    }
    if (_machine) {
        const auto playH = [this] { play(); };
        // Play becomes the main button only when there is nothing to collect.
        _buttons.push_back(_buttons.empty() ? mainButton(local("Play"), playH) : button(local("Play"), playH));
    }
    const auto choices = row(20, {});
    for (const auto& choice : _buttons) choices->addChild(choice->getUI());
    initialiseChrome(
        column(14, {heading(local("Incomplete Bonus Game")), text(describe(compensates), 17, CREAM, 510), choices}),
        {.hasCloseButton = false, .emblem = "Coins"});
    // Must come after the cookie was read above, or the first offer would already find it.
    Core::bonusCrashCookie->set(1);
}

std::string ResumeBonusDialog::describe(bool compensates) const {
    XMLLocalString& texts = *Core::localString;
    if (compensates) {
        return local("Looks like this bonus game just doesn't want to run right on your device.") + "\n" +
               local("You can either take some compensation reward or you can try once again.") + "\n\n" +
               local("Compensation reward:") + " " + texts.calculateCurrency(static_cast<double>(_compensation)) + " " +
               local("coins");
    }
    if (_won == 0) return local("The last bonus game was not completed.") + "\n" + local("Let's try it again.");
    const auto won = static_cast<double>(_won);
    return texts.loadCurrency("The last bonus game was not completed, but you did win {number} coins!", won) + "\n\n" +
           texts.loadCurrency(
               "You can collect {number} coins and add them to your balance now. If you try again, you may win more, "
               "less or the same amount.",
               won);
}

void ResumeBonusDialog::collect(bool compensates) {
    // The choices are switched off before the request leaves, so that a second click can neither
    // send it again nor start the game meanwhile.
    for (const auto& choice : _buttons) choice->setActive(false);
    GameRequestManager& requests = *Core::gameRequestManager;
    const std::int64_t amount = compensates ? _compensation : _won;
    auto reply = compensates ? requests.send("bonusGameCompensation",
                                             {{"amount", amount}, {"crashCollect", 1}, {"sm", _machineId}})
                             : requests.send("bonusGameCollect", {{"amount", amount}, {"crashCollect", 1}});
    const auto repliedH = [this, amount, compensates](const Value& answer) {
        if (compensates) Core::bonusCrashCookie->clear();
        if (answer["success"].flag(true)) Gui::iconSwarm->coinSwarm(amount);
        close();
    };
    // A failed request just closes the dialog. The cookie stays then, since only an answer to a
    // compensation clears it here.
    reply.then(this, repliedH).otherwise(this, [this](const Value&) { close(); });
}

void ResumeBonusDialog::play() {
    // A copy of its own, so that the machine is held whatever closing does to this dialog.
    const auto machine = _machine;
    close();
    // A new player's machine opens by itself.
    Core::app->isMachineOpen() ? Core::app->loadNewMachine(machine, /*pendingBonus=*/true)
                               : Core::app->gotoMachineFromLobby(machine, /*pendingBonus=*/true);
}

}  // namespace client::ui::dialogs::resume
