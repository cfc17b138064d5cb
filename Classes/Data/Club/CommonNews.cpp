#include "Data/Club/CommonNews.h"

namespace {

constexpr Field kNotice[] = {FIELDS(SystemAfficheVo, Id, Title)};
const Table<SystemAfficheVo> table{Db::Cache, "common_news_info", kNotice};

}  // namespace

void CommonNews::getCommonNewsList(Dictionary<SystemAfficheVo>& notices) { table.all(notices, &SystemAfficheVo::mId); }
