#pragma once
#include "Vocabulary.h"
#include "platform/Loop.h"
#include "platform/files/Files.h"
#include "zel/data/BlockCompressionQueue.h"

namespace client::textures {

// Unpacks texture archives into atlas files, a block at a time so that frames go on, and loads these into a texture
// group. Add the archives, listen, then load, once. A damaged atlas file is unpacked anew. A damaged archive is an
// error for the handler of uncaught errors; if it was downloaded, it goes, so that the next start fetches it again.
class TextureLoader : public Object {
public:
    using Group = TextureGroup;
    using Path = platform::files::Path;

    // With `useCacheBreaker` an atlas file that is there is taken as it is; without, it is compared with its archive.
    TextureLoader(std::shared_ptr<Group> textureGroup, bool useCacheBreaker, IFileManager& fileManager);

    void addItem(const Path& file, const Path& targetPath, const std::string& targetName);
    void load();
    bool isComplete() const { return _state == READY; }

    Signal<> texturesReady;

private:
    enum State { NONE, EXTRACTING, LOADING, READY };
    struct Item {
        Path archive;
        Path atlas;
        bool isMended = false;
    };

    void unpack(const Item& item);
    void dropDownloads();
    void extractNext();
    void inspect();
    void inspectedH(const std::vector<Path>& damaged);
    void mend(Item& item);
    void finish();

    const std::shared_ptr<Group> _textureGroup;
    const bool _useCacheBreaker;
    IFileManager& _fileManager;
    zel::data::BlockCompressionQueue _queue;
    std::vector<Item> _items;
    State _state = NONE;
    Milliseconds _startTime = 0ms;
    platform::Timer _next;
    std::shared_ptr<void> _inspection;
};

}  // namespace client::textures

using client::textures::TextureLoader;
