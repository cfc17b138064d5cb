/*
 * Shows the glory road either as a chapter with two lines and their rewards or as a map of the
 * stages being played. Each entry requests the road's state, and glorygNewInfoCb stores the
 * response in road_ and picks the view by its match status. From the chapter, a line is started or
 * one of its bosses is swept; from the map, the current stage opens as a match screen or an event
 * pop. Claims, sweeps, events and resets lead back to requestGloryInfo, since road_ is a snapshot
 * that they make outdated. line_ is shared by both views and goes along with the requests that
 * concern a line.
 */
#include "Scenes/Matches/Glory/GloryNewLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Glory/GloryNewMatchLayer.h"
#include "Scenes/Matches/Glory/GloryNewPops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"

namespace {

const Door gloryDoor{"GloryNewLayer", [](int) { return make<GloryNewLayer>(); }};

constexpr int kGloryRules = 59;
// These numbers just fill the cost label on the map; no request carries them.
constexpr int kNormalStageCost = 10, kEliteStageCost = 15;

}  // namespace

bool GloryNewLayer::init() {
  root_ = addLayout("GloryNewLayer.json", size().middle());
  map_ = make<GloryStageMap>(*root_);
  map_->onCurrentTapped = {this, &GloryNewLayer::requestGloryNewMatchInfo};
  normal_ = root_->get<CheckBox>("btn_normal");
  elite_ = root_->get<CheckBox>("btn_elite");
  for (CheckBox* box : {normal_, elite_}) box->onChange(this, &GloryNewLayer::onLineBox);
  // The chosen box cannot be tapped, so a player can switch lines but never untick both.
  glory::chooseBox(*normal_, *elite_);
  addControls();
  return true;
}

void GloryNewLayer::addControls() {
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float middle = width() / 2, foot = area.getOffsetBottom() + 32;
  addBackBar(*this, 1);
  rules_ = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_2t.png"), width() - 52, area.getMidLayoutTop() - 53);
  rules_->setName("rules");
  rules_->onTap(this, &GloryNewLayer::showRules);
  rules_->setVisible(false);

  // Start and challenge share one place. That works because showView makes one visible exactly
  // when it hides the other.
  start_ = add(GmControl::createTextButton("kaishi", {this, &GloryNewLayer::startBtCallback}), Vec{middle, foot}, 11);
  challenge_ = add(GmControl::createTextButton("tiaozhan", {this, &GloryNewLayer::requestGloryNewMatchInfo}),
                   Vec{middle, foot}, 11);
  reset_ =
      add(GmControl::createImageButton("btn_text_cz.png", {this, &GloryNewLayer::resetBtCallback}), Vec{560, foot}, 10);
  reset_->setName("reset");
  // Which controls belong on screen is known once the first response arrives, so they stay hidden
  // until then.
  for (ControlButton* button : {start_, challenge_, reset_}) button->setVisible(false);

  stamina_ = add(make<Label>("", 18.0f), 9, area.getMidLayoutBottom() + 15);
  stamina_->setAnchor(0, 0.5f);
  stamina_->setVisible(false);
  followBalance(*stamina_, Currency::Stamina, texts::career("curhuoli"));
  cost_ = add(make<Label>("", 18.0f), 629, area.getMidLayoutBottom() + 15);
  cost_->setAnchor(1, 0.5f);
}

void GloryNewLayer::onEnter() {
  SubLayer::onEnter();
  requestGloryInfo();
}

void GloryNewLayer::showRules() { CommonRulePop::show(kGloryRules); }

void GloryNewLayer::showView(bool map) {
  root_->get<ImageView>("bg")->load(map ? "gl_bg1.png" : "gl_bg.jpg");
  GloryStageMap::showPart(*root_->get("node_main"), !map);
  GloryStageMap::showPart(*root_->get("node_match"), map);
  // The list type is spelled out because the pointers have different classes, from which the loop
  // could not deduce a common one.
  for (Node* part : std::initializer_list<Node*>{rules_, start_}) part->setVisible(!map);
  for (Node* part : std::initializer_list<Node*>{challenge_, reset_, stamina_, cost_}) part->setVisible(map);
}

void GloryNewLayer::requestGloryInfo() {
  request_.ask(this, &GloryNewLayer::glorygNewInfoCb, &GloryNewModel::gloryNewInfo);
}

void GloryNewLayer::glorygNewInfoCb(GloryNewModel& model) {
  // Stored first, because updateTip and both views read from road_.
  road_ = Ref<GloryNewModel>(&model);
  updateTip();
  if (model.getMatchStatus() == GloryNewModel::Choosing) showChapter();
  if (model.getMatchStatus() == GloryNewModel::UnderWay) showMap(model.matchDic);
}

