/*
 * Keeps the one watcher factory by reference and passes it to a fresh editor on each call. The
 * editors keep a reference too, so the factory must outlive them all.
 */
#pragma once
#include "main/ui/externalparticle/editor/AutoParticleEditor.h"

namespace client::ui::externalparticle::editor {

// Makes an editor for each director.
class AutoParticleEditorFactory {
public:
    explicit AutoParticleEditorFactory(zel::changewatch::FileChangeWatcherFactory& changeWatcherFactory)
        : _changeWatcherFactory(changeWatcherFactory) {}

    std::shared_ptr<AutoParticleEditor> produce() const { return create<AutoParticleEditor>(_changeWatcherFactory); }

private:
    zel::changewatch::FileChangeWatcherFactory& _changeWatcherFactory;
};

}  // namespace client::ui::externalparticle::editor
