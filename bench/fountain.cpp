// What a fountain costs in a frame, by the number of its coins: their physics, and the batches and drawing calls of
// their picture. A frame has 16,667 microseconds.
#include <benchmark/benchmark.h>

#include "machine/fountain/MachineFountainOverlay.h"
#include "support/Program.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/RenderProcess.h"

namespace {

using machine::fountain::FountainWorld;

// Run with VQ_CONTENT as the folder of the built content.
void fountain(benchmark::State& state) {
    support::Program program;
    program.launch();
    auto& overlay = *Gui::fountainOverlay;
    zel::gpustage::RenderProcess& process = *Core::gpuStage->getRenderProcess();
    for (auto frame : state) {
        while (overlay.getItemCount() < state.range()) {
            overlay.emitCustomCoinItem(0, FountainWorld::screenCentre(), FountainWorld::randomVelocity(), 1.5);
        }
        overlay.tick(MainBase::FIXED_DT);
        process.startRender();
        overlay.getDisplay()->render(process);
        process.finishRender();
    }
}

BENCHMARK(fountain)->Arg(0)->Arg(20)->Arg(100)->Unit(benchmark::kMicrosecond);

}  // namespace
