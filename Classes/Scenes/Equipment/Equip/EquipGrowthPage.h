#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"

class LabelCoin;

// A page of EquipReinforceLayer: one way of growing, for the piece on its large card.
class EquipGrowthPage : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  virtual void autoOnEnter() = 0;  // its tab has been chosen; not on the way back from the list
  void choose(long long id);       // one that is not owned changes nothing
  void show(long long id);         // 0 empties the page
  virtual bool suits(const EquipmentInstanceVo& piece) const = 0;  // it may come along from the other page

  Call<long long> pieceChosen;

 protected:
  using Slot = CardSlot<EquipBigItem>;
  // The two attributes, as they are or as they will be.
  struct Column {
    std::array<Label*, 2> rows{};
    void setVisible(bool visible) const;
    void moveTo(float x) const;
  };
  static constexpr int kLesson = 16;

  EquipGrowthPage(EquipListLayer::Craft craft, float cardX) : craft_(craft), cardX_(cardX) {}
  virtual void fill() = 0;
  virtual void redraw() = 0;  // for another piece, or none

  EquipmentInstanceVo* piece() const;
  bool checkChosen() const;         // says so if no piece is
  static float below(float depth);  // the top of the middle area
  static Column addColumn(Node& on, const char* name, Vec first, float step);
  static LabelCoin* addCoins(Node& on, const char* name, Vec place);
  void showAttributes(const EquipmentInstanceVo& piece, int nextStar, int nextLevel);
  void playFire();

  Widget* sheet_ = nullptr;  // holds all but the buttons of the back bar
  Slot* card_ = nullptr;
  Sprite* board_ = nullptr;
  Column now_, next_;
  long long equipId_ = 0, askedId_ = 0;
  Pending<EquipmentModel> request_;

 private:
  void equipSelectCallback();
  void equipListCallback(const Ref<ConfigEquipItem>& item) { choose(item->equipVo.getId()); }

  EquipListLayer::Craft craft_;
  float cardX_;
};
