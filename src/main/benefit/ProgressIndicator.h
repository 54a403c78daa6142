#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::benefit {

// A bar that fills from the left, in a frame.
class ProgressIndicator : public UIBox {
public:
    // Pictures of the interface.
    ProgressIndicator(const IThemeHelper& theme, const char* fill, const char* outline)
        : _fill(theme.picture(fill)), _outline(theme.picture(outline)) {}

    void update(double percent);
    int progression() const { return _progression; }

protected:
    void setUp() override;

private:
    const std::shared_ptr<UIQuad> _fill;
    const std::shared_ptr<UIQuad> _outline;
    int _progression = 0;
};

}  // namespace client::benefit
