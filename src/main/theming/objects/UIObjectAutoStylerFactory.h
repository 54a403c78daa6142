#pragma once
#include "Vocabulary.h"
#include "main/theming/IStyleApplicator.h"
#include "main/theming/StyleIds.h"
#include "main/theming/objects/UIObjectIDs.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"

namespace client::theming::objects {

class UIObjectAutoStyler;
using IUIObjectStyleApplicator = IStyleApplicator<UIObject>;

// Through this screens style their boxes, quads and fills. A row applies once, at the call: what the code sets
// afterwards wins.
class UIObjectAutoStylerFactory {
public:
    UIObjectAutoStylerFactory(const zel::changewatch::FileChangeWatcherFactory& watcherFactory,
                              const IUIObjectStyleApplicator& applicator)
        : _watcherFactory(watcherFactory), _applicator(applicator) {}

    void produceAndStyle(UIObject& target, std::string_view id) const { _applicator.applyStyle(target, id); }
    // The bare id first, then the id in each context.
    void produceAndStyleByContext(UIObject& target, std::string_view id, const StyleContexts& contexts) const;

    std::shared_ptr<UIObjectAutoStyler> produce() const;

private:
    const zel::changewatch::FileChangeWatcherFactory& _watcherFactory;
    const IUIObjectStyleApplicator& _applicator;
};

}  // namespace client::theming::objects

using client::theming::objects::UIObjectAutoStylerFactory;
