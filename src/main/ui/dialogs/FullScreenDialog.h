#pragma once
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs {

// Covers the screen with content that was drawn for one size. The content is measured in screen pixels, and scaled by
// scale_ratio() it fills the largest box of its proportions; the close button keeps its usual size. It zooms out too.
class FullScreenDialog : public PopupDialog {
public:
    FullScreenDialog(double designWidth, double designHeight);

    // For one that learns its size late, or lays itself out anew for another screen: else it is stretched.
    void calcLetterBox(double designWidth, double designHeight);
    double scale_ratio() const { return _scaleRatio; }

    void initialise() override;
    void resizeH() override;

protected:
    // At the end of initialise().
    void initialiseFullScreenUI(std::shared_ptr<UIObject> contentUI);
    virtual void closeButtonClickedH() { close(); }

    void startOpen(bool animated = false) override;
    void endOpen() override;
    void startClose(bool animated = false) override;
    void destroy() override;

    static constexpr const char* BACKGROUND_MODE_STRETCH = "BACKGROUND_MODE_STRETCH";
    static constexpr const char* BACKGROUND_MODE_FILL = "BACKGROUND_MODE_FILL";  // a larger one keeps its size

    std::shared_ptr<TextureGroup> _fullscreenTextureGroup;  // draws in pixels, not in layout units
    std::shared_ptr<UIQuad> _background;                    // behind the content, for who has a picture there
    std::string _background_mode = BACKGROUND_MODE_FILL;

private:
    void fillChrome();

    const std::shared_ptr<UIBox> _scaledUI = create<UIBox>();
    const std::shared_ptr<UIBox> _unscaledUI = create<UIBox>();
    const std::shared_ptr<UIBox> _chrome = create<UIBox>();
    std::shared_ptr<UIObject> _contentUI;
    double _scaleRatio = 1;
    Point _referenceScreen;  // when the letterbox was worked out
};

}  // namespace client::ui::dialogs

using client::ui::dialogs::FullScreenDialog;
