#include "Data/Club/HelpInfo.h"

namespace {

using Vo = HelpInfoVo;
constexpr Field kEntry[] = {
    FIELDS(HelpInfoVo, Id, OpenLevel, Title, Desc, Type), {"goto", &Vo::mJumpTo}, {"goto_desc", &Vo::mJumpToDesc}};
const Table<Vo> table{Db::Cache, "common_help_info", kEntry};
const Table<Vo> other{Db::Equip, "common_help_info", kEntry};

}  // namespace

void HelpInfo::getHelpInfoByType(int type, int channel, Dictionary<Vo>& entries) {
  table.all(entries, &Vo::mId, "where type = ? and channel = ?", type, channel);
}

void HelpInfo::getAllHelpInfo(Dictionary<Vo>& entries) { other.all(entries, &Vo::mId); }
