#pragma once
#include "main/theming/texts/ITextStyleApplicator.h"
#include "main/theming/texts/TextAutoStyler.h"

namespace client::theming::texts {

// Makes the stylers that keep texts styled while their sheets are being edited.
class TextAutoStylerFactory {
public:
    TextAutoStylerFactory(const TextAutoStyler::WatcherFactory& watcherFactory, const ITextStyleApplicator& applicator)
        : _watcherFactory(watcherFactory), _applicator(applicator) {}

    std::shared_ptr<TextAutoStyler> produce() const { return create<TextAutoStyler>(_watcherFactory, _applicator); }

private:
    const TextAutoStyler::WatcherFactory& _watcherFactory;
    const ITextStyleApplicator& _applicator;
};

}  // namespace client::theming::texts
