/*
 * Replays a finished match from its model. After the opening word, playNext() takes one commentary
 * line at a time, passes it to the feed and, if it has an action, to the TV picture, and schedules
 * itself again after a pause that depends on the line. The end of the lines and the skip button
 * both lead to showMatchResult(), which stops the timers and opens the pages and the end button.
 * The flags skipped_ and finished_ keep pending calls from continuing the replay afterwards.
 * MatchCommon must hold a model for as long as the scene runs.
 */
#include "Scenes/Show/MatchScene.h"

#include "Control/GmControl.h"
#include "Scenes/Common/CardItem.h"
#include "Scenes/Common/PitchView.h"
#include "Scenes/Common/TouchCovers.h"
#include "Scenes/Show/MatchCommon.h"
#include "Scenes/Show/MatchFeed.h"
#include "Scenes/Show/MatchTVShow.h"
#include "Scenes/Show/NewMatchResultScene.h"
#include "Scenes/Show/StatisticsPage.h"
#include "Util/AudioMrg.h"
#include "Util/AuditUtil.h"
#include "Util/UserData.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kLine = 0.9f, kGoal = 2, kAttack = 0.8f;  // seconds that each is shown
constexpr float kFoot = 140, kHead = 312;                 // kept free below and above the commentary

// Short matches must be watched for a moment by new teams.
bool waitsForSkip() {
  const UserData& user = *UserData::getInstance();
  // A team waits only if all three hold: level 40 or a VIP level of 1 is enough to skip at once.
  return user.teamInfo.getVip() <= 0 && user.teamInfo.getLevel() <= 39 && user.getHelpStep() > 12;
}

}  // namespace

const MatchModel& MatchScene::model() const { return *MatchCommon::getInstance()->model(); }

Ref<Scene> MatchScene::scene() {
  auto scene = sceneOf<MatchScene>();
  scene->add(make<TouchEffectLayer>(), Vec{}, 10000);
  return scene;
}

bool MatchScene::init() {
  if (!MatchCommon::getInstance()->model()) return false;
  const float middle = width() / 2;
  add(make<Sprite>("bkg010.jpg"), size().middle(), -3);
  auto* top = add(make<Sprite>("showbkg.png"), Vec{middle, height()}, -1);
  top->setAnchor(0.5f, 1);
  match_ = add(make<Node>());
  auto* line = match_->add(make<NineSlice>("line001.png"), Vec{middle, kFoot}, -1);
  line->setAnchor(0.5f, 0);
  // The line has the same height as the feed below: on a screen of 960, 960 - 312 - 140 - 64 =
  // 444. Change both together.
  line->setSize(line->width(), height() - kHead - kFoot - 64);
  feed_ = match_->add(make<MatchFeed>(Size{640, height() - kFoot - kHead - 64}, model()), 0, kFoot);
  feed_->refuseTouches();
  auto* screen = match_->add(make<Sprite>("tv_bg.png"), middle, height() - 274);
  tv_ = screen->add(make<MatchTVShow>(model().home, model().away), screen->size().middle());
  addHeader();

  // Parked one page width to the right; showPage() slides it in.
  statistics_ = add(make<StatisticsPage>(model().statistics.get(), size()), Vec{640, 0}, 1);
  const MatchSide* sides[] = {&model().home, &model().away};
  for (int i = 0; i < 2; ++i) {
    lineups_[i] = add(make<PitchView>(sides[i]->formation, sides[i]->players), Vec{0, (height() - 760) / 2 - 20}, 1);
    lineups_[i]->setVisible(false);
  }
  addButtons();
  observe("bisaitongji", &MatchScene::onResult);
  return true;
}

void MatchScene::addHeader() {
  addTeam(model().home, true);
  addTeam(model().away, false);
  auto* board = add(make<Sprite>("scorebkg001.png"), width() / 2, height() - 86);
  const float places[] = {75, board->width() - 75};
  // Index 0 is home and 1 is away, here as in lineups_ and goals_.
  for (int i = 0; i < 2; ++i) {
    scores_[i] = board->add(make<AtlasLabel>("0", "score001.png", 51.0f, 78.0f, '/'), places[i], board->height() / 2);
    scores_[i]->setAnchor(0.5f, 0.5f);
    scores_[i]->setName(i == 0 ? "home score" : "away score");
  }
}

