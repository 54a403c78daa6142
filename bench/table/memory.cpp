// The memory of the process, with the GPU's and the server's in it, after rounds of a winning spin on every machine.
#include <unistd.h>

#include <fstream>

#include "Machines.h"
#include "Table.h"
#include "Visitor.h"
#include "platform/Heap.h"

namespace {

using namespace table;

constexpr int ROUNDS = 3;
constexpr double SECONDS_TO_REST = 11;  // The renderer keeps the last machine's quads for ten.

double residentMegabytes() {
    double pages = 0;
    std::ifstream("/proc/self/statm") >> pages >> pages;
    return pages * static_cast<double>(sysconf(_SC_PAGESIZE)) / 1e6;
}

// What the program holds. Resident memory also has what it has freed: that comes and goes with where a machine's
// pictures happened to lie.
double megabytesInUse() {
    return static_cast<double>(platform::heap::use().taken) / 1e6;
}

TEST(Table, Memory) {
    platform::heap::keepFreedMemory();  // as the stage does, but here the server's threads come first
    Visitor visitor(Visitor::Pixels::NONE);
    Samples inLobby;
    double resident = 0;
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
        visitor.run(SECONDS_TO_REST);
        inLobby.push_back(megabytesInUse());
        resident = residentMegabytes();
    }
    row("memory at a machine, the most", atMachine.most(), 450, MEGABYTES, "median " + MEGABYTES(atMachine.median()));
    row("memory in use in the lobby, growth from the first round to the third",
        (inLobby.back() / inLobby.front() - 1) * 100, 3, PERCENT,
        "at last " + MEGABYTES(inLobby.back()) + ", " + MEGABYTES(resident) + " resident");
}

}  // namespace
