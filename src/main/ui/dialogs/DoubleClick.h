#pragma once
#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::dialogs {

// For a question whose answer costs something: who has double-clicked what opened it has not answered it yet.
inline void ignoreSecondClick() {
    constexpr double LONGEST_DOUBLE_CLICK = 0.5;  // seconds
    Core::gpuStage->ignoreInputFor(LONGEST_DOUBLE_CLICK);
}

}  // namespace client::ui::dialogs
