#pragma once
#include <vector>

#include "Model/Squads/Lineup/LineupListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Pops/Pop.h"

class ListView;

// Gives the players of a lineup their shirt numbers, 0 to 39; no two have the same.
class ClothNumberPop : public Pop {
 public:
  enum Kind { Club = 1, Clan, Nation, Bwc, Honour };  // whose lineup
  using Cards = std::vector<Ref<CardSmallItem>>;      // of the pitch and the bench; empty ones get no number

  ClothNumberPop(const Cards& cards, Kind kind) : cards_(cards), kind_(kind) {}
  bool init() override;

 private:
  struct ClothNumberInfo {
    Ref<CardSmallItem> item;
    int number;
    TextView* numberLabel;
  };
  Squad& squad() const;
  void addRow(const Ref<CardSmallItem>& card);
  void addPosition(Widget& row, int position);
  int nextNumber(int number, int step) const;
  void stepNumber(int step);
  void leftBtnCb() { stepNumber(-1); }
  void rightBtnCb() { stepNumber(1); }
  void okCallback();
  void exchangeNumberCb();
  std::string numbersText() const;

  Cards cards_;
  const Kind kind_;
  ListView* list_ = nullptr;
  std::vector<ClothNumberInfo> rows_;
  Pending<LineupListModel> request_;
};
