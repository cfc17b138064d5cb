#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/UserData.h"

namespace {

using Team = TeamInfoVo;
constexpr FieldOf<Team> kTeam[] = {
    FIELDS(Team, Level, Tili, Jingli, TeamName, NickName, Icon, Gold, Vip, CombatPower, Diamond, Club),
    {"newExperience", &Team::mExperience},
    {"newCoin", &Team::mCoin},
    {"formatId", &Team::mformationId},
    {"regDate", &Team::mRegistDate},
    {"amountDiamond", &Team::mVipDiamond}};
constexpr FieldOf<Team> kBeside[] = {
    FIELDS(Team, TiliTime, JingliTime, Score, Gem, Privilege, PrivilegeDay, LeagueRank, GuildStatus),
    {"fieldLevel", &Team::mStadiumLevel},
    {"fansShopLevel", &Team::mBallfanLevel}};

}  // namespace

bool LoginParser::readTeam() {
  const Json::Value& info = member(data_, "teamInfo");
  if (!info.isObject()) return lacks("teamInfo");
  Team team = user_.teamInfo;  // keeps balances that only other responses contain
  read(team, info, kTeam);
  read(team, data_, kBeside);
  if (team.getPrivilege() == 0) team.setPrivilege(1);
  team.setAtkTactics(atkTactics_);
  team.setDefTactics(defTactics_);
  team.setCoachHallLevel(coachLevel_);
  user_.teamInfo = model_.teamInfo = team;
  return true;
}
