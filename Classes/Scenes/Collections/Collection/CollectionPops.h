#pragma once
#include "Scenes/Collections/Collection/PlayerCollection.h"
#include "Scenes/Common/Pops/Pop.h"

// Base of the collections' pops whose layout has a board and a heading.
class CollectionBoardPop : public Pop {
 protected:
  void setUpBoard(std::string_view layout, bool closesOutside, const char* plateName = "bg1",
                  const char* headingName = "bg2");
  void addWell();                                        // panel behind the compared values
  void showCost(int held, long long cost, bool enough);  // in the widget "num"
  Widget* root_ = nullptr;
};

// Shows the cost and the gain of activating or raising as many players as the props pay for. The callback gets
// PlayerAchieveModle::kActivate or kRaise.
class PlayerOneKeyUpPop : public CollectionBoardPop {
 public:
  struct Offer {
    long long curCol, nextCol;  // the collection's value now and afterwards
    int proNum;
    long long cost;
    int minCost;
    int type;  // filter for an activation; 0: the pop is about raising stars
  };
  PlayerOneKeyUpPop(Call<int> confirmed, const Offer& offer) : confirmed_(confirmed), offer_(offer) {}
  bool init() override;

 private:
  void confirm();
  bool coversCost() const { return offer_.proNum >= offer_.cost && offer_.proNum > 0; }
  const Call<int> confirmed_;
  const Offer offer_;
};

// The levels of the player collection with their bonuses. Reached levels are highlighted.
class PlayerLevelPop : public CollectionBoardPop {
 public:
  explicit PlayerLevelPop(int collect) : collect_(collect) {}
  bool init() override;

 private:
  void showLevel(Widget& row, size_t index);
  int collect_;
  Dictionary<PlayerAchieveLevelVo> levels_;
};

// Shows the two filters that aren't chosen, below a given position. On closing posts "PlayerShowType" with the newly
// chosen filter, or with null if the player chose none.
class PlayerShowItemPop : public Pop {
 public:
  PlayerShowItemPop(PlayerCollection::Filter current, Vec place, bool mainMark, bool otherMark)
      : current_(current), place_(place), mainMark_(mainMark), otherMark_(otherMark) {}
  bool init() override;
  void close() override;

 private:
  void choose(Widget* label);
  PlayerCollection::Filter current_;
  Vec place_;
  bool mainMark_, otherMark_;
  Ref<Object> chosen_;
};
