/*
 * Shows a fixed message with an OK button; the dialog takes no data and reports nothing back.
 */
#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::deepcut::views {

// Why the prize system can't be changed yet.
class LegacyPrizeSystemPromptInfoDialog : public TitleDialog {
public:
    void initialise() override {
        // The 24 hours are part of the text and aren't derived from
        // minSecsBetweenPrizeSystemChange, so a change of that setting doesn't alter what is said
        // here.
        const auto message = text(local("You can switch between the old and the new prizes system \nat any time, but "
                                        "you need to stay on the system you switched\nto for at least 24 hours before "
                                        "you can switch yet again.\n"),
                                  17);
        initTitleDialog(column(5, {message, button(local("OK"), closing())}), "Switching Prizes System",
                        {.hasCloseButton = true});
    }
};

}  // namespace client::deepcut::views
