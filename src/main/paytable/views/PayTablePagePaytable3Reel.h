#pragma once
#include "main/paytable/views/PayTablePagePaytable.h"

namespace client::paytable::views {

// The pays of a machine that brings its table as one picture. Its style sheet places the numbers on that.
class PayTablePagePaytable3Reel : public PayTablePagePaytable {
public:
    using PayTablePagePaytable::PayTablePagePaytable;

    void activate(const Group& textureGroup) override;

private:
    std::int64_t payOf(const std::string& pair) const;  // "symbol:index"
};

}  // namespace client::paytable::views
