/*
 * Plays a plot as a chain of steps. setConfigData() clears the old view, reads a step by its
 * number and starts typing its line; typerEndCallback() then plays what belongs to the step's
 * type, and changeToNext() finds the following number. A question holds the chain until
 * onAnswerCb() has stored the server's verdict, which decides the branch. The opened section and
 * the awards from that reply are kept for the later step that shows success.
 */
#include "Scenes/Grounds/FormationStudy/FormationPlotLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/TyperLabel.h"
#include "Scenes/Grounds/FormationStudy/BadgeGetAnim.h"
#include "Scenes/Grounds/FormationStudy/FormationSectionLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/clock.h"
#include "engine/draw/armature.h"
#include "engine/ui/layout.h"

namespace {

constexpr const char* kAnswerPanel = "fmAnswerPanel.json";
constexpr int kAnswers = 4;

std::string armatureFile(const char* name) { return formatted("%s/%s.ExportJson", name, name); }

// Both flags have to permit the real pictures; otherwise showLine() and showCard() use default
// ones.
bool hasRealPictures() {
  return AuditUtil::getInstance()->getAuditFlag() != 1 && AuditUtil::getInstance()->getResFlag() != 0;
}

}  // namespace

bool FormationPlotLayer::init() {
  add(make<Sprite>("fm_study_bg.jpg"), size().middle(), -2);
  auto* title = add(make<Sprite>(StudyPages::of(plot_.book).title));
  title->setPosition(width() / 2, top() + 28 - title->height() / 2);
  panel_ = addLayout("fmSecPlotPanel.json", size().middle());
  panel_->onTap(this, &FormationPlotLayer::nextBtnCallback);
  Widget* box = panel_->get(4);
  // The box gives up touches because the tap handler sits on the panel around it.
  box->setTouchable(false);
  line_ = box->addNode(make<TyperLabel>("", Size{420, 210}, 25.0f, 0.02f), -260, 115);
  line_->setTypeSpeed(0.06f);
  line_->setName("line");
  addBackBar(*this, 0);
  return true;
}

void FormationPlotLayer::onEnter() {
  SubLayer::onEnter();
  // ready_ at a question means that its answer has arrived, so coming back to the page goes on
  // instead of asking again. Otherwise the current step starts afresh, or step 1 if the record has
  // no status yet.
  const bool wasQuestion = ready_ && step_->getType() == Question;
  if (wasQuestion)
    changeToNext();
  else
    setConfigData(step_->getStatus() ? step_->getStep() : 1);
}

void FormationPlotLayer::onExit() {
  clearView();
  SubLayer::onExit();
}

void FormationPlotLayer::clearView() {
  // badge_ is a weak reference, since the badge removes itself when it is tapped and may be gone
  // by now.
  for (Node* node : {static_cast<Node*>(armature_), static_cast<Node*>(answers_), badge_.get()})
    if (node) node->remove();
  armature_ = nullptr;
  answers_ = option_ = nullptr;
  // Both files are released, whichever the step used, and only after the armature has been
  // removed.
  for (const char* name : {"fmStudy", "plotDesc"}) Armature::removeFile(armatureFile(name));
}

void FormationPlotLayer::setConfigData(int step) {
  // The old view goes first, so that option_ and answers_ do not point to widgets of an earlier
  // step.
  clearView();
  step_ = make<FormationPlotVo>();
  // The book decides which reader of FormationStudyData fills the record.
  const auto read = StudyPages::of(plot_.book).plot;
  (FormationStudyData::getInstance()->*read)(plot_.plot, step, *step_);
  // Closes in the next frame, since a page cannot close while it is being opened.
  if (step_->getStatus() == 0) return scheduleOnce(&FormationPlotLayer::leave, 0);
  showNumber();
  const int type = step_->getType();
  // Types outside 1 to 5 get no line, answers or armature.
  if (type < Card || type > Opened) return;
  // Any other step can be left at once; a question waits for onAnswerCb().
  showReady(type != Question);
  if (type == Question)
    showAnswers();
  else
    armature_ = addArmature(type == Card ? "plotDesc" : "fmStudy");
  showLine();
}

void FormationPlotLayer::leave() {
  // Popping the layer may destroy it, so the values needed afterwards are copied first.
  const StudyPlot plot = plot_;
  LayerController::getInstance()->popSubLayer();
  if (plot.number == 0) LayerController::getInstance()->pushSubLayer(make<FormationSectionLayer>(plot.book));
}

void FormationPlotLayer::showNumber() {
  const bool known = plot_.number != 0;
  panel_->get(1)->setVisible(!known);
  Widget* box = panel_->get(2);
  box->setVisible(known);
  if (auto* label = dynamic_cast<TextTarget*>(box->get(2))) label->setText(std::to_string(plot_.number));
  // The number is put into the book's file pattern: "title_%02d.png" with 3 gives "title_03.png".
  panel_->get<ImageView>(3)->load(formatted(StudyPages::of(plot_.book).sectionTitle, plot_.number));
}

void FormationPlotLayer::showLine() {
  const bool isQuestion = step_->getType() == Question;
  // The text of a question comes from plot_, not from the step's record.
  line_->setText(isQuestion ? plot_.question->getTitle() : step_->getDialog1());
  line_->setTypeEndCb({this, &FormationPlotLayer::typerEndCallback});
  line_->startType();
  const char* ending = isQuestion ? StudyPages::of(plot_.book).askerEnding : ".png";
  panel_->get<ImageView>(5)->load(hasRealPictures() ? step_->getIcon1() + ending : "default_coach.png");
}

