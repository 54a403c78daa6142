#pragma once
#include "zel/styling/AutoStyler.h"

namespace zel::styling {

// Gives every screen an auto styler of its own: one that has styled can't begin again.
class AutoStylerFactory {
public:
    AutoStylerFactory(changewatch::FileChangeWatcherFactory& watcherFactory, Styler& styler)
        : _watcherFactory(watcherFactory), _styler(styler) {}

    std::shared_ptr<AutoStyler> produce() const { return base::create<AutoStyler>(_watcherFactory, _styler); }

private:
    changewatch::FileChangeWatcherFactory& _watcherFactory;
    Styler& _styler;
};

}  // namespace zel::styling
