#pragma once
#include "Scenes/Collections/Collection/PlayerCollection.h"
#include "Scenes/Common/Pops/Pop.h"

// Base of the collections' pops whose layout has a board and a heading.
class CollectionBoardPop : public Pop {
 protected:
  void setUpBoard(std::string_view layout, bool closesOutside, const char* plateName = "bg1",
                  const char* headingName = "bg2");
  void addWell();                                        // behind what the pop compares
  void showCost(int held, long long cost, bool enough);  // in "num"
  Widget* root_ = nullptr;
};

// What activating or raising all that can be paid for would bring. The call back gets the level type.
class PlayerOneKeyUpPop : public CollectionBoardPop {
 public:
  struct Offer {
    long long curCol, nextCol;  // the collection's value
    int proNum;
    long long cost;
    int minCost;
    int type;  // the filter of an activation; 0: a raise
  };
  PlayerOneKeyUpPop(Call<int> confirmed, const Offer& offer) : confirmed_(confirmed), offer_(offer) {}
  bool init() override;

 private:
  void confirm();
  bool coversCost() const { return offer_.proNum >= offer_.cost && offer_.proNum > 0; }
  const Call<int> confirmed_;
  const Offer offer_;
};

// The collection's levels with their bonuses; those that are reached are lit.
class PlayerLevelPop : public CollectionBoardPop {
 public:
  explicit PlayerLevelPop(int collect) : collect_(collect) {}
  bool init() override;

 private:
  void showLevel(Widget& row, size_t index);
  int collect_;
  Dictionary<PlayerAchieveLevelVo> levels_;
};

// Offers the two other filters below a place. Posts "PlayerShowType" when it closes, with the chosen one or without.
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
