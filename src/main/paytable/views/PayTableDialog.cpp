/*
 * Opens and runs the tabbed dialog that explains the open machine. openAt() asks the machine for
 * its dialog, picks the page just before it opens and queues it. The dialog holds its machine
 * weakly while pages such as PayTablePageLines keep plain references into it, so page turns,
 * styling and ticks first ask openMachine(). The pager made in addDecorations() is brought up to
 * date by refreshPager() after a page turn.
 */
#include "main/paytable/views/PayTableDialog.h"

#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/paytable/PayTableDialogs.h"
#include "main/paytable/views/PayTablePageLines.h"
#include "main/paytable/views/PayTablePagePaytable.h"
#include "main/paytable/views/PayTablePageRules.h"
#include "main/paytable/views/PayTablePageSpecial.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/ui/button/TextureButton.h"

namespace client::paytable::views {

namespace {

// Both the tab's label and the key by which openAt() finds the page, so a theme that moves the tab
// must keep this label.
constexpr const char* PAYS_LABEL = "Paytable";

}  // namespace

PayTableDialog::PayTableDialog(MachineBase& machine, std::vector<Tab> tabs)
    : TabbedPagesDialog(std::move(tabs)),
      _payTablePageSfx(machine.getPayTablePageSfx()),
      _machine(weakFrom(&machine)) {}

std::vector<PayTableDialog::Tab> PayTableDialog::standardTabs(const MachineBase& machine) {
    return {
        {"Special\nSymbols", create<PayTablePageSpecial>(machine)},
        {PAYS_LABEL, create<PayTablePagePaytable>(machine)},
        {"Rules", create<PayTablePageRules>()},
        {"Lines", create<PayTablePageLines>(machine.getLineList(), machine.getMachineSettings())},
    };
}

void PayTableDialog::openAt(int page) {
    const auto machine = MachineBase::open();
    const auto dialog = machine ? std::dynamic_pointer_cast<PayTableDialog>(machine->getPayTableDialog()) : nullptr;
    if (!dialog) return;
    // The dialog is only queued here, so the jump and the sound wait until its turn comes. The raw
    // pointer in the lambda avoids a cycle, as the signal belongs to the dialog.
    dialog->signalPreOpen.addOnce(dialog.get(), [made = dialog.get(), page] {
        // PAGE_PAYS is 2, but with one more tab put before it the page sits at 3, hence the search
        // by label. Other pages are taken by number.
        made->jumpToPage(page == PAGE_PAYS ? made->pageNamed(PAYS_LABEL) : page);  // a theme may have moved them
        if (const auto explained = made->openMachine()) explained->playPaytableSfx();
    });
    Dialog::openPayTableDialog(dialog);
}

// Null if the machine is destroyed, and also if it still lives but is no longer the open one.
std::shared_ptr<MachineBase> PayTableDialog::openMachine() const {
    const auto machine = _machine.lock();
    return machine == MachineBase::open() ? machine : nullptr;
}

void PayTableDialog::addDecorations() {
    const double padding = themeHelper().getDialogHorizontalPadding(dialogStyleContexts());
    _previous = createArrow(-1);
    _previous->getUI()->attachLeft(padding);
    _next = createArrow(1);
    _next->getUI()->attachRight(padding);
    _pageLabel = text({}, 18, ACCENT);
    _pageLabel->setDynamic();
    const auto pager = with(create<UIBox>(), {_previous->getUI(), _pageLabel, _next->getUI()});
    pager->setFillMode(true, false);
    pager->setFixedHeight(PAGER_HEIGHT);
    pager->attachBottom();
    _pageArea->addChild(pager);

    // The pager stands by now, so refreshPager() has its arrows and label even if the machine is
    // gone; only heading and styling need it.
    const auto machine = openMachine();
    if (!machine) return;
    addHeading(*machine);
    if (!machine->getMachineSettings().styleablePayTableDialog) return;
    Core::styling->styleUntilClose(*this, *_contentUI, sharedFrom(&machine->getMachineTextureGroup()),
                                   machine->getPlayableThemeData().getIdName());
}

void PayTableDialog::addHeading(const MachineBase& machine) {
    const std::string id = "machine." + machine.getPlayableThemeData().getIdName() + ".PayTableHeadingA";
    const auto texture = Gui::guiTextureGroup->getTextureId(id, false);
    // A machine without a heading texture gets none, and _heading stays null, which resizeH()
    // checks.
    if (!texture) return;
    _heading = create<UIQuad>(GpuHelper::quad2dFromTexture(texture));
    _heading->setFixedSize(200, 36);
    _topBar->addChild(themeHelper().styled(_heading, UIObjectIDs::PAYTABLEDIALOG_MACHINE_HEADING));
    fitHeading();
}

void PayTableDialog::resizeH() {
    TabbedPagesDialog::resizeH();
    if (_heading) fitHeading();
}

void PayTableDialog::fitHeading() {
    // Tabs 500 wide and a heading of 200 need a bar wider than 700; at exactly 700 the heading is
    // hidden.
    _heading->setVisible(_tabs->getWidth() + _heading->getWidth() < _topBar->getWidth());
}

// The step, -1 or 1, decides style, mirroring and direction. The page index is read at the click,
// not when the arrow is made.
PayTableDialog::Arrow PayTableDialog::createArrow(int step) {
    const auto texture = Gui::guiTextureGroup->getTextureId("dialogs.paytable.ArrowButtonEnabled");
    const auto arrow = create<zel::ui::button::TextureButton>(*_textureGroup, texture, texture, nullptr);
    arrow->styleID = step > 0 ? "NextPage" : "PreviousPage";
    arrow->reverseX(step > 0);
    arrow->signalClicked.add(this, [this, step] { jumpToPage(pageIndex() + step); });
    return arrow;
}

void PayTableDialog::setPage(int index) {
    // Turning would activate a page that reads from the machine, so nothing turns once it has been
    // left.
    if (!openMachine()) return;
    TabbedPagesDialog::setPage(index);
    refreshPager();
}

void PayTableDialog::stylePage() {
    const auto machine = openMachine();
    if (!machine || !machine->getMachineSettings().styleablePayTableDialog) return;
    Core::styling->style(*_contentUI, sharedFrom(&machine->getMachineTextureGroup()),
                         machine->getPlayableThemeData().getIdName());
}

// The Info page stands outside the count.
void PayTableDialog::refreshPager() {
    const int last = pageCount() - 1;
    // With Info and four tabs, last is 4: "previous" works on pages 2 to 4 and "next" on 1 to 3,
    // so the arrows never lead to or from Info.
    _previous->setActive(pageIndex() > 1);
    _next->setActive(pageIndex() > 0 && pageIndex() < last);
    Core::localString->loadNumber("Page {page_number} of {page_total}", pageIndex(), false, "{page_number}");
    // replaceNumber() is given no text: it goes on with the one loadNumber() has just loaded, so
    // nothing may use localString in between.
    _pageLabel->setText(Core::localString->replaceNumber(last, false, "{page_total}"));
    _pageLabel->setVisible(pageIndex() > 0);
}

void PayTableDialog::tick(double dt) {
    // The check comes before the base tick, so no page is ticked for a machine that has been left.
    if (!openMachine()) return close();
    TabbedPagesDialog::tick(dt);
}

}  // namespace client::paytable::views
