/*
 * Shows a notice handed over at construction above a single OK button that closes the dialog.
 */
#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::prizes::views {

// The server's word on the end of the collections.
class CollectionSunsettingDialog : public ChromeUIDialog {
public:
    explicit CollectionSunsettingDialog(std::string notice) : _notice(std::move(notice)) {}

    void initialise() override {
        enableDefaultClose();
        // The notice is displayed as it was passed in, while the button's label goes through
        // local(). So the caller has to supply it in the words the player should read.
        const auto notice = themeHelper().text(_textureGroup, _notice,
                                               {.mode = TextMode::BODY_TEXT_2,
                                                .contexts = {StyleContextTypes::UI_SMALL},
                                                .id = TextStyleIDs::COLLECTION_PRIZES_SUNSET_TXT});
        initialiseChrome(column(10, {notice, button(local("OK"), closing())}), {.emblem = "Gift"});
    }

private:
    const std::string _notice;
};

}  // namespace client::prizes::views
