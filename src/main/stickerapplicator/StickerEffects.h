#pragma once
#include "Vocabulary.h"
#include "zel/particle/ParticleEngine2d.h"
#include "zel/particle/ParticleItem2d.h"

namespace client::stickerapplicator {

// Sparkles that drift away from the edge of a square around the effect's place: a steady stream, or one burst.
class HighlightEffect : public zel::particle::ParticleEngine2d {
public:
    struct Options {
        double width = 68;
        double height = 68;
        std::size_t limit = 500;
        double rate = 50;  // a second
        double speed = 0.4;
        bool bursts = false;
    };

    HighlightEffect(std::shared_ptr<CoreTexture> texture, const Options& options);

    void start() { _enabled = true; }
    void stop() { _enabled = false; }
    void setArea(double width, double height) { _options.width = width, _options.height = height; }
    void tick(double dt) override;

private:
    Options _options;
    double _waiting = 0;  // seconds since the last ones came
    bool _enabled = true;
};

// Rays that turn and pulse behind a sticker. They grow as the effect starts, and shrink when it stops.
class SunburstEffect : public zel::particle::ParticleEngine2d {
public:
    SunburstEffect(std::shared_ptr<CoreTexture> texture, int rays, double speed);

    void start() { _enabled = true; }
    void stop() { _enabled = false; }
    void tick(double dt) override;

private:
    bool _enabled = true;
};

}  // namespace client::stickerapplicator
