/*
 * Launches fireworks at random around a position while a sound loops and a shade fades in.
 * Starting sets a countdown that tick runs down; at its end the launches and the sound stop, but
 * the particles in the air and the shade still need ticks to fade out. The shade hangs in the
 * backdrop and not among the particles, so an owner has to show both.
 */
#include "main/ui/dialogs/spinwin/FireworkManager.h"

#include "base/Random.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/DrawnAsset.h"
#include "vq/sfx/Sounds.h"
#include "zel/anim/ParticleItem.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::dialogs::spinwin {

namespace {

constexpr double DARKEST_SHADE = 0.4;
constexpr std::array<std::uint32_t, 4> FIREWORK_TINTS = {0, 0xF0F000, 0x00F0F0, 0xF000F0};  // 0: in its own colours

// Bursts open, then sinks while it fades.
class FireworkItem : public zel::anim::ParticleItem {
public:
    FireworkItem(std::shared_ptr<CoreTexture> texture, Point position, std::uint32_t tint)
        : ParticleItem(std::move(texture), position) {
        if (tint != 0) getDisplay()->setRgb(tint);
        // Almost nothing at first, as the scale is otherwise set only in tick.
        getDisplay()->setScale(0.01, 0.01);
    }

    void tick(double dt) override {
        ParticleItem::tick(dt);
        _life += dt;
        Quad2d& quad = *getDisplay();
        const double scale = TweenFcn::outQuint(std::min(_life / OPEN_TIME, 1.0));
        // Sinking starts before the opening has ended. At 1 second, (1 - 0.6) / 0.8 = 0.5, which
        // the easing squares to 0.25: the firework is 5 lower and its alpha is 0.75. At 1.4
        // seconds it is gone.
        const double gone = TweenFcn::inQuad(std::clamp((_life - SINK_START) / SINK_TIME, 0.0, 1.0));
        quad.setScale(scale, scale);
        // Counted from the particle's position and not from the quad's last y, so the sinking does
        // not add up from tick to tick.
        quad.setY(_position.y + SINK_DEPTH * gone);
        quad.setAlpha(1 - gone);
        if (gone >= 1) finish();
    }

private:
    static constexpr double OPEN_TIME = 0.8;  // seconds
    static constexpr double SINK_START = 0.6;
    static constexpr double SINK_TIME = 0.8;
    static constexpr double SINK_DEPTH = 20;

    double _life = 0;
};

}  // namespace

FireworkManager::FireworkManager(Point position)
    : _textureGroup(Core::textureManager->createTextureGroup("FireworkManager_textureGroup")),
      _multicoloured(textures::DrawnAsset::texture("AnnounceFireworkImage1", *_textureGroup)),
      _singleColour(textures::DrawnAsset::texture("AnnounceFireworkImage2", *_textureGroup)),
      _shade(GpuHelper::colorQuad(*_textureGroup, 0x000000, DARKEST_SHADE)),
      _loop(Core::sfxEngine->createItemFromClass(vq::sfx::FireworksLoopS, 1, 0)),
      _position(position) {
    _backdrop->addChild(_shade);
    setShadeLevel(0);
    _shade->setVisible(false);
    setShadeSize({0, 0, Core::screenWidth, Core::screenHeight});
}

// Starting again begins with a clear shade. The factor scales the shade's alpha and not its level,
// so fading in takes a second with any factor.
void FireworkManager::start(double duration, double shadeFactor) {
    _alphaModifier = shadeFactor;
    _spawning = true;
    _spawnDelay = 0.1;
    _duration = duration;
    _loop->play();
    setShadeLevel(0);
    _shade->setVisible(true);
}

void FireworkManager::setShadeSize(const Rectangle& rectangle) {
    _shade->setDimensions(rectangle.width, rectangle.height);
    // On a screen 1000 wide, a rectangle 600 wide with an x of 50 starts at (1000 - 600) / 2 + 50
    // = 250.
    _shade->setPosition((Core::screenWidth - rectangle.width) / 2 + rectangle.x,
                        (Core::screenHeight - rectangle.height) / 2 + rectangle.y);
}

void FireworkManager::tick(double dt) {
    if (_spawning) {
        tickSpawning(dt);
    } else if (_shade->getVisible()) {
        // The level falls by 1 a second. Once it is at 0, the shade is hidden and any size set for
        // one announcement gives way to the whole screen again.
        setShadeLevel(_bgAlpha - dt);
        if (_bgAlpha <= 0) {
            _shade->setVisible(false);
            setShadeSize({0, 0, Core::screenWidth, Core::screenHeight});
        }
    }
    ParticleEngine::tick(dt);
}

void FireworkManager::tickSpawning(double dt) {
    setShadeLevel(_bgAlpha + dt);
    // After stop() has set the duration to 0, the next tick ends the spawning here, and the sound
    // with it.
    if ((_duration -= dt) <= 0) {
        _spawning = false;
        _loop->stop();
    }
    if ((_spawnDelay -= dt) < 0) launch();
}

void FireworkManager::launch() {
    // Up to 150 to either side, but from 180 above to 120 below, so they burst a little higher
    // than the position.
    const Point at{Core::screenWidth / 2 + _position.x + base::random() * 300 - 150,
                   Core::screenHeight / 2 + _position.y + base::random() * 300 - 180};
    const std::uint32_t tint = base::randomOf(FIREWORK_TINTS);
    // A tint of 0 takes the multicoloured texture as it is; the others colour the plain one.
    spawn(std::make_shared<FireworkItem>(tint == 0 ? _multicoloured : _singleColour, at, tint));
    // 0.6 to 1 second until the next. With the first after 0.1, a duration of 3 seconds gives
    // about three to five.
    _spawnDelay = 0.6 + base::random() * 0.4;
}

void FireworkManager::setShadeLevel(double level) {
    _bgAlpha = std::clamp(level, 0.0, 1.0);
    _shade->setAlpha(_bgAlpha * _alphaModifier);
}

}  // namespace client::ui::dialogs::spinwin
