#pragma once

namespace zel::math {

// Numbers by chance, and within bounds.
class NumberUtils {
public:
    static int randRange(int minNum, int maxNum);  // both ends included
    static double randDecimalRange(double minNum, double maxNum);

    // Beware the order; where the bounds cross, `min` wins.
    static double clamp(int min, int max, double val);
};

}  // namespace zel::math
