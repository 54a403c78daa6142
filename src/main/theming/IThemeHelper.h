#pragma once
#include "Vocabulary.h"
#include "main/theming/buttons/IThemeButtonsFactory.h"
#include "main/theming/chrome/ITitleUI.h"
#include "main/theming/objects/UIObjectAutoStylerFactory.h"
#include "main/theming/texts/IThemeTextFactory.h"

namespace client::theming {

// All that a screen needs to look like the product: styled things in one line each, and the chrome of dialogs.
//
//     with(theme.styled(create<UIVBox>(), UIObjectIDs::GOTO_SHOP_DIALOG_VBOX), {
//         theme.picture("icons.COINS.STD"),
//         theme.text(group, message, TextStyleIDs::GOTO_SHOP_DIALOG_DESC_TEXT),
//         theme.button(group, label, {.mode = DefaultButtonModes::EARN})->getUI(),
//     });
class IThemeHelper {
public:
    using Group = std::shared_ptr<TextureGroup>;  // receives the textures of texts
    using Text = IThemeTextFactory::Text;

    virtual ~IThemeHelper() = default;

    Text text(const Group& group, const std::string& label, const TextLook& look = {}) const {
        return textStyleFactory().produceText(group, label, look);
    }
    // A text whose whole look stands in the row of its id.
    Text text(const Group& group, const std::string& label, std::string_view id) const {
        return text(group, label, {.mode = TextMode::UNDEFINED, .id = id});
    }
    std::shared_ptr<IButton> button(const Group& group, const std::string& label, const ButtonLook& look = {}) const {
        return buttonFactory().produceButton(group, label, look);
    }
    template <std::derived_from<UIObject> T>
    std::shared_ptr<T> styled(std::shared_ptr<T> object, std::string_view id,
                              const StyleContexts& contexts = {}) const {
        uiObjectStylerFactory().produceAndStyleByContext(*object, id, contexts);
        return object;
    }
    // Pictures of the interface's atlas: one in its own size, and one that fills its box and keeps its borders.
    std::shared_ptr<UIQuad> picture(const std::string& textureId, std::string_view styleId = {}) const;
    static std::shared_ptr<UIQuad> nineSlice(const std::string& textureId, double slice);
    static std::shared_ptr<UIQuad> nineSlice(const std::string& textureId, double sliceH, double sliceV);

    // The chrome. It is that of a full screen if the contexts hold DIALOG_FULLSCREEN.
    virtual std::shared_ptr<IButton> getCloseButton(const Group& group, const StyleContexts& contexts = {},
                                                    std::string_view id = ButtonIDs::DIALOG_CLOSE) const = 0;
    virtual void createBackground(UIBox& box, const StyleContexts& contexts = {},
                                  bool useBorderPadding = true) const = 0;
    virtual void createTipBackground(UIBox& box) const = 0;
    virtual void createBorder(UIBox& box, const StyleContexts& contexts = {}) const = 0;
    // Translates the title.
    virtual std::shared_ptr<ITitleUI> createTitle(const std::string& titleText, const Group& group,
                                                  const TitleLook& look) const = 0;
    virtual void createTitleBarBackground(UIBox& titleBox, double barHeight) const = 0;
    virtual std::shared_ptr<UIBox> createSeparator(std::string_view styleId = {}) const = 0;
    virtual double getDialogVerticalPadding(const StyleContexts& contexts = {}) const = 0;
    virtual double getDialogHorizontalPadding(const StyleContexts& contexts = {}) const = 0;
    virtual double getDialogBorderEdgeSize(const StyleContexts& contexts = {}) const = 0;

    virtual const IThemeButtonsFactory& buttonFactory() const = 0;
    virtual const IThemeTextFactory& textStyleFactory() const = 0;
    virtual const UIObjectAutoStylerFactory& uiObjectStylerFactory() const = 0;
    static TextureGroup& globalGuiTextureGroup();
};

}  // namespace client::theming

using client::theming::IThemeHelper;
