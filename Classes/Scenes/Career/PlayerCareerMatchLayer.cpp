/*
 * Lists the matches of one chapter, starts them, and lets the player reset used-up matches or take
 * the chapter's reward. onEnter() requests the results, onMatchInfoCb() keeps the answer in
 * state_, and fillList() joins it with the club's match data to build the rows. Switching between
 * normal and elite rebuilds the list from the same state_ without a new request. A reset asks the
 * server for everything again, while a taken reward is noted in state_. The tutorial comes in
 * through goOnWithLesson() and notificationCallback().
 */
#include "Scenes/Career/PlayerCareerMatchLayer.h"

#include <algorithm>
#include <cstdlib>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Data/Competitions/PlayerCareerCategory.h"
#include "Data/Records/GoodsVo.h"
#include "Scenes/Career/CareerMatches.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

// Below 0: the chapter's elite matches.
const Door playerCareerMatchDoor{"PlayerCareerMatchLayer", [](int category) {
                                   // The sign carries the mode and the absolute value the chapter:
                                   // 501 opens the normal matches of chapter 501, -501 its elite
                                   // ones.
                                   return Ref<Layer>(make<PlayerCareerMatchLayer>(std::abs(category), category < 0));
                                 }};

std::string word(const char* key) { return StringHelp::get("career.xml", key); }
// What a win can bring.
void showReward(Widget& place, int type, int id) {
  // The icon is scaled to the width of its place: one 120 wide in a place of 60 gets scale 0.5. If
  // no icon comes back for the goods, the place stays empty.
  GoodsVo goods;
  goods.setGoodsType(type);
  goods.setGoodsId(id);
  const Ref<TapItem> icon = PropertyUtil::getInstance()->CreateProperty2(goods, false, false);
  if (!icon) return;
  icon->setScale(place.width() / icon->width());
  place.addNode(icon, place.width() / 2, place.height() / 2);
}

TeamInfoVo& team() { return UserData::getInstance()->teamInfo; }

}  // namespace

bool PlayerCareerMatchLayer::init() {
  setUp("bkg003.jpg", "shengya");
  constexpr float kHead = 150;
  head_ = addLayout("careerHead.json", {width() / 2, top() - kHead / 2});
  for (const char* tab : {"normal", "elite"}) head_->get(tab)->onTap(this, &PlayerCareerMatchLayer::switchMode);
  list_ = addList();
  // The list takes the height left between the head and the bottom edge.
  list_->setSize(width(), top() - kHead - bottom());
  list_->setMargin(6);
  PlayerCareerCategory::Categories categories;
  PlayerCareerCategory::getInstance()->getPlayerCareerCategoryDic(team().getClub(), categories);
  // If the club's data lacks the chapter, the head keeps what its layout file holds.
  if (const PlayerCareerCategoryVo* category = categories.at(categoryId_)) {
    head_->get<ImageView>("picture")->load(AuditUtil::getInstance()->getCarrerRoundHead(category->getIcon()));
    head_->get<TextView>("name")->setText(category->getName());
    head_->get<TextView>("desc")->setText(category->getDesc());
  }
  return true;
}

void PlayerCareerMatchLayer::onEnter() {
  SubLayer::onEnter();
  // In this case the screen is about to be left, so it neither observes nor requests anything. The
  // post is scheduled instead of being sent from within onEnter().
  if (UserData::getInstance()->getHelpPop()) return scheduleOnce(&PlayerCareerMatchLayer::leadHome, 0);
  // Whoever changes the team's values posts "teaminfo", this class included, and the stamina in
  // the head follows.
  observe("teaminfo", &PlayerCareerMatchLayer::updateTili);
  observe("CommonRefreshHuoLi", &PlayerCareerMatchLayer::updateTili);  // stamina was bought
  observe("playercareersub", &PlayerCareerMatchLayer::notificationCallback);
  updateTili();
  requestMatchInfo();
}

// After a lost match, to the hints on how to get stronger.
void PlayerCareerMatchLayer::leadHome() { notifications::post("bottommenu", 1); }

void PlayerCareerMatchLayer::updateTili() {
  head_->get<TextView>("tili")->setText(format(word("curhuoli"), team().getTili()));
}

void PlayerCareerMatchLayer::requestMatchInfo() {
  info_.send(this, &PlayerCareerMatchLayer::onMatchInfoCb, &PlayerCareerModel::getMatchInfoWithId, categoryId_);
}

