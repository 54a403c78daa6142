#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/BasePanel.h"

namespace client::ui::dialogs {
class IBackgroundProvider;
}

namespace client::ui::panels {

// Any content in the frame of a dialog, with its close button. It shows itself inside the click catcher, unless its
// owner places it.
class ChromeUIPanel : public BasePanel {
public:
    struct Options {
        std::weak_ptr<IButton> refButton;                            // hidden while the panel is shown
        dialogs::IBackgroundProvider* backgroundProvider = nullptr;  // asked while the panel is made
        bool useClickCatcher = true;
    };

    ChromeUIPanel(std::shared_ptr<UIObject> content, TextureGroup& textureGroup, const IThemeHelper& themeHelper,
                  const Options& options);

    const std::shared_ptr<UIBox>& chromeUI() const { return _chromeUI; }
    void show() override;
    void hide() override;

protected:
    virtual void closeButtonClickedH() { hide(); }
    void setCloseEnabled(bool enabled);

    const IThemeHelper& _themeHelper;
    const std::shared_ptr<UIObject> _contentUI;
    const std::shared_ptr<UIBox> _chromeUI = create<UIBox>();
    const std::shared_ptr<UIBox> _backgroundUI = create<UIBox>();
    const std::shared_ptr<UIBox> _paddingUI = create<UIBox>();
    const std::shared_ptr<UIBox> _borderUI = create<UIBox>();
    const std::shared_ptr<IButton> _closeButton;

private:
    const std::weak_ptr<IButton> _refButton;
    const bool _useClickCatcher;
};

}  // namespace client::ui::panels
