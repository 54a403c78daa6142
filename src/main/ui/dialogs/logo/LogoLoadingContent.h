#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/logo/ILogoLoadingContent.h"

namespace client::ui::dialogs::logo {

// The splash as every product has it: its picture, and below the middle a white bar and one line of text.
class LogoLoadingContent : public ILogoLoadingContent {
public:
    // The splash is a picture of the background group; bar and status line are drawn in the other one.
    LogoLoadingContent(const std::shared_ptr<TextureGroup>& textureGroup, const TextureGroup& bgTextureGroup);

    void setPercent(double percent) override;
    std::shared_ptr<Display2d> getDisplay() const override;
    double getWidth() const override;
    double getHeight() const override;
    void hideBar() override;
    void showBar() override;
    void setStatus(const std::string& text) override;
    void initStatus(std::shared_ptr<const zel::font::FontItem> font, double fontSize, std::uint32_t fontColor) override;
    void tick(double) override {}
    void destroy() override {}

private:
    static constexpr double BAR_WIDTH = 400;
    static constexpr double BAR_HEIGHT = 20;
    static constexpr double BAR_FRAME = 3;

    std::shared_ptr<Container2d> _container;
    std::shared_ptr<Quad2d> _splash;
    std::shared_ptr<Container2d> _bar;
    std::shared_ptr<Quad2d> _barFill;
    std::shared_ptr<Text2d> _status;
    std::string _statusText;
    double _highestPercent = 0;
};

}  // namespace client::ui::dialogs::logo
