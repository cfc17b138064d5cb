#pragma once
#include <vector>

#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Phone/AuditUtil.h"

// A club of a team, and the place on which it plays; any number beyond the places stands for none.
struct PlacedClub {
  int place = 0;
  std::string uid{}, name{};
  int level = 0, icon = 0, front = 0, middle = 0, back = 0;
  bool known = false;     // else its row says that the place is empty
  bool finished = false;  // it has played, and stays where it is
  bool vacant = false;    // the list has made it for a place that no club has
};

// From the record of a club, whose members the answers of all teams name alike.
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
  int thirdPicture = 3;  // of the third place, in "t_item_type%d.png"
  float margin = 0;      // between rows
  std::string (AuditUtil::*icons)(int icon, const std::string& otherwise) const = &AuditUtil::getCountryImage;
};

// In which order the clubs of a team play: first the places, each with its club or empty, then the clubs without one.
// Two taps exchange two of them.
//   order_ = add(make<TeamOrderList>(Size{640, height() - 196}, TeamOrderKind{.places = 5}), 0, 100);
//   order_->onExchange = {this, &TeamSortLayer::exchange};  // it gets both, as const PlacedClub&
//   order_->show(clubs, user().getCorpsTeamStatus() == 2);
// The button of a row is called "place".
class TeamOrderList : public MixedRowList {
 public:
  TeamOrderList(Size size, const TeamOrderKind& kind);
  void show(std::vector<PlacedClub> clubs, bool mayExchange);
  Call<const PlacedClub&, const PlacedClub&> onExchange;

  // With the empty places; clubs without a place by level.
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
