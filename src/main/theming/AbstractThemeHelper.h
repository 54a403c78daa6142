/*
 * Supplies a default for each piece of chrome and keeps the three factories that the base class's
 * helpers for texts, buttons and styled objects draw on. No pure virtual of the interface is left
 * open, so a derived theme overrides just the pieces it wants different.
 */
#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::theming {

// The application's own chrome, for what a product leaves as it is.
class AbstractThemeHelper : public IThemeHelper {
public:
    // Public because the tables of chrome figures outside the class are built from these two
    // widths; a change here moves the padding of backgrounds too.
    static constexpr double CHROME_BORDER_WIDTH = 8.125;
    static constexpr double CHROME_BORDER_WIDTH_FULLSCREEN = 5.625;

    AbstractThemeHelper(const IThemeButtonsFactory& buttonFactory, const IThemeTextFactory& textStyleFactory,
                        const UIObjectAutoStylerFactory& uiObjectStylerFactory)
        : _buttonFactory(buttonFactory),
          _textStyleFactory(textStyleFactory),
          _uiObjectStylerFactory(uiObjectStylerFactory) {}

    // The overrides leave out the default arguments of the interface, and C++ takes defaults from
    // the static type, so a call through this class has to pass them all.
    std::shared_ptr<IButton> getCloseButton(const Group& group, const StyleContexts& contexts,
                                            std::string_view id) const override;
    void createBackground(UIBox& box, const StyleContexts& contexts, bool useBorderPadding) const override;
    void createTipBackground(UIBox& box) const override;
    void createBorder(UIBox& box, const StyleContexts& contexts) const override;
    std::shared_ptr<ITitleUI> createTitle(const std::string& titleText, const Group& group,
                                          const TitleLook& look) const override;
    void createTitleBarBackground(UIBox& titleBox, double barHeight) const override;
    std::shared_ptr<UIBox> createSeparator(std::string_view styleId) const override;
    double getDialogVerticalPadding(const StyleContexts&) const override { return DIALOG_PADDING; }
    double getDialogHorizontalPadding(const StyleContexts&) const override { return DIALOG_PADDING; }
    double getDialogBorderEdgeSize(const StyleContexts& contexts) const override;

    const IThemeButtonsFactory& buttonFactory() const override { return _buttonFactory; }
    const IThemeTextFactory& textStyleFactory() const override { return _textStyleFactory; }
    const UIObjectAutoStylerFactory& uiObjectStylerFactory() const override { return _uiObjectStylerFactory; }

private:
    static constexpr double DIALOG_PADDING = 30;

    // Held by reference, so the factories have to outlive the helper.
    const IThemeButtonsFactory& _buttonFactory;
    const IThemeTextFactory& _textStyleFactory;
    const UIObjectAutoStylerFactory& _uiObjectStylerFactory;
};

}  // namespace client::theming