void GloryNewLayer::updateTip() {
  // A flag rather than a count: three rewards ready for claiming still give 1. Both lines are
  // searched, not just the one on show.
  int waits = 0;
  for (auto [line, rewards] : road_->chapterAwardDic)
    for (auto [place, reward] : rewards.detailDic)
      if (ClaimNumbers{}.stateOf(reward.getStatus()) == ClaimState::Ready) waits = 1;
  TipUtil::getInstance()->setStoryStatus(waits);
}

// ---- the chapter

void GloryNewLayer::showChapter() {
  showView(false);
  map_->putOutGlow();
  root_->get<TextView>("label_time")->setText(road_->getStartTime() + "-" + road_->getEndTime());
  if (const int story = road_->getStoryId(); story == 1 || story == 2) {  // the lit pictures have the number 1
    root_->get<ImageView>("img_league")->load(formatted("gl_league_btn_%d.png", story));
    // For story 1 the league picture gets number 1 and the euro picture 3 - 1 = 2. For story 2 it
    // is the other way round.
    root_->get<ImageView>("img_euro")->load(formatted("gl_euroPremium_btn_%d.png", 3 - story));
  }
  // Selecting the same line again redraws its rewards from the new road_.
  selectLine(line_);
}

void GloryNewLayer::onLineBox(Widget* box) {
  selectLine(box == elite_ ? GloryNewModel::Elite : GloryNewModel::Normal);
  // A closed elite line stays selected, so its rewards can be looked at, but selectLine has
  // disabled the start button.
  if (!isLineOpen()) CommonTip::show(texts::match("clearNormal"));
}

bool GloryNewLayer::isLineOpen() const { return line_ == GloryNewModel::Normal || road_->getEliteStatus() == 1; }

void GloryNewLayer::selectLine(int line) {
  const bool isElite = line == GloryNewModel::Elite;
  // Anything but Elite becomes Normal. line_ can hold a match type taken from the server in
  // showMap, and the lookup below needs one of the two lines.
  line_ = isElite ? GloryNewModel::Elite : GloryNewModel::Normal;
  glory::chooseBox(isElite ? *elite_ : *normal_, isElite ? *normal_ : *elite_);
  // Has to follow the assignment, because isLineOpen reads line_.
  start_->setEnabled(isLineOpen());
  const GloryNewAwardVo* rewards = road_->chapterAwardDic.at(line_);
  if (!rewards) return;
  for (auto [place, reward] : rewards->detailDic)
    if (auto* panel = root_->find<Widget>(formatted("img_panel_bg%d", place + 1))) showReward(*panel, reward);
}

Ref<GloryNewRoadAwardDescVo> GloryNewLayer::describe(int category) const {
  // For a category outside BigBoss to Chapter the object is returned unfilled, so callers can use
  // the result without a null check.
  const auto described = make<GloryNewRoadAwardDescVo>();
  if (category >= GloryNewAwardDetailVo::BigBoss && category <= GloryNewAwardDetailVo::Chapter)
    GloryRoadAwardDesc::getInstance()->getGloryRoadAwardDesc(road_->getStoryId(), line_, category, *described);
  return described;
}

void GloryNewLayer::showReward(Widget& panel, const GloryNewAwardDetailVo& reward) {
  const int category = reward.getBossCategory();
  const Ref<GloryNewRoadAwardDescVo> described = describe(category);
  auto* task = panel.get<TextView>("label_award");
  task->setText(described->getDesc());
  auto* progress = panel.get<TextView>("label_award_per");
  progress->setText(formatted("(%d/%d)", reward.getNum(), described->getNeedNum()));
  // With 3 needed, (2/3) is white and (3/3) is green.
  progress->setColor(reward.getNum() >= described->getNeedNum() ? colors::green : colors::white);
  // The progress follows the end of the task text, so that text must be set before its width is
  // read.
  progress->setX(task->position().x + task->width() + 2);
  panel.get<ImageView>("img_award_icon")
      ->load(category == GloryNewAwardDetailVo::Chapter
                 ? "gl_award.png"
                 : formatted("gl_award%d_%d.png", road_->getStoryId(), category));
  auto* claim = panel.get<Button>("btn_lingqu");
  // The tag carries the category to requestGloryGetReward, which receives nothing but the button.
  claim->setTag(category);
  claim->onTap(this, &GloryNewLayer::requestGloryGetReward);
  glory::showClaim(*claim, ClaimNumbers{}.stateOf(reward.getStatus()));
  // The negative step places the icons from right to left, at x 280, 192 and 104, with three at
  // most.
  glory::showRewardGoods(*panel.get("award_list"), reward.propDic, {280, 25}, -88, 3);
}

void GloryNewLayer::requestGloryGetReward(Widget* button) {
  request_.ask(this, &GloryNewLayer::gloryGetRewardCb, &GloryNewModel::glotyNewGetReward, button->tag(), line_);
}

void GloryNewLayer::gloryGetRewardCb(GloryNewModel& model) {
  gainGoods(model.rewardDic);
  CommonTip::show(texts::activity("lingqu"));
  // The claim changed the reward's status, so a new response has to update both the button and the
  // tip.
  requestGloryInfo();
}

