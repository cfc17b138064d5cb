#pragma once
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

 private:
  void setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match);
  void showStage(const MatchPreViewVo& preview, const MatchInfoVo& match);
  Widget* panel_ = nullptr;
};
