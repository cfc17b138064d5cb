/*
 * Declares a screen whose widgets are made once, while its data is asked for again on each entry.
 * The last reply stays in info_, which the display methods and the tap handlers share.
 */
#pragma once
#include "Model/Matches/Review/LegendReviewModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CommonTimer;
class LabelCoin;
class RioGoldItem;

// The start screen of the legend review: its badges, and the primary and the senior run with their prices.
class LegendReviewLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  // Both price labels exist for the whole life of the screen; showEntry() only switches their
  // visibility.
  struct Entry {
    const char* word = "";  // part of the pictures' names
    Button* button = nullptr;
    LabelCoin *tickets = nullptr, *diamonds = nullptr;
  };
  Entry addEntry(const char* name, const char* word, float priceX);
  void addOwned();
  void mainInfoCb(LegendReviewModel& model);
  void showEntry(const Entry& entry, int tickets, int diamonds, bool underWay);
  void showOwned();
  void showBadge(int place, LRBadgeVo& entry);

  void gotoBtnCallback(Widget* button);
  void requestSectionInfo(int isSenior);
  void sectionInfoCb(LegendReviewModel& model);
  void badgeTouchedCallback(Widget* slot);
  void guizeBtnCallback();
  void storeBtnCallback();

  // Starts as an empty record and not as null, since init() already calls showOwned() before a
  // reply can have come.
  Ref<LegendReviewVo> info_ = make<LegendReviewVo>();
  Widget* panel_ = nullptr;
  Entry primary_, senior_;
  CommonTimer* timer_ = nullptr;
  TextView* left_ = nullptr;
  RioGoldItem *tickets_ = nullptr, *diamonds_ = nullptr, *coins_ = nullptr;
  Pending<LegendReviewModel> request_;
};
