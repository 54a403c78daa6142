/*
 * Builds a confirmation prompt in one of two wordings, chosen by a flag at construction. The
 * dialog decides nothing itself: it signals the confirmation, and
 * LegacyPrizeSystemTogglePromptDialogMediator acts on it.
 */
#pragma once
#include "main/ui/dialogs/titledialog/TitleDialog.h"

namespace client::deepcut::views {

// Asks whether the player really wants the other prize system.
class LegacyPrizeSystemTogglePromptDialog : public TitleDialog {
public:
    explicit LegacyPrizeSystemTogglePromptDialog(bool showNewSystemPrompt) : _isForNew(showNewSystemPrompt) {}

    // Dispatched by the confirm button alone, never by Cancel.
    Signal<> confimClickedSignal;

    void initialise() override {
        constexpr double WIDTH = 300;
        // This button only signals and doesn't close the dialog; the mediator does that after its
        // event is out. Cancel closes by itself.
        const auto confirm = button(local(_isForNew ? "Enable" : "Disable"), [this] { confimClickedSignal.dispatch(); },
                                    {.mode = DefaultButtonModes::SOCIAL});
        const auto message = text(local(_isForNew ? "You can change this setting once every 24 hours."
                                                  : "Disabling this allows you to go back to the old system."),
                                  18, CREAM, WIDTH);
        initTitleDialog(column(20, {message, row(30, {cancelButton(local("Cancel"), closing()), confirm})}),
                        _isForNew ? "Enable New Prizes System?" : "Disable New Prizes System?",
                        {.hasCloseButton = true});
    }

private:
    const bool _isForNew;
};

}  // namespace client::deepcut::views
