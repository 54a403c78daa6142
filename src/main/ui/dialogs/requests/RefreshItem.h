#pragma once
#include "main/theming/IThemeHelper.h"
#include "zel/ui/control/GridScrollRefreshItem.h"

namespace client::ui::dialogs::requests {

// Above the rows of the inbox: what a pull brings into sight, and what it does.
class RefreshItem : public zel::ui::control::GridScrollRefreshItem {
public:
    RefreshItem(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup, double width,
                double height);

    void tick(double dt);

    Signal<> signalRefresh;

protected:
    void updateUI() override;

private:
    const IThemeHelper::Text _text;
    const std::shared_ptr<UIQuad> _spinner;
};

}  // namespace client::ui::dialogs::requests
