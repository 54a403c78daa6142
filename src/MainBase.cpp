#include "MainBase.h"

#include <utility>

#include "Log.h"
#include "ProjectConstants.h"
#include "base/Number.h"
#include "main/Core.h"
#include "main/RtAppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/app/settings/ProductSettings.h"
#include "main/config/AppConfig.h"
#include "main/config/CHContextBundle.h"
#include "main/ui/LongLoadIndicator.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/window/NativeStage.h"
#include "rigwork/EventDispatcher.h"
#include "zel/Host.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/layout/core/UIBox.h"
#include "zel/layout/core/UIObjectEvent.h"
#include "zel/locale/XMLLocalString.h"
#include "zel/test/CohortEngine.h"

using client::Core;
using client::app::events::AppEvent;
using zel::layout::core::UIBox;

namespace {

constexpr double WIDE = 16.0 / 9;
constexpr double SHARP_DPI = 200;
constexpr int SHARP_WIDTH = 1280;

}  // namespace

MainBase::MainBase(std::shared_ptr<platform::window::NativeStage> stage) : _stage(std::move(stage)) {
    Core::mainBase = this;
}

MainBase::~MainBase() {
    zel::Host::fill(static_cast<rigwork::EventDispatcher*>(nullptr));
}

void MainBase::init() {
    configureApp();
    _context.configure(*this);
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::PRE_INIT));
    _speedRegister = zel::debug::Debugger::instance().getRegister("main_speed");
    _speedRegister->set(1);
    _fpsRegister = zel::debug::Debugger::instance().getRegister("fps");
    Core::defineCdnAssetPath();
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::INIT));
    setupScreen();
    setScale();
    createGpuStage();
    _active = true;
    _awake = true;
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::POST_INIT));
}

void MainBase::configureApp() {
    Core::context = &_context;
    _context.install<client::config::CHContextBundle>();
    _context.configure<client::config::AppConfig>();
    _context.injector().mapValue(*this);
    Core::injector = &_context.injector();
    Core::eventBus = &_context.injector().getInstance<rigwork::EventDispatcher>();
    zel::Host::fill(Core::eventBus);
}

void MainBase::setupScreen() {
    Core::resourceFormat = "etc";
    Core::resourceSize = "large";
    Core::resourceDpi = Core::dpi > SHARP_DPI && Core::screenPixelWidth >= SHARP_WIDTH ? "xhdpi" : "hdpi";
    Log::debug(this, "Core.resourceSize = " + Core::resourceSize);
    Log::debug(this, "Core.resourceDpi = " + Core::resourceDpi);
}

// One scale holds for the whole run, whatever becomes of the stage's size.
void MainBase::setScale() {
    const double width = Core::screenPixelWidth;
    const double height = Core::screenPixelHeight;
    const double designed = width / height <= WIDE ? width / ProjectConstants::RAW_DESIGN_FILE_WIDTH
                                                   : height / ProjectConstants::RAW_DESIGN_FILE_HEIGHT;
    Core::dpiScale = designed * ProjectConstants::RAW_DESIGN_FILE_UPSCALE_FROM_ORIGINAL_SIZE;
    Log::debug(this, "Scale:" + base::number::toText(Core::dpiScale));
    Core::screenWidth = width / Core::dpiScale;
    Core::screenHeight = height / Core::dpiScale;
    Core::screenInchWidth = width / Core::dpi;
    Core::screenInchHeight = height / Core::dpi;
}

void MainBase::createGpuStage() {
    const auto textures = Core::injector->shareInstance<zel::gpustage::texture::TextureManager>();
    Core::textureManager = textures.get();
    textures->init(Core::dpiScale * Core::textureQuality);
    _gpuStage =
        base::create<zel::gpustage::GpuStage>(_stage, textures, Core::screenPixelWidth, Core::screenPixelHeight, true);
    _gpuStage->signalReady.add(this, &MainBase::stageReadyH);
    _gpuStage->signalContextRestored.add(this, &MainBase::contextRestoredH);
    _gpuStage->initialise();
    Core::gpuStage = _gpuStage.get();
}

void MainBase::stageReadyH() {
    _gpuStage->setScale(Core::dpiScale);
    _stage->signalResize.add(this, [] { Core::eventBus->dispatchEvent(AppEvent(AppEvent::STAGE_RESIZED)); });
    startFrames();
    _cohortEngine = std::make_unique<zel::test::CohortEngine>();
    _cohortEngine->addCohort("DefaultBetAlgorithm", 2);
    Core::cohortEngine = _cohortEngine.get();
    _longLoad = std::make_unique<client::ui::LongLoadIndicator>(*_gpuStage, *Core::textureManager);
    startApp();
}

void MainBase::startApp() {
    _rootBox = base::create<UIBox>(base::sharedFrom(&_gpuStage->getRootContainer()));
    _rootBox->setAlign(UIBox::LEFT, UIBox::TOP);
    // So the views in it get their mediators.
    _rootBox->signalLayout.add(
        this, [](const zel::layout::core::UIObjectEvent& event) { Core::eventBus->dispatchEvent(event); });
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::STAGE_RESIZED));
    Core::app = static_cast<client::RtAppMain*>(&Core::injector->getInstance<client::AppMain>());
    Core::app->init();
    _rootBox->addChild(Core::app->getUI());
}
