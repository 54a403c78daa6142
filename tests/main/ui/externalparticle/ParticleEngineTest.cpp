/*
 * Checks the emitter that travels along a path and leaves particles at fixed steps of the way. The
 * settings come as JSON text: a test takes the one basic line, replaces a piece of it, and hands
 * the result to the director, which fills its container with engines. Time passes only through
 * tick(), so the places of the particles can be worked out exactly. Further tests cover the curve
 * on its own, settings that must be refused, the upper limit of living particles, and the
 * reloading of settings from a watched file.
 */
#include <gmock/gmock.h>

#include "base/Json.h"
#include "main/ui/externalparticle/editor/AutoParticleEditor.h"
#include "main/ui/externalparticle/editor/TextureGroupParticleSettingsInfoProvider.h"
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticle.h"
#include "main/ui/externalparticle/types/defaultparticle/DefaultParticleEngine.h"
#include "platform/Clock.h"
#include "support/Content.h"
#include "support/Screen.h"

namespace {

using namespace client::ui::externalparticle;
using base::text::replaceAll;
using testing::ElementsAre;
using types::defaultparticle::DefaultParticle;
using types::defaultparticle::DefaultParticleEngine;
namespace files = platform::files;

// One particle at each quarter of a line. It stands still, and lives for ten seconds.
const std::string LINE = R"({
    "engineSettings": {
        "particleEngineClassDefinition": "main.ui.externalparticle.types.defaultparticle.DefaultParticleEngine",
        "spawnAmount": 1,
        "particleGroupIDs": [{"animationID": "movie", "tweenTime": 10, "delayTimeRange": [0, 0]}]},
    "directorSettings": {
        "appendedParticlePaths": [{"path": [{"x": 0, "y": 0}, {"x": 100, "y": 0}], "curviness": 0}],
        "pathTravelTime": 1, "progressIntervalStep": 0.25, "loop": 0}})";

struct ParticleEngineTest : testing::Test {
    ParticleEngineTest() {
        // The atlas comes before any settings are applied, since the animation they name is looked
        // up in its group, and an unknown name is an error.
        screen.group->loadAtlasFromFile((support::Content::install() / "fixtures/every_record.tex").string());
        screen.root().addChild(director->getContainer());
    }
    // With the defaults "{" is replaced by itself, so apply() without arguments uses the line
    // unchanged.
    void apply(const std::string& from = "{", const std::string& to = "{") {
        const Value settings = base::json::parse(replaceAll(LINE, from, to)).value();
        director->updateSettings(ExternalParticleEngineSettings(settings));
    }
    std::vector<const DefaultParticle*> particles() const {
        std::vector<const DefaultParticle*> all;
        for (const auto& engine : director->getContainer()->getChildren()) {
            // Children of the container are expected to be engines; the cast to a reference throws
            // if one is not.
            for (const auto& item : dynamic_cast<DefaultParticleEngine&>(*engine).activeList()) {
                all.push_back(static_cast<const DefaultParticle*>(item.get()));
            }
        }
        return all;
    }
    std::vector<long> placesAfter(double seconds) {
        // The time passes first, so the result shows the places after the tick, rounded to whole
        // units.
        director->tick(seconds);
        std::vector<long> places;
        for (const DefaultParticle* particle : particles()) places.push_back(std::lround(particle->position().x));
        return places;
    }

    // This has to stay ahead of the director, which is built from its group.
    support::Screen screen;
    std::shared_ptr<ExternalParticleEnginePathDirector> director =
        create<ExternalParticleEnginePathDirector>(screen.group);
};

TEST_F(ParticleEngineTest, EmitsAtEveryStepOfTheWayHoweverLongATickIs) {
    apply();
    // The way of 100 takes one second with a step at each quarter. After 0.3 seconds only the
    // first quarter is passed, at x 25.
    EXPECT_THAT(placesAfter(0.3), ElementsAre(25));
    // One long tick makes up for the steps in between. There is none at the start or the end of
    // the way, so three particles remain.
    EXPECT_THAT(placesAfter(5), ElementsAre(25, 50, 75));

    // A path of the atlas comes first, takes half of the time, and leads on to the next without a jump.
    screen.group->setMetaData("far", base::json::parse(R"({"path": [{"x": -1100}, {"x": -100}]})").value());
    apply("\"loop\"", R"("markerGroupTextureGroupLookupIDS": ["far"], "loop")");
    // Each path now has half a second. At a quarter of the time the first is half done, at -600;
    // at half it ends at -100. The second now sets out from there towards 100, so its middle, at
    // three quarters, is 0.
    EXPECT_THAT(placesAfter(1), ElementsAre(-600, -100, 0));
}

TEST_F(ParticleEngineTest, RunsAsOftenAsItIsTold) {
    for (const auto& [loop, runs] :
         {std::pair{"\"loop\": 2", 3}, {"\"loop\": -1", 5}, {"\"no\": 0", 5}, {"\"loop\": -7", 1}}) {
        // The number counts repeats, so 2 means three runs. With -1, or without the key, it goes
        // on and makes five runs in five seconds, while -7 gives a single run. The particles live
        // for ten seconds, so those of all runs are still there to be counted.
        apply("\"loop\": 0", loop);
        for (int second = 0; second < 5; ++second) director->tick(1);
        EXPECT_EQ(particles().size(), 3 * runs) << loop;
    }
}

