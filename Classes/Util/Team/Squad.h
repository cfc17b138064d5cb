#pragma once
#include <map>

#include "Util/Team/SetBonus.h"

struct SubPosVo;

// The averages of the eleven and of each line.
struct SquadRatings {
  int all = 0, front = 0, middle = 0, back = 0;
  int power = 0;  // sum of the powers
  bool wound = false;
};

// A team whose lineup can be arranged, in any competition. Screens use this interface, so that they work with every
// squad. The club's own is clubSquad(). The others derive from SquadData and add their own rules:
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
  virtual Players& lineup() = 0;   // by position; put together again after a change
  virtual const Dictionary<SubPosVo>& benchPlaces() = 0;
  virtual int formation() const = 0;
  virtual Kit kit() const = 0;
  virtual long long idOf(const Player& player) const;  // his key in players()
  // The id that the server uses for the player.
  virtual long long sentIdOf(const Player& player) const { return idOf(player); }
  virtual int positionOf(const Player& player) const;
  // Returns whether the squad has to be loaded again. Squads that can't tell return true.
  virtual bool isStale() const { return true; }

  // ---- the value of the saved lineup
  virtual SetBonus bonus() = 0;
  virtual SquadRatings ratings();
  virtual int ratingOf(const Player& player) const { return player.getZonghe(); }
  // Returns the percent of his power that an injury leaves. The staff treats injuries in the club and at the euro cup,
  // but not in other squads.
  virtual int woundRate(const Player& player) const;
  virtual void recompute() = 0;  // computes the lineup, its bonus and the powers of its players again after a change
  virtual void rate(Player&) {}  // computes the power and rating of a single player who has changed
  // Called when the squad was loaded and no player has moved. Squads that keep the server's powers until a player moves
  // do less here.
  virtual void loaded() { recompute(); }
  virtual void regroup() { recompute(); }  // called when players may have been added outside the lineup

  // ---- the value of an arrangement that is not saved. Its players may be copies.
  virtual SetBonusRule bonusRule() const = 0;
  virtual SetBonus bonusOf(const Arrangement& arrangement) const { return setBonusOf(arrangement, bonusRule()); }
  virtual SquadRatings ratingsOf(const Arrangement& arrangement, int formationId, int bonus);
  // Returns the power of one player, who is placed at this position during the call. The bonus is in 1/10000.
  virtual int powerAt(Player& player, int position, int formationId, int bonus) = 0;
  virtual void place(Player& player, int position);

  // ---- changes that the server has accepted
  // Sets a new lineup. A player who held one of these positions, and is not named, loses it.
  void arrange(const std::map<int, long long>& idsByPosition, int formationId);
  // Exchanges two players. If one of them is missing, the other takes the empty position. "number": the shirt of the
  // player who comes in; -1: he takes the other's.
  struct Seat {
    long long id;
    int position;
  };
  void swap(const Seat& first, const Seat& second, int number);
  void takeOff(long long id);

 protected:
  virtual void setFormation(int formationId) = 0;
  virtual void giveShirt(Player& player, int number);  // -1: he gets none
  // Called when one of the two comes from outside the lineup; the equipment may follow.
  virtual void replaced(Player& /*first*/, Player& /*second*/) {}
  virtual void cameIn(Player&) {}  // called when a player from outside has taken an empty position
  virtual void tookOff(Player&) {}
};

Squad& clubSquad();
