/*
 * Reads the chapters of the player career from a table that mixes rows for single clubs with rows
 * of club 0, which apply to all clubs. Each query accepts both kinds, so a caller that passes club
 * 0 gets just the general rows. Three table objects read the same database table and differ in the
 * columns they load: whole chapters, numbered names, and the name and icons that a stage record
 * takes from its chapter.
 */
#include "Data/Campaigns/PlayerCareerCategory.h"

namespace {

constexpr FieldOf<PlayerCareerCategoryVo> kPlayerCareerCategoryFields[] = {
    FIELDS(PlayerCareerCategoryVo, CategoryId, Name, Id, club, Icon, Desc, Diamond),
    {"open_level", &PlayerCareerCategoryVo::mOpenlevel}};
const Table<PlayerCareerCategoryVo> playerCareerCategoryCategories{Db::Cache, "common_player_pve_category",
                                                                   kPlayerCareerCategoryFields};
// Cuts the field list at Id, which leaves CategoryId and Name, so the order of the list above
// matters.
const Table<PlayerCareerCategoryVo> names{Db::Cache, "common_player_pve_category",
                                          Fields(kPlayerCareerCategoryFields).before(&PlayerCareerCategoryVo::mId)};

constexpr FieldOf<CareerMatchVo> kPlayerCareerCategoryStageFields[] = {FIELDS(CareerMatchVo, Icon, ClubIcon, Name)};
const Table<CareerMatchVo> playerCareerCategoryStages{Db::Cache, "common_player_pve_category",
                                                      kPlayerCareerCategoryStageFields};

}  // namespace

void PlayerCareerCategory::getPlayerCareerCategoryDic(int club, Categories& all) {
  playerCareerCategoryCategories.all(all, &PlayerCareerCategoryVo::mCategoryId, "where club = ? or club = 0", club);
}

void PlayerCareerCategory::getCategoryMatchInfo(int club, int categoryId, CareerMatchVo& stage) {
  playerCareerCategoryStages.one(stage, "where (club = ? or club = 0) and category_id = ?", club, categoryId);
}

int PlayerCareerCategory::getMatchIcon(int club, int categoryId) {
  return config::integer(Db::Cache,
                         "select icon from common_player_pve_category where (club = ? or club = 0) and category_id = ?",
                         club, categoryId);
}

void PlayerCareerCategory::getNameCareerCategoryDic(int club, int lastCategoryId, Categories& all) {
  int number = 0;
  names.each(
      [&](const Ref<PlayerCareerCategoryVo>& category) {
        // Numbers follow the order in which rows arrive, while the key stays the category id: if
        // chapters 3 and 7 come first, they get the ids 1 and 2.
        category->setId(++number);
        all.set(category->getCategoryId(), category);
      },
      "where (club = ? or club = 0) and category_id <= ?", club, lastCategoryId);
}
