#pragma once

namespace zel::math {

class IRandomNumberGenerator {
public:
    virtual ~IRandomNumberGenerator() = default;
    virtual double next() = 0;  // from 0 up to 1
};

}  // namespace zel::math