void MatchScene::addTeam(const MatchSide& side, bool home) {
  const float x = home ? 96 : 544, top = height();
  const std::string missing = home ? "matchicon001.png" : "matchicon002.png";
  auto* crest =
      add(make<Sprite>(GmControl::getImageNameOrDefault(AuditUtil::getInstance()->getClubIcon(side.icon), missing)), x,
          top - 66);
  if (crest->width() > 0) crest->setScale(95 / crest->width());
  add(make<Label>(side.name, 20.0f), x, top - 127)->setAnchor(0.5f, 0.5f);
  // The second plate would only repeat the name, or be empty.
  if (side.subName.empty() || side.subName == side.name) return;
  auto* plate = add(make<Sprite>(home ? "namebkg000.png" : "namebkg001.png"), x, top - 151);
  const bool champion = UserData::getInstance()->getCrossServerChamStatus(side.uid);
  auto* below = plate->add(make<Label>(side.subName, 18.0f, champion ? Color{255, 168, 0} : colors::white),
                           plate->size().middle());
  below->setAnchor(0.5f, 0.5f);
}

// The picture's name is also the node's name. Buttons start hidden, and whoever needs one shows
// it.
ControlButton* MatchScene::addButton(const std::string& picture, float x, void (MatchScene::*handler)()) {
  auto* button = add(GmControl::createButton(picture + "_1t.png", picture + "_2t.png", {this, handler}), Vec{x, 75}, 2);
  button->setName(picture);
  button->setVisible(false);
  return button;
}

void MatchScene::addButtons() {
  end_ = addButton("jieshu000", 518, &MatchScene::endCallback);
  // The three share one place, so only one may be visible. Each leads to the page after its own:
  // the first is shown on the match page and opens the statistics.
  pages_[0] = addButton("bstj000", 122, &MatchScene::statisticsCallback);
  pages_[1] = addButton("bszr000", 122, &MatchScene::lineupCallback);
  pages_[2] = addButton("bsck000", 122, &MatchScene::commentaryCallback);
  skip_ = addButton("tiaoguo000", 518, &MatchScene::skipCallback);
  skip_->setVisible(true);
  // Without the wait skipTime_ stays null, and kickOff() and showMatchResult() test it for that
  // reason.
  if (!waitsForSkip()) return;
  secondsToSkip_ = 5;
  skip_->setEnabled(false);
  skip_->setPicture("tiaoguo001_1t.png", ControlState::Disabled);
  skipTime_ = add(make<Label>(std::to_string(secondsToSkip_), 30.0f), Vec{518, 80}, 3);
  skipTime_->setAnchor(0.5f, 0.5f);
}

void MatchScene::onEnter() {
  Layer::onEnter();
  // A layer can enter the stage more than once; a second start would run two chains of commentary.
  if (started_) return;
  started_ = true;
  auto* word = add(make<Sprite>("matchstart.png"), size().middle(), 5);
  word->setScale(1, 0);
  word->run(act::sequence({act::scaleTo(0.4f, 1, 1), act::delay(0.6f), act::fadeOut(0.5f), act::removeSelf()}));
  AudioMrg::getInstance()->playSound("kaichang.mp3");
  // The word is gone after 0.4 + 0.6 + 0.5 = 1.5 seconds, half a second before the kick-off.
  run(act::sequence({act::delay(2), act::call(this, &MatchScene::kickOff)}));
}

void MatchScene::kickOff() {
  // The five seconds count from the kick-off, so the skip button opens about seven seconds after
  // entry.
  if (skipTime_) schedule(&MatchScene::countDown, 1);
  playNext();
}

void MatchScene::countDown() {
  skipTime_->setText(std::to_string(--secondsToSkip_));
  if (secondsToSkip_ > 0) return;
  unschedule(&MatchScene::countDown);
  skipTime_->setVisible(false);
  skip_->setEnabled(true);
}

// One step of the commentary calls the next one; there is never a second chain.
void MatchScene::playNext() {
  // A delayed call may still arrive after a skip, and it ends here.
  if (skipped_ || finished_) return;
  const auto after = [this](float seconds) {
    run(act::sequence({act::delay(seconds), act::call(this, &MatchScene::playNext)}));
  };
  if (next_ >= feed_->lines().size()) {
    AudioMrg::getInstance()->playSound("wansai.mp3");
    run(act::sequence({act::delay(1), act::call(this, &MatchScene::showMatchResult)}));
    return;
  }
  // The index moves on before anything is shown, so each call takes a new line.
  const MatchFeed::Line& line = feed_->lines()[next_++];
  feed_->show(line);
  if (!line.action) return after(kLine);
  tv_->show(*line.action, line.goal);
  // Without an action a line stays 0.9 seconds. With one it stays 0.9 too, or 1.7 if it has a
  // round, and a goal holds for 2.
  if (!line.goal) return after(line.round ? kLine + kAttack : kLine);
  goal(line.kind == MatchFeed::Line::Home);
  celebrate(line.kind == MatchFeed::Line::Home, line.action->getActPlayerId());
  after(kGoal);
}

