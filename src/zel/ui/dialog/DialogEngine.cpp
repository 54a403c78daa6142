/*
 * Queues dialogs and shows them one at a time over a shared shade. addDialog() only fills a
 * pending list; after the next render postRender() hands each entry to enqueue(), which finds its
 * place or pauses the dialog on top, and openNextDialog() takes from the front until one stays
 * active. A dialog's signalPostClose leads to dialogPostCloseH(), which opens the next one and
 * then destroys the closed one. init() has to come before dialogs are added or bounds are set, as
 * it creates the nodes that these use.
 */
#include "zel/ui/dialog/DialogEngine.h"

#include <algorithm>
#include <utility>

#include "Log.h"
#include "base/ClassName.h"
#include "base/Gate.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/source/ColorSource.h"
#include "zel/ui/dialog/IUrgentDialog.h"

namespace zel::ui::dialog {

namespace {

constexpr double SHADE_SIZE = 10;  // it is stretched from there

bool isOneOf(const DisplayDialog& dialog, std::span<const DialogClass> classes) {
    return std::any_of(classes.begin(), classes.end(), [&](DialogClass is) { return is(dialog); });
}

bool isUrgent(const DisplayDialog& dialog) {
    return dynamic_cast<const IUrgentDialog*>(&dialog) != nullptr;
}

}  // namespace

void DialogEngine::init(gpustage::texture::TextureGroup& textureGroup, gpustage::GpuStage& gpuStage) {
    _gpuStage = &gpuStage;
    _display = base::create<gpustage::s2d::Container2d>();
    _modalContainer = base::create<gpustage::s2d::Container2d>();
    _modalContainer->setVisible(false);
    _modalContainer->setTouch(true);
    _modalDisplay = generateModalDisplay(textureGroup);
    _modalDisplay->setTouch(false, false);  // its container reports the touches
    _modalContainer->addChild(_modalDisplay);
    _display->addChild(_modalContainer);
    _bounds = {};
    _dialogList.clear();
    _pendingDialogList.clear();
    initted.dispatch();
}

std::shared_ptr<gpustage::s2d::Quad2d> DialogEngine::generateModalDisplay(
    gpustage::texture::TextureGroup& textureGroup) {
    const auto black = textureGroup.createTexture(std::make_shared<gpustage::texture::source::ColorSource>(0));
    return base::create<gpustage::s2d::Quad2d>(SHADE_SIZE, SHADE_SIZE, black);
}

void DialogEngine::setBounds(const base::geom::Rectangle& bounds,
                             const std::optional<base::geom::Rectangle>& modalBounds) {
    _bounds = bounds;
    const base::geom::Rectangle& shaded = modalBounds ? *modalBounds : bounds;
    _modalDisplay->setDimensions(shaded.width, shaded.height);
    // Paused ones are on the screen too.
    for (const Dialog& dialog : allDialogs()) {
        // Asked again before each call, because setBounds() and resizeH() run the dialog's own
        // code, which may close it.
        const auto isShown = [&] { return dialog == _activeDialog || (dialog->isPaused() && dialog->isOpen()); };
        if (isShown()) dialog->setBounds(bounds);
        if (isShown()) dialog->resizeH();
    }
}

void DialogEngine::addDialog(Dialog dialog, bool priority, bool openNext) {
    Log::debug(this, "Add: " + base::className(*dialog));
    if (dialog->isModal()) _gpuStage->ignoreSecondClick();  // until it comes, that would ask for it again
    _pendingDialogList.push_back({std::move(dialog), priority, openNext});
    if (!_activeDialog) updateShade();
    // postRender() drains the whole list, so one call serves every dialog added during the frame,
    // and a further call finds nothing to do.
    _gpuStage->signalNextPostRender.addOnce(this, &DialogEngine::postRender);
}

void DialogEngine::postRender() {
    while (!_pendingDialogList.empty()) {
        // The entry leaves the list before enqueue() runs callbacks, which may themselves add or
        // clear pending dialogs. One added there is still queued in this same run.
        const PendingDialog pending = std::move(_pendingDialogList.front());
        _pendingDialogList.pop_front();
        Log::debug(this, "Pending Add: " + base::className(*pending.dialog));
        enqueue(pending);
        signalDialogAdded.dispatch(*pending.dialog);
    }
}

void DialogEngine::enqueue(const PendingDialog& pending) {
    pending.dialog->signalPostClose.add(this, &DialogEngine::dialogPostCloseH);
    pending.dialog->signalPostOpen.add(this, &DialogEngine::dialogPostOpen);
    const bool mayCover = isUrgent(*pending.dialog);
    const auto isPausedUrgent = [](const Dialog& dialog) { return dialog->isPaused() && isUrgent(*dialog); };
    // An urgent dialog may go to the very front, any other only behind the paused urgent ones.
    // With a paused urgent U and a waiting A, an openNext dialog N makes the queue U, N, A.
    const auto front = mayCover ? _dialogList.begin() : std::ranges::find_if_not(_dialogList, isPausedUrgent);
    // A priority dialog that may not cover an urgent one falls through to the next branch and
    // waits near the front.
    if (_activeDialog && pending.priority && (mayCover || !isUrgent(*_activeDialog))) {
        const Dialog paused = std::exchange(_activeDialog, nullptr);
        // The paused dialog is pushed first, so that the new one lies before it: with A on top, a
        // priority P makes the queue P, A, and A resumes after P. These pushes invalidate the
        // iterator found above, which only the other branch uses.
        _dialogList.push_front(paused);
        _dialogList.push_front(pending.dialog);
        base::Gate::enter([&] {
            paused->onPause();
            // Since _activeDialog is already empty, dialogPostCloseH() treats this one as waiting:
            // it erases it from the queue and does not open the next.
            if (paused->isClosing()) paused->skipClose();  // its animation would stand still
        });
    } else if (pending.openNext || pending.priority) {
        _dialogList.insert(front, pending.dialog);
    } else {
        _dialogList.push_back(pending.dialog);
    }
    if (!_activeDialog) openNextDialog();
}

void DialogEngine::openNextDialog() {
    // Goes on past dialogs that are cancelled or fail. One that closes while it opens calls this
    // method again from inside; the outer loop then finds another dialog active, or the queue
    // empty, and stops.
    while (!_activeDialog && !_dialogList.empty()) {
        const Dialog dialog = _activeDialog = std::move(_dialogList.front());
        _dialogList.pop_front();
        // One that fails is reported and dropped: the others still open, and whatever was closing still ends.
        bool hasFailed = true;
        base::Gate::enter([&] {
            if (dialog->isPaused()) {
                resumeDialog(dialog);
            } else {
                openDialog(dialog);
            }
            if (dialog == _activeDialog) putOnTop(dialog);
            hasFailed = false;
        });
        // The flag is still set only if the block above did not reach its end. A dialog that is no
        // longer active by then has been dealt with by whoever took it off.
        if (hasFailed && dialog == _activeDialog) {
            _activeDialog = nullptr;
            destroyDialog(dialog);
        }
    }
    updateShade();
}

void DialogEngine::openDialog(const Dialog& dialog) {
    const std::string& name = base::className(*dialog);
    Log::debug(this, "Open: " + name);
    dialog->initialise();
    if (dialog != _activeDialog) return;
    signalDialogPostInitialise.dispatch(*dialog);
    if (dialog != _activeDialog) return;
    // The engine listens for a closing only from enqueue() on, so a dialog closed while still
    // pending is first noticed here. It is destroyed without signalDialogRemoved.
    const bool isCancelled = dialog->isOpenCancelled() || dialog->isClosed();
    if (isCancelled || !dialog->getDisplay()) {
        if (isCancelled) {
            Log::debug(this, "Cancelled: " + name);
        } else {
            Log::error(this, "Nothing to show: " + name);
        }
        _activeDialog = nullptr;
        destroyDialog(dialog);
        return;
    }
    // Centring dereferences the display, which is why a dialog without one has been turned away
    // above.
    dialog->setBounds(_bounds);
    if (dialog == _activeDialog) dialog->open();
}

void DialogEngine::resumeDialog(const Dialog& dialog) {
    Log::debug(this, "Resume: " + base::className(*dialog));
    dialog->setBounds(_bounds);
    if (dialog == _activeDialog) dialog->onResume();
    // It may have been interrupted before it opened.
    if (dialog == _activeDialog) dialog->open();
}

void DialogEngine::putOnTop(const Dialog& dialog) {
    // Raised in this order, the shade covers the paused dialogs and lies just below the active
    // one.
    _display->raiseChild(_modalContainer);
    if (dialog == _activeDialog) _display->raiseChild(dialog->getDisplay());
}

// Under the dialog on top, or under the first that is to come: it darkens the screen one frame before that.
void DialogEngine::updateShade() {
    const DisplayDialog* top = _activeDialog.get();
    if (!top && !_pendingDialogList.empty()) top = _pendingDialogList.front().dialog.get();
    if (top) _modalDisplay->setAlpha(top->getModalAlpha());
    // Hiding the container also removes what catches the touches, so below a dialog that is not
    // modal the screen can be used.
    _modalContainer->setVisible(top && top->isModal());
}

void DialogEngine::dialogPostOpen(DisplayDialog& dialog) {
    // Drops its own subscription, so it is called once for a dialog.
    dialog.signalPostOpen.remove(this, &DialogEngine::dialogPostOpen);
}

void DialogEngine::dialogPostCloseH(DisplayDialog& closed) {
    if (closed.isDestroyed()) return;
    // This reference keeps the dialog alive while the engine lets go of its own below.
    const Dialog dialog = base::sharedFrom(&closed);
    const bool wasActive = dialog == _activeDialog;
    if (wasActive) {
        _activeDialog = nullptr;
    } else {
        std::erase(_dialogList, dialog);
    }
    dialog->signalPostClose.remove(this, &DialogEngine::dialogPostCloseH);
    takeOffLayer(*dialog);
    Log::debug(this, "Close: " + base::className(*dialog) + (wasActive ? " (active)" : ""));
    // The successor opens before signalDialogRemoved goes out, so a listener there already finds
    // it in getActiveDialog(), and the closed one is no longer counted.
    if (wasActive && !_activeDialog) openNextDialog();
    base::Gate::enter([&] { signalDialogRemoved.dispatch(*dialog); });
    destroyDialog(dialog);
}

void DialogEngine::takeOffLayer(const DisplayDialog& dialog) {
    const auto& display = dialog.getDisplay();
    // After a normal close this runs twice, from dialogPostCloseH() and from destroyDialog(); the
    // second time the display is gone already.
    if (!display || !_display->contains(*display)) return;
    _display->removeChild(*display);
}

void DialogEngine::destroyDialog(const Dialog& dialog) {
    // Unsubscribed first, so that a dialog closed by a listener during its destruction does not
    // come back to dialogPostCloseH().
    dialog->signalPostClose.remove(this, &DialogEngine::dialogPostCloseH);
    dialog->signalPostOpen.remove(this, &DialogEngine::dialogPostOpen);
    takeOffLayer(*dialog);
    if (dialog->isDestroyed()) return;
    // What fails here does not keep the rest from ending.
    base::Gate::enter([&] { signalDialogPreDestroy.dispatch(*dialog); });
    base::Gate::enter([&] { dialog->internalDestroy(); });
    base::Gate::keep(dialog);  // it may be in a call of its own
}

void DialogEngine::closeActive() {
    // The copy is needed because close() may end in dialogPostCloseH(), which resets _activeDialog
    // during the call.
    if (const Dialog dialog = _activeDialog) dialog->close();
}

void DialogEngine::processDefaultClose() {
    if (const Dialog dialog = _activeDialog) dialog->processDefaultClose();
}

void DialogEngine::tick(double dt) {
    const Dialog dialog = _activeDialog;
    if (!dialog) return;
    dialog->internalTick(dt);
    // A listener that failed has kept the end of its closing from this engine.
    if (dialog == _activeDialog && dialog->isClosed()) dialogPostCloseH(*dialog);
}

void DialogEngine::clearAll() {
    Log::debug(this, "dialog engine clearAll");
    // Queue and top are emptied before the first dialog is destroyed, so callbacks find only
    // pending dialogs in the engine.
    const std::deque<Dialog> waiting = std::exchange(_dialogList, {});
    const Dialog active = std::exchange(_activeDialog, nullptr);
    _display->removeChildren();
    for (const Dialog& dialog : waiting) destroyDialog(dialog);
    if (active) destroyDialog(active);
    updateShade();
}

void DialogEngine::clearPending() {
    // The loop walks the old list, which has been swapped out, so a dialog that a callback adds
    // meanwhile stays pending.
    for (const PendingDialog& pending : std::exchange(_pendingDialogList, {})) destroyDialog(pending.dialog);
    updateShade();
}

void DialogEngine::closePromoAndAdsDialogs(std::span<const DialogClass> adsDialogs) {
    Log::debug(this, "dialog engine suppress ads dialogs");
    std::vector<Dialog> suppressed;
    // Tells erase_if what to remove and collects it as well. Destruction waits until queue,
    // pending list and top have all let go, because its callbacks may change them.
    const auto take = [&](const Dialog& dialog) {
        const bool isTaken = isOneOf(*dialog, adsDialogs);
        if (isTaken) suppressed.push_back(dialog);
        return isTaken;
    };
    std::erase_if(_dialogList, take);
    std::erase_if(_pendingDialogList, [&](const PendingDialog& pending) { return take(pending.dialog); });
    if (_activeDialog && take(_activeDialog)) _activeDialog = nullptr;
    for (const Dialog& dialog : suppressed) {
        Log::debug(this, "suppressed dialog: " + base::className(*dialog));
        destroyDialog(dialog);
    }
    // Called with an empty queue too, since it also updates the shade, which may have been showing
    // for a pending dialog just removed.
    if (!_activeDialog) openNextDialog();
}

int DialogEngine::getDialogCount() const {
    return static_cast<int>(_dialogList.size()) + (_activeDialog ? 1 : 0);
}

bool DialogEngine::isEmpty() const {
    // A dialog just added makes this false while getDialogCount() is still 0.
    return getDialogCount() == 0 && _pendingDialogList.empty();
}

bool DialogEngine::dialoglistContainsDialogClass(std::span<const DialogClass> classes) const {
    return std::any_of(_dialogList.begin(), _dialogList.end(),
                       [&](const Dialog& dialog) { return isOneOf(*dialog, classes); });
}

std::vector<DialogEngine::Dialog> DialogEngine::allDialogs() const {
    // A copy with its own references, so that callers can run callbacks that change the lists
    // while they walk it.
    std::vector<Dialog> dialogs;
    if (_activeDialog) dialogs.push_back(_activeDialog);
    dialogs.insert(dialogs.end(), _dialogList.begin(), _dialogList.end());
    for (const PendingDialog& pending : _pendingDialogList) dialogs.push_back(pending.dialog);
    return dialogs;
}

}  // namespace zel::ui::dialog
