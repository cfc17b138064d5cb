#pragma once
#include <vector>

#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Phone/AuditUtil.h"

// A club of a team, and its position in the order in which the clubs play. A number beyond the last position means that
// it does not play.
struct PlacedClub {
  int place = 0;
  std::string uid{}, name{};
  int level = 0, icon = 0, front = 0, middle = 0, back = 0;
  bool known = false;     // otherwise the row says that the position is empty
  bool finished = false;  // the club has played, and cannot be moved
  bool vacant = false;    // added by the list for a position without a club
};

// Reads a club from its record. All teams' records have the same names for these members.
template <class R>
PlacedClub placedClub(const R& club, const std::string& uid, bool known) {
  return {.place = club.getType(),
          .uid = uid,
          .name = club.getTeamName(),
          .level = club.getLevel(),
          .icon = club.getTeamIcon(),
          .front = club.getFW(),
          .middle = club.getMF(),
          .back = club.getDF(),
          .known = known};
}

struct TeamOrderKind {
  int places = 5;
  int thirdPicture = 3;  // number of the picture for the third position, in "t_item_type%d.png"
  float margin = 0;      // distance between rows
  std::string (AuditUtil::*icons)(int icon, const std::string& otherwise) const = &AuditUtil::getCountryImage;
};

// The order in which the clubs of a team play: first all positions, each with its club or empty, then the clubs that do
// not play. The player taps two rows to exchange them.
//   order_ = add(make<TeamOrderList>(Size{640, height() - 196}, TeamOrderKind{.places = 5}), 0, 100);
//   order_->onExchange = {this, &TeamSortLayer::exchange};  // it gets both, as const PlacedClub&
//   order_->show(clubs, user().getCorpsTeamStatus() == 2);
// The button of a row has the name "place".
class TeamOrderList : public MixedRowList {
 public:
  TeamOrderList(Size size, const TeamOrderKind& kind);
  void show(std::vector<PlacedClub> clubs, bool mayExchange);
  Call<const PlacedClub&, const PlacedClub&> onExchange;

  // Returns the clubs in order, with entries for empty positions. Clubs without a position are sorted by level.
  static std::vector<PlacedClub> inOrder(std::vector<PlacedClub> clubs, int places);

 private:
  enum Sort { Holder = 1, Empty, Outside };
  enum Status { Plain, Free, Chosen, Target, Finished, Refused };
  Sort sortOf(const PlacedClub& club) const;
  Status statusOf(size_t index) const;
  void showRow(Widget& row, size_t index);
  void addClub(Widget& board, const PlacedClub& club) const;
  void btnCallback(Widget* button);

  static constexpr int kNone = -1;
  TeamOrderKind kind_;
  std::vector<PlacedClub> clubs_;
  bool mayExchange_ = false;
  int chosen_ = kNone;
};
