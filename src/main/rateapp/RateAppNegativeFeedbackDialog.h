#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"
#include "zel/layout/UINativeInputText.h"

namespace client::rateapp {

// Asks who has given few stars what he misses.
class RateAppNegativeFeedbackDialog : public ChromeUIDialog {
public:
    void initialise() override;
    void close() override;

private:
    void submitH();
    void closeButtonClickedH() override;

    std::shared_ptr<zel::layout::UINativeInputText> _message;
};

}  // namespace client::rateapp
