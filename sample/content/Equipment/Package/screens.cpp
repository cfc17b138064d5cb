#include "Scenes/Equipment/Package/PackageLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> bag() { return overHomeGround(make<PackageLayer>()); }

const Screen bagScreen{"bag", &bag, sample::Account::Manager};

}  // namespace
