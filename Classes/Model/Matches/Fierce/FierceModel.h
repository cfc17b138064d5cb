/*
 * Sends the requests of the challenge and keeps what their handlers read. Requests without a
 * handler, such as choosing a level or inviting a friend, leave the members below as they are, so
 * their effect shows in the home record only after homeInfo is requested again.
 */
#pragma once
#include "Model/Matches/Fierce/FierceRecords.h"
#include "Net/BaseModel.h"

// The requests of the fierce challenge, except its matches.
class FierceModel : public BaseModel {
  using Self = FierceModel;

 public:
  FierceHomeVo home;
  Dictionary<FierceAwardVo> awardDic;
  Dictionary<GoodsExVo> rewardDic;  // goods of a claimed award or of a sweep
  Dictionary<FierceFriendVo> friendDic;

  bool homeInfo(Call<> done) { return post(1762, &Self::homeInfoCb, done); }
  bool awardInfo(Call<> done) { return post(1763, &Self::awardInfoCb, done, Asking); }
  // The meaning of the key "type" depends on the request: a kind of award here, a tab in the
  // friend list, and a position in the team when inviting or removing a friend.
  bool getAward(int type, Call<> done) { return post(1764, {{"type", type}}, &Self::getAwardCb, done); }
  bool inviteFriedList(int tab, Call<> done) { return post(1765, {{"type", tab}}, &Self::friendListCb, done, Asking); }
  bool inviteFried(int position, const std::string& uid, Call<> done) {
    return post(1766, {{"type", position}, {"friendsUid", uid}}, done);
  }
  bool deleteFried(int position, Call<> done) { return post(1767, {{"type", position}}, done); }
  // The level's id is sent as "matchId", here and in the sweep.
  bool selectLevel(int levelId, Call<> done) { return post(1768, {{"matchId", levelId}}, done); }
  bool matchFriends(Call<> done) { return post(1769, {}, done, Animated); }
  bool encourageFriend(Call<> done) { return post(1770, {}, done); }
  bool starLiz(Call<> done) { return post(1771, {}, done); }
  bool saodang(int levelId, Call<> done) { return post(2166, {{"matchId", levelId}}, &Self::saodangCb, done); }

 private:
  void homeInfoCb(const Json::Value& data);
  void awardInfoCb(const Json::Value& data);
  void getAwardCb(const Json::Value& data);
  void friendListCb(const Json::Value& data);
  void saodangCb(const Json::Value& data);
};
