/*
 * Answers which team level opens a feature and which guide step belongs to a level. One database
 * table serves both: rows with jump 1 are guide steps, and rows with jump -1 are features. Each
 * group is held in a member of its own, and the lookup by type may need both.
 */
#include "Data/Club/CommonOpenLevel.h"

namespace {

constexpr FieldOf<HelpLevelOpenVo> kStep[] = {FIELDS(HelpLevelOpenVo, Id, Type, Level),
                                              {"minlevel", &HelpLevelOpenVo::mMinLevel},
                                              {"nexttype", &HelpLevelOpenVo::mNextType}};
const Table<HelpLevelOpenVo> stepTable{Db::Cache, "common_open_level", kStep};
// Stops before MinLevel, which leaves Id, Type and Level, enough to find a feature's level.
const Table<HelpLevelOpenVo> featureTable{Db::Cache, "common_open_level",
                                          Fields(kStep).before(&HelpLevelOpenVo::mMinLevel)};

}  // namespace

const Dictionary<HelpLevelOpenVo>& CommonOpenLevel::getAllLevelOpenDic() {
  return steps_.get([](auto& into) { stepTable.all(into, &HelpLevelOpenVo::mLevel, "where jump = 1"); });
}

int CommonOpenLevel::getOpenLevelByType(int type) {
  const auto& features =
      features_.get([](auto& into) { featureTable.all(into, &HelpLevelOpenVo::mType, "where jump = -1"); });
  const HelpLevelOpenVo* feature = features.at(type);
  // A positive level in the feature's own row wins. Otherwise a guide step of the same type
  // decides.
  if (feature && feature->getLevel() > 0) return feature->getLevel();
  // Steps are keyed by level, so finding one by type takes a search.
  for (auto [level, step] : getAllLevelOpenDic())
    if (step.getType() == type) return step.getLevel();
  return feature ? feature->getLevel() : 0;
}

int CommonOpenLevel::getNextHelpStep(int type) {
  return config::integer(Db::Cache, "select nexttype from common_open_level where type = ? and jump = 1", type);
}

std::string CommonOpenLevel::getLevelDesc(int level) {
  // Both ends count: a row with minlevel 10 and level 15 serves team levels 10 to 15. Rows with
  // minlevel 0 are left out.
  return config::text(Db::Cache,
                      "select desc from common_open_level where minlevel > 0 and minlevel <= ? and level >= ?", level,
                      level);
}
