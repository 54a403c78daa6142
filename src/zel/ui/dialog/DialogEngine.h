#pragma once
#include <deque>
#include <memory>
#include <optional>
#include <span>
#include <vector>

#include "base/Object.h"
#include "base/geom/Rectangle.h"
#include "zel/ui/dialog/DisplayDialog.h"
#include "zel/ui/dialog/IDialogEngine.h"

namespace zel::gpustage {
class GpuStage;
namespace s2d {
class Container2d;
class Quad2d;
}  // namespace s2d
namespace texture {
class TextureGroup;
}
}  // namespace zel::gpustage

namespace zel::ui::dialog {

// A class of dialogs with its subclasses, as a value: isDialog<SalesDialog>.
using DialogClass = bool (*)(const DisplayDialog&);

template <class D>
bool isDialog(const DisplayDialog& dialog) {
    return dynamic_cast<const D*>(&dialog) != nullptr;
}

// Shows the application's dialogs one at a time, over a dark shade that keeps touches from the screen below. It holds a
// dialog from addDialog() until it has destroyed it. A priority dialog interrupts the one on top, which waits under the
// shade until that one has closed. It waits itself while an IUrgentDialog is on the screen.
//
// Any callback of a dialog may close it or others, or clear the engine: after each the engine looks again at what is on
// top, and leaves the rest to whoever has changed that.
class DialogEngine : public base::Object, public IDialogEngine {
public:
    using Dialog = std::shared_ptr<DisplayDialog>;

    signals::Signal<DisplayDialog&> signalDialogAdded;  // it is in the queue, or open already
    signals::Signal<> initted;

    void init(gpustage::texture::TextureGroup& textureGroup, gpustage::GpuStage& gpuStage);

    // Dialogs open in the middle of `bounds`; the shade covers `modalBounds`, where they are given.
    void setBounds(const base::geom::Rectangle& bounds,
                   const std::optional<base::geom::Rectangle>& modalBounds = std::nullopt);

    // It enters the queue after the next frame: at its end, before the others (openNext), or on top at once (priority).
    void addDialog(Dialog dialog, bool priority = false, bool openNext = false);
    void closeActive();
    void processDefaultClose();  // the back key
    void tick(double dt);        // seconds

    // Destroys all but those added since the last frame. Nothing counts as closed.
    void clearAll();
    void clearPending();  // and those
    void closePromoAndAdsDialogs(std::span<const DialogClass> adsDialogs);

    const Dialog& getActiveDialog() const { return _activeDialog; }
    int getDialogCount() const;  // without those added since the last frame
    bool isEmpty() const;

    // The one on top first, then those that wait, in their order.
    template <class D>
    std::vector<std::shared_ptr<D>> getDialogsByType() const {
        std::vector<std::shared_ptr<D>> found;
        for (const Dialog& dialog : allDialogs()) {
            if (auto typed = std::dynamic_pointer_cast<D>(dialog)) found.push_back(std::move(typed));
        }
        return found;
    }
    template <class D>
    std::shared_ptr<D> getDialogByType() const {
        const auto found = getDialogsByType<D>();
        return found.empty() ? nullptr : found.front();
    }
    template <class D>
    bool containsDialog() const {
        return getDialogByType<D>() != nullptr;
    }
    bool dialoglistContainsDialogClass(std::span<const DialogClass> classes) const;  // among those that wait

    const std::shared_ptr<gpustage::s2d::Container2d>& getDisplay() const { return _display; }
    const std::shared_ptr<gpustage::s2d::Container2d>& getModalContainer() const { return _modalContainer; }

    // A dialog has opened; with its animation, when it has one.
    virtual void dialogPostOpen(DisplayDialog& dialog);

protected:
    virtual std::shared_ptr<gpustage::s2d::Quad2d> generateModalDisplay(gpustage::texture::TextureGroup& textureGroup);
    virtual void openNextDialog();  // unless one is on top
    virtual void dialogPostCloseH(DisplayDialog& dialog);

    Dialog _activeDialog;

private:
    struct PendingDialog {
        Dialog dialog;
        bool priority;
        bool openNext;
    };

    void postRender();
    void enqueue(const PendingDialog& pending);
    void openDialog(const Dialog& dialog);
    void resumeDialog(const Dialog& dialog);
    void putOnTop(const Dialog& dialog);
    void updateShade();
    void takeOffLayer(const DisplayDialog& dialog);
    void destroyDialog(const Dialog& dialog);
    std::vector<Dialog> allDialogs() const;

    gpustage::GpuStage* _gpuStage = nullptr;
    std::shared_ptr<gpustage::s2d::Container2d> _display;
    std::shared_ptr<gpustage::s2d::Container2d> _modalContainer;
    std::shared_ptr<gpustage::s2d::Quad2d> _modalDisplay;
    base::geom::Rectangle _bounds;
    std::deque<Dialog> _dialogList;  // paused ones wait at its front
    std::deque<PendingDialog> _pendingDialogList;
};

}  // namespace zel::ui::dialog
