#pragma once
#include "Base/TextKey.h"
#include "Model/Countries/Shared/CupModel.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the main screens of the nation cup and the top match. The player first makes a choice; then the screen shows
// the club's scores day by day, the number of matches left, and a button for buying more. The data is loaded on each
// entry. Before the first response the screen has no content.
//   NationMainLayer() : CupMainLayer(kNationQualifying) {}
//   void NationMainLayer::requestEnter() { request_.ask(this, &NationMainLayer::enterCb, &Model::getNationMainInfo); }
//   void NationMainLayer::enterCb(NationModel& model) {
//     main_ = model.mainVo;
//     showMain(main_.getCountryId() > 0);
//   }
struct CupMainKind {
  const char* background;
  const char* layout;
  int over;  // MatchStatus from which the player can no longer choose, play or buy
  TextKey isOver, matchesLeft, allBought, price;
};

inline constexpr Color kCupCountColor{240, 184, 5};  // for the line above the back bar

class CupMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit CupMainLayer(const CupMainKind& kind) : kind_(kind) {}
  virtual const CupMainVo& main() const = 0;
  virtual void requestEnter() = 0;
  virtual void requestBuyMatchCount() = 0;
  virtual void fillForm(Widget& form) = 0;  // called once, when the layout has been added
  virtual void showChoice(bool open) = 0;   // shows the choice, or the scores of the days
  virtual void selectBtnCb() = 0;           // called when the player confirms his choice
  virtual void matchBtnCb() = 0;
  virtual void awardBtnback() = 0;

  void showMain(bool chosen);
  void updateCountLab();
  void bought(const CupModel& model, CupMainVo& main);
  bool isOver() const;  // if so, tells the player
  Widget* form() const { return form_; }

 private:
  void initMainLayer();
  void addMatchCountClick();

  CupMainKind kind_;
  Widget* form_ = nullptr;
  TextView* count_ = nullptr;
  Button* more_ = nullptr;
  ControlButton *select_ = nullptr, *match_ = nullptr;
};
