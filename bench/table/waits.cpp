// What a player waits for, by the clock on the wall: the lobby, and then each machine. The game runs as under ./play,
// against a server in another process. On a device that is empty, this is the very first start, and every machine is
// downloaded.
#include <deque>

#include "Machines.h"
#include "MainAndroid.h"
#include "Table.h"
#include "machine/MachineBase.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/app/settings/ProductSettings.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "platform/Loop.h"
#include "platform/files/Folders.h"
#include "platform/sound/Mixer.h"
#include "platform/window/NativeStage.h"
#include "zel/gpustage/GpuStage.h"

namespace {

using namespace table;
using platform::files::Folders;
using platform::window::NativeStage;

// Each tap on a machine comes only after this long back in the lobby. The pause is not part of the
// load, since takeStep() starts the clock anew after the tap.
constexpr double PAUSE_SECONDS = 1;  // in the lobby, before he taps
constexpr double PATIENCE_SECONDS = 60;

// Uses the wall clock because the start of the process arrives from outside, in seconds since
// 1970, and is subtracted from this.
double now() {
    return timeOf(CLOCK_REALTIME) / 1000;
}

// The order of the tests matters: the dialog is asked for only once the app exists and is
// preloaded. Listening input alone is not enough, the loading dialog must have closed too.
bool showsLobby() {
    if (!Core::app || !Core::app->isPreloaded() || !Core::gpuStage->input().isListening()) return false;
    return std::dynamic_pointer_cast<DisplayDialog>(Core::app->getLoadingDialog())->isClosed();
}

bool showsMachine() {
    return MachineBase::open() && Core::gpuStage->input().isListening();
}

// Takes his steps one after the other, each after a picture has been drawn.
class Player : public base::Object {
public:
    Player(NativeStage& stage, double processStart, bool isNew) : _stage(stage), _isNew(isNew), _since(processStart) {}

    void setUp() {
        // The core has no gpuStage during the first frames, so the signal is joined from within
        // the frame callback as soon as there is one.
        _frames = platform::Loop::onFrame([this] {
            if (Core::gpuStage) Core::gpuStage->signalNextPostRender.add(this, &Player::pictureH);
        });
        _steps.push_back({showsLobby, [this] { lobbyH(); }});
    }

private:
    struct Step {
        std::function<bool()> isDue;
        std::function<void()> take;
    };

    double waited() const { return now() - _since; }

    void pictureH() {
        // Counted from the last step, not from the start of the run, so each step has its own 60
        // seconds.
        if (waited() > PATIENCE_SECONDS) {
            std::fputs("The player waits in vain.\n", stderr);
            _stage.exit();
        }
        if (!_steps.empty() && _steps.front().isDue()) _afterPicture.once(0ms, [this] { takeStep(); });
    }

    // The step must run before it is popped, as the deque owns the function being called. lobbyH()
    // may append meanwhile, since push_back leaves references to a deque's elements valid. The
    // clock restarts last, so that a step still reads the wait that led to it.
    void takeStep() {
        _steps.front().take();
        _steps.pop_front();
        _since = now();
    }

    void lobbyH() {
        row(_isNew ? "start to the lobby, the very first" : "start to the lobby", waited(), _isNew ? 2.5 : 1.2,
            SECONDS);
        // Two steps for each machine, the tap and the arrival. With 3 machines the queue gets 6
        // steps and then the report.
        for (const auto& machine : machines()) {
            _steps.push_back({[this] { return waited() > PAUSE_SECONDS; },
                              [machine] { Core::app->gotoMachineFromLobby(machine, false); }});
            _steps.push_back({showsMachine, [this] { machineH(); }});
        }
        _steps.push_back({[] { return true; }, [this] { report(); }});
    }

    // Takes the time before going back, so the way to the lobby is not counted as load.
    void machineH() {
        _loads.push_back(waited());
        Core::app->gotoLobby();
    }

    void report() {
        row(_isNew ? "tile to the slowest machine, with its download" : "tile to the slowest machine, cached",
            _loads.most(), _isNew ? 2 : 0.5, SECONDS);
        _stage.exit();
    }

    NativeStage& _stage;
    const bool _isNew;
    // When the last step ended. It begins as the start of the process, so the first row includes
    // the launch.
    double _since;
    std::deque<Step> _steps;
    std::shared_ptr<void> _frames;
    platform::Timer _afterPicture;
    Samples _loads;
};

}  // namespace

int main(int count, char** arguments) {
    if (count != 5) {
        std::fprintf(stderr, "%s SERVER CONTENT DEVICE START_IN_SECONDS_SINCE_1970\n", arguments[0]);
        return 2;
    }
    // Asked before the game is given the folder, which it may then create.
    const bool isNew = !platform::files::exists(arguments[3]);
    client::app::settings::ProductSettings::serverPath = arguments[1];
    Folders::setApplication(arguments[2]);
    Folders::setStorage(arguments[3]);

    const auto stage = create<NativeStage>(NativeStage::Options{.title = "Velvet Queens"});
    const auto program = create<MainAndroid>(stage);
    // Holds the stage by reference, and as the later local it is destroyed first.
    const auto player = create<Player>(*stage, base::number::fromText(arguments[4]), isNew);
    platform::sound::Mixer::openDevice();
    stage->run();
    platform::sound::Mixer::closeDevice();
}
