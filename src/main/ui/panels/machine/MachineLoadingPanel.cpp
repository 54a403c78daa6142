/*
 * Builds the loading screen in setUp() and animates it from tick(). The text has two modes,
 * between which the caller may switch at any time: setProgress() shows a percentage and stops the
 * dots, while startLoadTextAnimation() starts the dots and sets _percent to -1. moveBar() reads
 * that value to decide whether the bar follows the number or creeps by itself. The fill level is
 * shared by both modes, so a switch doesn't make the bar jump back.
 */
#include "main/ui/panels/machine/MachineLoadingPanel.h"

#include "main/Gui.h"
#include "main/jackpots/models/JackpotsModel.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "theme/factories/IThemeSoundFactory.h"

namespace client::ui::panels::machine {

namespace {

constexpr double ALPHA_DARK = 0.85;
constexpr double DARKEN_SECONDS = 0.5;
constexpr double RAYS_SPEED = 0.2;  // radians a second
constexpr double HOME_MARGIN = 6;   // where the machine's own HUD will have it
constexpr double BAR_DROP = 74;
constexpr double BAR_WIDTH = 196;
constexpr double BAR_HEIGHT = 20;
constexpr double CREEP_SPEED = 0.25;  // of the way that is left, a second
constexpr double TEXT_DROP = 103;
constexpr double DOT_SECONDS = 1;
constexpr int MOST_DOTS = 4;

std::shared_ptr<Quad2d> createQuad(const std::string& name) {
    return GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId("panels.machine." + name));
}

std::shared_ptr<SoundItem> createLoadingLoop() {
    auto& sounds = Core::injector->getInstance<::theme::factories::IThemeSoundFactory>();
    return Core::musicEngine->createItem(sounds.getMachineLoadingSound(), 1, 0);
}

}  // namespace

MachineLoadingPanel::MachineLoadingPanel(const std::shared_ptr<TextureGroup>& textureGroup, std::string machineIdName)
    : BasePanel(create<UIBox>(nullptr, "MachineLoading")),
      _textureGroup(textureGroup),
      _machineIdName(std::move(machineIdName)),
      _loop(createLoadingLoop()),
      _shade(create<UIQuad>(GpuHelper::colorQuad(*textureGroup, 0x16021A))),
      _rays(createQuad("LoadingRays")),
      _text(hud::dynamicText(textureGroup, "TextIDs_MACHINE_LOADING_TEXT")),
      _barSpark(createQuad("LoadingBarSpark")),
      _hud(textureGroup),
      _shadeFade(GameTween::fromTo(0, ALPHA_DARK, DARKEN_SECONDS)) {}

void MachineLoadingPanel::setUp() {
    // Starts out clear; tick() then raises it to ALPHA_DARK along with the rays.
    _shade->alpha(0);
    _shade->getQuad().setTouch(true);
    _hud.getUI()->attachLeft(HOME_MARGIN);
    _hud.getUI()->attachTop(HOME_MARGIN);
    const auto light = create<UIBox>();
    light->getContainer()->addChild(_rays);
    _textWrap->attachCenterV(TEXT_DROP);
    with(getUI(),
         {_shade, light, hud::theme().picture("panels.machine.LoadingFrame"), with(_textWrap, {_text}), _hud.getUI()});
    // A machine without a tile texture simply goes without the picture.
    if (const auto tile = Gui::guiTextureGroup->getTextureId("machine." + _machineIdName + ".LobbyTile", false)) {
        getUI()->addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(tile)));
    }
    addBar();
    const auto jackpot = Core::injector->getInstance<JackpotsModel>().getJackpotForMachine(_machineIdName);
    if (jackpot) {
        _jackpotCounter = hud::theme().styled(create<JackpotCounter>(hud::theme(), _textureGroup, jackpot->coinValue),
                                              UIObjectIDs::MachineLoadingPanel_RT_JACKPOT_COUNTER_UIBOX);
        getUI()->addChild(_jackpotCounter);
    }
    resizeH();
}

