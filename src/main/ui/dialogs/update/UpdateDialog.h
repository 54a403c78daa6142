#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::update {

// Tells of a newer version. The start waits until it has closed, which one for a required update never does.
class UpdateDialog : public ChromeUIDialog {
public:
    UpdateDialog(bool optional, std::string changeLog) : _optional(optional), _changeLog(std::move(changeLog)) {}

    void initialise() override;

private:
    std::shared_ptr<UIText> createBody() const;
    static void updateH();

    const bool _optional;
    const std::string _changeLog;
};

}  // namespace client::ui::dialogs::update
