#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::ui::dialogs::multiXp {

// Double experience waits to be started: the only way out.
class PendingDXPDialog : public TitleDialog {
public:
    explicit PendingDXPDialog(double minutes) : _minutes(std::max(1.0, std::floor(minutes))) {}

    void initialise() override;

private:
    void startH();

    const double _minutes;
};

}  // namespace client::ui::dialogs::multiXp
