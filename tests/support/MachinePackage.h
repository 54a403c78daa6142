/*
 * Mirrors the built content as a temporary folder of symbolic links and makes that folder the
 * server's content. set() and addSound() then read a file of the named machine there, change it in
 * memory and write it back under the same path. Both return the package, so calls can be chained,
 * and later ones build on what earlier ones wrote.
 */
#pragma once
#include <pugixml.hpp>
#include <sstream>

#include "platform/Zlib.h"
#include "server/Game.h"
#include "server/GameServer.h"
#include "support/Content.h"
#include "support/SoundFile.h"

namespace support {

// A built machine with other settings or sounds, which the server hands out in its place. Before the launch:
//
//     support::MachinePackage package(program.server);
//     package.set("<LineCycleComponent template='Template3Reel'/>").addSound("MachineIntro", 2);
class MachinePackage {
public:
    explicit MachinePackage(server::GameServer& server, std::string name = "floral") : _name(std::move(name)) {
        const auto built = std::filesystem::absolute(Content::install());
        for (const auto& file : platform::files::listAll(built)) {
            const auto link = _folder / file.lexically_relative(built);
            platform::files::makeFolder(link.parent_path());
            std::filesystem::create_symlink(file, link);
        }
        server.with([this](server::Game& game) { game.content = server::Content(_folder.string()); });
    }
    // The server's content points into this folder, so the package has to live as long as the
    // server reads from it.
    ~MachinePackage() { platform::files::remove(_folder); }

    // Each of these sections takes the place of the one of its name.
    MachinePackage& set(const std::string& sections) {
        const auto path = _folder / "machines" / (_name + ".xml");
        pugi::xml_document settings, given;
        settings.load_file(path.c_str());
        if (!given.load_string(sections.c_str())) throw std::runtime_error("No XML: " + sections);
        for (const pugi::xml_node section : given) {
            // A name the machine does not have removes nothing, and the section is simply added.
            // Of two given sections with one name, the second replaces the first.
            settings.document_element().remove_child(section.name());
            settings.document_element().append_copy(section);
        }
        std::ostringstream text;
        settings.save(text);
        platform::files::write(path, text.str());
        return *this;
    }

    // A plain tone, under a name that the machine does not have yet.
    MachinePackage& addSound(const std::string& name, double seconds) {
        const std::string file = soundFile({.milliseconds = seconds * 1000, .rate = 8000},
                                           [](double at, int) { return sine(at, 441, 0.1); });
        // The entry's head: name and group, each after its length in two bytes, then the size and
        // the CRC-32 of the sound in four bytes each.
        const std::string head =
            text(name + ".somesfx") + text("machine") + number(file.size()) + number(platform::zlib::crc32(file));
        const auto path = _folder / "machines" / (_name + "_hdpi_large_etc.res");
        // The first four bytes hold the length of what follows. They are cut off, the new entry
        // goes to the end, and the new length is put in front.
        const std::string files = platform::files::read(path).value().substr(4) + number(head.size()) + head + file;
        platform::files::write(path, number(files.size()) + files);
        return *this;
    }

private:
    // Highest byte first: 300 in two bytes is 0x01 0x2C. Higher bits that do not fit are lost, so
    // a text() may have at most 65535 bytes.
    static std::string number(std::size_t value, int bytes = 4) {
        std::string written;
        while (bytes-- > 0) written += static_cast<char>(value >> (8 * bytes));
        return written;
    }
    static std::string text(const std::string& value) { return number(value.size(), 2) + value; }

    const std::string _name;
    const platform::files::Path _folder = platform::files::temporary();
};

}  // namespace support
