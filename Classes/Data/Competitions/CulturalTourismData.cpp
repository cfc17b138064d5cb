/*
 * Supplies the areas, levels and stories of cultural tourism and turns their bonus strings into
 * display text. Three tables fill dictionaries that this object holds and hands out by const
 * reference. Levels and stories have two-part keys, so a lookup must join the same parts in the
 * same order.
 */
#include "Data/Competitions/CulturalTourismData.h"

#include "Data/CoreHooks.h"
#include "Data/Players/PlayerDataItem.h"
#include "engine/base/text.h"

namespace {

using Area = CulturalTourismGrapVo;
using Story = CulturalTourismStoriseVo;
constexpr FieldOf<CulturalTourismGrapVo> kArea[] = {FIELDS(CulturalTourismGrapVo, Id, Type, Name, Desc, Img)};
// Levels reuse the area record: exp lands in TotleExp, while name, description and picture are not
// read.
constexpr FieldOf<CulturalTourismGrapVo> kCulturalTourismLevelFields[] = {
    FIELDS(CulturalTourismGrapVo, Id, Type, Level, Award), {"exp", &Area::mTotleExp}};
constexpr FieldOf<CulturalTourismStoriseVo> kStory[] = {
    FIELDS(CulturalTourismStoriseVo, Id, Type, Space, Name, Desc), {"icon", &Story::mPic}, {"award", &Story::mAdd}};
const Table<Area> areaTable{Db::Cache, "common_cultural_exchange_eara", kArea};
const Table<Area> levelTable{Db::Cache, "common_cultural_exchange_info", kCulturalTourismLevelFields};
const Table<Story> storyTable{Db::Cache, "common_see_and_hear_info", kStory};

struct StoryBonus {
  std::string line;
  float value;
};
// For "0-0-25-4" the value is 25 * 0.1 = 2.5 and the line is the text stored under pos4. When
// nothing can be split off, both callers return an empty string.
std::optional<StoryBonus> readBonus(std::string_view add) {
  const auto parts = splitNumbers(add, "", "-", 4);
  if (parts.empty()) return std::nullopt;
  return StoryBonus{coreHooks.text("stadium.xml", formatted("pos%d", parts[0][3])),
                    static_cast<float>(parts[0][2]) * 0.1f};
}

}  // namespace

const Dictionary<Area>& CulturalTourismData::getAllCulturalTourismData() {
  return areas_.get([](auto& into) { areaTable.all(into, &Area::mType); });
}

const TextDictionary<Area>& CulturalTourismData::getCTAddeData() {
  return levels_.get([](auto& into) { levelTable.all(into, by(&Area::mType, &Area::mLevel)); });
}

const TextDictionary<Story>& CulturalTourismData::getStoriesData() {
  return stories_.get([](auto& into) { storyTable.all(into, by(&Story::mType, &Story::mSpace)); });
}

int CulturalTourismData::maxLevel() {
  return config::integer(Db::Cache, "select max(level) from common_cultural_exchange_info");
}

int CulturalTourismData::getNeedExp(int type, int level) {
  const Area* found = getCTAddeData().at(config::keyOf(type, level));
  // A level without a record, such as one past the highest, also gives 0.
  return found ? found->getTotleExp() : 0;
}

std::string CulturalTourismData::getAddDesc(int level, int type, int mode, int& attribute) {
  std::string text;
  // Below level 1 there is no lookup. As with an unknown level, the text stays empty and
  // "attribute" keeps the caller's value.
  const Area* found = level > 0 ? getCTAddeData().at(config::keyOf(type, level)) : nullptr;
  if (!found) return text;
  // "1-5-30|2-7-12" gives "+ 30" for attribute 5, then "+ 12%" for attribute 7, and leaves
  // "attribute" at 7.
  for (const auto& bonus : splitNumbers(found->getAward(), "|", "-")) {
    if (bonus.size() < 3) continue;
    attribute = bonus[1];
    if (!text.empty()) text += mode == 1 ? "\n\n" : "\n";
    text += PlayerDataItem::getInstance()->nameOf(attribute) + ": + " + std::to_string(bonus[2]);
    if (bonus[0] != 1) text += "%";
  }
  return text;
}

std::string CulturalTourismData::getAddDesc2(std::string_view add) {
  const auto bonus = readBonus(add);
  return bonus ? formatted(coreHooks.text("stadium.xml", "ct_stories_add_desc2"), bonus->line, bonus->value) : "";
}

std::string CulturalTourismData::getAddDesc(std::string_view name, std::string_view add) {
  const auto bonus = readBonus(add);
  if (!bonus) return "";
  const std::string text = coreHooks.text("stadium.xml", "ct_stories_add_desc");
  // A backslash followed by n in the stored text becomes a real line break here.
  return replaceAll(formatted(text, name, bonus->line, bonus->value), "\\n", "\n");
}
