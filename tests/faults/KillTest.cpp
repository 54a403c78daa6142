// Game and server are processes of their own here, and SIGKILL ends one: it has no chance to save anything.
// VQ_SEED and VQ_KILLS make it another run, or a long one: see tools/soak.
#include <gtest/gtest.h>

#include "faults/LongRun.h"
#include "faults/Process.h"
#include "faults/Survivor.h"
#include "support/Content.h"

namespace {

namespace files = platform::files;
using support::Process;
using support::Survivor;

const int SEED = support::setting("VQ_SEED", 1);
const int KILLS = support::setting("VQ_KILLS", 5);
const files::Path THIS_PROGRAM = std::filesystem::read_symlink("/proc/self/exe");

// In turn, and the loading only every other time.
Survivor::Scene sceneOf(int kill) {
    return static_cast<Survivor::Scene>(kill % 11 % Survivor::SCENE_COUNT);
}

void tally(const std::string& victim, const Survivor& survivor) {
    support::printTally({{victim, 1},
                         {victim + ":" + survivor.whereabouts(), 1},
                         {victim + ":with-a-message-under-way", Survivor::isSending()}});
}

class KillTest : public testing::Test {
protected:
    ~KillTest() override {
        server.reset();
        support::alsoWaitFor(0);
        files::remove(folder);
    }

    // On the port that it had before.
    void startServer() {
        const std::string port = address.empty() ? "0" : base::text::split(base::text::split(address, ":")[2], "/")[0];
        files::makeFolder(folder);
        int ends[2];
        ASSERT_EQ(pipe2(ends, O_CLOEXEC), 0);
        server.emplace(std::vector<std::string>{THIS_PROGRAM.parent_path() / "../server/velvetserver", "--port", port,
                                                "--database", Survivor::database(folder), "--control",
                                                Survivor::pipe(folder), "--content", support::Content::install()},
                       ends[1]);
        close(ends[1]);
        std::string line;
        for (char next = 0; read(ends[0], &next, 1) == 1 && next != '\n';) line += next;
        close(ends[0]);
        ASSERT_TRUE(line.starts_with("Listening on "));
        address = line.substr(line.rfind(' ') + 1);
        support::alsoWaitFor(server->id());
    }

    const files::Path folder = files::temporary();
    std::optional<Process> server;
    std::string address;
};

// From one kill of the game to the next. The last life only looks at what is left.
void live(const Value& life) {
    const int number = static_cast<int>(life["number"].whole());
    support::alsoWaitFor(static_cast<int>(life["server"].whole()));
    support::MachineVisit visit;
    const files::Path unused = files::Folders::storage();
    Survivor survivor(visit, SEED * 1000 + number, life["folder"].text(), life["address"].text());
    files::remove(unused);
    survivor.launch();
    survivor.expectNothingLost();
    if (number == KILLS) return;
    survivor.playInto(sceneOf(number));
    if (testing::Test::HasFailure()) return;
    tally("game", survivor);
    raise(SIGKILL);
}

TEST_F(KillTest, TheGameGoesOnWhereItWas) {
    if (const char* life = std::getenv("VQ_LIFE")) return live(base::json::parse(life).value());

    ASSERT_NO_FATAL_FAILURE(startServer());
    for (int number = 0; number <= KILLS; ++number) {
        const Value life = Value::object(
            {{"number", number}, {"folder", folder.string()}, {"address", address}, {"server", server->id()}});
        std::fflush(stdout);
        Process game({"/usr/bin/env", "VQ_LIFE=" + base::json::write(life), THIS_PROGRAM, "--gtest_brief=1",
                      "--gtest_filter=KillTest.TheGameGoesOnWhereItWas"});
        ASSERT_EQ(game.awaitEnd(), number < KILLS ? SIGKILL : 0) << "in life " << number;
    }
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
        tally("server", survivor);
        survivor.playOnAlone();
        ASSERT_NO_FATAL_FAILURE(startServer());
        survivor.expectNothingLost();
    }
}

}  // namespace
