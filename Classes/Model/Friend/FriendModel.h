/*
 * Sends a friend application to a club, or loads another club's formation, coach, jerseys and
 * players for viewing. Each view writes the same fields, so the model has room for one club at a
 * time.
 */
#pragma once
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

class FriendModel : public BaseModel {
 public:
  // ---- of the club that is looked at
  FIELD(int, FormationId)
  FIELD(int, CoachId)
  FIELD(int, JerseysId)
  Dictionary<PlayerInstanceVo> playerDic;  // by position

  bool getFriendApply(const std::string& uid, Call<> done) { return post(1112, {{"friendUid", uid}}, done); }
  bool getFriendView(const std::string& uid, Call<> done) {
    return post(1120, {{"friendUid", uid}}, &FriendModel::onGetFriendViewCb, done);
  }

 private:
  void onGetFriendViewCb(const Json::Value& data);
};
