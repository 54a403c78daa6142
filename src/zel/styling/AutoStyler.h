#pragma once
#include <memory>

#include "base/Object.h"
#include "zel/styling/IAutoStylingInfoProvider.h"

namespace zel::changewatch {
class FileChangeWatcherFactory;
class IFileChangeWatcher;
}  // namespace zel::changewatch
namespace zel::layout::core {
class UIObject;
}

namespace zel::styling {

class Styler;

// Styles one screen: with the styles that came with it, then with their source file where that exists, and, live, again
// each time the file is saved. The screen is only pointed at: it may go while a watcher still runs.
class AutoStyler : public base::Object {
public:
    AutoStyler(changewatch::FileChangeWatcherFactory& watcherFactory, Styler& styler);
    ~AutoStyler() override;

    void beginStyling(layout::core::UIObject& target, std::shared_ptr<const IAutoStylingInfoProvider> provider,
                      bool live = false);
    void applyStylesFromSource();
    void stopStyling();
    void autoApplyTextStyleIDs(layout::core::UIObject& root) const;

protected:
    virtual void applyStyles(layout::core::UIObject& target, const std::string& styles);

private:
    changewatch::FileChangeWatcherFactory& _watcherFactory;
    Styler& _styler;
    std::weak_ptr<layout::core::UIObject> _target;
    std::shared_ptr<const IAutoStylingInfoProvider> _provider;
    std::shared_ptr<changewatch::IFileChangeWatcher> _watcher;
    bool _isStyling = false;
};

}  // namespace zel::styling
