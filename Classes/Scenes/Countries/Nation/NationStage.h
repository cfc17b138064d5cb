#pragma once
#include "Model/Countries/Nation/NationModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Shared by group stage and knock-out of the nation cup: background, back bar, the buttons for the national squad and
// the rules, and opening a match.
class NationStage : public Object {
 public:
  struct Place {
    int kind;  // a NationPreviewPop::Kind
    int tier = 0, group = 0;
  };
  explicit NationStage(SubLayer& screen) : screen_(screen) {}
  void addFrame();
  // Opens the replay of a played match, or the preview of any other match.
  void open(const Ref<NationMatchVo>& match, const Place& place);

 private:
  void guojiaZhenRongBtnCb();
  void awardBtnback();
  void onYulanCb(NationModel& model);

  SubLayer& screen_;
  Ref<NationMatchVo> requestedMatch_;
  Place place_{};
  Pending<NationModel> preview_;
};
