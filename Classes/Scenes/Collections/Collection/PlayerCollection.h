#pragma once
#include <vector>

#include "Data/Players/CommonPlayerCollectData.h"

// The players that can be collected, grouped by their clubs, and what can be done with each of them. Only players of
// the main clubs (the user's own and the two general ones) can be raised above the first star.
class PlayerCollection {
 public:
  static constexpr int kTopStar = 9, kNotOwned = -1;
  enum class Filter { All = 1, Main, Others };
  enum class State { NotOwned, Activatable, CollectedElsewhere, Raisable, Waiting, Full };
  using Records = Dictionary<PlayerAchieveVo>;

  struct Group {
    int club;
    std::vector<const PlayerInstanceVo*> players;
  };
  struct Outlook {
    int tipPlayer = 0;                           // id of the first player to activate or raise; 0: none
    bool canActivate = false, canRaise = false;  // within the filter, whatever the cost
    // Red dots: the props suffice for an activation, and a player of these clubs can be activated or raised.
    bool mainMark = false, otherMark = false;
  };
  struct Estimate {
    long long gain = 0, cost = 0;
    bool operator==(const Estimate&) const = default;
  };
  struct Share {
    int collected = 0, total = 0;
  };

  PlayerCollection();

  static bool isMainClub(int club);
  static bool fits(int club, Filter filter) {
    return filter == Filter::All || isMainClub(club) == (filter == Filter::Main);
  }
  static int starOf(int playerId);
  static State stateOf(const PlayerInstanceVo& player);

  const std::vector<Group>& groups() const { return groups_; }
  const PlayerInstanceVo* player(int playerId) const { return players_.at(playerId); }
  int activationPrice() const { return price_; }
  Share share(Filter filter) const;

  void merge(const Records& loaded);  // into the team state
  Outlook outlook(Filter filter, int props) const;
  Estimate calMaxActivePlayers(Filter filter, int props) const;
  Estimate calMacLevelUpPlayers(int props) const;  // lowest stars first, whatever the filter

 private:
  long long rankInGroups(const PlayerAchieveVo& record) const;

  Dictionary<PlayerInstanceVo> players_;
  std::vector<Group> groups_;
  int price_ = 20, gain_ = 10;  // props for an activation, and the collection value that it adds
  int loadedMain_ = 0, loadedOthers_ = 0;
};
