#include "main/ui/panels/machine/MachinePanel.h"
#include "support/MachineVisit.h"

TEST(MachineScreenTest, First) {
    support::MachineVisit visit;
    visit.open();
    visit.shoot("screen-open");
    visit.server.forceSpin(visit.SMALL_WIN);
    visit.tap("SPIN");
    visit.run(0.8);
    visit.shoot("screen-spin");
    visit.waitForReels();
    visit.run(1);
    visit.shoot("screen-win");
    visit.comeToRest();
    visit.tap("HomeButton");
    visit.run(1);
    visit.expectBalancedBooks();
}
