#pragma once
#include <cstdint>

namespace zel::math {

// The same numbers for the same seed, on every device. A copy goes on where the original stands.
class PseudoRandom {
public:
    explicit PseudoRandom(std::uint32_t startXT = 0, std::uint32_t startWT = 0, std::uint32_t startYT = 0,
                          std::uint32_t startZT = 0) {
        setSeed(startXT, startWT, startYT, startZT);
    }

    void setSeed(std::uint32_t startXT = 0, std::uint32_t startWT = 0, std::uint32_t startYT = 0,
                 std::uint32_t startZT = 0);
    void resetSeed() { _seed = _start; }  // back to the first number
    void randomise();                     // anywhere; resetSeed() still leads back

    std::uint32_t nextInt();
    double nextDouble();                                 // from 0 up to 1
    std::uint32_t nextIntRange(double min, double max);  // both ends included
    double nextDoubleRange(double min, double max);
    double nextDoubleOffset(double range, double offset = 0.5);  // `range` wide, around 0

    // One number of a range without any generator.
    static std::uint32_t quickIntRange(double min, double max, std::uint32_t quickX = 0, std::uint32_t quickW = 0);

private:
    struct State {
        std::uint32_t x, y, z, w;
    };

    State _start;
    State _seed;
};

}  // namespace zel::math
