/*
 * Names the wardrobe popup, its set editor and its question as screens. The first three share one
 * wearer and the club's gear.
 */
#include "Scenes/Equipment/Wardrobe/WardrobeEquipLayer.h"
#include "Scenes/Equipment/Wardrobe/WardrobePop.h"
#include "Scenes/Equipment/Wardrobe/WardrobeSurePop.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kWearer = 9000000009;

// The editor opens on set 0 or, with kNewSet, on a new one; the question gets an outfit of three
// piece ids.
const Screen wardrobeScreens[] = {
    {"wardrobe", +[] { return make<WardrobePop>(kWearer, kClubGear, Call<>()); }},
    {"wardrobe set", +[] { return make<WardrobeEquipLayer>(kWearer, 0, kClubGear); }},
    {"wardrobe new set", +[] { return make<WardrobeEquipLayer>(kWearer, WardrobeEquipLayer::kNewSet, kClubGear); }},
    {"wardrobe question", +[] {
       return make<WardrobeSurePop>(kClubGear, wardrobe::Outfit{9200000055, 9200000056, 9200000001}, Call<>());
     }}};

}  // namespace
