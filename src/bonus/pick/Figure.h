#pragma once
#include "bonus/BonusResources.h"

namespace bonus::pick {

// Someone who lives on a stage. The animation has his acts one after the other, each from a label to the same with
// "End": "idle", "idleEnd", "cheer", "cheerEnd". He repeats one of them, and plays any other once when he is told to.
class Figure : public AtlasAnimation2d {
public:
    static constexpr const char* IDLE = "idle";
    static constexpr const char* CHEER = "cheer";
    static constexpr const char* SIGH = "sigh";
    static constexpr const char* START = "start";  // gives others the sign

    Figure(Record animation, std::string repeated)
        : AtlasAnimation2d(std::move(animation)), _repeated(std::move(repeated)) {}

    static std::shared_ptr<Figure> from(const BonusResources& resources, const std::string& id,
                                        std::string repeated = IDLE);

    void act(const std::string& name);  // one that he does not know changes nothing

protected:
    void setUp() override;

private:
    const std::string _repeated;
};

}  // namespace bonus::pick
