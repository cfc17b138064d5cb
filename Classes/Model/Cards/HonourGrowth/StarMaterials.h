#pragma once
#include <map>

#include "Model/Cards/HonourGrowth/HonourGrowth.h"

// The spare honour cards that a new star uses up.
namespace honourGrowth {

enum NeedKind { kAnyCard = 1, kSameClub, kSamePlayer, kGoods };

// An entry of a star row's condition.
struct Need {
  int kind = 0;
  int what = 0;  // star of the cards, or id of the item
  int count = 0;
  bool isCards() const { return kind >= kAnyCard && kind <= kSamePlayer; }
};
std::vector<Need> needsOf(std::string_view condition);  // a malformed entry becomes one of kind 0

bool canGrow(const Card& card);  // an honour player who is no recruit and not in the academy
bool isMaterial(const Card& card, const Need& need, const Card& receiver);  // whether the card may be chosen by hand

struct AutoPick {
  Ids ids;
  bool moreByHand = false;  // too few were found, but the user could add cards of the receiver's own player
};
AutoPick pickFor(const Card& receiver, const Need& need, const Ids& taken);

// The cost of raising several cards of one club to a star, and the materials found for it.
struct BatchPlan {
  struct Demand {
    int kind, playerId, count;  // playerId: only used for kSamePlayer
    Ids found;
  };
  BatchPlan() = default;
  BatchPlan(Ids mainCards, int club, int targetStar);

  int materialStar() const { return star - 2; }
  bool enough() const;
  Ids materials() const;
  std::map<long long, Ids> shares() const;  // materials by main card; earlier main cards are served first

  Ids mains;
  int star = 0;
  long long coins = 0;
  std::vector<Demand> demands;

 private:
  std::vector<Need> needsUpToStar(long long id) const;
  void addDemand(int kind, int playerId, int count);
  void find(Demand& demand, int club);
};

}  // namespace honourGrowth
