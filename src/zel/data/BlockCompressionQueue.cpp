/*
 * Steps all its jobs together and sums up their state; a job that fails ends the pass with its
 * exception.
 */
#include "zel/data/BlockCompressionQueue.h"

#include <algorithm>

namespace zel::data {

double BlockCompressionQueue::getProgress() const {
    double sum = 0;
    for (const auto& job : _jobs) sum += job->getProgress();
    return sum / static_cast<double>(_jobs.size());
}

bool BlockCompressionQueue::isBusy() const {
    return std::any_of(_jobs.begin(), _jobs.end(), [](const auto& job) { return job->isBusy(); });
}

bool BlockCompressionQueue::uncompressNext() {
    bool isDone = true;
    // The call stands before the &&, so that a job is stepped even when an earlier one isn't done.
    for (const auto& job : _jobs) isDone = job->uncompressNext() && isDone;
    return isDone;
}

}  // namespace zel::data
