#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/tabs/ITabPageView.h"

namespace client::ui::tabs {

// The base of all pages: one that may always be left. A page names itself, and builds its content in initialise().
class AbstractTabPageView : public UIBox, public ITabPageView {
public:
    explicit AbstractTabPageView(const IThemeHelper& themeHelper) : _themeHelper(themeHelper) {}

    void initialise(TextureGroup& textureGroup) override { _dialogTextureGroup = sharedFrom(&textureGroup); }
    std::shared_ptr<UIBox> getUI() override { return sharedFrom(this); }
    Promise<bool> validate() override {
        const Deferred<bool> mayLeave;
        mayLeave.resolve(true);
        return mayLeave.promise();
    }
    std::string getTabIcon() const override { return {}; }
    std::shared_ptr<ITabPageHolder> dialog() const override { return _dialog.lock(); }
    void dialog(std::weak_ptr<ITabPageHolder> holder) override { _dialog = std::move(holder); }
    bool hidden() const override { return _hideTab; }
    void destroy() override {}

protected:
    const IThemeHelper& _themeHelper;
    std::shared_ptr<TextureGroup> _dialogTextureGroup;
    bool _hideTab = false;

private:
    std::weak_ptr<ITabPageHolder> _dialog;
};

}  // namespace client::ui::tabs
