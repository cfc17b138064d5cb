#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// Gives a player his next star, for gems and up to two copies of him.
class PlayerStarupModel : public BaseModel {
 public:
  // The values after the new star.
  FIELD(int, PropNum)  // star gems
  FIELD(int, Qianli)
  FIELD(int, StarNum)  // the club's total of stars
  Ref<PlayerInstanceVo> starupPlayer;

  // "material1" and "material2" are 0 if there is none.
  bool playerStarup(long long playerId, long long material1, long long material2, Call<> done) {
    return post(1010, {{"playerId1", playerId}, {"playerId2", material1}, {"playerId3", material2}},
                &PlayerStarupModel::onPlayerStarupCb, done);
  }
  // Updates the owned card in place, and keeps what a star does not change. Returns null if the card is not owned.
  PlayerInstanceVo* takePlayer() const;

 private:
  void onPlayerStarupCb(const Json::Value& data);
};