TEST(PathTimelineTest, ACurvePassesThroughItsPointsAndBulgesBetweenThem) {
    const auto roof = [](double curviness) {
        Value path =
            base::json::parse(R"({"path": [{"x": 0, "y": 0}, {"x": 50, "y": 50}, {"x": 100, "y": 0}]})").value();
        path.set("curviness", curviness);
        return PathTimeline({ParticlePath(path)});
    };
    // The middle point is met at half the way whatever the curviness, because both halves are
    // alike.
    for (const double curviness : {0, 1, 2}) EXPECT_NEAR(roof(curviness).at(0.5).y, 50, 0.01);
    // Without curviness the first leg is a straight line from 0,0 to 50,50, on which x and y are
    // equal. With curviness 1 the path must lie clearly above it.
    EXPECT_NEAR(roof(0).at(0.25).y, roof(0).at(0.25).x, 0.01);
    EXPECT_GT(roof(1).at(0.25).y, roof(1).at(0.25).x + 3);
}

TEST_F(ParticleEngineTest, AParticleMovesDuringItsDelayAndThenFadesInAStraightLine) {
    apply("[0, 0]", R"([2, 2], "randomVelocityXRange": [10, 10])");
    // The particle appears at x 25 and moves for the whole tick in which it was born: 0.3 seconds
    // at a speed of 10 add 3.
    EXPECT_THAT(placesAfter(0.3), ElementsAre(28));
    // The reference is good only while the particle lives, so it is not touched after the last
    // tick below.
    const DefaultParticle& first = *particles().front();
    EXPECT_NEAR(first.alpha(), 1, 1e-9);
    director->tick(9.7);
    // Ten seconds have passed, two of them as delay. Eight of the ten seconds of fading are over,
    // which leaves 0.2. After 12.4 seconds it is past its end and gone.
    EXPECT_NEAR(first.alpha(), 0.2, 1e-9);
    EXPECT_THAT(placesAfter(2.4), testing::IsEmpty());
}

TEST_F(ParticleEngineTest, SettingsThatCannotWorkLeaveItEmpty) {
    const std::pair<const char*, const char*> faults[] = {
        {"0.25", "0"},
        {"0.25", "1e-12"},
        {"Time\": 1,", "Time\": 0,"},
        {"Amount\": 1", "Amount\": 2000000000"},
        {"DefaultParticleEngine", "Other"},
        {"movie", "unknown"},
        {"appendedParticlePaths", "none"},
        {"\"loop\"", R"("markerGroupTextureGroupLookupIDS": ["unknown"], "loop")"},
    };
    for (const auto& [from, to] : faults) {
        // Working settings run first, so that there are particles to lose: a refused change must
        // throw and also clear away what the earlier settings had left.
        apply();
        director->tick(0.5);
        EXPECT_THROW(apply(from, to), base::Error) << to;
        EXPECT_THAT(placesAfter(1), testing::IsEmpty()) << to;
    }
}

TEST_F(ParticleEngineTest, AGreedyEmitterStopsGrowingAndIsStillDrawn) {
    // By 0.9 seconds this asks for 900 steps of 500 particles, 450,000 in all, which is more than
    // may live at once.
    const std::string greedy = replaceAll(replaceAll(LINE, "0.25", "0.001"), "Amount\": 1", "Amount\": 500");
    director->updateSettings(ExternalParticleEngineSettings(base::json::parse(greedy).value()));
    director->getContainer()->setPosition(0, 90);
    // Steps lie 0.1 apart; the scale of 20 spreads them to 2, so that late particles do not hide
    // behind the first. The same column in row 10 serves as the empty background.
    director->getContainer()->setScale(20, 20);
    director->tick(0.9);
    EXPECT_EQ(particles().size(), DefaultParticleEngine::MOST_ALIVE);
    const auto picture = screen.shoot();
    EXPECT_NE(picture->row(90)[38], picture->row(10)[38]) << "the last of them";
}

TEST_F(ParticleEngineTest, OnlyADeveloperTunesItFromAFile) {
    platform::Clock::hold();
    const files::Path source = files::temporary();
    const auto save = [&](const std::string& text) {
        const auto before = std::filesystem::last_write_time(source);
        files::write(source, text);
        // The time of the file is moved on by two seconds, because two writes in quick succession
        // could carry the same time and the change would go unnoticed. The step of the loop then
        // gives the watcher its turn.
        std::filesystem::last_write_time(source, before + std::chrono::seconds(2));
        platform::Loop::step(250ms);
    };
    // File and atlas differ in the step, 0.4 against 0.25, so the places tell which of the two was
    // read.
    files::write(source, replaceAll(LINE, "0.25", "0.4"));
    screen.group->setMetaData("test.particleSettings", LINE);
    screen.group->setMetaData("test.particleSettingsSrc", source.string());
    const auto bus = create<EventDispatcher>();
    const zel::changewatch::FileChangeWatcherFactory watchers(*bus);
    const auto provider = std::make_shared<editor::TextureGroupParticleSettingsInfoProvider>(screen.group, "test");

    create<editor::AutoParticleEditor>(watchers)->beginSettingEditor(*director, provider, true);
    // Until the developer setting is on, the settings of the atlas hold although a source file is
    // named.
    EXPECT_THAT(placesAfter(1), ElementsAre(25, 50, 75));

    devconfig::DevConfig::liveStyler = true;
    const auto live = create<editor::AutoParticleEditor>(watchers);
    live->beginSettingEditor(*director, provider, true);
    // An editor that is already at work refuses to begin again.
    EXPECT_THROW(live->beginSettingEditor(*director, provider), base::Error);
    save("{ half a");
    // Text that cannot be parsed leaves the last good settings in force, and these give steps at
    // 0.4 and 0.8.
    EXPECT_THAT(placesAfter(1), ElementsAre(40, 80));
    save(replaceAll(LINE, "0.25", "0.6"));
    EXPECT_THAT(placesAfter(1), ElementsAre(60));

    // The setting is global and would otherwise reach the tests that come after; the clock is
    // released for the same reason.
    devconfig::DevConfig::liveStyler = false;
    files::remove(source);
    platform::Clock::release();
}

}  // namespace
