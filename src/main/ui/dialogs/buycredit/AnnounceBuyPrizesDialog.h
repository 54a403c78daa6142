#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/GameDialog.h"

namespace client::ui::dialogs::buycredit {

// Delivers the mystery prize pack that was bought last: out of the fountain on its own machine, elsewhere at once. It
// shows nothing but its shade, and keeps other dialogs waiting meanwhile.
class AnnounceBuyPrizesDialog : public GameDialog {
public:
    // With `debugDialog` the server is not asked: `addedPrizes` prizes are made up.
    AnnounceBuyPrizesDialog(int machineId, int addedPrizes, bool debugDialog = false);

    void initialise() override;

private:
    Value makeUpReply() const;
    void deliverH(const Value& reply);

    const int _machineId;
    const int _addedPrizes;
    const bool _debugDialog;
};

}  // namespace client::ui::dialogs::buycredit
