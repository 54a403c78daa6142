// Game and server are processes of their own here, and SIGKILL ends one: it has no chance to save anything.
// VQ_SEED and VQ_KILLS make it another run, or a long one: see tools/soak.
#include <gtest/gtest.h>

#include "faults/LongRun.h"
#include "faults/Process.h"
#include "faults/Pupil.h"
#include "support/Content.h"

namespace {

namespace files = platform::files;
using support::Process;
using support::Pupil;
using support::Survivor;

const int SEED = support::setting("VQ_SEED", 1);
const int KILLS = support::setting("VQ_KILLS", 5);
const files::Path THIS_PROGRAM = std::filesystem::read_symlink("/proc/self/exe");

// All of them in turn, in an order that gives a short run some of each kind.
Survivor::Scene sceneOf(int kill) {
    return static_cast<Survivor::Scene>((SEED + 5 * kill) % Survivor::SCENE_COUNT);
}
std::size_t stepOf(int kill) {
    return std::size(Pupil::STEPS) * static_cast<std::size_t>(kill) / static_cast<std::size_t>(KILLS);
}

void tally(const std::string& victim, const std::string& whereabouts) {
    support::printTally(
        {{victim, 1}, {victim + ":" + whereabouts, 1}, {victim + ":with-a-message-under-way", Survivor::isSending()}});
}

class KillTest : public testing::Test {
protected:
    KillTest() { support::alsoWaitFor(static_cast<int>(life["server"].whole())); }
    ~KillTest() override {
        server.reset();
        support::alsoWaitFor(0);
        if (!isLife()) files::remove(folder);
    }

    // On the port that it had before.
    void startServer() {
        const std::string port = address.empty() ? "0" : base::text::split(base::text::split(address, ":")[2], "/")[0];
        files::makeFolder(folder);
        int ends[2];
        ASSERT_EQ(pipe2(ends, O_CLOEXEC), 0);
        // With the usual limit a new period would begin to count his gifts anew.
        server.emplace(
            std::vector<std::string>{THIS_PROGRAM.parent_path() / "../server/velvetserver", "--port", port,
                                     "--database", Survivor::database(folder), "--control", Survivor::pipe(folder),
                                     "--content", support::Content::install(), "--set", "gimaxcol=1000"},
            ends[1]);
        close(ends[1]);
        std::string line;
        for (char next = 0; read(ends[0], &next, 1) == 1 && next != '\n';) line += next;
        close(ends[0]);
        ASSERT_TRUE(line.starts_with("Listening on "));
        address = line.substr(line.rfind(' ') + 1);
        support::alsoWaitFor(server->id());
    }

    // Each life of the game is a process, which runs the same test from one kill to the next. The last isn't killed.
    void liveAndDie() {
        ASSERT_NO_FATAL_FAILURE(startServer());
        for (int kills = 0; kills <= KILLS; ++kills) {
            const Value next = Value::object(
                {{"kills", kills}, {"folder", folder.string()}, {"address", address}, {"server", server->id()}});
            std::fflush(stdout);
            Process game({"/usr/bin/env", "VQ_LIFE=" + base::json::write(next), THIS_PROGRAM, "--gtest_brief=1",
                          "--gtest_filter=KillTest." + name()});
            ASSERT_EQ(game.awaitEnd(), kills < KILLS ? SIGKILL : 0) << "in life " << kills;
        }
    }
    static std::string name() { return testing::UnitTest::GetInstance()->current_test_info()->name(); }
    bool isLife() const { return life.isObject(); }
    unsigned seedOfLife() const { return static_cast<unsigned>(SEED * 1000 + kills); }
    // What he comes back to, for people to look at.
    void see(support::Program& program) const {
        program.run(3);
        program.shoot(name() + "-" + std::to_string(kills));
    }
    static void dieAt(const std::string& whereabouts) {
        tally("game", whereabouts);
        raise(SIGKILL);
    }

    const Value life = base::json::parse(std::getenv("VQ_LIFE") ? std::getenv("VQ_LIFE") : "").value_or(Value());
    const int kills = static_cast<int>(life["kills"].whole());  // before this life
    const files::Path folder = isLife() ? files::Path(life["folder"].text()) : files::temporary();
    std::string address = life["address"].text();
    std::optional<Process> server;
};

TEST_F(KillTest, TheGameGoesOnWhereItWas) {
    if (!isLife()) return liveAndDie();
    support::MachineVisit visit;
    Survivor survivor(visit, seedOfLife(), folder, address);
    survivor.launch();
    see(visit);
    survivor.expectNothingLost();
    if (kills == KILLS) return;
    survivor.playInto(sceneOf(kills));
    if (!HasFailure()) dieAt(survivor.whereabouts());
}

TEST_F(KillTest, TheHostessGoesOnWhereSheWas) {
    if (!isLife()) return liveAndDie();
    support::NewPlayer visit;
    Pupil pupil(visit, seedOfLife(), folder, address);
    pupil.launch();
    see(visit);
    pupil.answerGreetings();
    if (kills < KILLS) pupil.learnInto(stepOf(kills), [&] { dieAt(pupil.whereabouts()); });
    pupil.learnAll();
    pupil.expectNothingLost();
}

TEST_F(KillTest, TheServerForgetsNothing) {
    ASSERT_NO_FATAL_FAILURE(startServer());
    support::MachineVisit visit;
    Survivor survivor(visit, SEED, folder, address);
    survivor.launch();
    survivor.expectNothingLost();
    for (int number = 0; number < KILLS && !HasFailure(); ++number) {
        SCOPED_TRACE("kill " + std::to_string(number));
        survivor.playInto(sceneOf(number));
        server.reset();
        tally("server", survivor.whereabouts());
        survivor.playOnAlone();
        ASSERT_NO_FATAL_FAILURE(startServer());
        survivor.expectNothingLost();
    }
}

// It is there again before anybody asks.
TEST_F(KillTest, TheServerForgetsNoLesson) {
    ASSERT_NO_FATAL_FAILURE(startServer());
    support::NewPlayer visit;
    Pupil pupil(visit, SEED, folder, address);
    pupil.launch();
    pupil.answerGreetings();
    for (int number = 0; number < KILLS && !HasFailure(); ++number) {
        SCOPED_TRACE("kill " + std::to_string(number));
        pupil.learnInto(stepOf(number), [&] {
            server.reset();
            tally("server", pupil.whereabouts());
            startServer();
        });
    }
    pupil.learnAll();
    pupil.expectNothingLost();
}

}  // namespace
