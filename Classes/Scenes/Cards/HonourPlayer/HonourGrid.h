#pragma once

#include "Model/Cards/Card/Fresh.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// Base of the screens that show the club's honour players side by side, sorted and filtered. The entries are built from
// the team state each time the screen comes on stage. Cells are named "honour <id>".
class HonourGrid : public SubLayer {
 public:
  void onEnter() override;

 protected:
  using Entries = std::vector<Ref<ConfigCardItem>>;
  static constexpr Color kGold{252, 198, 0};

  void setUp(std::string_view titleKey, float freeBelow);
  void rebuild();  // also resets the ticks
  void narrow();   // applies the filter, if filterHolds()
  void redraw();
  void showFirst();  // scrolls to the top, after a choice that has changed the listed players or their order
  void openFilter(const char* whenEmpty);

  virtual void gather() = 0;  // calls offer() for each player to be listed
  void offer(const PlayerInstanceVo& player);
  virtual void tapped(ConfigCardItem& entry) = 0;
  virtual void redrawn() {}
  virtual bool filterHolds() const { return true; }
  virtual bool showsLargeCards() const { return false; }
  // Positions count from the middle of the cell's lower edge.
  virtual void fillCell(Node& cell, const Ref<ConfigCardItem>& entry);

  Entries all_, shown_;
  GuideFilterPlayer filter_;

 private:
  void renew();  // like rebuild(), but the ticks stay
  size_t across() const { return showsLargeCards() ? 3 : 4; }
  void filtered();
  void fillRow(Widget& row, size_t index);
  void onCell(Widget* cell) { tapped(*shown_[static_cast<size_t>(cell->tag())]); }

  FreshHonourPlayers fresh_;
  MixedRowList* list_ = nullptr;
  Node *nobody_ = nullptr, *nonePasses_ = nullptr;
};
