#pragma once
#include "Vocabulary.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/Palette.h"

namespace client::ui::dialogs {

// The base of the game's dialogs. Everything that one draws it makes in its own texture group, which ends with it.
class GameDialog : public DisplayDialog {
public:
    ~GameDialog() override;

    // For a dialog that replaces itself with a fresh copy: nobody sees the change.
    void preventAnimatedOpen() { _preventAnimatedOpen = true; }
    void preventAnimatedClose() { _preventAnimatedClose = true; }

    void onPause() override;
    void onResume() override;

protected:
    static constexpr std::uint32_t CREAM = Palette::CREAM;
    static constexpr std::uint32_t ACCENT = Palette::ACCENT;

    using Action = std::function<void()>;

    // What stands in a row or a column: a piece of the layout or a button. An empty one is left out.
    struct Item {
        template <std::derived_from<UIObject> T>
        Item(std::shared_ptr<T> object) : ui(std::move(object)) {}
        Item(const std::shared_ptr<IButton>& button) : ui(button ? button->getUI() : nullptr) {}

        std::shared_ptr<UIObject> ui;
    };

    void setUp() override;
    void destroy() override;

    // What dialogs are built of. Labels are shown as they stand; local() translates.
    static IThemeHelper& themeHelper();
    static std::string local(std::string_view id);
    static std::shared_ptr<UIVBox> column(double gap, std::initializer_list<Item> items);
    static std::shared_ptr<UIHBox> row(double gap, std::initializer_list<Item> items);
    static std::shared_ptr<UISpacer> space(double size) { return create<UISpacer>(size, size); }

    // One that is wider than `maxWidth`, or than the screen allows, wraps; it takes only the room of its lines.
    std::shared_ptr<UIText> text(const std::string& label, const TextStyle& style, double maxWidth = 0) const;
    std::shared_ptr<UIText> text(const std::string& label, double size = 16, std::uint32_t color = CREAM,
                                 double maxWidth = 0) const;
    std::shared_ptr<UIObject> heading(const std::string& label) const;
    std::shared_ptr<UIText> link(const std::string& label, const TextStyle& style, std::string url);

    std::shared_ptr<IButton> button(const std::string& label, Action clickH, const ButtonLook& look = {});
    std::shared_ptr<IButton> mainButton(const std::string& label, Action clickH);  // the one green one
    std::shared_ptr<IButton> cancelButton(const std::string& label, Action clickH);
    Action closing() {
        return [this] { close(); };
    }

    // Inputs and web views lie above everything, other dialogs too: they show only while this one is on top.
    void showWhileOnTop(const std::shared_ptr<UIObject>& native);

    std::shared_ptr<TextureGroup> _textureGroup;  // none before there is a GPU stage
    bool _preventAnimatedOpen = false;
    bool _preventAnimatedClose = false;

private:
    void endTextures();
    void showNatives(bool areShown);

    std::vector<std::weak_ptr<UIObject>> _natives;
};

}  // namespace client::ui::dialogs

using client::ui::dialogs::GameDialog;
