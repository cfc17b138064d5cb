#pragma once
#include "Model/Countries/BestWorldCup/BestWorldCupRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// One side of a match of the knock-out.
struct BwcSide {
  std::string teamName;
  int clubIcon, sid, channel;

  bool isKnown() const { return sid > 0; }
  std::string icon() const;
  std::string name() const;    // with the server's name
  std::string server() const;  // the server's name only
};
BwcSide bwcSideOf(const BWCMatchVo& match, bool home);
// Fills "score", "time" and the button "btn" of a layout. A played match has its result and a replay, others have date
// and preview.
void showBwcResult(Widget& form, const BWCMatchVo& match);

// Shows a match of the knock-out. Its button posts kWatch, so that the cup's screen opens the match.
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
