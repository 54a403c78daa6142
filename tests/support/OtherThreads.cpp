#include "support/OtherThreads.h"

#include <dirent.h>
#include <fcntl.h>
#include <unistd.h>

#include <chrono>
#include <memory>
#include <string>
#include <string_view>
#include <thread>

namespace support {

namespace {

constexpr std::chrono::seconds LONGEST_WORK(10);

int otherProcess = 0;

bool isWorking(int tasks, const std::string& thread) {
    const int file = openat(tasks, (thread + "/stat").c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return false;
    char bytes[64];
    const ssize_t count = read(file, bytes, sizeof bytes);
    close(file);
    // "ID (NAME) STATE ...": running or ready to, or waiting for the disk.
    const std::string_view status(bytes, count > 0 ? static_cast<std::size_t>(count) : 0);
    return status.find(") R ") != status.npos || status.find(") D ") != status.npos;
}

bool isAnyWorkingIn(const std::string& process) {
    const std::unique_ptr<DIR, int (*)(DIR*)> tasks(opendir(("/proc/" + process + "/task").c_str()), closedir);
    if (!tasks) return false;
    const std::string own = std::to_string(gettid());
    while (const dirent* task = readdir(tasks.get())) {
        if (task->d_name[0] != '.' && task->d_name != own && isWorking(dirfd(tasks.get()), task->d_name)) return true;
    }
    return false;
}

bool isAnyWorking() {
    // One may wake another that was looked at already, and be asleep by its own turn: so there and back again.
    const auto isPeerWorking = [] { return otherProcess != 0 && isAnyWorkingIn(std::to_string(otherProcess)); };
    return isAnyWorkingIn("self") || isPeerWorking() || (otherProcess != 0 && isAnyWorkingIn("self"));
}

}  // namespace

void alsoWaitFor(int process) {
    otherProcess = process;
}

void waitForOtherThreads() {
    const auto end = std::chrono::steady_clock::now() + LONGEST_WORK;
    while (isAnyWorking() && std::chrono::steady_clock::now() < end) {
        std::this_thread::sleep_for(std::chrono::microseconds(100));
    }
}

}  // namespace support
