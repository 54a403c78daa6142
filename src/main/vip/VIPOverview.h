#pragma once
#include "main/benefit/ProgressIndicator.h"
#include "main/vip/VIPViewModels.h"

namespace client::vip {

// What VIPs get and how one becomes one, under the player's way to the next tier.
class VIPOverview : public UIVBox {
public:
    VIPOverview(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, double width);

    void update(const VIPOverviewViewModel& vm);

private:
    std::shared_ptr<UIObject> text(const char* id, std::string_view style) const;
    std::shared_ptr<UIObject> createWays() const;
    std::shared_ptr<UIObject> createStatusButton();

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<UIHBox> _way = create<UIHBox>();
    const std::shared_ptr<benefit::ProgressIndicator> _bar;
};

}  // namespace client::vip
