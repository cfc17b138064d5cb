/*
 * Lists named screens for cheering in the euro cup and the stars league. Each entry pairs a name
 * with a function that builds the layer, and some also name an account. The templates below make
 * the layer from a fixed match, and some then release a check box so that a later view shows.
 */
#include "Scenes/Countries/CupCheer/CheerAwardLayer.h"
#include "Scenes/Countries/CupCheer/CheerMainLayer.h"
#include "Scenes/Countries/CupCheer/CheerMatchLayer.h"
#include "sample/world/screen.h"

namespace {

constexpr CheerMatch kEuroMatch{1, 11, 4, 2}, kStarsMatch{1, 3, 4, 2};

// Picks the match at compile time. A layer other than the two Cs types gets kStarsMatch, so a
// further euro layer must join the condition.
template <class Layer>
Ref<Layer> cheeredMatch() {
  return make<Layer>(
      std::is_same_v<Layer, CsCheerMatchLayer> || std::is_same_v<Layer, CsCheerAwardLayer> ? kEuroMatch : kStarsMatch);
}

// The day is a template argument, so that each use is a function without parameters, as the table
// needs.
template <class Layer, int day>
Ref<Layer> finishedMatch() {
  const auto screen = make<Layer>(CheerMatch{2, day, 0, 5});
  screen->template find<CheckBox>("bracket")->released({}, true);
  return screen;
}

Ref<CsCheerAwardLayer> cheerAwards() {
  const auto screen = cheeredMatch<CsCheerAwardLayer>();
  screen->find<CheckBox>("awards")->released({}, true);
  return screen;
}

constexpr auto kChoosing = sample::Account::Manager;
// The choice entries build the same layer as the plain ones and differ in the account alone.
const Screen cheerScreens[] = {{"euro cheering", +[] { return make<CsCheerMainLayer>(); }},
                               {"euro cheering choice", +[] { return make<CsCheerMainLayer>(); }, kChoosing},
                               {"euro cheered match", &cheeredMatch<CsCheerMatchLayer>},
                               {"euro cheered bracket", &finishedMatch<CsCheerMatchLayer, 10>},
                               {"euro cheer levels", &cheeredMatch<CsCheerAwardLayer>},
                               {"euro cheer awards", &cheerAwards},
                               {"stars cheering", +[] { return make<StarsCheerMainLayer>(); }},
                               {"stars cheering choice", +[] { return make<StarsCheerMainLayer>(); }, kChoosing},
                               {"stars cheered match", &cheeredMatch<StarsCheerMatchLayer>},
                               {"stars cheered bracket", &finishedMatch<StarsCheerMatchLayer, 2>},
                               {"stars cheer levels", &cheeredMatch<StarsCheerAwardLayer>}};

}  // namespace
