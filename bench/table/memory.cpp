// The memory of the process, with the GPU's and the server's in it, after rounds of a winning spin on every machine.
#include <unistd.h>

#include <fstream>

#include "Machines.h"
#include "Table.h"
#include "Visitor.h"
#include "platform/Heap.h"

namespace {

using namespace table;

constexpr int ROUNDS = 5;

double residentMegabytes() {
    double pages = 0;
    std::ifstream("/proc/self/statm") >> pages >> pages;
    return pages * static_cast<double>(sysconf(_SC_PAGESIZE)) / 1e6;
}

TEST(Table, Memory) {
    platform::heap::keepFreedMemory();  // as the stage does, but here the server's threads come first
    Visitor visitor(Visitor::Pixels::NONE);
    Samples inLobby;
    Samples atMachine;
    for (int round = 0; round < ROUNDS; ++round) {
        for (const auto& machine : machines()) {
            visitor.enter(machine->getId());
            visitor.play(Visitor::SMALL_WIN);
            visitor.look(Visitor::Checks::NONE);
            atMachine.push_back(residentMegabytes());
            visitor.leave();
            visitor.run(2);
        }
        inLobby.push_back(residentMegabytes());
    }
    row("memory after five rounds of all machines", inLobby.back(), 500, MEGABYTES,
        "the most at a machine " + MEGABYTES(atMachine.most()));
    row("its growth since the first round", (inLobby.back() / inLobby.front() - 1) * 100, 5, PERCENT);
}

}  // namespace
