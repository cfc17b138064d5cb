#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// One side of a match of the knock-out.
struct BwcSide {
  std::string teamName;
  int clubIcon, sid, channel;

  bool isKnown() const { return sid > 0; }
  std::string icon() const;
  std::string name() const;    // with its server
  std::string server() const;  // that alone
};
BwcSide bwcSideOf(const BWCMatchVo& match, bool home);
// "score", "time" and the button "btn" of a layout: the result and its replay, else the date and the preview.
void showBwcResult(Widget& form, const BWCMatchVo& match);

// A match of the knock-out; its button asks the cup's screen to show it.
class BestWorldCupMatchPop : public Pop {
 public:
  static constexpr char kWatch[] = "BestWorldCupShowMatchInfo";
  static BestWorldCupMatchPop* show(const BWCMatchVo& match) { return Pop::show<BestWorldCupMatchPop>(match); }
  explicit BestWorldCupMatchPop(const BWCMatchVo& match) : match_(match) {}
  bool init() override;

 private:
  void setContent(Widget& form);
  void yulangBtnCallback();

  BWCMatchVo match_;
};
