/*
 * Reads a club's career categories as full records, match headers, icons or a numbered list of
 * names. Rows of club 0 are included for whichever club is asked for.
 */
#include "Data/Competitions/PlayerCareerCategory.h"

namespace {

using Vo = PlayerCareerCategoryVo;
// CategoryId and Name must stay the first two entries, because the names table below reads just
// that prefix.
constexpr Field kCategory[] = {FIELDS(PlayerCareerCategoryVo, CategoryId, Name, Id, club, Icon, Desc, Diamond),
                               {"open_level", &Vo::mOpenlevel}};
const Table<Vo> categories{Db::Cache, "common_player_pve_category", kCategory};
const Table<Vo> names{Db::Cache, "common_player_pve_category", std::span(kCategory).first(2)};

constexpr Field kStage[] = {FIELDS(CareerMatchVo, Icon, ClubIcon, Name)};
const Table<CareerMatchVo> stages{Db::Cache, "common_player_pve_category", kStage};

}  // namespace

void PlayerCareerCategory::getPlayerCareerCategoryDic(int club, Categories& all) {
  categories.all(all, &Vo::mCategoryId, "where club = ? or club = 0", club);
}

void PlayerCareerCategory::getCategoryMatchInfo(int club, int categoryId, CareerMatchVo& stage) {
  // The parentheses are needed: AND binds tighter than OR, so without them a row of the club would
  // match whatever its category.
  stages.one(stage, "where (club = ? or club = 0) and category_id = ?", club, categoryId);
}

int PlayerCareerCategory::getMatchIcon(int club, int categoryId) {
  return config::integer(Db::Cache,
                         "select icon from common_player_pve_category where (club = ? or club = 0) and category_id = ?",
                         club, categoryId);
}

void PlayerCareerCategory::getNameCareerCategoryDic(int club, int lastCategoryId, Categories& all) {
  int number = 0;
  names.each(
      [&](const Ref<Vo>& category) {
        // The id is not read for names, so it carries a running number instead. If categories 4
        // and 7 arrive in that order, they get ids 1 and 2 but keep 4 and 7 as keys.
        category->setId(++number);
        all.set(category->getCategoryId(), category);
      },
      "where (club = ? or club = 0) and category_id <= ?", club, lastCategoryId);
}
