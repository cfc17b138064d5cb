/*
 * Plays the questions of a duel one by one against a robot whose answer is known beforehand.
 * askQuestion resets the round and starts the clock, and updateTime lets the robot answer at its
 * time and ends the round at 0. A tap sends the answer at once, and the reply is kept in reply_.
 * endQuestion shows the results, and goOn moves to the next question, to the result page or,
 * without a reply, back to the same question. sent_, robotShown_, runs_ and answer_.waiting()
 * decide which event closes the round.
 */
#include "Scenes/Grounds/FootballClass/FootballClassPKLayer.h"

#include "Control/LayerController.h"
#include "Data/Competitions/FootballClassRank.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/FootballClassResultLayer.h"
#include "engine/scene/taps.h"

namespace {

// Taps are ignored above 9.8 of the 10 seconds, that is for the first 0.2 seconds of a question.
constexpr float kAnswerTime = 10, kOpensAt = 9.8f, kPause = 2;
constexpr int kOptions = 4, kRightAnswer = 1, kOver = 1;

}  // namespace

bool FootballClassPKLayer::init() {
  taps::allowDoubleTapsBelow(*this);
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  root_ = addLayout("FootBallClassPkLayer.json", {width() / 2, top() + 68}, {0.5f, 1});
  showDuelSides(*root_, duel_->own, duel_->robot);
  for (const Side* side : {&me_, &robot_}) root_->get(side->gain)->setVisible(false);
  return true;
}

void FootballClassPKLayer::onEnter() {
  SubLayer::onEnter();
  askQuestion();
}

void FootballClassPKLayer::leftItemCb(Object*) {
  exitPop_ = CsCommonPop::show("", texts::footballClass("exit_tip"), {this, &FootballClassPKLayer::leave});
}

void FootballClassPKLayer::leave() { LayerController::getInstance()->popSubLayer(); }

void FootballClassPKLayer::askQuestion() {
  // goOn decides by reply_, so the last reply must not survive into this question.
  reply_ = {};
  answered_ = sent_ = robotShown_ = false;
  me_.gained = me_.place = 0;
  const FCRobotAnswerVo& robot = duel_->robotAnswer;
  robot_.gained = robot.getScore();
  robot_.place = getAnswerIdx(robot.getAnswerId());
  robot_.right = robot.getAnswerStatus() == 1;
  showQuestion();
  timeLeft_ = kAnswerTime;
  unschedule(&FootballClassPKLayer::updateTime);
  schedule(&FootballClassPKLayer::updateTime);
  runs_ = true;
}

void FootballClassPKLayer::showQuestion() {
  constexpr float kOneLine = 450;
  for (const Side* side : {&me_, &robot_}) showTotal(*side);
  const std::string& title = duel_->question.getTitle();
  auto* label = root_->get<TextView>("lab_question");
  label->setText(title);
  label->setAlign(measureText(title, 30).width > kOneLine ? Align::Left : Align::Center, VAlign::Center);
  for (int place = 1; place <= kOptions; ++place) {
    const FCAnswerInfoVo* answer = duel_->question.answerDic.at(place - 1);
    auto* button = option(place);
    button->setVisible(answer != nullptr);
    if (!answer) continue;
    button->load("fc_btn_select1.png");
    button->get("img_hook")->setVisible(false);
    button->get("img_fork")->setVisible(false);
    button->get<TextView>("lab")->setText(answer->getAnswer());
    // The tag holds the answer's id, while place is where it stands. With the ids 3, 1, 4, 2, the
    // right answer, id 1, is at place 2.
    button->setTag(answer->getId());
    button->onTap(this, &FootballClassPKLayer::selectAnswerBtnCb);
  }
}

void FootballClassPKLayer::updateTime(float seconds) {
  timeLeft_ -= seconds;
  if (const int second = static_cast<int>(timeLeft_); second != shownSecond_) {
    shownSecond_ = second;
    root_->get<TextView>("lab_time")->setText(second);
  }
  const float milliseconds = timeLeft_ * 1000;
  // The robot's value counts as milliseconds left, not as time passed: 6500 lets it answer with
  // 6.5 seconds left, 3.5 seconds into the question.
  if (!robotShown_ && milliseconds <= static_cast<float>(duel_->robotAnswer.getAnswerSeconds())) robotAnswers();
  // robotAnswers may have ended the question in this same tick, and runs_ is false then.
  if (runs_ && timeLeft_ <= 0) timeOut();
}

void FootballClassPKLayer::stopClock() {
  runs_ = false;
  unschedule(&FootballClassPKLayer::updateTime);
}

void FootballClassPKLayer::robotAnswers() {
  robotShown_ = true;
  addGain(robot_);
  if (sent_) endQuestion();
}

// Setting robotShown_ makes a reply that arrives later end the question in answerCb. A reply
// already here ends it now, and a request still waiting is left to answerCb. Otherwise an empty
// answer, id 0 with no time left, is sent so that its reply can bring the next question.
void FootballClassPKLayer::timeOut() {
  stopClock();
  closeOptions();
  answered_ = robotShown_ = true;
  if (reply_) return endQuestion();
  if (answer_.waiting()) return;
  me_.place = 0;
  if (!requestAnswer(0, 0)) scheduleOnce(&FootballClassPKLayer::goOn, kPause);
}

void FootballClassPKLayer::selectAnswerBtnCb(Widget* button) {
  if (timeLeft_ > kOpensAt || answered_) return;
  answered_ = true;
  const int answer = button->tag();
  me_.place = getAnswerIdx(answer);
  me_.right = answer == kRightAnswer;
  sent_ = requestAnswer(answer, static_cast<int>(timeLeft_ * 1000));
}

