/*
 * Shows one section of a story with its conditions, stars and awards, and takes the user from
 * there into the match. The start button first makes sure that an attempt is left, offering one
 * for sale if need be; then it sweeps the section or goes on to the plot, whose end starts the
 * match by a notification. A finished match closes the screen and reports by notifications. place_
 * is this screen's own copy, so a change of the attempts is posted as well as made here.
 */
#include "Scenes/Matches/Story/StoryDetailLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Records/TimeVo.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Show/MatchCommon.h"
#include "Scenes/Matches/Show/NewMatchResultScene.h"
#include "Scenes/Matches/Story/StoryPlotLayer.h"
#include "Scenes/Matches/Story/StoryPops.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/FileIntactManager.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"
#include "engine/ui/layout.h"

namespace {

namespace detailPanel {
constexpr const char* kFile = "storyDetailPanel.json";
enum { Photo = 0, Title = 2, Description = 3, Condition1 = 4, Condition2 = 5, FirstStar = 6 };
enum { Content = 1, Met = 2, Unmet = 3 };  // tags in Condition1 and Condition2
}  // namespace detailPanel

constexpr const char* kStartMatch = "LegendStoryStart";

constexpr const char* kOfferedAt = "resTipTime";  // key in the settings

// The story package is offered once a calendar day. Returns true if it has not been offered today, and stores the date.
bool takeDailyOffer() {
  const long long now = SchedulerUtil::getInstance()->serverTime;
  if (const std::string last = settings::getText(kOfferedAt); !last.empty()) {
    TimeVo then, today;
    Util::getTime(Util::getLongLong(last), then);
    Util::getTime(now, today);
    // Calendar dates are compared, not elapsed hours: an offer at 23:50 on 31 May allows the next
    // at 00:10 on 1 June. Month and year keep 5 May and 5 June apart.
    if (then.getDay() == today.getDay() && then.getMonth() == today.getMonth() && then.getYear() == today.getYear())
      return false;
  }
  // Stored before the user answers; forgetOffer() takes it back if the pop is left with the back
  // key.
  settings::setText(kOfferedAt, std::to_string(now));
  settings::flush();
  return true;
}

void forgetOffer() { settings::setText(kOfferedAt, ""); }

// Declining and leaving are different answers: enterSection() goes on to the match when the offer
// is declined, but only forgets the offer when the pop is left, so the user stays on the section's
// screen.
void offerPackage(const PopCallback& accepted, const PopCallback& declined = {}, const PopCallback& left = {}) {
  const std::string question = texts::story("resdownload_tip", FileIntactManager::getInstance()->getPackageSize());
  if (auto* pop = CsCommonPop::show({}, question, accepted, declined)) pop->onBackKey(left);
}

void showCondition(Widget& line, const std::string& condition, bool met) {
  // The line of an empty condition stays as the layout has it.
  if (condition.empty()) return;
  line.get<TextView>(detailPanel::Content)->setText(condition);
  line.get(detailPanel::Met)->setVisible(met);
  line.get(detailPanel::Unmet)->setVisible(!met);
}

void showStoryGains(NewMatchResultScene& result, const MatchGains&) {
  if (result.match().hasWon()) result.panel().add(make<Sprite>("legend_story_zi8.png"), result.at(143, 400));
  result.addStars();
  result.addDrops();
}

}  // namespace

bool startLegnedStoryMatch(Node* screen, int categoryId, int matchNumber, Call<LegendStoryPveModel&> done) {
  return MatchCommon::start({.luaTypeName = "legendstory",
                             .away = {{{names::Log}, names::kClub[1], names::kClub[2]}},
                             .goods = MatchKind::Winners,
                             .result = showStoryGains},
                            {screen, done}, &LegendStoryPveModel::match, categoryId, matchNumber);
}

bool StoryDetailLayer::init() {
  add(make<Sprite>("story_bg.jpg"), size().middle(), -2);
  // showSection() and showConditions() fill this panel, so it is loaded first. addFoot() has to
  // run before onEnter() shows the counts in its strip.
  panel_ = addLayout(detailPanel::kFile, size().middle() + Vec{0, 35});
  addFoot();
  addButtons();
  showSection();
  showConditions();
  playLayoutAnimation(detailPanel::kFile, *panel_, "anim");
  return true;
}

