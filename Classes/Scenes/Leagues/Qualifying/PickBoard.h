#pragma once
#include <array>

#include "Data/Records/DisplayRecords.h"
#include "engine/ui/widgets.h"

class CardSmallItem;

// The pool of a pick in its grid, and the places beneath it for the one or two players who are about to be picked.
class PickBoard : public Object {
 public:
  PickBoard(Widget& grid, Widget& panel);
  Call<int, int> onConfirm;  // with the players' ids; 0 for an empty place

  void setPool(const std::vector<int>& playerIds);
  void markPicked(const std::vector<int>& own, const std::vector<int>& others);

  void beginTurn(int picks);                 // with empty places
  void setOpen(bool open) { open_ = open; }  // whether it takes taps at all
  void lock() { locked_ = true; }            // nobody can be put back until the next turn

  // Of a side in one of the six turns: eleven in all.
  static int picksInTurn(int turn, bool picksFirst);
  static constexpr int kTurns = 6;

 private:
  enum Owner { Nobody, Own, Opponent };
  struct Entry {
    CardSmallItem* card;
    ImageView* overlay;
    Owner owner = Nobody;
  };
  struct Place {
    Widget* head = nullptr;
    CardSmallItem* card = nullptr;
    Node* marker = nullptr;
    int entry = -1;  // none
  };

  void addEntry(const Ref<ConfigCardItem>& item);
  static void setOwner(Entry& entry, Owner owner);
  int taken() const;
  void empty(Place& place);
  void showCount();
  void cardClickCb(Node* card);
  void clearCurCard(Node* card);
  void confirmCurData();

  Widget &grid_, &panel_;
  Button* confirm_;
  std::vector<Entry> entries_;  // the best first; a card's tag is its index
  std::array<Place, 2> places_;
  int needed_ = 0;
  bool open_ = false, locked_ = false;
};
