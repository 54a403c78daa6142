#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/vip/VIPViewModels.h"

namespace client::vip {

// What VIPs get and how one becomes one. It is the same for all players.
class VIPOverview : public UIVBox {
public:
    VIPOverview(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, double width);

    void update(VIPOverviewViewModel vm) { _vm = std::move(vm); }

private:
    std::shared_ptr<UIObject> text(const char* id, std::string_view style) const;
    std::shared_ptr<UIObject> createWays() const;
    std::shared_ptr<UIObject> createStatusButton();

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    VIPOverviewViewModel _vm;
};

}  // namespace client::vip
