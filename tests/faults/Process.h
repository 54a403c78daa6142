#pragma once
#include <fcntl.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

namespace support {

// Another program. It is killed at the end of this, and at the end of the test's own process.
class Process {
public:
    // `output` is an open file for what it prints.
    explicit Process(std::vector<std::string> arguments, int output = STDOUT_FILENO) {
        std::vector<char*> pointers;
        for (std::string& argument : arguments) pointers.push_back(argument.data());
        pointers.push_back(nullptr);
        _id = fork();
        if (_id < 0) throw std::runtime_error("Can't start " + arguments[0]);
        if (_id > 0) return;
        prctl(PR_SET_PDEATHSIG, SIGKILL);
        dup2(output, STDOUT_FILENO);
        execv(pointers[0], pointers.data());
        _exit(EXIT_FAILURE);
    }
    ~Process() {
        if (_id == 0) return;
        kill(_id, SIGKILL);
        awaitEnd();
    }
    Process(const Process&) = delete;
    Process& operator=(const Process&) = delete;

    int id() const { return _id; }

    // Its status, as of waitpid().
    int awaitEnd() {
        int status = 0;
        waitpid(std::exchange(_id, 0), &status, 0);
        return status;
    }

private:
    pid_t _id = 0;
};

}  // namespace support
