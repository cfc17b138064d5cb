/*
 * Lists the choice of pictures over the server choice, and the story's download over the store's
 * cover, both ready-made login scenes.
 */
#include "Scenes/Update/AuditResourceUpdateScene.h"
#include "Scenes/Update/ResourcesDownloadLayer.h"
#include "sample/content/Login/stages.h"
#include "sample/world/screen.h"

namespace {

const Screen screens[] = {{"login pictures", &overLogin<AuditResourceUpdateScene>},
                          {"login story download", +[] { return overCover<ResourcesDownloadLayer>(std::string()); }}};

}  // namespace
