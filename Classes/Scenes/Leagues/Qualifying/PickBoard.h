#pragma once
#include <array>

#include "Scenes/Common/Cards/DisplayRecords.h"
#include "engine/ui/widgets.h"

class CardSmallItem;

// The pool of players in a grid, and below it the places for the one or two players whom the user is about to pick.
class PickBoard : public Object {
 public:
  PickBoard(Widget& grid, Widget& panel);
  Call<int, int> onConfirm;  // called with the players' ids; 0 for an empty place

  void setPool(const std::vector<int>& playerIds);
  void markPicked(const std::vector<int>& own, const std::vector<int>& others);

  void beginTurn(int picks);                 // empties the places
  void setOpen(bool open) { open_ = open; }  // whether taps have an effect
  void lock() { locked_ = true; }            // until the next turn, chosen players can't be put back

  // Returns how many players a side picks in one of the six turns. Each side picks eleven in all.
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
    int entry = -1;  // index in entries_; -1: empty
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
  std::vector<Entry> entries_;  // the best player first; a card's tag is its index
  std::array<Place, 2> places_;
  int needed_ = 0;
  bool open_ = false, locked_ = false;
};
