#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Leagues/Competition/EightToOneView.h"
#include "engine/base/text.h"
#include "sample/world/screen.h"

namespace {

// The bracket in the fuzion's form. The fuzion's own screens draw another one.
class FuzionBracket : public SubLayer {
 public:
  bool init() override {
    addSeasonFrame(*this);
    std::vector<Fixture::Side> clubs;  // the winner of each tie is added, for the next round
    for (const char* name : {"银杉镇", "云顶城", "风车堡", "港湾联", "黑曜石", "北岸灯塔", "玄岩铁骑", "曙光海鸥"}) {
      const int n = static_cast<int>(clubs.size());
      clubs.push_back({name, formatted("1-%d", 100301 + n), 20311 + n, 0, n % 3 + 1, n % 2 ? 101 : 1});
    }
    Ties ties;
    for (int place = 1; place <= 7; ++place) {
      const Fixture::Side home = clubs[2 * place - 2], away = clubs[2 * place - 1];
      ties[place] = {home, away, {place < 7 ? place : 0, place % 2 * 2, 1, "03-05", "20:00"}};
      clubs.push_back(place % 2 ? home : away);
    }
    add(make<EightToOneView>(bracket::kFuzion), size().middle())->updateData(ties);
    return true;
  }
};

const Screen fuzionBracket{"fuzion bracket", +[] { return make<FuzionBracket>(); }};

}  // namespace
