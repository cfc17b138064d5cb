/*
 * Plays a plot as a chain of table rows that give the background, two figures, the speaker and the
 * typed line. showStep() draws a row; once the line is typed out, a pause or a tap leads through
 * changeToNext() to the row that the current one names. With saved_ set, steps marked for
 * recording and the end are sent to the server first, and the next step or the closing waits for
 * the answer. Without it the plot just closes at the end.
 */
#include "Scenes/Matches/Story/StoryPlotLayer.h"

#include <utility>

#include "Scenes/Common/Labels/TyperLabel.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AudioMrg.h"

namespace {

// Tags in "storyPlotPanel.json".
namespace plotPanel {
enum { Next = 1, Figure1 = 2, Figure2 = 3, Speaker = 4 };
constexpr int kMark = 1;  // tag in a figure
}  // namespace plotPanel

}  // namespace

bool StoryPlotLayer::init() {
  setUp({.board = ""});
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  WidgetLayer* widgets = addWidgets(*this);
  background_ = widgets->add(make<ImageView>(), size().middle());
  panel_ = widgets->add(loadLayout("storyPlotPanel.json"), 0, layout.getOffsetBottom() + 100);
  panel_->get(plotPanel::Next)->onTap(this, &StoryPlotLayer::nextBtnCallback);
  Button* skip = widgets->add(make<Button>("legendstart_skip_bt.png", "legendstart_skip_bt.png"), 560,
                              height() - 50 - layout.getOffsetTop());
  skip->setName("skip");
  skip->onTap(this, &StoryPlotLayer::finish);
  typer_ = add(make<TyperLabel>("", Size{520, 150}, 25.0f, 0.06f), Vec{60, layout.getOffsetBottom() + 270}, 3);
  typer_->setName("line");
  typer_->setColor({0, 0, 0});
  typer_->setTypeEndCb({this, &StoryPlotLayer::typerEndCallback});
  return true;
}

void StoryPlotLayer::onEnter() {
  Pop::onEnter();
  // onEnter() can run again later; begun_ keeps that from starting the plot over.
  if (!std::exchange(begun_, true)) showStep(saved_ ? saved_->step : 0);
}

void StoryPlotLayer::showStep(int step) {
  // After a tap the pause of the old step may still be running, and its timer would skip the new
  // step.
  unschedule(&StoryPlotLayer::changeToNext);
  step_ = {};
  LegendStoryData::getInstance()->getStoryPlotData(plotId_, step == 0 ? 1 : step, step_);
  if (isOver()) return scheduleOnce(&StoryPlotLayer::finish, saved_ ? 0.1f : 0);

  background_->load(step_.getBkgName() + ".jpg");
  showFigure(plotPanel::Figure1, step_.getIcon1(), step_.getIsGrey1() != 0);
  showFigure(plotPanel::Figure2, step_.getIcon2(), step_.getIsGrey2() != 0);
  panel_->get<TextView>(plotPanel::Speaker)->setText(step_.getReportName());
  // The music "0" leaves the current piece playing, and so does the piece that is already on,
  // which would otherwise begin again.
  if (step_.getBgm() != "0" && step_.getBgm() != music_) {
    music_ = step_.getBgm();
    AudioMrg::getInstance()->playMusic(music_ + ".mp3");
  }
  typer_->setText(step_.getDialog());
  typer_->startType();
}

void StoryPlotLayer::showFigure(int tag, const std::string& picture, bool grey) {
  auto* figure = panel_->get<ImageView>(tag);
  figure->load(picture + ".png");
  figure->setGrey(grey);
  figure->get(plotPanel::kMark)->setVisible(grey);
}

void StoryPlotLayer::typerEndCallback() {
  scheduleOnce(&StoryPlotLayer::changeToNext, static_cast<float>(step_.getPauseTime()));
}

// The first tap completes the line, the next one moves on.
void StoryPlotLayer::nextBtnCallback() { typer_->isTyping() ? typer_->endType() : changeToNext(); }

void StoryPlotLayer::changeToNext() {
  if (isOver()) return finish();
  if (saved_ && step_.getIsRecord() == 1) return requestUpdateStep(request_, step_.getStep());
  showStep(step_.getNextStep());
}

// Uses a request of its own, since a step may still be being saved.
void StoryPlotLayer::finish() { saved_ ? requestUpdateStep(end_, LegendStoryModel::kPlotOver) : close(); }

// Reads saved_ unchecked, so callers have to test it first.
void StoryPlotLayer::requestUpdateStep(Pending<LegendStoryModel>& request, int step) {
  request.ask(this, &StoryPlotLayer::updateStepCallback, &LegendStoryModel::updateStep, saved_->categoryId,
              saved_->matchNumber, step);
}

void StoryPlotLayer::updateStepCallback(LegendStoryModel& model) {
  // Both requests answer here, so the step in the answer tells the stored end from a stored step.
  if (model.getStep() == LegendStoryModel::kPlotOver) {
    // Copied because saved_ belongs to the layer, which close() may release.
    const std::string notify = saved_->notify;
    close();
    notifications::post(notify);
  } else if (!isOver()) {
    // If the server did not accept the end, only a tap sends it again; otherwise it would be sent for ever.
    showStep(step_.getNextStep());
  }
}
