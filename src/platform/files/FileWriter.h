#pragma once
#include <functional>
#include <memory>
#include <string>

#include "platform/files/Files.h"

namespace platform::files {

// Writes a file piece by piece without holding up the game. It replaces what is there from the start on, so a reader
// needs another sign that the file is whole.
class FileWriter {
public:
    explicit FileWriter(const Path& file);
    FileWriter(const FileWriter&) = delete;
    FileWriter& operator=(const FileWriter&) = delete;
    ~FileWriter();  // closes the file; nothing is told

    void write(std::string bytes);
    bool hasFailed() const;  // as far as is known

    // Tells once everything is on the disk, or that it can't be.
    void close(std::function<void(bool isWritten)> closed);

private:
    struct State;

    std::shared_ptr<State> _state;
    std::shared_ptr<void> _closing;
};

}  // namespace platform::files
