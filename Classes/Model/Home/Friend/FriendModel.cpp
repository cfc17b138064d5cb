/*
 * Fills the friend model from its responses. The lists of clubs share one reader, which differs by
 * the name of the list and of the status value, and the stamina callback also updates the shared
 * team state.
 */
#include "Model/Home/Friend/FriendModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

void FriendModel::readClubs(const Json::Value& data, const char* listName, const char* statusName) {
  static constexpr FieldOf<FriendVo> kClub[] = {
      FIELDS(FriendVo, Uid, TeamName, Icon, Vip, Level, Privilege, LeagueRank, GuildStatus)};
  if (!hasList(data, listName)) return void(fail(kListError));
  for (const Json::Value& entry : list(data, listName)) {
    const auto club = make<FriendVo>();
    read(*club, entry, kClub);
    // Without a status name the new record keeps its default status.
    if (statusName) club->setStatus(integer(entry, statusName));
    readList(club->honorDic, list(entry, "honorList"), kHonourInfo, &HonourInfoVo::mId);
    // Clubs are added by uid without emptying friendDic first, so clubs from an earlier list stay
    // in it.
    friendDic.set(club->getUid(), club);
  }
}

void FriendModel::onGetFriendListCb(const Json::Value& data) {
  static constexpr FieldOf<FriendModel> kCounts[] = {FIELDS(FriendModel, InspireCount, FriendCount, FriendMaxCount)};
  read(*this, data, kCounts);
  readClubs(data, "friendList", "inspireStatus");
}

// The response has the team's new stamina. The gift is the difference.
void FriendModel::onStaminaCb(const Json::Value& data) {
  // The old value has to be taken before storeBalances overwrites it: 40 before and 46 after give
  // a gain of 6.
  const int before = user().teamInfo.getTili();
  storeBalances(data, {FIELDS(TeamInfoVo, Tili)});
  setGainedTili(user().teamInfo.getTili() - before);
}

void FriendModel::onChatCb(const Json::Value& data) {
  setPropNum(integer(data, "propNum"));
  readChatChannels(worldNewsDic, clubNewsDic, data, false);
}

void FriendModel::onGetFriendViewCb(const Json::Value& data) {
  setCoachId(integer(data, "coachId"));
  setFormationId(integer(data, "formatId"));
  setJerseysId(integer(data, "jerseysId"));
  if (!readShownPlayers(data, playerDic, {.specialClub = integer(data, "icon")})) fail(kListError);
}
