/*
 * Builds each log line in the shared buffer _line: begin() starts it, add() closes each field with
 * '|', and finish() ends it and hands it on. Nothing may log between begin() and finish(), since
 * that would overwrite the line. Finished lines go to the remote debugger if one is set, and to
 * the storage or, until there is one, into _pending.
 */
#include "zel/debug/TextDebugger.h"

#include <utility>

#include "base/ClassName.h"
#include "base/Json.h"
#include "base/Number.h"
#include "base/Text.h"
#include "platform/Clock.h"
#include "rigwork/LogSecrets.h"
#include "zel/debug/IStorageDebugger.h"
#include "zel/debug/LogFormat.h"
#include "zel/debug/RemoteDebugger.h"

namespace zel::debug {

namespace {

std::string textOf(const base::Value& extras) {
    if (!base::json::isCircular(extras)) return base::json::write(extras);
    std::string plain = extras.toText();
    // A value that contains itself has no finite JSON form, so its plain text goes into a single
    // string. Quotes and brackets are taken out, as a quote would end that string early: ["a",1]
    // becomes a1.
    std::erase_if(plain, [](char c) { return std::string_view("[]:,{}\"'").find(c) != std::string_view::npos; });
    return R"({ "textDebugger": "could not stringify extras )" + plain + "\"}";
}

}  // namespace

void TextDebugger::log(const std::type_info& channel, std::string_view message, std::uint32_t group) {
    begin(LogFormat::LOG, base::className(channel), message);
    add(base::number::toText(std::int64_t{group}));
    finish();
}

void TextDebugger::logExtra(const std::type_info& channel, std::string_view message, const base::Value& extras,
                            std::uint32_t group) {
    begin(LogFormat::LOG_EXTRAS, base::className(channel), message);
    add(base::number::toText(std::int64_t{group}));
    add(textOf(extras));
    finish();
}

void TextDebugger::logMeta(std::string_view metaTag, const base::Value& metaData) {
    // The tag stands where a class name would, and no group field follows the data.
    begin(LogFormat::LOG_META, metaTag, base::json::write(::rigwork::withoutSecrets(metaData)));
    finish();
}

void TextDebugger::logCommand(std::string_view commandString) {
    log(typeid(Debugger), ::rigwork::withoutSecrets(std::string(commandString)));
}

void TextDebugger::begin(int kind, std::string_view channel, std::string_view message) {
    _line.clear();
    _line += static_cast<char>('0' + kind);
    _line += '[';
    _line += base::number::toText(base::number::toInt64(platform::Clock::epoch().count()));
    _line += "] ";
    _line += channel;
    _line += ": ";
    add(message);
}

void TextDebugger::add(std::string_view field) {
    _line += field;
    _line += '|';
}

void TextDebugger::finish() {
    _line += '\n';
    if (_remote) _remote->writeSingleLog(_line);
    if (_storage) {
        _storage->appendText(_line);
    } else {
        _pending.push_back(_line);
    }
}

void TextDebugger::setStorageDebugger(std::shared_ptr<IStorageDebugger> storageDebugger) {
    _storage = std::move(storageDebugger);
    if (!_storage) return;
    // _pending is emptied before the loop, so the lines are handed over once, in the order they
    // were logged.
    for (const std::string& line : std::exchange(_pending, {})) _storage->appendText(line);
}

void TextDebugger::setRemoteDebugger(std::shared_ptr<RemoteDebugger> remoteDebugger) {
    _remote = std::move(remoteDebugger);
}

}  // namespace zel::debug
