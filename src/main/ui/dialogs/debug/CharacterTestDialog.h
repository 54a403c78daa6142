#pragma once
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/FullScreenDialog.h"

namespace client::ui::dialogs::debug {

// Every character of our languages in one font, striped with the colours of the languages that need it. A touch shows
// the device's font instead.
class CharacterTestDialog : public FullScreenDialog {
public:
    explicit CharacterTestDialog(FontCore::Font font);

    void initialise() override;

protected:
    void endOpen() override { PopupDialog::endOpen(); }  // not flattened: it changes

private:
    std::shared_ptr<UIObject> createLegend() const;
    std::shared_ptr<UIObject> createGrid(const FontCore::Font& font, const char* id) const;
    std::shared_ptr<UIObject> createCell(char32_t character, const FontCore::Font& font, double size) const;
    std::shared_ptr<UIText> pixelText(const std::string& label, const FontCore::Font& font, double size,
                                      std::uint32_t color) const;

    const FontCore::Font _font;
    std::shared_ptr<BaseButton> _switch;
};

}  // namespace client::ui::dialogs::debug
