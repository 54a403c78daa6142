/*
 * Hands the opening, writing and closing of a file to the worker, so that callers don't wait for
 * the disk. The tasks share State, which lives on until the last of them is done, even after the
 * writer is gone. They must run one after another in the order given.
 */
#include "platform/files/FileWriter.h"

#include <atomic>
#include <fstream>

#include "platform/Worker.h"

namespace platform::files {

struct FileWriter::State {
    std::ofstream out;  // the worker's alone
    std::atomic<bool> hasFailed = false;
};

FileWriter::FileWriter(const Path& file) : _state(std::make_shared<State>()) {
    Worker::get().run([state = _state, file] {
        makeFolder(file.parent_path());
        state->out.open(file, std::ios::binary | std::ios::trunc);
        state->hasFailed = !state->out;
    });
}

FileWriter::~FileWriter() {
    Worker::get().run([state = std::move(_state)] { state->out.close(); });
}

void FileWriter::write(std::string bytes) {
    Worker::get().run([state = _state, bytes = std::move(bytes)] {
        if (!state->out.write(bytes.data(), static_cast<std::streamsize>(bytes.size()))) state->hasFailed = true;
    });
}

bool FileWriter::hasFailed() const {
    return _state->hasFailed;
}

void FileWriter::close(std::function<void(bool isWritten)> closed) {
    _closing = Worker::get().run(
        [state = _state] {
            state->out.close();
            // Looked at after closing, since the last buffered bytes may fail only then.
            return state->out && !state->hasFailed;
        },
        std::move(closed));
}

}  // namespace platform::files
