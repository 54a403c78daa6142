/*
 * Walks through a list of dialog names and has the gallery open them. The menu writes the picked
 * name into a register, the Open button passes that register to testDialog(), and Next moves on
 * from the name opened last. testDialog() is the one place where that name changes, and it also
 * stores it so that a later group can offer it again.
 */
#include "debug/groups/dialogsMocks/AbstractDialogGroup.h"

#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "platform/window/NativeStage.h"
#include "zel/data/IPersistanceManager.h"

namespace debug::groups::dialogsMocks {

using gallery::DialogGallery;

namespace {

constexpr const char* LAST_OPENED = "LastDialogOpenedCookieName";
constexpr const char* PICKED = "test_dialog";
constexpr double KEY_SCROLL = 400;  // units of the menu

zel::data::IPersistanceManager& store() {
    return Core::injector->getInstance<zel::data::IPersistanceManager>();
}

}  // namespace

void AbstractDialogGroup::setUp() {
    const std::string last = store().getData(LAST_OPENED, "AlertDialog").text();
    // The Open button sends what this register holds, so it needs a name before anything is
    // picked.
    Console::set(PICKED, last);
    std::vector<Choice> choices;
    for (const std::string& name : _menuItemList) choices.push_back({name, Console::quoted(name)});
    _menu = &menu({0, 0, 13}, last, PICKED, choices);
    _menu->itemClickedSignal.add(this, [this](const std::string& name) { _menu->setLabel(name); });
    button({0, 2, 4}, "Open", "testDialog(test_dialog)");
    button({0, 4, 4}, "Close", "closeDialog()");
    button({18, 0, 4}, "Next", "nextDialog()");

    // While the game starts, closing a dialog would take the splash away, and others lack their pictures.
    const auto command = [this](const char* name, Console::Action action) {
        // The action is captured by copy, because the command is called long after this local
        // helper is gone.
        Console::addCommand(name, *this, [action](const Value& argument) {
            if (Core::app->isPreloaded()) action(argument);
        });
    };
    command("testDialog", [this](const Value& name) { testDialog(name.text()); });
    command("closeDialog", [](auto) { Core::dialogEngine->closeActive(); });
    command("nextDialog", [this](auto) { nextDialog(); });
    command("prevDialog", [this](auto) { prevDialog(); });
    Core::stage->signalKey.add(this, &AbstractDialogGroup::keyH);
}

void AbstractDialogGroup::testDialog(const std::string& name) {
    // An empty name leaves the stored one, the label and the current entry as they were.
    if (name.empty()) return;
    store().setData(LAST_OPENED, name);
    _dialogName = name;
    _menu->setLabel(name);
    DialogGallery::open(name);
}

// What is opened here comes after the next frame: the one that closes is the one that was showing.
void AbstractDialogGroup::nextDialog() {
    // A new entry is opened only if runNext() returns false and at most one dialog is counted.
    // Otherwise closing the current one is enough to move on.
    if (!DialogGallery::runNext() && Core::dialogEngine->getDialogCount() <= 1) {
        std::ptrdiff_t next = findDialogIndex() + 1;
        // Behind the last entry a note is shown and the walk starts over at 0. A current name that
        // is not in the list has index -1, so its next is the first entry.
        if (next == std::ssize(_menuItemList)) {
            Dialog::openVar("Done", "All dialogs have been viewed.", {}, true);
            next = 0;
        }
        testDialog(_menuItemList[next]);
    }
    Core::dialogEngine->closeActive();
}

void AbstractDialogGroup::prevDialog() {
    Core::dialogEngine->closeActive();
    // Stops at the first entry instead of wrapping: index 3 goes to 2, while 0 and -1 both give 0.
    testDialog(_menuItemList[std::max<std::ptrdiff_t>(findDialogIndex() - 1, 0)]);
}

std::ptrdiff_t AbstractDialogGroup::findDialogIndex() const {
    const auto found = std::ranges::find(_menuItemList, _dialogName);
    return found == _menuItemList.end() ? -1 : found - _menuItemList.begin();
}

void AbstractDialogGroup::keyH(const platform::window::KeyEvent& event) {
    if (event.key != (event.down ? "Down" : "Up")) return;
    _menu->offsetY(event.down ? -KEY_SCROLL : KEY_SCROLL);
    _menu->positionItems();
}

}  // namespace debug::groups::dialogsMocks
