#pragma once
#include <map>

#include "Util/Team/SetBonus.h"

struct SubPosVo;

// The averages of the eleven and of each line.
struct SquadRatings {
  int all = 0, front = 0, middle = 0, back = 0;
  int power = 0;  // summed up
  bool wound = false;
};

// A team that can be arranged, whichever competition it plays in: screens know this, and no store. The club's is
// clubSquad(); the others are a SquadData with a formula of their own:
//
//   class ClanUserData : public SquadData {
//     SetBonusRule bonusRule() const override { return {.specials = true, ...}; }
//     int powerAt(PlayerInstanceVo& player, int position, int formationId, int bonus) override;
//   };
class Squad {
 public:
  using Player = PlayerInstanceVo;
  using Players = Dictionary<Player>;
  struct Kit {
    int club = 0, id = 0;
  };
  virtual ~Squad() = default;

  virtual Players& players() = 0;  // by id
  virtual Players& lineup() = 0;   // by position; put together anew where something has changed
  virtual const Dictionary<SubPosVo>& benchPlaces() = 0;
  virtual int formation() const = 0;
  virtual Kit kit() const = 0;
  virtual long long idOf(const Player& player) const;                              // his key in players()
  virtual long long sentIdOf(const Player& player) const { return idOf(player); }  // his name towards the server
  virtual int positionOf(const Player& player) const;
  virtual bool isStale() const { return true; }  // the server has to be asked again, where a mode can tell

  // ---- what the saved lineup is worth
  virtual SetBonus bonus() = 0;
  virtual SquadRatings ratings();
  virtual int ratingOf(const Player& player) const { return player.getZonghe(); }
  // The percent of his power that an injury leaves. The staff treats the club's players, also at the euro cup; who
  // plays elsewhere is without it.
  virtual int woundRate(const Player& player) const;
  virtual void recompute() = 0;  // after a change: the lineup, its bonus and the powers of its players
  virtual void rate(Player&) {}  // only he has changed: his power and rating anew, where he stands
  // Nobody has moved. A squad that keeps the server's powers until somebody does, has less to do here.
  virtual void loaded() { recompute(); }
  virtual void regroup() { recompute(); }  // players may have been added outside the lineup

  // ---- what another one would be worth. Its players may be copies.
  virtual SetBonusRule bonusRule() const = 0;
  virtual SetBonus bonusOf(const Arrangement& arrangement) const { return setBonusOf(arrangement, bonusRule()); }
  virtual SquadRatings ratingsOf(const Arrangement& arrangement, int formationId, int bonus);
  // The power of one player, who is placed there meanwhile. The bonus is in 1/10000.
  virtual int powerAt(Player& player, int position, int formationId, int bonus) = 0;
  virtual void place(Player& player, int position);

  // ---- changes that the server has accepted
  // Who held one of these places and is not named any more, has none.
  void arrange(const std::map<int, long long>& idsByPosition, int formationId);
  // One of them may be missing: the other takes that empty place. "number": the shirt of who comes in, -1 the other's.
  struct Seat {
    long long id;
    int position;
  };
  void swap(const Seat& first, const Seat& second, int number);
  void takeOff(long long id);

 protected:
  virtual void setFormation(int formationId) = 0;
  virtual void giveShirt(Player& player, int number);              // -1: he has none
  virtual void replaced(Player& /*first*/, Player& /*second*/) {}  // one for the other from outside: gear may follow
  virtual void cameIn(Player&) {}                                  // from outside, to an empty place
  virtual void tookOff(Player&) {}
};

Squad& clubSquad();
