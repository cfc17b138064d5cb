/*
 * Plays the match log line by line and then opens the result. playNextAnimation is the engine of
 * the scene: it shows a line, perhaps with a clip, and is called again by a timer, by the end of
 * the clip or after a goal, until the lines run out. The skip button jumps straight to
 * showMatchResult. Both ways set finished_, which the steps of the commentary check, since a timer
 * may still fire afterwards. Commentary, statistics and lineups are three pages side by side, and
 * their buttons appear when the match is over.
 */
#include "Scenes/Matches/Show/MatchScene.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Data/Names/Lessons.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/PageDots.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Matches/Show/GoalCelebration.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/MatchFeed.h"
#include "Scenes/Matches/Show/MatchTVShow.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Scenes/Matches/Show/StatisticsPage.h"
#include "Scenes/Matches/Show/TeamViews.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kLine = 0.9f;  // seconds that a line of the commentary is shown if it has no clip
constexpr float kFoot = 140, kHeader = 172, kHead = 376;  // heights below and above the commentary
constexpr int kSecondsToSkip = 5;

// New teams have to watch their matches for some seconds.
bool mustWatch() {
  // All three conditions must hold: a team with VIP 1, at level 40 or still before the
  // announcement lesson may skip at once.
  return user().teamInfo.getVip() <= 0 && user().teamInfo.getLevel() <= 39 &&
         user().getHelpStep() >= lesson::kAnnouncement;
}

}  // namespace

Ref<Scene> MatchScene::scene(const Ref<MatchModel>& match, const MatchKind& kind) {
  auto scene = sceneOf<MatchScene>(match, kind);
  scene->add(make<TouchEffectLayer>(), Vec{}, 10000);
  return scene;
}

bool MatchScene::init() {
  const float middle = width() / 2;
  add(make<Sprite>("bkg010.jpg"), size().middle(), -3);
  add(make<Sprite>("bkg_mask.png"), Vec{middle, 0}, -2)->setAnchor(0.5f, 0);
  add(make<Sprite>("showbkg.png"), Vec{middle, height()}, -1)->setAnchor(0.5f, 1);
  initMatchProgress();
  addHeader();
  statistics_ = add(make<StatisticsPage>(model().statistics.get(), size()), Vec{640, 0}, 1);
  initMatchLineup();
  addButtons();
  addSkip();
  observe("bisaitongji", &MatchScene::onResult);
  return true;
}

void MatchScene::initMatchProgress() {
  // The commentary gets what the fixed parts leave over: in a window 960 high, 960 - 376 - 140 =
  // 444.
  const float middle = width() / 2, room = height() - kHead - kFoot;
  match_ = add(make<Node>());
  line_ = add(make<Node>(), Vec{middle, kFoot}, -1);
  for (const char* picture : {"linebkg001.png", "line001.png"}) {
    auto* part = line_->add(make<NineSlice>(picture));
    part->setAnchor(0.5f, 0);
    part->setSize(part->width(), height() - kHeader - kFoot);
  }
  feed_ = match_->add(make<MatchFeed>(Size{640, room}, model()), 0, kFoot);
  // While the match runs, the feed is scrolled by show(); showMatchResult hands the touches back
  // to the user.
  feed_->refuseTouches();
  auto* screen = match_->add(make<Sprite>("tv_bg.png"), middle, height() - 274);
  tv_ = screen->add(make<MatchTVShow>(shown_.home, shown_.away), Vec{320, 104});
  // The clips set the pace through these two calls: the end of a clip leads to the next step, and
  // a goal in it raises the score at that moment.
  tv_->onEnd({this, &MatchScene::playNextAnimation});
  tv_->onGoal({this, &MatchScene::countGoal});
}

