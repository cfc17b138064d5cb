/*
 * Shows the fuzion bracket inside the season frame, with seven made-up ties between the same two
 * clubs. The frame goes in before the bracket view, and the view gets its ties in one updateData
 * call.
 */
#include "Scenes/Competition/CompetitionHome.h"
#include "Scenes/Competition/EightToOneView.h"
#include "sample/world/screen.h"

namespace {

// The bracket of the one competition that has no screen for it.
class FuzionBracket : public SubLayer {
 public:
  bool init() override {
    addSeasonFrame(*this);
    const Fixture::Side silver{"银杉镇", "1-100301", 20317, 0, 2, 1}, red{"赤岭流浪者", "1-100302", 20508, 0, 3, 101};
    Ties ties;
    // Places 1 to 6 carry their own number in the fixture and place 7 carries 0. The next value
    // alternates: 2 for odd places, 0 for even ones.
    for (int place = 1; place <= 7; ++place)
      ties[place] = {silver, red, {place < 7 ? place : 0, place % 2 * 2, 1, "03-05", "20:00"}};
    add(make<EightToOneView>(bracket::kFuzion), size().middle())->updateData(ties);
    return true;
  }
};

const Screen fuzionBracket{"fuzion bracket", +[] { return make<FuzionBracket>(); }};

}  // namespace
