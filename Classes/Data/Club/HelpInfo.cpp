/*
 * Loads help entries into dictionaries by id, either for one tab and channel or without such a
 * choice.
 */
#include "Data/Club/HelpInfo.h"

namespace {

constexpr FieldOf<HelpInfoVo> kEntry[] = {FIELDS(HelpInfoVo, Id, OpenLevel, Title, Desc, Type),
                                          {"goto", &HelpInfoVo::mJumpTo},
                                          {"goto_desc", &HelpInfoVo::mJumpToDesc}};
const Table<HelpInfoVo> helpInfoTable{Db::Cache, "common_help_info", kEntry};
// Has the same table name and columns as helpInfoTable but reads another database, so
// getAllHelpInfo and getHelpInfoByType draw on different data.
const Table<HelpInfoVo> other{Db::Equip, "common_help_info", kEntry};

}  // namespace

void HelpInfo::getHelpInfoByType(int type, int channel, Dictionary<HelpInfoVo>& entries) {
  helpInfoTable.all(entries, &HelpInfoVo::mId, "where type = ? and channel = ?", type, channel);
}

void HelpInfo::getAllHelpInfo(Dictionary<HelpInfoVo>& entries) { other.all(entries, &HelpInfoVo::mId); }
