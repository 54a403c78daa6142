#pragma once
#include "main/ui/dialogs/multiXp/MultiXpDialog.h"

namespace client::ui::dialogs::multiXp {

// Tells of double experience that a spin has won. It starts as the dialog closes.
class MultiXpWinDialog : public MultiXpDialog {
public:
    explicit MultiXpWinDialog(double minutes) : _minutes(minutes) {}

    void initialise() override;

protected:
    void actionH() override { close(); }
    void endClose() override;

private:
    const double _minutes;
};

}  // namespace client::ui::dialogs::multiXp
