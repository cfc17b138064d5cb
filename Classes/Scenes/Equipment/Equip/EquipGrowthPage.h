#pragma once
#include "Model/Equipment/Equip/EquipmentModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Pages/ScreenPage.h"
#include "Scenes/Equipment/Equip/EquipListLayer.h"

class LabelCoin;

// Base of the pages of EquipReinforceLayer. Each page raises the level or the stars of the piece on its large card.
class EquipGrowthPage : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  // Called when the page's tab has been chosen, but not when the list of equipment closes.
  virtual void autoOnEnter() = 0;
  void choose(long long id);  // ignores a piece that the club doesn't have
  void show(long long id);    // 0 empties the page
  // Returns whether this page can raise the piece. If so, the piece stays chosen when the player changes to this tab.
  virtual bool suits(const EquipmentInstanceVo& piece) const = 0;

  Call<long long> pieceChosen;

 protected:
  using Slot = CardSlot<EquipBigItem>;
  // The labels of the two attributes, with their present or their next values.
  struct Column {
    std::array<Label*, 2> rows{};
    void setVisible(bool visible) const;
    void moveTo(float x) const;
  };

  EquipGrowthPage(EquipListLayer::Craft craft, float cardX) : craft_(craft), cardX_(cardX) {}
  virtual void fill() = 0;
  virtual void redraw() = 0;  // called when the piece has changed; piece() may be null

  EquipmentInstanceVo* piece() const;
  bool checkChosen() const;         // shows a message if no piece is chosen
  static float below(float depth);  // y at this distance below the top of the middle area
  static Column addColumn(Node& on, const char* name, Vec first, float step);
  static LabelCoin* addCoins(Node& on, const char* name, Vec place);
  void showAttributes(const EquipmentInstanceVo& piece, int nextStar, int nextLevel);
  void playFire();

  Widget* sheet_ = nullptr;  // holds all but the buttons of the back bar
  Slot* card_ = nullptr;
  Sprite* board_ = nullptr;
  Column now_, next_;
  long long equipId_ = 0, requestedId_ = 0;
  Pending<EquipmentModel> request_;

 private:
  void equipSelectCallback();
  void equipListCallback(const Ref<ConfigEquipItem>& item) { choose(item->equipVo.getId()); }

  EquipListLayer::Craft craft_;
  float cardX_;
};
