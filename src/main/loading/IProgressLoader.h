#pragma once
#include "Vocabulary.h"

namespace client::loading {

// Something that loads and tells how far it is.
class IProgressLoader {
public:
    virtual ~IProgressLoader() = default;
    virtual double loadProgress() const = 0;  // 0 to 1

    Signal<> signalComplete;
};

}  // namespace client::loading