// ---- starting and sweeping

void GloryNewLayer::startBtCallback() {
  // Before the first response and during a run there is no line to start.
  if (road_->getMatchStatus() != GloryNewModel::Choosing) return;
  const bool isElite = line_ == GloryNewModel::Elite;
  const auto big = describe(GloryNewAwardDetailVo::BigBoss), small = describe(GloryNewAwardDetailVo::SmallBoss);
  // The description comes from local data, but whether a boss was beaten is part of the road's
  // state and is kept separately for each line.
  big->setMatchStatus(isElite ? road_->getEliteBigBoss() : road_->getMatchBigBoss());
  small->setMatchStatus(isElite ? road_->getEliteSmallBoss() : road_->getMatchSmallBoss());
  Pop::show<GloryNewStartPop>(road_->getStoryId(), big, small, Call<>(this, &GloryNewLayer::requestGlorySelectMatch),
                              Call<int>(this, &GloryNewLayer::sweep));
}

void GloryNewLayer::requestGlorySelectMatch() {
  request_.ask(this, &GloryNewLayer::glorySelectMatchCb, &GloryNewModel::selsetMatchType, line_);
}

void GloryNewLayer::glorySelectMatchCb(GloryNewModel& model) {
  // This response is used for its stages alone. road_ keeps the story id that showMap needs, so
  // its status is moved on by hand.
  road_->setMatchStatus(GloryNewModel::UnderWay);
  showMap(model.matchDic);
}

void GloryNewLayer::sweep(int category) {
  // Kept in a member because the result pop repeats the sweep through requestSaodang, which takes
  // no argument.
  sweptBoss_ = category;
  hasSwept_ = false;
  requestSaodang();
}

void GloryNewLayer::requestSaodang() {
  request_.send(this, &GloryNewLayer::saodangCb, &GloryNewModel::glotyNewSaodang, line_, sweptBoss_);
}

void GloryNewLayer::saodangCb(GloryNewModel& model) {
  const bool isShort = model.getCode() == code::kNoStamina;
  if (isShort) OutOfResPop::show(model);
  if (isShort || CommonTip::showFailure(model)) {
    // If the first sweep fails, road_ is still current and nothing is reloaded. If a repeat fails,
    // the earlier sweep has already changed the state, so it is fetched again.
    if (hasSwept_) requestGloryInfo();
    return;
  }
  hasSwept_ = true;
  // The goods are credited before the pop opens, so they do not depend on how it is closed.
  for (auto [place, result] : model.saodangDic) gainGoods(result.awardDic);
  Dictionary<Box<std::string>> texts;
  GloryRoadAwardDesc::getInstance()->getGloryRoadAwardAllDesc(road_->getStoryId(), line_, texts);
  Pop::show<GloryNewSaodangPop>(model.saodangDic, texts, Call<>(this, &GloryNewLayer::requestSaodang),
                                Call<>(this, &GloryNewLayer::requestGloryInfo));
}

// ---- the map

void GloryNewLayer::showMap(const Dictionary<GloryNewMatchVo>& stages) {
  showView(true);
  // A run may be resumed without a visit to the chapter, so the line is taken from the stages. If
  // they differ, the last one counts, and with no stages line_ stays as it was.
  for (auto [matchId, stage] : stages) line_ = stage.getMatchType();
  map_->show(road_->getStoryId(), stages);
  if (line_ == GloryNewModel::Normal || line_ == GloryNewModel::Elite)
    cost_->setText(texts::career("currentcost", line_ == GloryNewModel::Elite ? kEliteStageCost : kNormalStageCost));
}

void GloryNewLayer::requestGloryNewMatchInfo() {
  // Serves both the challenge button and a tap on the map, so either way the current stage is
  // opened.
  request_.ask(this, &GloryNewLayer::gloryNewMatchInfoCb, &GloryNewModel::gloryNewMatchInfo, map_->currentStage());
}

void GloryNewLayer::gloryNewMatchInfoCb(GloryNewModel& model) {
  const Ref<GloryNewMatchInfoVo>& stage = model.matchInfoVo;
  // A match needs no callback, because onEnter requests the state on return. The event pop lies
  // over this screen and gets the request as its callback. Other types open nothing.
  if (stage->getType() == GloryNewMatchInfoVo::Match)
    LayerController::getInstance()->pushSubLayer(make<GloryNewMatchLayer>(stage));
  else if (stage->getType() == GloryNewMatchInfoVo::Event)
    Pop::over(this, make<GloryNewRoadPop>(stage, Call<>(this, &GloryNewLayer::requestGloryInfo)),
              GloryAskingPop::kOverScreen);
}

void GloryNewLayer::resetBtCallback() {
  Pop::over(this, make<GloryNewTipPop>(Call<>(this, &GloryNewLayer::requestGloryInfo)), GloryAskingPop::kOverScreen);
}