void MatchScene::addHeader() {
  addTeam(shown_.home, true);
  addTeam(shown_.away, false);
  auto* board = add(make<Sprite>("scorebkg001.png"), width() / 2, height() - 86);
  const float places[] = {75, board->width() - 75};
  const auto addDigits = [&](const char* text, float x) {
    auto* digits = board->add(make<AtlasLabel>(text, "score001.png", 51.0f, 78.0f, '/'), x, board->height() / 2);
    digits->setAnchor(0.5f, 0.5f);
    return digits;
  };
  addDigits("/", board->width() / 2);  // the character "/" of this picture font is a colon
  for (int i = 0; i < 2; ++i) {
    scores_[i] = addDigits("0", places[i]);
    scores_[i]->setName(i == 0 ? "home score" : "away score");
  }
}

void MatchScene::addTeam(const ShownTeam& side, bool home) {
  const float x = home ? 96 : 544, top = height();
  // Without showsCrest the away side gets the crest of an empty team; the home crest isn't
  // affected.
  add(crestOf(home || kind_.showsCrest ? side : ShownTeam{}, home, 95), x, top - 70);
  keepClear(add(make<Label>(side.name, 20.0f), x, top - 127))->setAnchor(0.5f, 0.5f);
  if (side.subName.empty()) return;
  auto* plate = add(make<Sprite>(home ? "namebkg000.png" : "namebkg001.png"), x, top - 149);
  auto* below = plate->add(make<Label>(side.subName, 18.0f, clubNameColor(side.uid)), plate->size().middle());
  keepClear(below)->setAnchor(0.5f, 0.5f);
}

void MatchScene::initMatchLineup() {
  lineups_ = add(make<Node>(), Vec{640, 0}, -2);  // in a low window the header covers the top of the pitch
  for (int i = 0; i < 2; ++i) {
    LineupView* team = teams_[i] = lineups_->add(pitchOf(shown_.side(i == 0)));
    team->setPosition((width() - team->width()) / 2, (height() - team->height()) / 2 - 20);
  }
  // The home lineup is shown first. switchBtnCallback flips both, so exactly one must be visible
  // at the start.
  teams_[1]->setVisible(false);
  lineups_
      ->add(GmControl::createButton("tongji8_1t.png", "tongji8_2t.png", {this, &MatchScene::switchBtnCallback}),
            Vec{570, teams_[0]->position().y + 50}, 2)
      ->setName("other side");
}

ControlButton* MatchScene::addButton(const std::string& picture, float x, void (MatchScene::*handler)()) {
  auto* button = add(GmControl::createButton(picture + "_1t.png", picture + "_2t.png", {this, handler}), Vec{x, 75}, 2);
  button->setName(picture);
  button->setVisible(false);
  return button;
}

void MatchScene::addButtons() {
  end_ = addButton("jieshu000", 518, &MatchScene::jieshuCallback);
  // The three buttons share one place. The button at index i is shown on page i and opens the page
  // after it: statistics, lineups, then the commentary again.
  pages_[0] = addButton("bstj000", 122, &MatchScene::tongjiCallback);
  pages_[1] = addButton("bszr000", 122, &MatchScene::lineupBtnCallback);
  pages_[2] = addButton("bsck000", 122, &MatchScene::guochengCallback);
  auto* pictures =
      add(GmControl::createButton("bs2D000_3t.png", "", {this, &MatchScene::bisai2DCallback}), Vec{320, 75}, 2);
  pictures->setName("bs2D000");
  dots_ = add(make<PageCountView>("info_count1.png", "info_count2.png", 3, 44.0f), Vec{}, 2);
  dots_->setPosition(320 - dots_->width() / 2, 130);
  dots_->setVisible(false);
}

void MatchScene::addSkip() {
  // AtOnce never waits, and Never only binds teams that must watch; for others it gives a skip
  // button that works at once.
  const bool waits = kind_.skip != MatchKind::AtOnce && mustWatch();
  // skip_ stays null here, which is why later code tests it before use.
  if (waits && kind_.skip == MatchKind::Never) return;
  skip_ = addButton(waits ? "tiaoguo001" : "tiaoguo000", 518, &MatchScene::tiaoguoCallback);
  // Both pictures get the same name, so the button is found under it whether or not it waits.
  skip_->setName("tiaoguo000");
  skip_->setVisible(true);
  if (!waits) return;
  secondsToSkip_ = kSecondsToSkip;
  skipTime_ = add(make<Label>("", 30.0f), Vec{518, 80}, 3);
  skipTime_->setAnchor(0.5f, 0.5f);
}