// Returns whether the request was sent. An answer without a row in the score table is not sent, and the question ends
// as if unanswered.
bool FootballClassPKLayer::requestAnswer(int answer, int millisecondsLeft) {
  // The points depend on the question number and the time left. They are added before the reply
  // comes, and goOn later takes the total from the reply instead. An answer of 0 skips both the
  // points and the check for a row.
  FCAnswerScoreVo score;
  FootballClassRank::getInstance()->getAnswerScoreByNoAndTime(duel_->questionNo, millisecondsLeft, score);
  if (answer != 0) {
    me_.gained = me_.right ? score.getScore() : 0;
    addGain(me_);
    if (score.getId() < 1) return false;
  }
  return answer_.send(this, &FootballClassPKLayer::answerCb, &FootballClassModel::getKonwledgeAnswer, score.getId(),
                      answer, duel_->questionNo);
}

void FootballClassPKLayer::answerCb(FootballClassModel& model) {
  // After a failure with the clock stopped, goOn asks the same question again. While the clock
  // runs, the question ends now if the robot has answered, and otherwise stays open for the robot
  // or the timeout to end.
  if (CommonTip::showFailure(model)) {
    if (!runs_)
      scheduleOnce(&FootballClassPKLayer::goOn, kPause);
    else if (robotShown_)
      endQuestion();
    return;
  }
  reply_ = Ref<FootballClassModel>(&model);
  closeOptions();
  showResult(me_, "img_hook");
  if (robotShown_) endQuestion();
}

// Can run twice for one question: while the request is waiting no goOn is scheduled, and answerCb
// calls this again once the reply is in.
void FootballClassPKLayer::endQuestion() {
  stopClock();
  closeOptions();
  showResult(me_, "img_hook");
  showResult(robot_, "img_fork");
  for (int place = 1; place <= kOptions; ++place)
    if (place != me_.place && place != robot_.place) option(place)->setVisible(false);
  if (!answer_.waiting()) scheduleOnce(&FootballClassPKLayer::goOn, kPause);
}

void FootballClassPKLayer::goOn() {
  if (reply_) {
    me_.total = reply_->getMyScore();
    if (reply_->getQaStatus() == kOver) return updateEnterResultLayer();
    duel_->questionNo = reply_->getQuestionNo();
    duel_->question = reply_->qaInfo;
    duel_->robotAnswer = reply_->robotAnswerInfo;
  } else {
    // The points of this question are taken back, since duel_ is unchanged and askQuestion asks it
    // again. A total of 300 with 50 gained returns to 250.
    for (Side* side : {&me_, &robot_}) side->total -= side->gained;
  }
  askQuestion();
}

void FootballClassPKLayer::updateEnterResultLayer() {
  constexpr int kLost = 0;
  // Both sides are copied, so the scores and streaks set below do not reach duel_.
  ClassDuelResult duel{duel_->own, duel_->robot, reply_->resultInfo};
  duel.own.setScore(me_.total);
  duel.own.setSucessiveWin(duel.result.getSucessiveWin());
  duel.robot.setScore(reply_->getRobotScore());
  // A loss for the player is a win for the robot, so its streak grows by one.
  if (duel.result.getResultStatus() == kLost) duel.robot.setSucessiveWin(duel.robot.getSucessiveWin() + 1);
  // An exit question still open would call leave on this page, so it goes before the page is
  // replaced.
  if (exitPop_) exitPop_->remove();
  LayerController::getInstance()->replaceSubLayer(make<FootballClassResultLayer>(duel));
}

// Places count from 1, so 0 can mean that no option has this id; showResult skips such a place.
int FootballClassPKLayer::getAnswerIdx(int id) const {
  int place = 0;
  for (auto [index, answer] : duel_->question.answerDic) {
    ++place;
    if (answer.getId() == id) return place;
  }
  return 0;
}

void FootballClassPKLayer::closeOptions() {
  for (int place = 1; place <= kOptions; ++place) option(place)->setTouchable(false);
}

void FootballClassPKLayer::showTotal(const Side& side) {
  // The bar changes in height alone: 1200 points give a scale of 2.3, and 600 give 1.15.
  constexpr float kFullBar = 2.3f, kFullScore = 1200;
  root_->get(side.bar)->setScale(root_->get(side.bar)->scaleX(),
                                 static_cast<float>(side.total) * kFullBar / kFullScore);
  root_->get<TextView>(side.score)->setText(side.total);
}

void FootballClassPKLayer::addGain(Side& side) {
  constexpr float kGainY = 758;
  side.total += side.gained;
  showTotal(side);
  auto* gain = root_->get<TextView>(side.gain);
  gain->setText(formatted("+%d", side.gained));
  // The animation moves the text up by 10, so it has to start from a fixed height again.
  gain->setY(kGainY);
  gain->setVisible(true);
  gain->stopActions();
  gain->run(
      act::sequence({act::together({act::fadeIn(0.5f), act::moveBy(0.5f, {0, 10})}), act::delay(0.5f), act::hide()}));
}

// name picks the mark of a side, not the outcome: the player uses img_hook and the robot img_fork,
// and side.right chooses the picture loaded into it. So both marks can show when both sides chose
// the same option.
void FootballClassPKLayer::showResult(const Side& side, const char* name) {
  if (side.place < 1 || side.place > kOptions) return;
  auto* button = option(side.place);
  auto* mark = button->get<ImageView>(name);
  mark->setVisible(true);
  button->load(side.right ? "fc_btn_select2.png" : "fc_btn_select3.png");
  mark->load(side.right ? "fc_hook1.png" : "fc_fork1.png");
  mark->setY(side.right ? 8 : 0);
}
