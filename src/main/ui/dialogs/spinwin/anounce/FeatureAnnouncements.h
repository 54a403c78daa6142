// The announcements of what a spin brings beside coins.
#pragma once
#include "main/ui/dialogs/spinwin/anounce/AnnounceTextDialog.h"

namespace client::ui::dialogs::spinwin::anounce {

class AnnounceFiveRowDialog : public AnnounceTextDialog {
public:
    AnnounceFiveRowDialog();

private:
    void celebrate() override;
};

class AnnounceScatterDialog : public AnnounceTextDialog {
public:
    AnnounceScatterDialog();

private:
    void celebrate() override;
};

class AnnounceBonusDialog : public AnnounceTextDialog {
public:
    explicit AnnounceBonusDialog(int bestCount = 0);  // of bonus symbols on one line

private:
    void celebrate() override;
};

// The turn goes on while this one still shows.
class AnnouncePrizeDialog : public AnnounceTextDialog {
public:
    AnnouncePrizeDialog();

    Signal<DisplayDialog&> signalEarlyComplete;  // once; at its close if it was cut short

private:
    void celebrate() override;
    void endClose() override;
    void completeEarly();

    bool _isComplete = false;
};

}  // namespace client::ui::dialogs::spinwin::anounce