void MatchScene::onEnter() {
  Layer::onEnter();
  // The scene may enter the stage more than once, but the match must start only once.
  if (started_) return;
  started_ = true;
  auto* word = add(make<ProgressBar>(make<Sprite>("matchstart.png")), size().middle(), 5);
  word->setAnchor(0.5f, 0.5f);
  word->setGrowth({0.5f, 0.5f}, {0, 1});
  word->run(act::sequence({act::progressFromTo(0.5f, 0, 100), act::fadeOut(0.5f), act::removeSelf()}));
  // The opening word needs 0.5 seconds to appear and 0.5 to fade, so the sound follows right after
  // it, and the commentary a second later.
  after(1, &MatchScene::openAudio);
  after(2, &MatchScene::kickOff);
}

void MatchScene::openAudio() { AudioMrg::getInstance()->playSound("kaichang.mp3"); }

void MatchScene::kickOff() {
  if (skipTime_) {
    // The label shows 5 at first, then 4 down to 0 with each tick. The sixth tick brings the
    // counter to -1, and only then does the button skip.
    skipTime_->setText(secondsToSkip_);
    schedule(&MatchScene::countDown, 1);
  }
  playNextAnimation();
}

void MatchScene::countDown() {
  if (--secondsToSkip_ >= 0) return skipTime_->setText(secondsToSkip_);
  unschedule(&MatchScene::countDown);
  skipTime_->setVisible(false);
  skip_->setPicture("tiaoguo000_1t.png");
  skip_->setPicture("tiaoguo000_2t.png", ControlState::Highlighted);
}

void MatchScene::after(float seconds, void (MatchScene::*next)()) {
  // These actions carry no tag and don't replace one another, so a step must queue just one
  // successor, or the commentary would run twice over.
  run(act::sequence({act::delay(seconds), act::call(this, next)}));
}

// Shows one step: a line of the commentary, or a clip on the small screen above it. Each step starts the next.
void MatchScene::playNextAnimation() {
  if (finished_) return;
  // Also covers an empty log, which leads to the result after one second.
  if (next_ >= feed_->lines().size()) {
    AudioMrg::getInstance()->playSound("wansai.mp3");
    AudioMrg::getInstance()->stop();
    if (skip_) skip_->setVisible(false);
    return after(1, &MatchScene::showMatchResult);
  }
  const MatchFeed::Line& line = feed_->lines()[next_];
  if (line.round && !attackShown_) {
    attackShown_ = true;
    if (tv_->play(line.round == 1 ? MatchTVShow::HomeAttack : MatchTVShow::AwayAttack)) return;
  }
  attackShown_ = false;
  ++next_;
  // play() tells whether a clip has started. Lines without an action can only have the clip that
  // opens the penalties.
  const bool clip = line.action ? tv_->play(*line.action) : line.penalties && tv_->play(MatchTVShow::Penalties);
  // The line appears 0.3 seconds into the clip; the score waits for the clip to report the goal.
  if (clip && line.goal) return after(0.3f, &MatchScene::showLine);
  showLine();
  if (clip) return;
  // Without a clip no callback will come, so a timer has to lead on: to countGoal for a goal,
  // otherwise to the next line after 0.9 seconds.
  line.goal ? after(0.3f, &MatchScene::countGoal) : after(kLine, &MatchScene::playNextAnimation);
}

void MatchScene::showLine() {
  // playNextAnimation has already advanced next_, so the line on show is the one before it.
  if (!finished_) feed_->show(feed_->lines()[next_ - 1]);
}

