#include <csignal>
#include <cstdio>
#include <exception>
#include <map>
#include <string>

#include "base/Number.h"
#include "server/GameServer.h"

// The local game server as a program; it runs until it is interrupted.
int main(int count, char** arguments) {
    std::map<std::string, std::string> flags{
        {"--port", "0"}, {"--database", "players.db"}, {"--content", ""}, {"--control", ""}};
    for (int i = 1; i < count; i += 2) {
        if (i + 1 == count || !flags.contains(arguments[i])) {
            std::fprintf(stderr, "%s [--port N] [--database FILE] [--content FOLDER] [--control PIPE]\n", arguments[0]);
            return 2;
        }
        flags[arguments[i]] = arguments[i + 1];
    }

    // Blocked before the server's thread starts, so that both signals wait for this one.
    sigset_t signals;
    sigemptyset(&signals);
    sigaddset(&signals, SIGINT);
    sigaddset(&signals, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &signals, nullptr);

    try {
        server::GameServer server({.port = std::uint16_t(base::number::toInt32(flags["--port"])),
                                   .database = flags["--database"],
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
