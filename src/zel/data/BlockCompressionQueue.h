#pragma once
#include <memory>
#include <vector>

#include "zel/data/BlockCompression.h"

namespace zel::data {

// Unpacks several files side by side.
class BlockCompressionQueue {
public:
    void addItem(std::unique_ptr<BlockCompression> job) { _jobs.push_back(std::move(job)); }

    double getProgress() const;  // the mean of all; not a number, so never 1, without any
    bool isBusy() const;
    bool uncompressNext();  // true once there was nothing left to do

private:
    std::vector<std::unique_ptr<BlockCompression>> _jobs;
};

}  // namespace zel::data
