#pragma once
#include "Vocabulary.h"
#include "main/app/FailureDialogs.h"
#include "main/app/Reports.h"
#include "main/app/Session.h"
#include "main/app/SocialProfile.h"
#include "platform/Loop.h"
#include "platform/window/Orientation.h"
#include "rigwork/Context.h"

namespace client::ui {
class LongLoadIndicator;
}
namespace platform::drawing {
class DisplayObject;
}

// The program's first object, and the root of all that it shows. Making it runs the start up to the first picture;
// what follows waits for the GPU. Each class of its chain adds a layer: this one what every build does, RtMainBase what
// depends on the runtime, AndroidMainBase on the platform, MainAndroid on the product.
class MainBase : public Object, public rigwork::IContextView {
public:
    static constexpr double FIXED_DT = 1 / 60.0;    // seconds of one step of the game
    static constexpr auto AWAKE_AFTER_TOUCH = 60s;  // the screen stays on for a player who only looks

    explicit MainBase(std::shared_ptr<platform::window::NativeStage> stage);
    ~MainBase() override;

    platform::window::NativeStage& stage() override { return *_stage; }
    GpuStage& gpuStage() { return *_gpuStage; }
    // What every screen stands in; none before the GPU is ready.
    const std::shared_ptr<UIBox>& rootBox() const { return _rootBox; }

    // One frame: the steps of the game for which it is time, and the picture. A new size is drawn at once that way.
    void frameH();

    void setScale();  // for the screen's present size in pixels: the units in which all is laid out

    virtual void checkRotationH() {}  // turns the stage as the device is held
    void restoreOrientation();        // of the start, where the stage has become taller than wide

    // Covers the screen until two pictures in a row were shown: for work that holds up the game.
    void showSpinner();

protected:
    virtual void init();
    virtual void configureApp();  // each class adds its configurations to those below it
    virtual void setupScreen();

    const std::shared_ptr<platform::window::NativeStage> _stage;
    Context _context;
    std::shared_ptr<GpuStage> _gpuStage;
    bool _active = false;  // in the foreground
    bool _awake = false;
    bool _skipFirstFrame = false;

private:
    void openFiles();
    void openLogs();
    void applyConfiguration();
    void createServices();
    void loadTexts();
    void reportStart() const;
    void createGpuStage();
    void stageReadyH();
    void startApp();
    void touchH(const SwipeEvent& event);

    void startFrames();
    void step();
    void countFrame(double seconds);
    void contextRestoredH();
    void contextKilledH(int errorId);
    void turnRenderSpinner(double seconds);

    client::app::Session _session;
    client::app::FailureDialogs _failureDialogs;
    client::app::SocialProfile _socialProfile;
    client::app::Reports _reports;
    std::shared_ptr<zel::debug::FileDebugStorage> _storageDebugger;
    std::shared_ptr<zel::debug::RemoteDebugger> _remoteDebugger;
    std::shared_ptr<zel::net::HttpManager> _http;
    std::shared_ptr<NetworkManager> _networkManager;
    std::unique_ptr<XMLLocalString> _localString;
    std::unique_ptr<zel::test::CohortEngine> _cohortEngine;
    std::shared_ptr<UIBox> _rootBox;
    std::optional<platform::window::Orientation> _startOrientation;

    std::shared_ptr<void> _frames;  // the loop's frames reach this object while it is held
    TickProvider* _tickProvider = nullptr;
    DebugRegister* _speedRegister = nullptr;
    DebugRegister* _fpsRegister = nullptr;
    Milliseconds _lastFrameTime = 0ms;
    double _pendingDt = 0;  // seconds of the game that no step has used yet
    bool _isInFrame = false;
    bool _lastFrameRendered = false;
    int _fpsWindowCount = 0;
    double _fpsWindowSum = 0;

    std::unique_ptr<client::ui::LongLoadIndicator> _longLoad;
    platform::Timer _contextReport;
    std::shared_ptr<platform::drawing::DisplayObject> _renderSpinner;  // above the GPU's surface, while it is restored
};
