// What a frame of the idle splash costs: a step of the game, and the batches and drawing calls of its picture. A
// software GPU carries some of the calls out at once.
#include <benchmark/benchmark.h>

#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "rigwork/Injector.h"
#include "support/Program.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/RenderProcess.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/tick/TickProvider.h"

namespace {

using client::Core;

// Run with VQ_CONTENT as the folder of the built content.
void splash(benchmark::State& state) {
    support::Program program;
    program.start();
    program.runUntil([] { return !Core::uid.empty(); });
    program.run(1);

    auto& ticks = Core::injector->getInstance<zel::tick::TickProvider>();
    zel::gpustage::RenderProcess& process = *Core::gpuStage->getRenderProcess();
    for (auto frame : state) {
        Core::app->tick(MainBase::FIXED_DT);
        Core::dialogEngine->tick(MainBase::FIXED_DT);
        ticks.tick(MainBase::FIXED_DT);
        process.startRender();
        Core::gpuStage->getRootContainer().render(process);
        process.finishRender();
    }
}

BENCHMARK(splash)->Unit(benchmark::kMicrosecond);

}  // namespace
