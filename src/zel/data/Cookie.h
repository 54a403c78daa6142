#pragma once
#include <string>

#include "platform/files/Files.h"
#include "zel/data/CookieGroup.h"

namespace zel::data {

// The settings store: one tree of named values that lives from run to run, and outlives all handles on it. Changes ask
// for a flush; update(), at the end of every frame, writes them together. Who must have a value on the disk at once
// calls update() himself.
class Cookie : public CookieGroup {
public:
    explicit Cookie(const std::string& name);

    void clear() override;  // everything, on the disk too
    void flush() override { _flushRequested = true; }
    void update();

    std::string getAll() const;  // as JSON

protected:
    // Writes the tree, given as text. The disk may be full: then it is written with the next change.
    virtual bool save(const std::string& tree);

    void adopt(const base::Value& tree);

private:
    platform::files::Path _record;  // empty if it can't be opened
    bool _flushRequested = false;
};

}  // namespace zel::data
