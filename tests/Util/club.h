/*
 * Builds the shared team state from known rows and gives tests short helpers to fill it, so that a
 * test starts from an emptied UserData with the first formation chosen.
 */
#pragma once
#include <gtest/gtest.h>

#include <string>

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "tests/Data/databases.h"

// Fills the team state for one test, and empties it at the end. The formations are 442 (1), 541 (2), and 333 (3), which
// is invalid.
struct Club {
  explicit Club(const std::string& rows = "")
      : databases("insert into common_formation_info (id, name) values (1, '442'), (2, '541'), (3, '333');" + rows),
        data(user()) {
    reset();
    data.teamInfo.setformationId(1);
  }
  ~Club() { reset(); }

  PlayerInstanceVo& add(long long id, int playerId, int position) {
    auto player = make<PlayerInstanceVo>();
    player->setId(id);
    player->setPlayerId(playerId);
    player->setPosition(position);
    data.playerDic.set(id, player);
    data.setPlayerBattleSyncFlag(1);
    return *player;
  }

  // Declared before data, so the rows are loaded before user() runs, and destroyed after the
  // destructor's body has called reset().
  Databases databases;
  UserData& data;

 private:
  void reset() {
    data.purgeSelf();
    data.teamInfo = {};
    data.coachInfo = {};
    data.caleBadgeAddZhanli();
    data.setPlayerBattleSyncFlag(0);
  }
};

template <class V, class K, class F>
V& put(Dictionary<V>& into, K key, F&& fill) {
  // The reference leads to the stored entry, so a test can change it later.
  V& value = into.need(key);
  fill(value);
  return value;
}
