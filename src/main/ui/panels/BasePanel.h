#pragma once
#include "Vocabulary.h"

namespace client::ui::panels {

// A long-lived piece of the screen that is shown and hidden as a whole: the lobby, a machine, a HUD, an overlay layer.
// It starts open. Its owner puts its UI into the layout.
class BasePanel : public Object, public rigwork::View {
public:
    explicit BasePanel(std::shared_ptr<UIGroup> ui) : _rootUI(std::move(ui)) {}

    virtual void hide();
    virtual void show();
    virtual bool isOpen() const { return _open; }
    virtual void destroy() {}
    virtual std::shared_ptr<UIGroup> getUI() const { return _rootUI; }

private:
    const std::shared_ptr<UIGroup> _rootUI;
    bool _open = true;
};

}  // namespace client::ui::panels
