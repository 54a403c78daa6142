#include <csignal>
#include <cstdio>
#include <exception>
#include <map>
#include <string>

#include "base/Number.h"
#include "server/GameServer.h"

// velvetserver [--port N] [--database FILE] [--content FOLDER] [--control PIPE]
int main(int count, char** arguments) {
    std::map<std::string, std::string> flags;
    for (int i = 1; i + 1 < count; i += 2) flags[arguments[i]] = arguments[i + 1];

    // Blocked before the server's thread starts, so that both signals wait for this one.
    sigset_t signals;
    sigemptyset(&signals);
    sigaddset(&signals, SIGINT);
    sigaddset(&signals, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &signals, nullptr);

    try {
        server::GameServer server({.port = std::uint16_t(base::number::toInt32(flags["--port"])),
                                   .database = flags.contains("--database") ? flags["--database"] : "players.db",
                                   .content = flags["--content"],
                                   .control = flags["--control"]});
        server.start();
        std::printf("Listening on %s\n", server.serverPath().c_str());
        std::fflush(stdout);
        int received = 0;
        sigwait(&signals, &received);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
