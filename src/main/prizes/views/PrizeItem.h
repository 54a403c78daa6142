#pragma once
#include "main/data/CollectionUserSymbolProgress.h"
#include "main/theming/IThemeHelper.h"

namespace client::prizes::views {

// One prize symbol of a collection: its picture, how many of its set the player has, and what he can do about it.
class PrizeItem : public UIBox {
public:
    struct Pictures {
        std::shared_ptr<CoreTexture> empty;  // he has none yet
        std::shared_ptr<CoreTexture> collecting;
        std::shared_ptr<CoreTexture> complete;
        std::optional<double> scale{};  // where the machine's package tells one
    };

    PrizeItem(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup,
              std::shared_ptr<data::CollectionUserSymbolProgress> progress, Pictures pictures, Point size);

    void refresh();

protected:
    void setUp() override;

private:
    void showPicture();
    void showUnknown();
    std::shared_ptr<IButton> createAskButton();
    void collectH();
    void askH();
    void tellWait();
    void report(const char* event) const;

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<data::CollectionUserSymbolProgress> _progress;
    const Pictures _pictures;
    const std::shared_ptr<UIBox> _picturePlace = create<UIBox>();
    const std::shared_ptr<UIHBox> _foot = create<UIHBox>();
    IThemeHelper::Text _counter;
    IThemeHelper::Text _collected;
    std::shared_ptr<IButton> _collectButton;
};

}  // namespace client::prizes::views
