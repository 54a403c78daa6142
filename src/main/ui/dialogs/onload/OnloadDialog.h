#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "platform/Loop.h"

namespace client::ui::dialogs::onload {

// A message of the server at the start. The coins that it names are in the balance already: those that fly are show.
class OnloadDialog : public ChromeUIDialog {
public:
    OnloadDialog(std::string message, std::int64_t coinAmount)
        : _message(std::move(message)), _coinAmount(coinAmount) {}

    void initialise() override;

private:
    void destroy() override;

    const std::string _message;
    const std::int64_t _coinAmount;
    platform::Timer _swarmTimer;
};

}  // namespace client::ui::dialogs::onload
