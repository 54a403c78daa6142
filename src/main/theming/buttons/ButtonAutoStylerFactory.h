/*
 * Hands the same watcher factory and the same two applicators to each styler it makes, so that a
 * caller needs to know none of them.
 */
#pragma once
#include "main/theming/buttons/ThemeButtonAutoStyler.h"

namespace client::theming::buttons {

// Makes the stylers that keep buttons styled while their sheets are being edited.
class ButtonAutoStylerFactory {
public:
    ButtonAutoStylerFactory(const ThemeButtonAutoStyler::WatcherFactory& watcherFactory,
                            const IThemeButtonStyleApplicator& applicator,
                            const IButtonContextStyleApplicator& contextApplicator)
        : _watcherFactory(watcherFactory), _applicator(applicator), _contextApplicator(contextApplicator) {}

    std::shared_ptr<ThemeButtonAutoStyler> produce() const {
        return create<ThemeButtonAutoStyler>(_watcherFactory, _applicator, _contextApplicator);
    }

private:
    // Held by reference and passed on by produce(); all three have to outlive the factory.
    const ThemeButtonAutoStyler::WatcherFactory& _watcherFactory;
    const IThemeButtonStyleApplicator& _applicator;
    const IButtonContextStyleApplicator& _contextApplicator;
};

}  // namespace client::theming::buttons
