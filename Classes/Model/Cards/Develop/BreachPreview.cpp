/*
 * Shows what a breakthrough stage does to a player. applyStage changes the card it is given, so a
 * comparison needs a copy: the untouched card is "before" and the changed copy is "after" in
 * attributes.
 */
#include "Model/Cards/Develop/BreachPreview.h"

#include "Data/Players/SkillData.h"
#include "Model/Cards/Develop/DevelopTrial.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"

namespace breach {

std::vector<Attribute> attributes(const PlayerInstanceVo& before, const PlayerInstanceVo& after) {
  constexpr std::pair<int, int> kGroups[] = {{5, 7}, {8, 10}, {14, 15}};
  SkillVo skill;
  SkillData::getInstance()->getSkillDataById(before.getSkillId1(), skill);
  const int main = skill.getFetterAtt();
  std::vector<Attribute> rows;
  for (const auto& [first, last] : kGroups) {
    if (main < first || main > last) continue;
    for (int kind = first; kind <= last; ++kind) {
      const int value = sublimatedValue(before, kind);
      // The main attribute goes to the front and the others keep their order: main 9 gives 9, 8,
      // 10.
      rows.insert(kind == main ? rows.begin() : rows.end(), {kind, value, sublimatedValue(after, kind) - value});
    }
  }
  return rows;
}

int growValue(int growType) {
  constexpr int kFirstType = 4, kValues[] = {70, 74, 76, 80, 82, 87, 90, 93, 96};
  // Type 4 gives 70 and type 12 gives 96; types outside this range give 0.
  return growType >= kFirstType && growType - kFirstType < std::ssize(kValues) ? kValues[growType - kFirstType] : 0;
}

int shownRating(const PlayerInstanceVo& player) { return std::min(player.getZonghe(), 9999); }

void applyStage(const std::string& changes, PlayerInstanceVo& player) {
  PlayerUtil::getInstance()->updateBreachPlayerData(changes, player);
  // The recomputation has to come after the stage's changes to take them in.
  recomputeCard(player);
}

}  // namespace breach
