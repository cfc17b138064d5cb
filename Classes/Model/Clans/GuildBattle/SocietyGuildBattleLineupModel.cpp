/*
 * Sorts the response to a lineup request into two dictionaries, the fielded clubs by their slot
 * and the reserves by their uid.
 */
#include "Model/Clans/GuildBattle/SocietyGuildBattleLineupModel.h"

namespace {

constexpr FieldOf<SocietyLineupVo> kFieldedClub[] = {FIELDS(SocietyLineupVo, Type, Uid, TeamName, Zhanli, Front, Back),
                                                     {"mid", &SocietyLineupVo::mMiddle}};

}  // namespace

void SocietyGuildBattleLineupModel::onLineupListCb(const Json::Value& data) {
  setMatchStatus(integer(data, "matchStatus"));
  readList(clubDic, list(data, "clubList"), kFieldedClub, &SocietyLineupVo::mType);
  for (const Json::Value& entry : list(data, "teamList")) {
    const auto reserve = make<SocietyLineupVo>();
    read(*reserve, entry, kFieldedClub);
    // Type is below 1 for a reserve and names no slot, so the uid is the key.
    teamDic.set(reserve->getUid(), reserve);
  }
}
