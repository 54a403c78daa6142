/*
 * Writes a short description of recently used files to the log. log() walks a list with the newest
 * first, skips blanks and repeats, and has describe() give the path, checksum, length and first
 * bytes.
 */
#include "main/common/errorhandling/FileReport.h"

#include <set>

#include "platform/Zlib.h"

namespace client::common::errorhandling {

namespace {

constexpr std::size_t LAST_POSITION = 4;
constexpr std::size_t SHOWN_BYTES = 100;

// The byte is taken as unsigned, since a negative char would index outside the digits. 0xA3 gives
// "a3", so the 100 bytes shown make 200 characters.
std::string toHex(std::string_view bytes) {
    constexpr std::string_view DIGITS = "0123456789abcdef";
    std::string text;
    for (const unsigned char byte : bytes) text += {DIGITS[byte >> 4], DIGITS[byte & 15]};
    return text;
}

}  // namespace

void FileReport::log(std::string_view heading, const std::vector<Path>& newestFirst) {
    Log::debug(typeid(FileReport), heading);
    const Milliseconds start = platform::Clock::now();
    std::set<Path> reported;
    for (std::size_t position = 0; position < newestFirst.size(); ++position) {
        const Path& file = newestFirst[position];
        if (file.empty() || !reported.insert(file).second) continue;
        Log::debug(typeid(FileReport), describe(file));
        // The position counts skipped entries too, but is tested only after a file was described.
        // At most five files are logged; if the fifth entry is a repeat, the next new file is the
        // last.
        if (position >= LAST_POSITION) break;
    }
    Log::debug(typeid(FileReport), "List time: " + base::number::toFixed((platform::Clock::now() - start).count(), 0));
}

std::string FileReport::describe(const Path& file) {
    if (!platform::files::exists(file)) return "File missing: " + file.string();
    const auto content = platform::files::read(file);
    if (!content) return "Error calculating file debug info: " + file.string() + " can't be read";
    return "Path: " + file.string() + " Crc: " + std::to_string(platform::zlib::crc32(*content)) +
           " Len: " + std::to_string(content->size()) +
           " Data: " + toHex(std::string_view(*content).substr(0, SHOWN_BYTES));
}

}  // namespace client::common::errorhandling
