#include "Model/Activities/Activity/ActivityModel.h"
#include "Model/Start/Login/LoginModel.h"
#include "Model/Start/Login/LoginParser.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

template <class T>
struct Flag {
  const char* member;
  void (T::*set)(int);
};

constexpr Flag<TipFlags> kTips[] = {{"levelPackageCount", &TipFlags::setLevelPackage},
                                    {"dayStatus", &TipFlags::setSign},
                                    {"lotteryCount", &TipFlags::setDazhuanpanNum},
                                    {"bargodCount", &TipFlags::setMenshenNum},
                                    {"achievementStatus", &TipFlags::setAchievementStatus},
                                    {"filedNum", &TipFlags::setFiledNum},
                                    {"worldHomeOpenStatus", &TipFlags::setWorldHomeOpenStatus},
                                    {"dayTaskCount", &TipFlags::setDailyTaskGiftCount},
                                    {"mallVipStatus", &TipFlags::setMallVipStatus},
                                    {"legendPastStatus", &TipFlags::setLegendPastStatus},
                                    {"formationStatus", &TipFlags::setFormationStatus},
                                    {"activityHuntStatus", &TipFlags::setActivityHuntStatus},
                                    {"corpsTwoOpen", &TipFlags::setCorpsTwoOpen},
                                    {"dayRechargeAward", &TipFlags::setNewSeverAward},
                                    {"equipAchieveAward", &TipFlags::setEquipAchieveAward}};

constexpr Flag<UserData> kTeamFlags[] = {
    {"europeStatus", &UserData::setEuropeStatus},     {"corpsStatus", &UserData::setCorpsStatus},
    {"starNum", &UserData::setStarNumStatus},         {"skinMallStatus", &UserData::setSkinMallStatus},
    {"luaMatchStatus", &UserData::setLuaMatchStatus}, {"cheerleadingStatus", &UserData::setCheerleading}};
constexpr Flag<TeamSession> kSession[] = {{"guildTypeStatus", &TeamSession::setGuildTypeStatus},
                                          {"midGuideStatus", &TeamSession::setMidGuideStatus},
                                          {"newSkinType", &TeamSession::setNewSkinType},
                                          {"clubAdd", &TeamSession::setClubAddValue},
                                          {"clubAddId", &TeamSession::setMaxNumClubId}};

constexpr int kGrowthFund = 16;

}  // namespace

void LoginParser::readStatus() {
  model_.setMailCount(integer(data_, "newCount"));
  model_.setRecruitCount(integer(data_, "recruitCount"));
  for (const auto& flag : kTips) (tips_.*flag.set)(integer(data_, flag.member));
  for (const auto& flag : kTeamFlags) (user_.*flag.set)(integer(data_, flag.member));
  for (const auto& flag : kSession) (user_.*flag.set)(integer(data_, flag.member));
}

void LoginParser::readActivities() {
  auto& activities = ActivityUtil::getInstance()->activityDic;
  ActivityModel::readSwitches(data_, activities);
  if (activities.has(kGrowthFund)) tips_.setJijingOpenStatus(true);
}

void LoginParser::readClubSkills() {
  readList(user_.clubSkillAddDic, list(data_, "clubSkillAdd"), kClubSkillAdd, &ClubSkillAddVo::mAttType);
}
