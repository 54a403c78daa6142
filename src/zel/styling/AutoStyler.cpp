/*
 * Styles a UI object from a provider's initial styles, then from a source file, and again at each
 * change of that file if asked to. beginStyling() sets this up, and the watcher's signal leads
 * back to applyStylesFromSource(). The target is held weakly, so styling does not keep it alive;
 * once it is gone, the next change ends the watching.
 */
#include "zel/styling/AutoStyler.h"

#include "Log.h"
#include "base/Error.h"
#include "platform/files/Files.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"
#include "zel/layout/core/UIObject.h"
#include "zel/styling/Styler.h"

namespace zel::styling {

AutoStyler::AutoStyler(changewatch::FileChangeWatcherFactory& watcherFactory, Styler& styler)
    : _watcherFactory(watcherFactory), _styler(styler) {}

AutoStyler::~AutoStyler() = default;

void AutoStyler::beginStyling(layout::core::UIObject& target, std::shared_ptr<const IAutoStylingInfoProvider> provider,
                              bool live) {
    // One target at a time: a second call would replace the target and provider that the running
    // watcher relies on.
    if (_isStyling) throw base::Error("Cannot begin styling, styling already taking place!");
    _isStyling = true;
    _target = base::weakFrom(&target);
    _provider = std::move(provider);
    // Applied before the source is looked for, so the target has these looks even when there is no
    // file.
    applyStyles(target, _provider->getInitialStyles().value_or(""));

    const std::optional<std::string> source = _provider->getStylesSourcePath();
    if (!source || !platform::files::exists(*source)) {
        Log::debug(this, "Auto styling failed, not valid stylesSrcPath: " + source.value_or("null"));
        return;
    }
    applyStylesFromSource();
    if (!live) return;
    _watcher = _watcherFactory.produce(*source);
    // Connected before start(), so that no change is missed.
    _watcher->fileChanged.add(this, &AutoStyler::applyStylesFromSource);
    _watcher->start();
}

void AutoStyler::applyStylesFromSource() {
    const auto target = _target.lock();
    if (!target) return stopStyling();
    try {
        // The path is asked for anew at each change. A file that can't be read counts as empty
        // styles.
        applyStyles(*target, platform::files::read(_provider->getStylesSourcePath().value_or("")).value_or(""));
    } catch (const base::Error& error) {
        // Whoever edits the file sees it in the log; the screen keeps its looks.
        Log::debug(this, std::string("Styling failed: ") + error.what());
    }
}

void AutoStyler::stopStyling() {
    if (!_watcher) return;
    _watcher->stop();
    _watcher.reset();
    _isStyling = false;
}

void AutoStyler::autoApplyTextStyleIDs(layout::core::UIObject& root) const {
    _styler.autoApplyTextStyleIDs(root);
}

void AutoStyler::applyStyles(layout::core::UIObject& target, const std::string& styles) {
    // What the first pass makes larger may give the second another place to attach to.
    _styler.style(target, styles);
    _styler.style(target, styles);
}

}  // namespace zel::styling
