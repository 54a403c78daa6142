#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::logo {

// The picture of the start-up splash, with its bar and its status line. Measured in units of the picture.
class ILogoLoadingContent {
public:
    virtual ~ILogoLoadingContent() = default;

    virtual void setPercent(double percent) = 0;  // 1: complete; it never goes back
    virtual std::shared_ptr<Display2d> getDisplay() const = 0;
    virtual double getWidth() const = 0;
    virtual double getHeight() const = 0;
    virtual void hideBar() = 0;
    virtual void showBar() = 0;
    virtual void setStatus(const std::string& text) = 0;
    // There is no status line without it.
    virtual void initStatus(std::shared_ptr<const zel::font::FontItem> font, double fontSize,
                            std::uint32_t fontColor) = 0;
    virtual void tick(double dt) = 0;
    virtual void destroy() = 0;
};

}  // namespace client::ui::dialogs::logo
