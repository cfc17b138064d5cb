/*
 * Collects the user's tourism bonuses and shows them as two blocks of text, one for areas and one
 * for stories. tourismBonuses sorts them by attribute and by line, and init then picks them in a
 * fixed order, so the order of the user's dictionary does not show. Attributes and lines without a
 * bonus are left out.
 */
#include "Scenes/Grounds/CulturalTourism/CulturalTourismAddPop.h"

#include <map>

#include "Base/Texts.h"
#include "Scenes/Grounds/CulturalTourism/TourismItems.h"
#include "Util/Power/Power.h"
#include "engine/base/text.h"

namespace {

struct TourismBonuses {
  std::map<int, std::string> areas;  // texts by attribute
  std::map<int, int> lines;          // tenths of a percent, by line of the team
};

TourismBonuses tourismBonuses() {
  CulturalTourismData& data = *CulturalTourismData::getInstance();
  TourismBonuses all;
  for (auto [key, bonus] : user().culturalTourismDic) {
    if (bonus.getAddType() == tourism::kAreaBonus) {
      int attribute = 0;
      const std::string text = data.getAddDesc(bonus.getLevel(), bonus.getType(), 1, attribute);
      if (!text.empty()) all.areas[attribute] = text;
    } else if (const auto* story = data.getStoriesData().at(config::keyOf(bonus.getAddType() - 1, bonus.getType()))) {
      const auto parts = splitNumbers(story->getAdd(), "", "-", 4);
      if (!parts.empty()) all.lines[parts[0][3]] += parts[0][2];
    }
  }
  return all;
}

}  // namespace

bool CulturalTourismAddPop::init() {
  const TourismBonuses all = tourismBonuses();
  std::string areas, stories;
  for (const int attribute : power::kShownKinds)
    if (const auto found = all.areas.find(attribute); found != all.areas.end())
      areas += (areas.empty() ? "" : "\n\n") + found->second;
  for (const int line : {1, 2, 4, 8, 16})
    if (const auto found = all.lines.find(line); found != all.lines.end() && found->second > 0)
      stories += texts::stadium("ct_stories_add_desc2", texts::stadium(formatted("pos%d", line)),
                                static_cast<double>(found->second) * 0.1) +
                 "\n\n";
  setAdditions("whlyjc", replaceAll(areas, "\\n", "\n"), replaceAll(stories, "\\n", "\n"));
  return true;
}