void MachineLoadingPanel::addBar() {
    const auto bar = create<UIBox>();
    bar->attachCenterV(BAR_DROP);
    _barFill->addChild(createQuad("LoadingBarFill"));
    Container2d& parts = *bar->getContainer();
    parts.addChild(createQuad("LoadingBar"));
    parts.addChild(_barFill);
    parts.addChild(_barSpark);
    getUI()->addChild(bar);
    // With no time passed this only puts the fill and the spark in their places for an empty bar.
    moveBar(0);
}

// As full as the text beside it says. Where that can't tell, it creeps on. It never goes back.
void MachineLoadingPanel::moveBar(double dt) {
    _seconds += dt;
    // At 0.4 and a step of 0.1 s the bar moves on by 0.6 * 0.025, to 0.415. It slows down as it
    // nears the end, and the cap keeps a very long frame from carrying it past 1.
    const double crept = _barProgress + (1 - _barProgress) * std::min(1.0, CREEP_SPEED * dt);
    // If it has crept to 0.6 and the count then says 30 percent, it waits at 0.6 until the count
    // has caught up.
    _barProgress = _percent < 0 ? crept : std::max(_barProgress, _percent / 100.0);
    // The origin is the middle of the bar: half full, the visible part begins at -98 and is 98
    // wide.
    _barFill->setScissorRectangle(Rectangle{-BAR_WIDTH / 2, -BAR_HEIGHT / 2, BAR_WIDTH * _barProgress, BAR_HEIGHT});
    // The spark's path is shorter than the bar by the bar's height, from -88 when empty to 88 when
    // full, so its centre stays clear of the ends.
    _barSpark->setX((_barProgress - 0.5) * (BAR_WIDTH - BAR_HEIGHT));
    _barSpark->setAngle(_seconds);
}

void MachineLoadingPanel::resizeH() {
    _shade->setFixedSize(Core::screenWidth, Core::screenHeight);
    getUI()->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void MachineLoadingPanel::setProgress(double progress) {
    // Rounds to the nearest whole percent: 0.456 gives 46.
    const int percent = base::number::toInt32(std::floor(progress * 100 + 0.5));
    // Called every frame during a download, so an unchanged number leaves the text alone. After
    // the dots _percent is -1, and the next count therefore gets through and ends them.
    if (percent == std::exchange(_percent, percent)) return;
    _dotsTimer.reset();
    _text->setText(Core::localString->loadNumber("LOADING {number}%", percent));
    _text->attachCenterH();
}

void MachineLoadingPanel::startLoadTextAnimation() {
    // Also called every frame; without this test the timer would start over each time and the dots
    // would never change.
    if (_dotsTimer) return;
    _dotsTimer.emplace(DOT_SECONDS);
    _percent = -1;
    // The word stays where it is while the dots change.
    _text->setText(local("LOADING") + "...");
    // The wrap is centred and takes the width of the word with three dots. The text hangs at its
    // left edge, so a different number of dots grows or shrinks only to the right.
    _textWrap->setFixedWidth(_text->getWidth());
    _text->attachLeft();
}

void MachineLoadingPanel::nextDot() {
    _dotsTimer.emplace(DOT_SECONDS);
    // Runs 1, 2, 3, 4 and then 1 again, since 4 % 4 + 1 is 1.
    _dotCount = _dotCount % MOST_DOTS + 1;
    _text->setText(local("LOADING") + std::string(_dotCount, '.'));
}

void MachineLoadingPanel::tick(double dt) {
    _shadeFade.tick(dt);
    _shade->alpha(_shadeFade.getValue());
    _rays->alpha(_shadeFade.getValue());
    _rays->setAngle(_rays->getAngle() + RAYS_SPEED * dt);
    moveBar(dt);
    if (_jackpotCounter) _jackpotCounter->tick(dt);
    if (!_dotsTimer) return;
    _dotsTimer->tick(dt);
    if (_dotsTimer->isComplete()) nextDot();
}

void MachineLoadingPanel::destroy() {
    _loop->stop();
    _hud.destroy();
    getUI()->remove();
}

}  // namespace client::ui::panels::machine
