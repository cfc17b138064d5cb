/*
 * Lists the choice of pictures over the server choice, and the story's download over the store's
 * cover, with an empty string as argument.
 */
#include "Scenes/Start/Update/AuditResourceUpdateScene.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "sample/content/Start/Login/stages.h"
#include "sample/world/screen.h"

namespace {

const Screen screens[] = {{"login pictures", &overLogin<AuditResourceUpdateScene>},
                          {"login story download", +[] { return overCover<ResourcesDownloadLayer>(std::string()); }}};

}  // namespace
