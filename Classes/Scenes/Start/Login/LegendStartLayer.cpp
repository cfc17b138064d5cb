/*
 * Plays a club's story as a chain of steps: setConfigData loads one, showPicture and showWords
 * display it, and the end of the typing starts a pause after which changeToNext moves on. A tap
 * completes the text or moves on at once. Steps marked for recording are first reported to the
 * server, and the story goes on only when updateStepCallback sees success. A step without data
 * ends the story: finish() reports 100, and once the server answers with 100, loginGame leads to
 * the next screen.
 */
#include "Scenes/Start/Login/LegendStartLayer.h"

#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/TyperLabel.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AudioMrg.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

// kAdvance tags the pause before the next step so that stopAction can cancel it. kFinished is the
// stored step of a story that is over.
constexpr int kAdvance = 1001, kFinished = 100;

float topOffset() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  return layout.getNotchFlag() ? layout.getOffsetTop() * 480 / 640 : layout.getOffsetTop() + 61;
}

}  // namespace

Ref<Scene> LegendStartLayer::scene(int club, int step) {
  auto layer = make<LegendStartLayer>();
  layer->setConfigData(club, step);
  return startScreen::sceneOf(layer);
}

LegendStartLayer::LegendStartLayer() {
  const Size window = LayoutHelp::getInstance()->getWinSize();
  const float top = window.height - topOffset();
  auto* widgets = add(make<WidgetLayer>());
  background_ = widgets->add(make<ImageView>("bg_01.png"));
  background_->setPosition(window.width / 2, window.height - background_->height() / 2);
  withIcon_ = widgets->add(make<Button>("legendstart_dialog1.png"), Vec{320, top - 746}, 1);
  plain_ = widgets->add(make<Button>("legendstart_dialog2.png"), Vec{320, top - 746}, 1);
  auto* skip = widgets->add(make<Button>("legendstart_skip_bt.png"), Vec{560, top - 50}, 2);
  auto* next = widgets->add(make<Button>("legendstart_next_bt.png"), Vec{560, top - 863}, 2);
  for (Button* button : {withIcon_, plain_, next}) button->onTap(this, &LegendStartLayer::nextBtnCallback);
  for (Button* board : {withIcon_, plain_}) board->setZooms(false);
  skip->onTap(this, &LegendStartLayer::skipBtnCallback);
  skip->setName("skip story");
  next->setName("next step");
  icon_ = widgets->add(make<ImageView>(), Vec{520, top - 665}, 2);
  picture_ = widgets->add(make<ImageView>(), Vec{window.width / 2, top - 570}, 2);
  words_ = widgets->add(make<TyperLabel>("", Size{610, 200}, 25, 0.06f), Vec{20, top - 652}, 3);
  words_->setTypeEndCb({this, &LegendStartLayer::typerEndCallback});
  report_ = widgets->add(make<Label>("", 25), Vec{50, top - 621}, 2);
  report_->setAnchor(0, 0.5f);
}

void LegendStartLayer::setConfigData(int club, int step) {
  LegendStartVo next;
  LegendStartData::getInstance()->getLegendStartData(club, step, next);
  stopAction(kAdvance);
  // Status 0 ends the story. The report waits 0.1 seconds, as scene() and showStory() call this
  // before the layer is in a scene, and hasEnded_ keeps it from being scheduled twice. step_ stays
  // at the last real step, so a later tap can come here again.
  if (next.getStatus() == 0) {
    if (!std::exchange(hasEnded_, true)) scheduleOnce(&LegendStartLayer::finish, 0.1f);
    return;
  }
  step_ = next;
  showPicture();
  showWords();
  // The name "0" leaves the current music on, and a repeated name doesn't restart it.
  if (step_.getBgm() == "0" || step_.getBgm() == music_) return;
  music_ = step_.getBgm();
  AudioMrg::getInstance()->playMusic(music_ + ".mp3");
}

void LegendStartLayer::showPicture() {
  enum { Animation = 1, Picture = 2 };
  background_->load(step_.getBkgName() + ".png");
  if (step_.getAnimType() == Animation) {
    picture_->setVisible(false);
    const std::string& name = step_.getAnimproject();
    // Steps that share an armature keep it, and only the movement changes.
    if (!animation_ || animation_->name() != name) {
      if (animation_) animation_->remove();
      const std::string file = name + "/" + name + ".ExportJson";
      Armature::addFile(file);
      animation_ = background_->parent()->add(make<Armature>(name), picture_->position());
      Armature::removeFile(file);  // no other screen uses the file
    }
    animation_->play(step_.getAnimName());
  } else if (step_.getAnimType() == Picture) {
    picture_->setVisible(true);
    picture_->load(step_.getImgName() + ".png");
  }
}

void LegendStartLayer::showWords() {
  report_->setVisible(step_.getReportName() != "0");
  report_->setText(step_.getReportName());
  // Other types leave the boards as the previous step had them.
  if (const int type = step_.getDialogType(); type == 0 || type == 1) {
    withIcon_->setVisible(type == 0);
    icon_->setVisible(type == 0);
    plain_->setVisible(type == 1);
    if (type == 0) icon_->load(step_.getIconName() + ".png");
  }
  words_->setText(step_.getDialog());
  words_->startType();
}

void LegendStartLayer::typerEndCallback() {
  run(act::sequence(
          {act::delay(static_cast<float>(step_.getPauseTime())), act::call(this, &LegendStartLayer::changeToNext)}),
      kAdvance);
}

void LegendStartLayer::nextBtnCallback() {
  stopAction(kAdvance);
  if (words_->isTyping())
    words_->endType();
  else
    changeToNext();
}

void LegendStartLayer::skipBtnCallback() {
  stopAction(kAdvance);
  words_->endType();
  // If the report of a step is still open, updateStepCallback calls finish() once more after its
  // answer: an answer of 5 leads to another report of 100, while an answer of 100 goes on to the
  // login.
  skips_ = model_.waiting();
  finish();
}

void LegendStartLayer::changeToNext() {
  // Lets setConfigData schedule the final report again after a failed one.
  hasEnded_ = false;
  if (step_.getIsRecord() == 1)
    requestUpdateStep(step_.getStep());
  else
    setConfigData(step_.getClubId(), step_.getNextStep());
}

void LegendStartLayer::requestUpdateStep(int step) {
  model_.send(this, &LegendStartLayer::updateStepCallback, &LegendStartModel::updateLegendStep, step);
}

void LegendStartLayer::updateStepCallback(LegendStartModel& model) {
  if (std::exchange(skips_, false) && model.getLegendStep() != kFinished) return finish();
  if (model.getCode() != code::kSuccess)
    CommonTip::show(model.getMsg());
  else if (model.getLegendStep() == kFinished)
    loginGame();
  else
    setConfigData(step_.getClubId(), step_.getNextStep());
}

void LegendStartLayer::onExit() {
  // A layer that has started no music leaves the current track on.
  if (!music_.empty()) AudioMrg::getInstance()->stop();
  LoginCommon::onExit();
}
