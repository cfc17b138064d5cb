#pragma once
#include "Control/TapItem.h"
#include "Scenes/Common/Cards/DisplayRecords.h"

class TiliBar;

// A player's small card, with head, stars, position, level and marks. It can show the player's shirt and number
// instead.
class CardSmallItem : public TapItem {
 public:
  CardSmallItem();

  // Null clears the card. If "showLevel" is false, the number of cards is shown instead of the level.
  void setConfigData(const Ref<ConfigCardItem>& item, bool showLevel = true, bool useSkinType = false);
  void clearData() { setConfigData({}); }
  bool getEmpty() const { return !item_; }
  ConfigCardItem* item() const { return item_.get(); }

  static constexpr int kNoInjuries = 1;
  FIELD(int, ItemType)  // 0, or kNoInjuries: injuries are not shown
  FIELD(int, SkinType)
  FIELD(bool, Lineup)

  void setGrayEnabled(bool shown) { showPart(kGrey, shown); }
  void setPositionEnabled(bool shown) { showPart(kPosition, shown); }
  void setZhuangTaiEnabled(bool shown) { showPart(kCondition, shown); }
  void setGradationEnabled(bool shown) { showPart(kGrade, shown); }
  void setPlayerStatus(int status);  // 1: arrow up, 2: exclamation mark, others: no mark
  void setTiliBarEnabled(bool shown);
  void setBackground(const std::string& picture);
  void setClubAnim(bool glows);
  void setAnimaColor(Color color);

  void setClothStatus(int status);  // 1: shows the shirt and its number instead of the card
  void setClothNum(int number);
  void setClothClub(int club);
  void setClothIcon(const std::string& picture);

  void setCardType(int style);     // style of the mark for a yellow or red card: 0 or 1; others: no mark
  void setRentStatus(int status);  // mark of a loan: 1 to 3; 0: no mark
  void showCardMask(bool shown) { mask_->setVisible(shown); }
  void setOpacity(int opacity) override;
  void onEnter() override;

 private:
  enum Part { kLight = 11, kHead, kPosition, kUp, kTip, kType, kGrey, kCondition, kGrade, kLevel, kSkin = 23 };
  enum KitPart { kKitPicture = 21, kKitNumber };
  const PlayerInstanceVo& player() const { return item_->playerVo; }
  Sprite* part(Part tag) const { return board_->child<Sprite>(tag); }
  void showPart(Part tag, bool shown);
  template <class T>
  T* put(const Ref<T>& layer, Vec place, Part tag, Vec anchor = {0.5f, 0.5f});
  void addHead(bool useSkinType);
  void addLevel(bool showLevel);
  void addMarks();
  void addCondition();
  void addGrade();
  void setKitPicture(const std::string& picture, float scale);
  void glow();

  Sprite *booking_, *rent_, *board_, *mask_, *head_ = nullptr, *glow_ = nullptr;
  Node* kit_;
  TiliBar* tili_ = nullptr;
  Ref<ConfigCardItem> item_;
  std::string clothIcon_;
  int clothNum_ = -1;
  bool kitView_ = false, tiliShown_ = false;
};
