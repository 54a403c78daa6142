/*
 * Spawns small stars at random spots, each of which fades out by itself. A tick adds at most one
 * star while spawning is on, and then runs the base engine even after stop, so that stars already
 * out can fade. finish ends those too.
 */
#include "main/ui/panels/hud/xp/StarArrayManager.h"

#include "base/Random.h"
#include "main/textures/DrawnAsset.h"
#include "zel/anim/ParticleItem.h"

namespace client::ui::panels::hud::xp {

namespace {

constexpr double TWINKLE_INTERVAL = 0.025;  // seconds
constexpr Point TWINKLE_SPOTS[] = {{102, -44}, {122, -27}, {70, 63},  {102, 47}, {109, -10}, {96, 9},
                                   {155, 7},   {105, 14},  {97, 27},  {104, 25}, {97, 16},   {91, 23},
                                   {104, -28}, {69, -14},  {107, 11}, {66, 18},  {144, 17},  {134, 53},
                                   {72, 50},   {47, -10},  {159, -2}, {90, -32}, {98, -4}};

class StarArrayItem : public zel::anim::ParticleItem {
public:
    StarArrayItem(std::shared_ptr<CoreTexture> texture, Point spot)
        : ParticleItem(std::move(texture), {spot.x * 0.34 - 35, spot.y * 0.34 - 3}) {
        getDisplay()->setScale(0.3, 0.3);
    }

    void tick(double dt) override {
        ParticleItem::tick(dt);
        // A star lives for 2/3 s. Its alpha stays at 1 until half the life is gone, after 1/3 s,
        // and falls to 0 over the rest.
        _life -= 1.5 * dt;
        getDisplay()->setAlpha(std::clamp(2 * _life, 0.0, 1.0));
        if (_life <= 0) finish();
    }

private:
    double _life = 1;
};

}  // namespace

StarArrayManager::StarArrayManager(TextureGroup& textureGroup)
    : _texture(textures::DrawnAsset::texture("TestSparkleA", textureGroup)) {}

void StarArrayManager::finish() {
    stop();
    for (const auto& star : _itemList) star->finish();
    ParticleEngine::tick(0);
}

void StarArrayManager::tick(double dt) {
    if (_isSpawning && (_spawnDelay -= dt) <= 0) {
        // Adding the interval keeps the overshoot: a delay of 0.005 less a dt of 0.016 is -0.011,
        // so the next star is due in 0.014.
        _spawnDelay += TWINKLE_INTERVAL;
        spawn(std::make_shared<StarArrayItem>(_texture, base::randomOf(TWINKLE_SPOTS)));
    }
    ParticleEngine::tick(dt);
}

}  // namespace client::ui::panels::hud::xp
