/*
 * Runs the game server from the command line until SIGINT or SIGTERM arrives. The arguments become
 * options before anything starts, so a bad command line prints the usage and ends with status 2.
 * The main thread then only waits, and leaving the try block destroys the server. An exception
 * from the server is printed and ends with status 1.
 */
#include <csignal>
#include <cstdio>
#include <exception>
#include <optional>
#include <span>
#include <string>

#include "base/Number.h"
#include "server/GameServer.h"

namespace {

constexpr const char* USAGE =
    "[--port N] [--database FILE] [--content FOLDER] [--control PIPE] [--admin] [--set MEMBER=JSON]...";

std::optional<server::GameServer::Options> optionsOf(std::span<char*> arguments) {
    server::GameServer::Options options{.database = "players.db"};
    for (auto argument = arguments.begin(); argument != arguments.end(); ++argument) {
        const std::string_view flag = *argument;
        if (flag == "--admin") {
            options.admin = true;
            continue;
        }
        // Every flag but --admin takes the next argument as its value, so one that stands last
        // without a value is refused.
        if (++argument == arguments.end()) return std::nullopt;
        const std::string value = *argument;
        if (flag == "--port") {
            options.port = std::uint16_t(base::number::toInt32(value));
        } else if (flag == "--database") {
            options.database = value;
        } else if (flag == "--content") {
            options.content = value;
        } else if (flag == "--control") {
            options.control = value;
        } else if (const std::size_t equals = value.find('='); flag == "--set" && equals != std::string::npos) {
            // Only the first equals sign splits, so a=b=c sets the member a to b=c.
            options.configuration[value.substr(0, equals)] = value.substr(equals + 1);
        } else {
            return std::nullopt;
        }
    }
    return options;
}

}  // namespace

// The local game server as a program; it runs until it is interrupted.
int main(int count, char** arguments) {
    const auto options = optionsOf(std::span(arguments + 1, arguments + count));
    if (!options) {
        std::fprintf(stderr, "%s %s\n", arguments[0], USAGE);
        return 2;
    }

    // Blocked before the server's thread starts, so that both signals wait for this one.
    sigset_t signals;
    sigemptyset(&signals);
    sigaddset(&signals, SIGINT);
    sigaddset(&signals, SIGTERM);
    pthread_sigmask(SIG_BLOCK, &signals, nullptr);

    try {
        server::GameServer server(*options);
        server.start();
        std::printf("Listening on %s\n", server.serverPath().c_str());
        // Into a pipe, stdout is buffered in full, and whoever waits for this line would not see
        // it while the server runs.
        std::fflush(stdout);
        int received = 0;
        sigwait(&signals, &received);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
