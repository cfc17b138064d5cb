#pragma once
#include "Model/Countries/Nation/NationModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What group stage and knock-out of the nation cup share: background, back bar, the way to the national squad and to
// the rules, and to the matches.
class NationStage : public Object {
 public:
  struct Place {
    int kind;  // of the preview
    int tier = 0, group = 0;
  };
  explicit NationStage(SubLayer& screen) : screen_(screen) {}
  void addFrame();
  void open(const Ref<NationMatchVo>& match, const Place& place);  // its preview, or its replay once it has been played

 private:
  void guojiaZhenRongBtnCb();
  void awardBtnback();
  void onYulanCb(NationModel& model);

  SubLayer& screen_;
  Ref<NationMatchVo> asked_;
  Place place_{};
  Pending<NationModel> preview_;
};
