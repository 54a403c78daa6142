#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby::machineselector::navigation {

// The turning of the lobby's pages, as the rest of the lobby sees it.
class INavigator {
public:
    virtual ~INavigator() = default;

    virtual int getPage() const = 0;  // from 1; during a slide, the one that comes

    Signal<bool> scrollingSignal;  // whether a slide runs
};

}  // namespace client::ui::panels::lobby::machineselector::navigation
