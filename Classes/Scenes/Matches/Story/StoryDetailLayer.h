/*
 * Declares the screen for one section and the function that starts its match. The screen holds the
 * section's details, which answers from the server replace or amend, and its own copy of the
 * story's position in the base class.
 */
#pragma once
#include "Model/Matches/Story/LegendStoryModel.h"
#include "Model/Matches/Story/LegendStoryPveModel.h"
#include "Net/Pending.h"
#include "Scenes/Matches/Story/StoryPage.h"

bool startLegnedStoryMatch(Node* screen, int categoryId, int matchNumber, Call<LegendStoryPveModel&> done);

// A section before it is played. The start button leads through the plot to the match; with three stars the section is
// swept instead.
class StoryDetailLayer : public StoryPage {
 public:
  // detail must not be null, since its stars are read here.
  StoryDetailLayer(const StoryPlace& place, const Ref<StoryDetailVo>& detail)
      : StoryPage(place), detail_(detail), sweeps_(detail->getStar() == StorySectionVo::kStars) {}
  bool init() override;
  void onEnter() override;

 private:
  void addButtons();
  void showSection();
  void showConditions();
  void addToLeft(int attempts);

  void startBtnCallback();
  void start();
  void enterSection();
  void plotRead();
  void startMatch();
  void matchCb(LegendStoryPveModel& match);
  void buyCount();
  void onBuyCountCb(LegendStoryModel& model);
  void onSweepCb(LegendStoryModel& model);

  void lineUpBtnCallback();
  void onConInfoCb(LegendStoryModel& model);
  void descTouchCallback();

  bool hasPlotPictures() const;
  void plotBtnCallback();
  void downloadForPlot();
  void downloadForReplay();
  void playPlot();
  void replayPlot();

  Ref<StoryDetailVo> detail_;
  // Fixed when the screen is made; a change of stars found on reloading is met with a new screen.
  bool sweeps_;
  ServerStamp detailLoadedState_ = ServerStamp::now();
  Widget* panel_ = nullptr;
  Pending<LegendStoryModel> request_;
};