void StoryDetailLayer::addButtons() {
  Button* start = add(GmControl::createUIButton(sweeps_ ? "saodang" : "kaishi"), 320, barLine());
  start->onTap(this, &StoryDetailLayer::startBtnCallback);
  Button* lineup = add(GmControl::createImageUIButton("btn_text_tzzr.png"), 560, barLine());
  lineup->setName("lineup");
  lineup->onTap(this, &StoryDetailLayer::lineUpBtnCallback);
  Button* plot = add(make<Button>("plot_review_1t.png", "plot_review_2t.png", "plot_review_3t.png"), 560,
                     LayoutHelp::getInstance()->getMidLayoutTop() - 65);
  plot->setName("plot review");
  // With no star the button only looks dull; it still takes the tap, and plotBtnCallback() answers
  // with a tip.
  plot->setBright(detail_->getStar() >= 1);
  plot->onTap(this, &StoryDetailLayer::plotBtnCallback);
}

void StoryDetailLayer::showSection() {
  using namespace detailPanel;
  const int club = user().teamInfo.getClub(), story = place_.categoryIndex, number = place_.matchNumber;
  const std::string plain = AuditUtil::getInstance()->getResFlag() ? formatted("story_detail_img_df_%d.png", club)
                                                                   : "story_detail_img_df.png";
  panel_->get<ImageView>(Photo)->load(
      storyPicture(formatted("story_detail_img_%d_%d_%d.png", club, story, number), plain));
  panel_->get<ImageView>(Title)->load(storyPicture(formatted("title_white_%d_%d_%d.png", club, story, number),
                                                   formatted("title_white_df_%d.png", number)));
  panel_->get(Description)->get<TextView>(Content)->setText(detail_->getDesc());
  panel_->get(Description)->onTap(this, &StoryDetailLayer::descTouchCallback);
  // Two stars light the tags 6 and 7. The limit keeps a higher number from reaching tags beyond
  // the layout's stars.
  for (int i = 0; i < std::min(detail_->getStar(), StorySectionVo::kStars); ++i)
    panel_->get(FirstStar + i)->get(Content)->setVisible(true);

  constexpr Vec kFirstWin{490, 110};
  const std::pair<Ref<GoodsExVo>, Vec> awards[] = {
      {detail_->awardVo, {210, 110}}, {detail_->addAwardVo, {347, 110}}, {detail_->oneAwardVo, kFirstWin}};
  for (const auto& [goods, place] : awards) {
    Widget* slot = panel_->add(make<Widget>(), place);
    slot->setScale(0.8f);
    showGoods(*slot, goods, {.width = 0, .origin = "9-1"});
  }
  // Added after the goods, so that it lies over the award at kFirstWin.
  if (detail_->getStar() > 0) panel_->add(make<ImageView>("story_detail_get.png"), kFirstWin)->setScale(0.8f);
}

void StoryDetailLayer::showConditions() {
  showCondition(*panel_->get(detailPanel::Condition1), detail_->getMatchCondition1(), detail_->getCondition1() != 0);
  showCondition(*panel_->get(detailPanel::Condition2), detail_->getMatchCondition2(), detail_->getCondition2() != 0);
}

void StoryDetailLayer::onEnter() {
  StoryPage::onEnter();
  observe(kStartMatch, &StoryDetailLayer::plotRead);
  observe("EnterPlot", &StoryDetailLayer::playPlot);
  observe("EnterPlot2", &StoryDetailLayer::replayPlot);
  showCounts();
  followTheDay();
  // lineUpBtnCallback() puts this state in doubt, so the return from the lineup loads the section
  // again; otherwise the old conditions would stay in view.
  if (detailLoadedState_.isOld())
    request_.ask(this, &StoryDetailLayer::onConInfoCb, &LegendStoryModel::sectionInfo, place_.categoryId,
                 place_.matchNumber);
}

// The section map below keeps its own copy of the attempts and learns of the change only from the
// notification. A sweep passes -1, a purchase 1.
void StoryDetailLayer::addToLeft(int attempts) {
  notifications::post("AddLeftCount", attempts);
  place_.leftNum += attempts;
  showCounts();
}

// ---- playing

void StoryDetailLayer::startBtnCallback() {
  if (place_.leftNum >= 1)
    start();
  else if (detail_->getBuyCount() >= 1)
    CsCommonPop::show({}, texts::story("no_count1", detail_->getBuyProp(), detail_->getBuyCount()),
                      {this, &StoryDetailLayer::buyCount});
  else
    CommonTip::show(texts::story("no_count2"));
}

// Expects an attempt in place_.leftNum; startBtnCallback() tests for it, and onBuyCountCb() adds
// it first.
void StoryDetailLayer::start() {
  if (!sweeps_) return enterSection();
  request_.ask(this, &StoryDetailLayer::onSweepCb, &LegendStoryModel::sweepSection, place_.categoryId,
               place_.matchNumber);
}

