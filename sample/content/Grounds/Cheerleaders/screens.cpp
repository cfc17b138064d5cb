// The cheerleaders of the sample's club.
#include "Scenes/Grounds/Cheerleaders/CheerleadersInfoLayer.h"
#include "Scenes/Grounds/Cheerleaders/CheerleadersLayer.h"
#include "Scenes/Grounds/Cheerleaders/CheerleadersPhotoLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen all{"cheerleaders", +[] { return make<CheerleadersLayer>(); }};
// The same id, 1, is used for the photo entries, so all three show one cheerleader.
const Screen one{"cheerleader", +[] { return make<CheerleadersInfoLayer>(1); }};
// The photo layer takes a Cheerleader object, where the info layer takes the bare id.
const Screen photos{"cheerleader photos", +[] { return make<CheerleadersPhotoLayer>(Cheerleader(1)); }};
// Receives a single photo, number 2, instead of the cheerleader.
const Screen photo{"cheerleader photo", +[] { return make<CheerleadersPhotoPop>(Cheerleader(1).photo(2)); }};

}  // namespace
