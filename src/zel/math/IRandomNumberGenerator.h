#pragma once

namespace zel::math {

// Where chance comes from, so that a test can say what is drawn.
class IRandomNumberGenerator {
public:
    virtual ~IRandomNumberGenerator() = default;
    virtual double next() = 0;  // from 0 up to 1
};

}  // namespace zel::math
