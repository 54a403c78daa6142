#pragma once
#include <memory>
#include <string>
#include <vector>

#include "support/Shots.h"

namespace support {

using Picture = std::shared_ptr<platform::drawing::Bitmap>;

// Many pictures side by side, small and with their captions, left as one picture when the sheet ends:
//
//     support::ContactSheet sheet("shop-pages");
//     sheet.add(program.look(), "coins");
class ContactSheet {
public:
    explicit ContactSheet(std::string name, int columns = 3) : _name(std::move(name)), _columns(columns) {}
    ContactSheet(const ContactSheet&) = delete;
    ContactSheet& operator=(const ContactSheet&) = delete;
    ~ContactSheet();

    void add(const Picture& picture, const std::string& caption = {});

private:
    std::string _name;
    int _columns;
    std::vector<Picture> _cells;
};

}  // namespace support
