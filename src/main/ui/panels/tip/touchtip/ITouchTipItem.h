#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::tip::touchtip {

// A tip that ends by itself.
class ITouchTipItem {
public:
    virtual ~ITouchTipItem() = default;

    virtual bool tick(double dt) = 0;  // true once it has ended
    virtual std::shared_ptr<UIBox> getUI() const = 0;
};

}  // namespace client::ui::panels::tip::touchtip
