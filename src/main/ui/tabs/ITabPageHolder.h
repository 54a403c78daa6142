#pragma once
#include "Vocabulary.h"

namespace client::ui::tabs {

class ITabPageView;

// A dialog that shows one of its pages under a row of tabs.
class ITabPageHolder {
public:
    using Pages = std::vector<std::shared_ptr<ITabPageView>>;

    virtual ~ITabPageHolder() = default;

    Signal<std::string> pageChangeSignal;  // the player has chosen the page of this id

    virtual void activatePage(const std::string& id) = 0;  // tells nobody
    virtual void pages(Pages pages) = 0;                   // in the order of their tabs, before the holder is built
    virtual void close() = 0;
};

}  // namespace client::ui::tabs
