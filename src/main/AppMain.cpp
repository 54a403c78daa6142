#include "main/AppMain.h"

#include "main/Core.h"
#include "main/textures/TextureCache.h"
#include "main/textures/TextureGroupTypes.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/layout/core/UIBox.h"

namespace client {

using base::create;
using zel::gpustage::s2d::Container2d;
using zel::layout::core::UIGroup;
using zel::layout::core::UIObject;

namespace {

std::shared_ptr<UIObject> find(const std::shared_ptr<UIObject>& object, const std::string& id) {
    if (object->id == id) return object;
    const auto* const group = dynamic_cast<const UIGroup*>(object.get());
    if (!group) return nullptr;
    for (const auto& child : group->childList()) {
        if (child->id == id) return child;
    }
    for (const auto& child : group->childList()) {
        if (auto found = find(child, id)) return found;
    }
    return nullptr;
}

std::shared_ptr<AppMain::UIBox> fillingBox() {
    auto box = create<AppMain::UIBox>();
    box->setAlign(UIObject::LEFT, UIObject::TOP);
    box->setFillMode(true, true);
    return box;
}

}  // namespace

AppMain::AppMain() = default;
AppMain::~AppMain() = default;

void AppMain::init() {
    initBaseUI();
}

void AppMain::initBaseUI() {
    _rootBox = fillingBox();
    _sessionBox = fillingBox();
    _persistentTextures =
        Core::textureManager->createTextureGroup(textures::TextureGroupTypes::APPMAIN_PERSISTENT_TEXTURE_GROUP);
    Core::persistanttextureGroup = _persistentTextures.get();
    _persistentTextureCache = std::make_unique<textures::TextureCache>(*_persistentTextures);
    Core::persistantTextureCache = _persistentTextureCache.get();
    _rootBox->addChild(_sessionBox);
    _dialogBgContainer = create<Container2d>();
    _rootBox->addChild(create<UIBox>(_dialogBgContainer));
}

std::shared_ptr<UIObject> AppMain::findObjectInUI(const std::string& id) const {
    return find(_rootBox, id);
}

void AppMain::resize() {}

void AppMain::tick(double) {}

}  // namespace client
