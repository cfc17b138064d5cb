#pragma once
#include "Scenes/Common/Pages/EquipPickList.h"

// The equipment that fits one slot of a player, what suits his skill first. The opener sends the request to wear it.
//   pushSubLayer(make<PlayerEquipListLayer>(PlayerEquipListLayer::Wish{
//       .slot = slot, .skillId = player.getSkillId1(), .chosen = {this, &Card::replaceEquip}}));
class PlayerEquipListLayer : public EquipPickList {
 public:
  static constexpr int kAlsoWorn = 0, kOnlySpare = 1;

  struct Wish {
    long long current = 0;            // what is worn in the slot
    int slot = 0;                     // the category; 0: all, unsorted
    int skillId = 0;                  // the player's
    int fromTag = kAlsoWorn;          // with any other than these two, souls are listed too
    Call<long long> chosen{};         // only after a tap on a box
    GearStore (*gear)() = &clubGear;  // whose players wear the pieces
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
  int playerAddType_ = 0;  // the attribute that his skill raises
};