Armature* FormationPlotLayer::addArmature(const char* name) {
  Armature::addFile(armatureFile(name));
  auto* armature = add(make<Armature>(name), width() / 2, 300);
  // A card is visible while its line is still being typed; the other armatures stay hidden until
  // play().
  armature->setVisible(step_->getType() == Card);
  return armature;
}

void FormationPlotLayer::showAnswers() {
  // The panel moves up on taller screens: y is 320 at a height of 960 and 350 at 1140.
  answers_ = addLayout(kAnswerPanel, {width() / 2, (height() - 960) / 6 + 320});
  int place = 0;
  for (auto [id, words] : plot_.question->answerDic) {
    // Answers beyond the fourth are dropped, as the panel has four options.
    if (++place > kAnswers) break;
    Widget* option = answers_->get(place);
    option->get<TextView>(2)->setText(words.value);
    // The option carries the answer's id, because the server is sent the id and not the position.
    option->setUserObject(make<Box<int>>(static_cast<int>(id)));
    option->onTap(this, &FormationPlotLayer::answerBtnCallback);
  }
  // With three answers the loop above ends at place 3, and this one hides option 4. With four or
  // more it does nothing.
  for (; place < kAnswers; ++place) answers_->get(place + 1)->setVisible(false);
}

void FormationPlotLayer::showReady(bool ready) {
  ready_ = ready;
  panel_->get(4)->get(1)->setVisible(ready);
  panel_->get(4)->get(2)->setVisible(!ready);
}

void FormationPlotLayer::typerEndCallback() {
  switch (step_->getType()) {
    case Card:
      return showCard();
    case Question:
      return playLayoutAnimation(kAnswerPanel, *answers_, "anim");
    case Passed:
      return showPassed();
    case Failed:
      return play("anim_fail");
    case Opened:
      return play("anim_open");
  }
}

void FormationPlotLayer::play(const std::string& movement) {
  armature_->setVisible(true);
  armature_->play(movement);
}

void FormationPlotLayer::showCard() {
  constexpr int kMovements = 4;
  const std::string picture =
      hasRealPictures() ? step_->getIcon2() + StudyPages::of(plot_.book).cardEnding : "default_baike.jpg";
  if (Bone* bone = armature_->bone("img")) bone->setDisplay(make<Sprite>(picture));
  if (Bone* bone = armature_->bone("label"))
    bone->setDisplay(make<Label>(step_->getDialog2(), 25.0f, Size{338, 238}, Align::Left, VAlign::Top));
  play(formatted("anim%d", 1 + randomNumber(kMovements)));
}

void FormationPlotLayer::showPassed() {
  // An id of 0 means that no section was opened by the answer; "anim_again" is then played and the
  // bones keep their contents.
  if (openMatchId_ != 0) {
    const StudyPages& pages = StudyPages::of(plot_.book);
    const FormationSectionVo opened = pages.sectionOf(openMatchId_);
    if (Bone* bone = armature_->bone("num"))
      bone->setDisplay(
          make<AtlasLabel>(std::to_string(opened.getMatchNumber()), "fm_study_sec_font.png", 39.0f, 52.0f, '/'));
    if (Bone* bone = armature_->bone("name"))
      bone->setDisplay(make<Sprite>(plot_.book == StudyBook::Football
                                        ? formatted(pages.sectionTitle, opened.getMatchNumber())
                                        : opened.getIcon() + ".png"));
  }
  play(openMatchId_ != 0 ? "anim_pass" : "anim_again");
  // Only the first award is presented, and only when the award is a badge.
  if (awardType_ == FormationStudyModel::kBadge && !awards_.empty())
    badge_ = add(make<BadgeGetAnim>(*awards_.first()), Vec{}, 2);
}

void FormationPlotLayer::nextBtnCallback() {
  // A tap while the line is being typed only completes it. The follow-up of the step is then
  // started by hand, as at the normal end of typing.
  if (!line_->isTyping()) return changeToNext();
  line_->endType();
  typerEndCallback();
}

void FormationPlotLayer::changeToNext() {
  // Taps at a question without a reply stop here.
  if (!ready_) return;
  if (step_->getType() != Question) return setConfigData(step_->getNextStep());
  // Only kWrong leads to the failing branch; every other result takes the winning one.
  setConfigData(result_ == FormationStudyModel::kWrong ? step_->getFailStep() : step_->getWinStep());
}

void FormationPlotLayer::answerBtnCallback(Widget* option) {
  const int answer = as<Box<int>>(option->userObject())->value;
  // option_ changes only if the request was taken, so the mark appears on the option whose answer
  // was sent.
  if (request_.ask(this, &FormationPlotLayer::onAnswerCb, &FormationStudyModel::answerQuestion, plot_.book,
                   plot_.section, answer))
    option_ = option;
}

void FormationPlotLayer::onAnswerCb(FormationStudyModel& model) {
  result_ = model.getType();
  awardType_ = model.getAwardType();
  openMatchId_ = model.getOpenMatchId();
  awards_ = model.awardDic;
  // The goods are credited before the check below, so they do not depend on the answers still
  // being displayed.
  gainGoods(awards_);
  // clearView() resets option_, and then there is no widget left to mark.
  if (!option_) return;
  showReady(true);
  const bool right = result_ == FormationStudyModel::kRight;
  auto* mark = option_->get<ImageView>(3);
  mark->setVisible(right || result_ == FormationStudyModel::kWrong);
  mark->load(right ? "fm_study_true.png" : "fm_study_false.png");
  // Locks all options, so that the question cannot be answered a second time while its result is
  // shown.
  for (int place = 1; place <= kAnswers; ++place) answers_->get(place)->setTouchable(false);
}
