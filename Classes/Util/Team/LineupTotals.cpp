#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Power/PlayerPower.h"

// Ratings of many players at once, and the totals of the eleven.

using namespace power;

namespace {

class Totals {
 public:
  explicit Totals(UserData& club)
      : club_(club),
        formation_(club.teamInfo.getformationId()),
        clubBonus_(club.getClubAddValue()),
        averages_(linesOf(club.formationName(formation_))) {}

  // Unlike the rating of one player, a starter's power is cut to a whole number before the last factor.
  void rateStarter(PlayerInstanceVo& player) {
    const int position = player.getPosition();
    const Training training = trainingOf(player);
    const UserData::PlaceBonus bonus = club_.placeBonus(position, 0);
    const int inner =
        whole(static_cast<float>(player.getZhanLi()) * percent(club_.getWoundRate(player.getWound())) *
              percent(club_.getPositionRate(player.getSelfPosition(), position, formation_)) * more(clubBonus_));
    const int power = whole(static_cast<float>(inner) * more(bonus.rate + training.rate)) + 8 * bonus.flat +
                      club_.spiritPower(player).flat + training.points + club_.getFitnessCenterAdd(&player, 0) +
                      club_.getCulturalTourismAdd(&player, 0);
    player.setZonghe(rating(power));
    averages_.add(position, player.getZonghe());
    power_ += power;
    wound_ = wound_ || player.getWound() > 0;
  }

  void rateOther(PlayerInstanceVo& player) {
    const Training training = trainingOf(player);
    const int inner = whole(static_cast<float>(player.getZhanLi()) * percent(club_.getWoundRate(player.getWound())));
    const int spirits = player.getPosition() > 0 ? club_.spiritPower(player).flat : 0;
    player.setZonghe(rating(spirits + training.points + whole(static_cast<float>(inner) * more(training.rate))));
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
  int formation_, clubBonus_;
  Averages averages_;
  int power_ = 0;
  bool wound_ = false;
};

}  // namespace

int UserData::calcBattleZhanli() {
  Totals totals(*this);  // with the club bonus of the lineup before: a new one counts from the next call on
  updatePlayerBattleDic();
  for (auto [position, player] : playerBattleDic)
    if (isStarter(player)) totals.rateStarter(player);
  return totals.store();
}

void UserData::calcAllPlayerZhanli() {
  Totals totals(*this);
  for (auto [id, player] : playerDic) {
    if (isStarter(player))
      totals.rateStarter(player);
    else
      totals.rateOther(player);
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

void UserData::updateBattlePlayerZonghe() {
  updatePlayerBattleDic();
  for (auto [position, player] : playerBattleDic) calcPlayerZhanli(player, true);
}
