#pragma once
#include <optional>
#include <string>

#include "platform/Clock.h"
#include "platform/files/Files.h"
#include "zel/data/CookieGroup.h"

namespace zel::data {

// The settings store: one tree of named values that lives from run to run, and outlives all handles on it. Changes ask
// for a flush; update(), at the end of every frame, writes them together. What must not be lost, as the key of the
// account, is followed by commit().
class Cookie : public CookieGroup {
public:
    explicit Cookie(const std::string& name);

    void clear() override;  // everything, on the disk too
    void flush() override { _flushRequested = true; }
    void update();
    void commit();  // writes now, and waits until the disk has it

    std::string getAll() const;  // as JSON

    // What the other copy held when the store was opened. A damaged record can often still be read, as other values.
    const base::Value& secondCopy() const { return _secondCopy; }

protected:
    // Writes the tree, given as text. The disk may be full: then update() tries again in a while.
    virtual bool save(const std::string& tree);
    virtual bool sync();

    void adopt(const base::Value& tree);

    base::Value _secondCopy;

private:
    void write();

    platform::files::Path _record;  // empty if it can't be opened
    bool _flushRequested = false;
    bool _syncRequested = false;
    std::optional<platform::Milliseconds> _retryTime;  // of the clock, after a write that failed
};

}  // namespace zel::data
