#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// The awards for a story's stars. After a claim "RefreshAwardStatus" is posted.
class StoryAwardPop : public Pop {
 public:
  explicit StoryAwardPop(const Dictionary<StoryAwardVo>& awards);

 private:
  void addAward(Widget& row, const Ref<StoryAwardVo>& award);
  void lingquBtnCallback(Widget* button);
  void onAwardCb(LegendStoryModel& model);

  Button* claiming_ = nullptr;
  Pending<LegendStoryModel> request_;
};

// The full description of a section.
class StoryDescPop : public Pop {
 public:
  explicit StoryDescPop(const std::string& text);
};

class StoryPicPop : public Pop {
 public:
  StoryPicPop(const std::string& picture, const std::string& caption);
};
