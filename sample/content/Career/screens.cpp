/*
 * Names one screen, the career matches, built with the arguments 506 and false.
 */
#include "Scenes/Career/PlayerCareerMatchLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<PlayerCareerMatchLayer> matches() { return make<PlayerCareerMatchLayer>(506, false); }

const Screen screen{"career matches", &matches};

}  // namespace
