/*
 * Reads the member list for two requests that share one routine. Each handler first stores its own
 * value, the number of pages or the right to appoint, and then passes the table of the keys to
 * read from each entry.
 */
#include "Model/Clans/Society/SocietyMemberModel.h"

#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<SocietyMemberVo> kListedMember[] = {
    FIELDS(SocietyMemberVo, Uid, TeamName, Icon, Level, Vip, Con, Privilege, GuildStatus)};
constexpr FieldOf<SocietyMemberVo> kManagedMember[] = {
    FIELDS(SocietyMemberVo, Number, Uid, Type, TeamName, Vip, Con, Privilege, Zhanli, GuildStatus, Front, Back),
    {"mid", &SocietyMemberVo::mMiddle}};

}  // namespace

void SocietyMemberModel::onViewCb(const Json::Value& data) {
  setZPage(integer(data, "page"));
  readMembers(data, kListedMember);
}

void SocietyMemberModel::onManagerCb(const Json::Value& data) {
  setAppointStatus(integer(data, "appointStatus"));
  readMembers(data, kManagedMember);
}

// Fields outside the given table, such as Number for view(), are not filled.
void SocietyMemberModel::readMembers(const Json::Value& data, Fields<SocietyMemberVo> fields) {
  // Without a list the request fails, and memberDic stays as it was.
  if (!hasList(data, "list")) return void(fail());
  for (const Json::Value& entry : list(data, "list")) {
    const auto one = make<SocietyMemberVo>();
    read(*one, entry, fields);
    readList(one->honourDic, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
    memberDic.set(one->getUid(), one);
  }
}
