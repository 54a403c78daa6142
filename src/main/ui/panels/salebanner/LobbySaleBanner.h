#pragma once
#include "main/ui/panels/BasePanel.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace client::ui::panels::salebanner {

// The picture of a running coin sale, in the lobby's lower right corner. Empty without a sale, or without its picture.
class LobbySaleBanner : public BasePanel {
public:
    LobbySaleBanner(std::shared_ptr<TextureGroup> textureGroup, const Value& bootVars)
        : BasePanel(create<UIBox>(nullptr, "SaleBanner")),
          _textureGroup(std::move(textureGroup)),
          _url(bootVars["psale"]["promo_banner_url"].text()) {}

protected:
    void setUp() override;

private:
    void bitmapCompleteH(const zel::cache::request::BitmapCacheRequest& request);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::string _url;
};

}  // namespace client::ui::panels::salebanner
