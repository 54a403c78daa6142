/*
 * Ties one target and its style ids to a watcher on each of two sheet files. Watching records the
 * target, and from then on a change in either file reads both again and applies them for each id.
 * It ends when the display is removed or, at the next change, when the target is found to be gone;
 * after that, watching may begin anew.
 */
#pragma once
#include "main/theming/IStyleApplicator.h"
#include "main/theming/StyleIds.h"
#include "platform/files/Files.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"

namespace client::theming {

// A developer's aid: styles one thing again from the files of its sheets, as the content builder last wrote them.
template <class Target>
class AbstractAutoStyler : public Object {
public:
    using WatcherFactory = zel::changewatch::FileChangeWatcherFactory;

    AbstractAutoStyler(const WatcherFactory& watcherFactory, const IStyleApplicator<Target>& applicator)
        : _applicator(applicator), _watcherFactory(watcherFactory) {}

    void applyStylesFromSource() {
        const std::shared_ptr<Target> target = _target.lock();
        if (!target) return stopStyling();
        try {
            // For ids A and B the order is A global, A theme, B global, B theme, so a later id
            // wins even from the global sheet. An error ends the pass, and what was applied before
            // it stays.
            for (const std::string& id : _ids) {
                for (const auto& file : sheets()) {
                    const std::string text = platform::files::read(file).value_or("");
                    _applicator.applyDebugStyleFromFile(*target, id, text, file.filename());
                }
            }
        } catch (const base::Error& error) {
            Log::debug(this, std::string("Styling failed: ") + error.what());
        }
    }

    void stopStyling() {
        // The list is emptied before the watchers stop, so a second call finds nothing to do.
        for (const auto& watcher : std::exchange(_watchers, {})) watcher->stop();
    }

protected:
    void record(const std::shared_ptr<Target>& target, StyleIds ids) {
        _target = target;
        _ids = std::move(ids);
    }

    // Restyles whenever a sheet changes, until `display` leaves the stage. `family` is for the log.
    void watch(const std::shared_ptr<Target>& target, StyleIds ids, Display2d& display, const std::string& family) {
        // Checked before recording, so that a refused call leaves the running target and ids as
        // they were.
        if (!_watchers.empty()) throw base::Error("Cannot begin styling, styling already taking place!");
        record(target, std::move(ids));
        // One missing sheet is enough to watch neither; the log then names both paths.
        const bool hasSheets = std::ranges::all_of(sheets(), platform::files::exists);
        for (const auto& file : sheets()) {
            if (!hasSheets) {
                Log::debug(this, family + " Auto styling failed, not valid stylesSrcPath: " + file.string());
                continue;
            }
            const auto& watcher = _watchers.emplace_back(_watcherFactory.produce(file));
            watcher->fileChanged.add(this, &AbstractAutoStyler::applyStylesFromSource);
            watcher->start();
        }
        display.signalRemoved.addOnce(this, &AbstractAutoStyler::stopStyling);
    }

    const IStyleApplicator<Target>& _applicator;

private:
    std::array<platform::files::Path, 2> sheets() const {
        return {_applicator.getGlobalStylesPath(), _applicator.getThemeStylesPath()};
    }

    const WatcherFactory& _watcherFactory;
    std::vector<std::shared_ptr<zel::changewatch::IFileChangeWatcher>> _watchers;
    // Weak, so that styling does not keep the target alive.
    std::weak_ptr<Target> _target;
    StyleIds _ids;
};

}  // namespace client::theming
