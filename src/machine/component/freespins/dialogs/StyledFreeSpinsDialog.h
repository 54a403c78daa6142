#pragma once
#include "machine/component/freespins/FreeSpinDialogSettings.h"
#include "machine/component/freespins/dialogs/FreeSpinsCustomBaseDialog.h"
#include "platform/Loop.h"

namespace machine::component::freespins::dialogs {

// What the three styled dialogs are made of. They only pile up their pieces, each under an id: the machine's style
// sheet gives them place and look, and a picture that its atlas lacks is left out.
class StyledFreeSpinsDialog : public FreeSpinsCustomBaseDialog {
public:
    struct Style {
        std::shared_ptr<TextureGroup> machineTextures;
        std::string machineStyleName;
        FreeSpinDialogSettings settings;
    };

protected:
    StyledFreeSpinsDialog(Style style, int numFreeSpins);

    void addBackground(const std::string& id, const std::string& overlayId);
    std::shared_ptr<UIText> addText(const std::string& id, const std::string& label);
    // In the configured bitmap font, if any. Where that lacks a letter of the text, the number stands alone.
    void addBitmapText(const std::string& id, std::string_view textId, std::int64_t number, double size = 0);
    std::shared_ptr<UIBox> addButton(const std::string& textureId, const std::string& id, Action clickH);  // or null
    void closeAfterShowTime();
    void present();  // at the end of initialise()

    bool closesOnTap() const override;
    void tick(double dt) override;

    FreeSpinDialogSettings _settings;

private:
    void addPicture(const std::string& textureId, const std::string& id);
    void lockToMachine();

    const std::string _machineStyleName;
    const std::shared_ptr<UIBox> _wrapper = create<UIBox>();
    std::shared_ptr<AtlasAnimation2d> _backgroundAnimation;
    std::vector<std::shared_ptr<BaseButton>> _buttons;
    platform::Timer _closeTimer;
};

}  // namespace machine::component::freespins::dialogs
