#pragma once
#include "main/ui/dialogs/multiXp/MultiXpDialog.h"

namespace client::ui::dialogs::multiXp {

// Tells of double experience that was bought. It starts as the player goes on, the only way out.
class MultiXpSuccessDialog : public MultiXpDialog {
public:
    explicit MultiXpSuccessDialog(int minutes) : _minutes(minutes) {}

    void initialise() override;

protected:
    void actionH() override;

private:
    const int _minutes;
};

}  // namespace client::ui::dialogs::multiXp
