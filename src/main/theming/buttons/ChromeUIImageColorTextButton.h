/*
 * Declares a button whose content arrives later: setUp starts the request, bitmapCompleteH turns
 * its result into the quad, and tick animates that quad.
 */
#pragma once
#include "main/theming/buttons/ButtonClassTypes.h"
#include "main/ui/buttons/ColorTextButton.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace client::theming::buttons {

// A button that shows a downloaded picture, and nothing until that is there.
class ChromeUIImageColorTextButton : public ui::buttons::ColorTextButton {
public:
    // 2628000 seconds are 365 / 12 days, about 30.4.
    static constexpr auto THEME_EXPIRE_TIME = 2628000s;  // a month

    ChromeUIImageColorTextButton(std::string url, std::shared_ptr<TextureGroup> textureGroup,
                                 std::string colorType = STANDARD);

    void setActive(bool active) override;
    void pulse() override;
    void tick(double dt) override;
    // Drops every property, even those the base class would handle.
    void setDynamicProperty(std::string_view, const Value&) override {}
    StyleIds getStyleClasses() const override { return {ButtonClassTypes::BUTTONCHROME, ButtonClassTypes::ICON}; }

protected:
    void setUp() override;

private:
    void bitmapCompleteH();

    // Held from construction until the download completes, then null.
    std::shared_ptr<zel::cache::request::BitmapCacheRequest> _request;
    // Null until the picture is there.
    std::shared_ptr<UIQuad> _imageQuad;
    // Empty except during a pulse.
    std::optional<GameTween> _pulseTween;
};

}  // namespace client::theming::buttons