// The order of the tests matters. A finished plot goes straight to the match. A plot that was
// begun (step not 0) continues even without the package's pictures, while a fresh one plays only
// if they are there. Otherwise the package is offered once a day, and on later tries that day the
// match starts without the plot.
void StoryDetailLayer::enterSection() {
  const int step = detail_->getStep();
  if (step == LegendStoryModel::kPlotOver) return startMatch();
  if (step != 0 || hasPlotPictures()) return playPlot();
  if (takeDailyOffer())
    return offerPackage({this, &StoryDetailLayer::downloadForPlot}, {this, &StoryDetailLayer::startMatch}, forgetOffer);
  startMatch();
}

void StoryDetailLayer::plotRead() {
  // Without this, a second start from the same screen would play the plot again.
  detail_->setStep(LegendStoryModel::kPlotOver);
  startMatch();
}

void StoryDetailLayer::startMatch() {
  startLegnedStoryMatch(this, place_.categoryId, place_.matchNumber, {this, &StoryDetailLayer::matchCb});
}

void StoryDetailLayer::matchCb(LegendStoryPveModel& match) {
  // The screen is popped before the map is told of the result. After this line only the match is
  // used, not the screen's members.
  LayerController::getInstance()->popSubLayer();
  if (match.gains.stars < 1) return notifications::post("LegendStoryLost");
  notifications::post("LegendStoryPass", match.gains.stars);
  notifications::post("RefreshAwardStatus", match.getAwardStatus());
}

void StoryDetailLayer::buyCount() { request_.send(this, &StoryDetailLayer::onBuyCountCb, &LegendStoryModel::buyCount); }

void StoryDetailLayer::onBuyCountCb(LegendStoryModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Elsewhere)) return;
  // A purchase is used at once: leftNum goes from 0 to 1, and start() follows without another tap.
  addToLeft(1);
  start();
}

void StoryDetailLayer::onSweepCb(LegendStoryModel& model) {
  // The next purchase is offered from these two values, since the screen stays open after a sweep.
  detail_->setBuyProp(model.getBuyProp());
  detail_->setBuyCount(model.getBuyCount());
  gainGoods(model.awardDic);
  PropertyPop::show(model.awardDic);
  addToLeft(-1);
}

// ---- lineup and description

void StoryDetailLayer::lineUpBtnCallback() {
  detailLoadedState_.doubt();  // a new lineup may meet other conditions, so they are loaded again
  LayerController::getInstance()->pushSubLayer(make<NewLineupLayer>());
}

void StoryDetailLayer::onConInfoCb(LegendStoryModel& model) {
  detailLoadedState_.note();
  // sweeps_, the start button and the lit stars are set up only once, so a changed number of stars
  // needs a new screen, while changed conditions can be redrawn in this one.
  const int stars = detail_->getStar();
  detail_ = model.sectionDetailVo;
  if (detail_->getStar() != stars)  // the section was won, but the response was lost
    return LayerController::getInstance()->replaceSubLayer(make<StoryDetailLayer>(place_, detail_));
  showConditions();
}

void StoryDetailLayer::descTouchCallback() { Pop::show<StoryDescPop>(detail_->getDesc()); }

// ---- the plot

bool StoryDetailLayer::hasPlotPictures() const {
  // The first section of the first story always counts as having its pictures, so its plot never
  // leads to the offer.
  const bool comesWithGame = place_.categoryIndex == 1 && place_.matchNumber == 1;
  return comesWithGame || FileIntactManager::getInstance()->checkFileIntact(0);
}

void StoryDetailLayer::plotBtnCallback() {
  if (detail_->getStar() < 1)
    CommonTip::show(texts::story("plot_tip"));
  else if (hasPlotPictures())
    replayPlot();
  else
    offerPackage({this, &StoryDetailLayer::downloadForReplay});
}

// The names lead back to this screen: onEnter() observes EnterPlot for playPlot() and EnterPlot2
// for replayPlot().
void StoryDetailLayer::downloadForPlot() { ResourcesDownloadLayer::show("EnterPlot"); }
void StoryDetailLayer::downloadForReplay() { ResourcesDownloadLayer::show("EnterPlot2"); }

// Saved makes the plot store its progress on the server and post kStartMatch at the end, which
// calls plotRead(). replayPlot() passes none, so it starts no match.
void StoryDetailLayer::playPlot() {
  Pop::show<StoryPlotLayer>(detail_->getPlotId(), StoryPlotLayer::Saved{place_.categoryId, place_.matchNumber,
                                                                        detail_->getStep(), kStartMatch});
}

void StoryDetailLayer::replayPlot() { Pop::show<StoryPlotLayer>(detail_->getPlotId()); }