void MatchScene::countGoal() {
  if (finished_) return;
  const MatchFeed::Line& line = feed_->lines()[next_ - 1];
  // A line that isn't a goal leaves the score alone, but the commentary still has to go on from
  // here.
  if (!line.goal) return playNextAnimation();
  const bool home = line.kind == MatchFeed::Line::Home;
  AtlasLabel& score = *scores_[home ? 0 : 1];
  score.setText(std::to_string(++goals_[home ? 0 : 1]));
  AudioMrg::getInstance()->playSound("jinqiu.mp3");
  const PlayerInstanceVo* scorer = nullptr;
  for (auto [position, player] : shown_.side(home).players)
    if (player.getPlayerId() == line.action->getActPlayerId()) scorer = &player;
  // If nobody in the lineup has the id from the action, the goal counts without a celebration.
  if (!scorer) return playNextAnimation();
  celebrateGoal(*this, *scorer, home, shown_.side(home).icon);
  after(kCelebration, &MatchScene::playNextAnimation);
}

void MatchScene::tiaoguoCallback() {
  // This is the same limit as in countDown: 0 still waits, -1 lets the skip through. Until then a
  // tap only brings up a hint for two seconds.
  if (skipTime_ && secondsToSkip_ >= 0) {
    auto* hint = skip_->add(make<Sprite>("viptiaoguo.png"), skip_->width() / 2, skip_->height() / 2 + 30);
    hint->run(act::sequence({act::delay(2), act::removeSelf()}));
    return;
  }
  feed_->showAllAnimation();
  showMatchResult();
}

void MatchScene::showMatchResult() {
  // The skip button and the last line can both lead here; the second call would add another
  // result.
  if (finished_) return;
  finished_ = true;
  unscheduleAll();
  scores_[0]->setText(std::to_string(shown_.home.score));  // the final score, which may have goals that the log lacks
  scores_[1]->setText(std::to_string(shown_.away.score));
  tv_->stop();
  feed_->takeTouches(0);
  if (skip_) skip_->setVisible(false);
  if (skipTime_) skipTime_->setVisible(false);
  dots_->setVisible(true);
  pages_[0]->setVisible(true);
  // The end button stands at x = 518 like the skip button, which has just been hidden.
  end_->setVisible(true);
  // For a kind without a result, the user leaves through the end button alone.
  if (kind_.result) add(make<NewMatchResultScene>(model_, kind_), Vec{}, 10);
}

void MatchScene::jieshuCallback() {
  if (hasLeft_) return;
  hasLeft_ = true;
  MatchCommon::leave(kind_);
}

bool MatchScene::backKey() {
  // During the match the key is swallowed, so it can't be used to leave early.
  if (finished_) jieshuCallback();
  return true;
}

void MatchScene::bisai2DCallback() { CommonTip::show(texts::popup("bisai2Dtip")); }

// Commentary, statistics and lineups are pages side by side. The button on the left turns to the next page.
void MatchScene::showPage(int page) {
  dots_->setPageIndex(page);
  line_->setVisible(page != 2);
  for (int i = 0; i < 3; ++i) pages_[i]->setVisible(i == page);
  Node* const places[] = {match_, statistics_, lineups_};
  for (int i = 0; i < 3; ++i) {
    // Pages before the chosen one go to the left and later ones to the right: for page 1 the
    // commentary moves to -640 and the lineups to 640.
    const Vec from = places[i]->position(), to{i == page ? 0 : i < page ? -640.0f : 640.0f, from.y};
    // Only pages in view slide; the others jump. From page 2 to page 0 the statistics change from
    // -640 to 640, and a slide would sweep them across the window.
    const bool seen = i == page || std::abs(from.x) < 640;
    // An unfinished slide would otherwise keep pulling the page towards its old place.
    places[i]->stopActions();
    places[i]->run(act::moveTo(seen ? 0.2f : 0, to));
  }
  if (page == 1) statistics_->showStatisticsAnim();
}

void MatchScene::onResult(int button) {
  feed_->setOffset(feed_->minOffset());
  // Any other button number leaves the page as it is and only resets the scroll position of the
  // commentary.
  if (button == 102) tongjiCallback();
}

void MatchScene::switchBtnCallback() {
  for (LineupView* team : teams_) team->setVisible(!team->isVisible());
}
