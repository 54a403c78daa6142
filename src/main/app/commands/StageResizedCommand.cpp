/*
 * Lays the program out again from the stage's current size. The pixel size is stored first, then
 * setScale() runs, and only then are the GPU stage, root box, application and debug view given
 * their sizes from Core.
 */
#include "main/app/commands/StageResizedCommand.h"

#include "MainBase.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "zel/Host.h"
#include "zel/debug/view/DebugView.h"
#include "zel/gpustage/GpuStage.h"

namespace client::app::commands {

void StageResizedCommand::execute() {
    Log::debug(this, "stage", "width", Core::stageWidth(), "height", Core::stageHeight());
    // Without a root box there is nothing to lay out, and Core keeps its earlier sizes.
    if (!_mainBase.rootBox()) return;
    const int width = base::number::toInt32(Core::stageWidth());
    const int height = base::number::toInt32(Core::stageHeight());
    // The longer side becomes the width: a stage of 1080 by 1920 gives 1920 by 1080.
    Core::screenPixelWidth = std::max(width, height);
    Core::screenPixelHeight = std::min(width, height);
    _mainBase.setScale();
    const zel::SafeArea& safeArea = zel::Host::safeArea;
    GpuStage& gpuStage = _mainBase.gpuStage();
    gpuStage.setScale(Core::dpiScale);
    gpuStage.resize(Core::screenPixelWidth, Core::screenPixelHeight, Core::dpiScale);
    gpuStage.setOffset(base::number::toInt32(safeArea.left), base::number::toInt32(safeArea.top));
    _mainBase.rootBox()->setFixedSize(Core::screenWidth, Core::screenHeight);
    // Pixels become scaled units here: an inset of 90 at a scale of 1.5 gives 60.
    _mainBase.rootBox()->x(safeArea.left / Core::dpiScale);
    if (Core::app) Core::app->resize();
    if (Core::debugView) Core::debugView->setDimensions(Core::screenPixelWidth, Core::screenPixelHeight);
    _mainBase.frameH();
    _mainBase.restoreOrientation();
    Log::debug(this, "screen", "width", Core::screenWidth, "height", Core::screenHeight);
}

}  // namespace client::app::commands