void MatchScene::goal(bool home) {
  AtlasLabel& score = *scores_[home ? 0 : 1];
  // Counts the goals as the replay reaches them; the final score in the model is not shown before
  // the end or a skip.
  score.setText(std::to_string(++goals_[home ? 0 : 1]));
  score.run(act::sequence({act::scaleTo(0.15f, 1.5f), act::scaleTo(0.25f, 1)}));
  AudioMrg::getInstance()->playSound("jinqiu.mp3");
}

void MatchScene::celebrate(bool home, int playerId) {
  const PlayerInstanceVo* scorer = nullptr;
  for (auto [position, player] : (home ? model().home : model().away).players)
    if (player.getPlayerId() == playerId) scorer = &player;
  if (!scorer) return;
  auto item = make<ConfigCardItem>();
  item->playerVo = *scorer;
  auto card = make<CardItem>();
  card->setConfigData(item);
  card->updateZonghe(scorer->getCommentBase());
  card->setAnchor(0.5f, 0.5f);
  card->setScale(0.8f);
  card->setRotation(home ? -12 : 12);
  // The card comes from the scorer's own side and the word from the opposite one. On a width of
  // 640 a home card goes from -150 to 130, an away card from 790 to 510. Both are gone after 0.5 +
  // 1.1 + 0.3 = 1.9 seconds, just inside the 2 seconds that a goal holds the commentary.
  const float middle = height() / 2, out = home ? -150 : width() + 150, in = home ? 130 : width() - 130;
  add(card, Vec{out, middle + 59}, 4);
  card->run(act::sequence({act::exponentialOut(act::moveTo(0.5f, {in, middle + 59})), act::delay(1.1f),
                           act::exponentialIn(act::moveTo(0.3f, {out, middle + 59})), act::removeSelf()}));
  auto* word = add(make<Sprite>("goal.png"), Vec{home ? width() + 510 : -510, middle}, 4);
  word->run(act::sequence({act::exponentialOut(act::moveTo(0.5f, {home ? 415 : width() - 415, middle})),
                           act::delay(1.1f), act::fadeOut(0.3f), act::removeSelf()}));
}

void MatchScene::skipCallback() {
  // Set first, so that the waiting step of the chain does nothing. The scores then come from the
  // model, since goals_ knows only the goals replayed so far.
  skipped_ = true;
  feed_->showAll();
  scores_[0]->setText(std::to_string(model().home.score));
  scores_[1]->setText(std::to_string(model().away.score));
  showMatchResult();
}

void MatchScene::showMatchResult() {
  // A skip in the second after the last line gets here before the delayed call does; without this
  // the result would be added twice.
  if (finished_) return;
  finished_ = true;
  // A short match can end before the countdown, which would otherwise go on.
  unscheduleAll();
  tv_->showResult(model().home.score, model().away.score);
  // The feed refused touches while it was playing; from now on it can take them.
  feed_->takeTouches(0);
  skip_->setVisible(false);
  if (skipTime_) skipTime_->setVisible(false);
  pages_[0]->setVisible(true);
  end_->setVisible(true);
  const int type = MatchCommon::getInstance()->matchType();
  // Types 7 and 15 get no result layer and end on the match page with its buttons.
  if (type != 7 && type != 15) add(NewMatchResultScene::create(0), Vec{}, 10);
}

void MatchScene::endCallback() {
  if (left_) return;
  left_ = true;
  MatchCommon::getInstance()->leave();
}

void MatchScene::showPage(int page) {
  // Page 0 is the match, 1 the statistics, 2 the line-ups.
  for (int i = 0; i < 3; ++i) pages_[i]->setVisible(i == page);
  const auto slide = [](Node* node, float x) {
    // A quick change of page would otherwise leave two moves pulling at the same node.
    node->stopActions();
    node->run(act::moveTo(0.2f, {x, node->position().y}));
  };
  slide(match_, page == 0 ? 0 : -640);
  // The statistics wait at 640 on the match page, stand at 0 on their own and go on to -640 for
  // the line-ups.
  slide(statistics_, page == 1 ? 0 : page == 2 ? -640 : 640);
  if (page == 1) statistics_->showStatisticsAnim();
  // The line-ups do not slide, and the page always opens with the home side.
  lineups_[0]->setVisible(page == 2);
  lineups_[1]->setVisible(false);
}

void MatchScene::onResult(Object* button) {
  const auto* wanted = as<Box<int>>(button);
  // A notification without a boxed number is ignored. Any number scrolls the feed, but only 102
  // also opens the statistics.
  if (!wanted) return;
  feed_->setOffset(feed_->minOffset());
  if (wanted->value == 102) statisticsCallback();
}

void MatchScene::switchSides() {
  // Exactly one side is visible afterwards; if neither was, it is the home side.
  const bool home = lineups_[0]->isVisible();
  lineups_[0]->setVisible(!home);
  lineups_[1]->setVisible(home);
}
