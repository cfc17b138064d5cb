#pragma once
#include "Data/Club/TeamClub.h"
#include "Scenes/Collections/Collection/PlayerCollection.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// The collection's players in rows of four, under the names of their clubs.
class PlayerActiveList : public MixedRowList {
 public:
  using Choose = Call<const PlayerInstanceVo&>;
  PlayerActiveList(Size size, const PlayerCollection& collection, const Choose& choose);

  void show(PlayerCollection::Filter filter);
  void scrollToPlayer(int playerId);  // to the top if the player isn't listed

 private:
  struct Line {
    const PlayerCollection::Group* group;
    bool isTitle;
    size_t first;  // index in the group of the line's first player
  };
  void fillRow(Widget& row, size_t index);
  void fillTitle(Widget& row, int club);
  void fillSlot(Widget& item, int slot, const PlayerInstanceVo& player);
  void addButton(Widget& item, int slot, const PlayerInstanceVo& player, PlayerCollection::State state);
  void playerTapped(Node* tapped);

  const PlayerCollection& collection_;
  Choose choose_;
  Dictionary<PlayerClubVo> clubNames_;
  std::vector<Line> lines_;
};
