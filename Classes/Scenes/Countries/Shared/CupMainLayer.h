#pragma once
#include "Base/TextKey.h"
#include "Model/Countries/Shared/CupModel.h"
#include "Model/Countries/Shared/CupRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the screens of a qualifying, in the nation cup and the top match: first a choice, then the club's scores day
// by day; with the matches that are left, and the way to buy more. It asks at every entry, and has no content before
// the first answer.
//   NationMainLayer() : CupMainLayer(kNationQualifying) {}
//   void NationMainLayer::requestEnter() { request_.ask(this, &NationMainLayer::enterCb, &Model::getNationMainInfo); }
//   void NationMainLayer::enterCb(NationModel& model) {
//     main_ = model.mainVo;
//     showMain(main_.getCountryId() > 0);
//   }
struct CupMainKind {
  const char* background;
  const char* layout;
  int over;  // from this match status on nothing is chosen, played or bought
  TextKey isOver, matchesLeft, allBought, price;
};

inline constexpr Color kCupCountColor{240, 184, 5};  // of the line above the back bar

class CupMainLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit CupMainLayer(const CupMainKind& kind) : kind_(kind) {}
  virtual const CupMainVo& main() const = 0;
  virtual void requestEnter() = 0;
  virtual void requestBuyMatchCount() = 0;
  virtual void fillForm(Widget& form) = 0;  // once, when the layout has come
  virtual void showChoice(bool open) = 0;   // the choice, or the days in its place
  virtual void selectBtnCb() = 0;           // it is made
  virtual void matchBtnCb() = 0;
  virtual void awardBtnback() = 0;

  void showMain(bool chosen);
  void updateCountLab();
  void bought(const CupModel& model, CupMainVo& main);
  bool isOver() const;  // which is told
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
