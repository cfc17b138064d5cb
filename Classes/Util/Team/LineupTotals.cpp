/*
 * Rates players by their power within the club and gathers the power, line averages and injuries
 * of the starters in one Totals object. The callers pass each player to rate() and then call
 * store(), which writes the gathered totals to the club. The set bonus and the formation are read
 * once, when the object is made.
 */
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Power/PlayerPower.h"

// Ratings of many players at once, and the totals of the eleven.

using namespace power;

namespace {

class Totals {
 public:
  explicit Totals(UserData& club)
      : club_(club),
        clubBonus_(club.getClubAddValue()),
        averages_(linesOf(club.formationName(club.teamInfo.getformationId()))) {}

  void rate(PlayerInstanceVo& player) {
    // Spirits are looked up just for players with a place in the lineup; for the others they count
    // as 0.
    const int position = player.getPosition(), spirits = position > 0 ? club_.spiritPower(player).flat : 0;
    const int power = powerInClub(player, player.getZhanLi(), standOf(club_, player, clubBonus_), spirits);
    player.setZonghe(rating(power));
    // Bench and unplaced players get their own rating above, but must not enter the totals.
    if (!isStarter(position)) return;
    averages_.add(position, player.getZonghe());
    power_ += power;
    wound_ = wound_ || player.getWound() > 0;
  }

  int store() {
    club_.setTeamWound(wound_);
    club_.setTotalZonghe(averages_.all());
    club_.setZongheQianchang(averages_.forwards());
    club_.setZongheZhongchang(averages_.midfielders());
    club_.setZongheHouchang(averages_.defenders());
    club_.setTotalZhanli(power_);
    return averages_.all();
  }

 private:
  UserData& club_;
  int clubBonus_;
  Averages averages_;
  int power_ = 0;
  bool wound_ = false;
};

}  // namespace

int UserData::calcBattleZhanli() {
  Totals totals(*this);  // uses the set bonus of the previous lineup; a new one counts from the next call on
  updatePlayerBattleDic();
  for (auto [position, player] : playerBattleDic)
    if (isStarter(player)) totals.rate(player);
  return totals.store();
}

void UserData::calcAllPlayerZhanli() {
  Totals totals(*this);
  for (auto [id, player] : playerDic) {
    totals.rate(player);
    // A player without a place has no position to be judged at, so his own power is rated
    // directly.
    if (player.getPosition() > 0)
      calcPlayerZonghe3(player);
    else
      player.setZonghe3(rating(player.getZhanLi()));
  }
  totals.store();
}

void UserData::updatePlayersZhanli() {
  for (auto [id, player] : playerDic)
    if (player.getPosition() > 0) calcPlayerZhanli(player, true);
}

// Refreshes the lineup first, so that a changed position or set bonus is known before the powers
// are computed.
void UserData::updateBattlePlayerZonghe() {
  updatePlayerBattleDic();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}
