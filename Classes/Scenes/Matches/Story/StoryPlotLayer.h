#pragma once
#include <optional>

#include "Data/Campaigns/LegendStoryData.h"
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class TyperLabel;

// Plays a plot over the whole window, step by step, until the table has no further step.
class StoryPlotLayer : public Pop {
 public:
  // The user's progress in the plot, which the server stores. Without it the plot is replayed from the start, and
  // nothing is sent.
  struct Saved {
    int categoryId = 0, matchNumber = 0;
    int step = 0;        // the first step to show
    std::string notify;  // notification that is posted when the server has stored the end
  };
  explicit StoryPlotLayer(int plotId, std::optional<Saved> saved = {}) : plotId_(plotId), saved_(std::move(saved)) {}
  bool init() override;
  void onEnter() override;
  bool backKey() override { return true; }  // only the button "skip" ends the plot early

 private:
  bool isOver() const { return step_.getStatus() == 0; }
  void showStep(int step);
  void showFigure(int tag, const std::string& picture, bool grey);
  void typerEndCallback();
  void nextBtnCallback();
  void changeToNext();
  void finish();
  void requestUpdateStep(Pending<LegendStoryModel>& request, int step);
  void updateStepCallback(LegendStoryModel& model);

  int plotId_;
  std::optional<Saved> saved_;
  StoryPlotVo step_;
  std::string music_;
  bool begun_ = false;
  ImageView* background_ = nullptr;
  Widget* panel_ = nullptr;
  TyperLabel* typer_ = nullptr;
  Pending<LegendStoryModel> request_, end_;
};
