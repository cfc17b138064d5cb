#pragma once
#include "Base/TextTable.h"
#include "Data/Record.h"
#include "Scenes/Common/Pops/Pop.h"

struct MatchInfoVo;
struct MatchPreViewVo;

// Both sides of a fixture: strength of their lines and formations.
class MatchPreviewPop : public Pop {
 public:
  // Type 1: a competition screen asks. Pop type 2: a knock-out fixture, without its stage.
  static MatchPreviewPop* show(const MatchPreViewVo& preview, const MatchInfoVo& match, int type, int popType,
                               Node* parent);
  FIELD(int, Type)
  FIELD(int, PopType)
  bool init() override;

 protected:
  struct Style {
    TextTable formationTexts;
    bool hidesUnknownFormation;  // else its dots stay where the layout has them
  };
  Widget& panel() const { return *panel_; }
  void showSides(const MatchPreViewVo& preview, const MatchInfoVo& match, const Style& style);

 private:
  void setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match);
  void showStage(const MatchPreViewVo& preview, const MatchInfoVo& match);
  Widget* panel_ = nullptr;
};
