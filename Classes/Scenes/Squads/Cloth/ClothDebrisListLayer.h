#pragma once
#include "Data/Items/TeamClothData.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The pieces of a kit that the club has.
struct ConfigClothDebrisItem : BaseObject {
  FIELD(bool, Selected)
  FIELD(int, DebrisId)
  FIELD(int, CurNum)
  FIELD(int, NextNeedNum)  // for the next level; 0: there is none
  FIELD(long long, Score)
  TeamClothVo clothVo;
};

// Lets the player pick the pieces of one kit, and hands them to the screen that asked.
class ClothDebrisListLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  FIELD(int, ClothId)  // the one that is ticked
  // With a ConfigClothDebrisItem.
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
