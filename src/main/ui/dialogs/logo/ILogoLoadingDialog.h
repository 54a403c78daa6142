#pragma once

namespace client::ui::dialogs::logo {

// What the rest of the program sees of the start-up splash. Both calls may come at any time, also after it has closed.
class ILogoLoadingDialog {
public:
    virtual ~ILogoLoadingDialog() = default;

    virtual void close() = 0;
    virtual void setProgress(double progress) = 0;  // 1: complete
};

}  // namespace client::ui::dialogs::logo
