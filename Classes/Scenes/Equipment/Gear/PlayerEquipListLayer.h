#pragma once
#include "Scenes/Common/Pages/EquipPickList.h"

// Lists the equipment for one slot of a player, by stars and then by how well it suits his skill. The opener sends the
// request to wear the chosen piece.
//   pushSubLayer(make<PlayerEquipListLayer>(PlayerEquipListLayer::Wish{
//       .slot = slot, .skillId = player.getSkillId1(), .chosen = {this, &Card::replaceEquip}}));
class PlayerEquipListLayer : public EquipPickList {
 public:
  static constexpr int kAlsoWorn = 0, kOnlySpare = 1;

  struct Wish {
    long long current = 0;            // id of the piece worn in the slot
    int slot = 0;                     // category of the slot; 0: all pieces, unsorted
    int skillId = 0;                  // the player's skill
    int fromTag = kAlsoWorn;          // any value other than these two also lists souls
    Call<long long> chosen{};         // called only if the player has tapped a box
    GearStore (*gear)() = &clubGear;  // the squad whose players wear the pieces
  };

  explicit PlayerEquipListLayer(const Wish& wish);
  void onEnter() override;

 private:
  void gather() override;
  Score scoreOf(const Piece& piece, bool ticked) const override;
  void built() override;
  void ticksChanged() override { tapped_ = true; }
  void chosen(const Ids& ids) override;
  void notificationCallback(int lesson);

  Wish wish_;
  bool tapped_ = false;
  int playerAddType_ = 0;  // the attribute that the player's skill raises
};
