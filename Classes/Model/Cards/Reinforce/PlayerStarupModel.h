#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// A player gets his next star, for gems and up to two copies of himself.
class PlayerStarupModel : public BaseModel {
 public:
  // All as they are afterwards.
  FIELD(int, PropNum)  // star gems
  FIELD(int, Qianli)
  FIELD(int, StarNum)  // of the club
  Ref<PlayerInstanceVo> starupPlayer;

  // A material of 0: none.
  bool playerStarup(long long playerId, long long material1, long long material2, Call<> done) {
    return post(1010, {{"playerId1", playerId}, {"playerId2", material1}, {"playerId3", material2}},
                &PlayerStarupModel::onPlayerStarupCb, done);
  }
  // The owned card gets its star, in place, and keeps all that a star does not change. None: it is not owned.
  PlayerInstanceVo* takePlayer() const;

 private:
  void onPlayerStarupCb(const Json::Value& data);
};
