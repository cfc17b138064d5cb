#pragma once
#include "Data/Items/TeamClothData.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// A row of the list: the pieces that the club has of one kit.
struct ConfigClothDebrisItem : BaseObject {
  FIELD(bool, Selected)
  FIELD(int, DebrisId)
  FIELD(int, CurNum)
  FIELD(int, NextNeedNum)  // pieces for the next level; 0: the kit is at its highest level
  FIELD(long long, Score)
  TeamClothVo clothVo;
};

// Lets the player choose the pieces of one kit.
class ClothDebrisListLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  FIELD(int, ClothId)  // id of the ticked pieces
  // The callback gets the chosen ConfigClothDebrisItem.
  void onPick(const Call<Object*>& call) { picked_ = call; }

 private:
  void enterCb(ClothModel& model);
  void updateInfo();
  void showRow(Widget& row, size_t index);
  void choose(size_t index);
  void okBtnCallback();
  void showClothInfo(Node* kit);

  RowList* list_ = nullptr;
  std::vector<Ref<ConfigClothDebrisItem>> items_;
  Pending<ClothModel> request_;
  Call<Object*> picked_;
};