void PlayerCareerMatchLayer::onMatchInfoCb(PlayerCareerModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The answer is kept beyond this callback, because switchMode(), takeReward() and the lessons go
  // on working with it.
  state_ = Ref<PlayerCareerModel>(&model);
  fillList();
  // The lessons point at rows, so the list has to be filled before.
  goOnWithLesson();
}

// Rebuilds the list for the current mode. Needs state_, so it may run only after the first answer.
void PlayerCareerMatchLayer::fillList() {
  head_->get<Button>("normal")->setHighlighted(!elite_);
  head_->get<Button>("elite")->setHighlighted(elite_);
  // The scroll position is saved before the rows go and restored at the end, so that a refresh
  // doesn't make the list jump.
  const float place = list_->percent();
  list_->removeAll();
  Dictionary<PlayerCareerMatchVo> matches;
  PlayerCareerMatch::getInstance()->getPlayerCareerMatchInfoDicById(team().getClub(), categoryId_, elite_ ? 2 : 1,
                                                                    matches);
  const auto& results = elite_ ? state_->eliteMatchResultDic : state_->matchResultDic;
  int stars = 0;
  bool open = true;
  for (auto [key, match] : matches) {
    const PlayerCareerMatchResultVo* result = results.at(match.getMatchId());
    // A match opens if it has a result entry and the one before it has a star; the first needs
    // just the entry. With 3, 1 and 0 stars and no entry for the fourth, the first three are open
    // and the fourth is closed.
    addMatch(match, result, open && result);
    open = result && result->getStar() > 0;  // the next one waits for a win
    stars += result ? result->getStar() : 0;
  }
  // The larger of the rows' sum and the server's total is shown: a sum of 5 and a total of 7 give
  // 7.
  head_->get<TextView>("stars")->setText(
      format("%d/%d", elite_ ? std::max(stars, state_->getEliteStar()) : std::max(stars, state_->getStar()),
             state_->getNeedStar()));
  addReward();
  list_->scrollTo(place);
}

void PlayerCareerMatchLayer::addMatch(const PlayerCareerMatchVo& match, const PlayerCareerMatchResultVo* result,
                                      bool open) {
  Widget* row = list_->append(loadLayout("careerMatch.json"));
  // Without a result no attempt counts as used. Of 3 attempts, 1 used leaves 2; a count above 3
  // still gives 0, which the buttons below rely on.
  const int left = std::max(0, match.getMatchCount() - (result ? result->getCount() : 0));
  row->setName(format("match %d", list_->count()));
  row->get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(match.getMatchIcon()));
  row->get<TextView>("name")->setText(match.getMatchName());
  row->get<TextView>("desc")->setText(match.getMatchDesc());
  row->get<TextView>("cost")->setText(match.getTili());
  row->get<TextView>("times")->setText(format(word("lefttimes"), left, match.getMatchCount()));
  for (int i = 1; i <= 3; ++i)
    row->get<ImageView>(i)->load(result && result->getStar() >= i ? "career_star.png" : "career_star0.png");
  showReward(*row->get("reward1"), match.getPropType1(), match.getPropId1());
  showReward(*row->get("reward2"), match.getPropType2(), match.getPropId2());
  auto* play = row->get<Button>("play");
  auto* again = row->get<Button>("reset");
  row->get("closed")->setVisible(!open);
  // An open match shows exactly one of the two buttons: play while attempts are left, reset at 0.
  // A closed one shows neither.
  play->setVisible(open && left > 0);
  again->setVisible(open && left == 0);
  // challenge(), reset() and goOnWithLesson() read the match id from this tag.
  for (Button* button : {play, again}) button->setTag(match.getMatchId());
  play->onTap(this, &PlayerCareerMatchLayer::challenge);
  again->onTap(this, &PlayerCareerMatchLayer::reset);
}

void PlayerCareerMatchLayer::addReward() {
  // The values are those of the award status in state_; onRewardCb() writes 2, which is Taken
  // here.
  enum { NotYet, Ready, Taken };
  Widget* row = list_->append(loadLayout("careerReward.json"));
  const int status = elite_ ? state_->getEliteAwardStatus() : state_->getAwardStatus();
  auto* button = row->get<Button>("take");
  button->setVisible(status != Taken);
  // Before it is Ready the button can be seen, but it is grey and can't be pressed.
  button->setEnabled(status == Ready);
  button->setGrey(status != Ready);
  button->onTap(this, &PlayerCareerMatchLayer::takeReward);
  row->get("taken")->setVisible(status == Taken);
}

