#pragma once
#include "main/ui/dialogs/IBackgroundProvider.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::ui::dialogs {

struct ChromeOptions {
    enum Size {
        CONTENT,     // as large as what it holds
        INSET,       // most of the screen, whatever it holds
        FULL_SCREEN  // all of it, in a thinner frame
    };

    Size size = CONTENT;
    bool hasCloseButton = true;
    bool zooms = true;
    bool shrinks = false;       // for content that is laid out only once: with a screen that has narrowed since
    std::string_view emblem{};  // on its upper edge: one of the pictures "dialogs.emblem."
    IBackgroundProvider* background = nullptr;
    StyleContexts contexts{};
    UIObject::Align attach = UIObject::CENTER;  // the edge that its content keeps to
};

// A dialog in the theme's frame: background, border and close button around what a subclass has built.
class ChromeUIDialog : public PopupDialog {
public:
    void resizeH() override;

    const StyleContexts& dialogStyleContexts() const { return _dialogStyleContexts; }
    const std::shared_ptr<UIBox>& backgroundUI() const { return _backgroundUI; }
    const std::shared_ptr<UIBox>& chromeUI() const { return _chromeUI; }

protected:
    ChromeUIDialog();

    // At the end of initialise().
    void initialiseChrome(std::shared_ptr<UIObject> contentUI, ChromeOptions options = {});
    virtual std::shared_ptr<UIBox> createBorder();
    virtual void closeButtonClickedH() { close(); }
    void setCloseEnabled(bool enabled) { _closeButton->setVisible(enabled); }
    void enableFlatten() { _flattens = true; }  // while it is open: for content that stands still

    double getWidth() const { return measure().getWidth(); }
    double getHeight() const { return measure().getHeight(); }
    double getInnerBorderWidth() const { return getWidth() - 2 * borderEdge(); }
    double getInnerBorderHeight() const { return getHeight() - 2 * borderEdge(); }
    // The room for content in a frame that is as large as it can be.
    double getMaxInnerConentWidth() const;
    double getMaxInnerConentHeight() const;

    void processBounds() override;
    void endOpen() override;
    void startClose(bool animated = false) override;

    const std::shared_ptr<UIBox> _chromeUI = create<UIBox>();
    const std::shared_ptr<UIBox> _backgroundUI = create<UIBox>();
    const std::shared_ptr<UIBox> _paddingUI = create<UIBox>();
    const std::shared_ptr<UIBox> _titleUIWrap = create<UIBox>();
    std::shared_ptr<UIBox> _borderUI;
    std::shared_ptr<UIObject> _contentUI;
    std::shared_ptr<IButton> _closeButton;

private:
    void takeContexts(const StyleContexts& contexts);
    void addContent(UIObject::Align attach);
    void addEmblem(std::string_view name);
    void shrinkContent();
    const UIBox& measure() const { return _size == ChromeOptions::CONTENT ? *_paddingUI : *_sizeControl; }
    Point fullScreenSize() const;
    double borderEdge() const;
    double frameAndPadding() const;

    const std::shared_ptr<UIBox> _sizeControl = create<UIBox>();
    StyleContexts _dialogStyleContexts;
    ChromeOptions::Size _size = ChromeOptions::CONTENT;
    bool _shrinks = false;
    bool _flattens = false;
};

}  // namespace client::ui::dialogs

using client::ui::dialogs::ChromeOptions, client::ui::dialogs::ChromeUIDialog;
