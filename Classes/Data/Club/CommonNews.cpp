/*
 * Loads the id and title of the game's notices into a dictionary by id.
 */
#include "Data/Club/CommonNews.h"

namespace {

constexpr FieldOf<SystemAfficheVo> kNotice[] = {FIELDS(SystemAfficheVo, Id, Title)};
const Table<SystemAfficheVo> newsTable{Db::Cache, "common_news_info", kNotice};

}  // namespace

void CommonNews::getCommonNewsList(Dictionary<SystemAfficheVo>& notices) {
  newsTable.all(notices, &SystemAfficheVo::mId);
}