void PlayerCareerMatchLayer::switchMode(Widget* tab) {
  const bool elite = tab->name() == "elite";
  // Before the first answer there is nothing to switch to, and a tap on the current tab would only
  // rebuild the same list.
  if (!state_ || elite == elite_) return;
  // Elite needs the full number of normal stars first and the elite status second; each has its
  // own tip. Going back to normal needs neither.
  if (elite && state_->getStar() < state_->getNeedStar()) return void(CommonTip::show(word("open1")));
  if (elite && !state_->getEliteStatus()) return void(CommonTip::show(word("open2")));
  elite_ = elite;
  // This must come before fillList(), which would otherwise carry the scroll position of the other
  // mode over.
  list_->scrollToTop();
  fillList();
}

void PlayerCareerMatchLayer::challenge(Widget* button) { startMatch(button->tag()); }

// Shared by the play buttons and the tutorial, which passes the match id directly. The match data
// is looked up just for the name.
void PlayerCareerMatchLayer::startMatch(int matchId) {
  CareerMatchVo stage;
  PlayerCareerMatch::getInstance()->getCareerMatchInfoById(team().getClub(), matchId, stage);
  startPlayerPveMatch(this, stage.getMatchName(), matchId, {this, &PlayerCareerMatchLayer::updateTili});
}

// Each of these lessons waits for one match, and leads home after it.
void PlayerCareerMatchLayer::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  for (const auto& [lesson, place] : {std::pair(6, 1), {10, 2}, {11, 4}}) {
    if (!guide.checkCurHelper(lesson) || list_->count() < place) continue;
    list_->scrollToTop();
    const Widget& play = *list_->row(place - 1)->get("play");
    // Lesson 6 works with steps 4 and 8. Found at step 5, it is set to 7 if the match has a star,
    // one below the step that points at the back button, or else to 3, one below the step that
    // points at play. Lesson 11 does the same with 11 and 14: step 12 becomes 13 or 10.
    const int before = lesson == 11 ? 11 : 4, after = lesson == 11 ? 14 : 8;
    if (guide.getSubHelpStep() == before + 1) {  // back from the match without a word: on, or once more
      const PlayerCareerMatchResultVo* result = state_->matchResultDic.at(play.tag());
      guide.setSubHelpStep((result && result->getStar() > 0 ? after : before) - 1);
    }
    guide.checkHelpStep(lesson, before, NewbieHelper::middleOf(play));
    guide.checkSubHelpStep(lesson, after, NewbieHelper::backButton());
    // At most one lesson is handled per answer.
    return;
  }
}

void PlayerCareerMatchLayer::notificationCallback(int lesson) {
  // For the lessons in goOnWithLesson() the first number is 100 * lesson + before + 1: lesson 6
  // gives 605, lesson 11 gives 1112.
  for (const auto& [stage, match] : {std::pair(605, 40001), {805, 40002}, {1005, 40002}, {1112, 40004}})
    if (lesson == stage) startMatch(match);
}

void PlayerCareerMatchLayer::reset(Widget* button) {
  action_.send(this, &PlayerCareerMatchLayer::onResetCb, &PlayerCareerModel::resetChallengeTimes, button->tag());
}

void PlayerCareerMatchLayer::onResetCb(PlayerCareerModel& model) {
  if (CommonTip::showFailure(model)) return;
  // The new diamonds are stored before the post, since its observers read them from the team.
  team().setDiamond(model.getDiamond());
  notifications::post("teaminfo");
  // The attempts left are not patched here; the new answer replaces state_ and rebuilds the rows.
  requestMatchInfo();
}

void PlayerCareerMatchLayer::takeReward() {
  // The second argument tells the modes apart with the same 1 and 2 that fillList() uses to pick
  // the matches.
  action_.send(this, &PlayerCareerMatchLayer::onRewardCb, &PlayerCareerModel::lingquJiangli, categoryId_,
               elite_ ? 2 : 1);
}

void PlayerCareerMatchLayer::onRewardCb(PlayerCareerModel& model) {
  if (CommonTip::showFailure(model)) return;
  team().setDiamond(model.getDiamond());
  notifications::post("teaminfo");
  CommonTip::show(StringHelp::get("popup.xml", "manxing"));
  (elite_ ? state_->mEliteAwardStatus : state_->mAwardStatus) = 2;
  // The reward row now reads Taken from state_, so no further request is needed.
  fillList();
}
