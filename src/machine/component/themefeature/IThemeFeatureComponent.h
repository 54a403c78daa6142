#pragma once
#include "machine/IMachineComponent.h"

namespace machine {
struct Turn;
enum class Stage;
}  // namespace machine

namespace machine::component::themefeature {

// What a theme adds to the stages of a turn. It resumes the machine's results when a stage of its own has ended.
class IThemeFeatureComponent : public IMachineComponentTickable {
public:
    virtual void plan(Turn& turn) = 0;  // the reels stand, and the common stages are planned
    virtual bool run(Stage stage) = 0;  // no: the stage is none of its own
    virtual bool hasAward() const = 0;  // which outshines a large win and the symbols of a bonus
};

}  // namespace machine::component::themefeature
