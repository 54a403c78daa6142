#pragma once
#include "main/paytable/views/PayTableDialog.h"
#include "support/MachineVisit.h"

namespace support {

// Every page of the open machine's paytable, as one picture.
inline void shootPayTable(MachineVisit& visit, const std::string& name) {
    using client::paytable::views::PayTableDialog;
    PayTableDialog::openAt(0);
    const auto payTable = visit.waitForDialog<PayTableDialog>();
    ContactSheet sheet(name);
    for (int page = 0; page < payTable->pageCount(); ++page) {
        payTable->jumpToPage(page);
        visit.run(0.5);
        sheet.add(visit.look(), std::to_string(page));
    }
}

}  // namespace support
