#pragma once
#include "Vocabulary.h"
#include "zel/anim/ParticleEngine.h"

namespace client::ui::dialogs::spinwin {

// Fireworks around the middle of the screen, with their sound, over a shade that dims what lies behind them.
class FireworkManager : public zel::anim::ParticleEngine {
public:
    explicit FireworkManager(Point position = {});  // from the middle of the screen

    void start(double duration, double shadeFactor = 1);
    void stop() { _duration = 0; }  // those in the air burn out
    bool isSpawning() const { return _spawning; }

    // The shade, and on it what an announcement wants to have behind all particles. Shown apart from them.
    const std::shared_ptr<Container2d>& getBackdrop() const { return _backdrop; }

    // Centred on the screen, then moved by its x and y; until the shade has faded out.
    void setShadeSize(const Rectangle& rectangle);

    void tick(double dt) override;

private:
    void tickSpawning(double dt);
    void launch();
    void setShadeLevel(double level);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<CoreTexture> _multicoloured;
    const std::shared_ptr<CoreTexture> _singleColour;
    const std::shared_ptr<Quad2d> _shade;
    const std::shared_ptr<Container2d> _backdrop = create<Container2d>();
    const std::shared_ptr<SoundItem> _loop;
    const Point _position;
    double _bgAlpha = 0;  // the shade's level, 0 to 1
    double _alphaModifier = 1;
    double _duration = 0;  // seconds left
    double _spawnDelay = 0;
    bool _spawning = false;
};

}  // namespace client::ui::dialogs::spinwin

using client::ui::dialogs::spinwin::FireworkManager;
