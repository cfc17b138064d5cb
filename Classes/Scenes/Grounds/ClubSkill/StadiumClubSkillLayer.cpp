/*
 * Runs the screen of club skills: it requests the state, draws the tree from it and opens the
 * popups that raise a skill or buy days of limit break. Responses come in through onInfo,
 * upgradeCb and breakCb. The first two pass through takeSkills, which refreshes the tree, an open
 * upgrade popup and the team's bonuses; breakCb refreshes only the limit break, through takeBreak.
 * The popups know nothing of requests and call back into this class.
 */
#include "Scenes/Grounds/ClubSkill/StadiumClubSkillLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Scenes/Grounds/Stadium/StadiumTexts.h"
#include "Scenes/Matches/Story/LegendStoryLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kClubSkillFeature = 4;  // number of the rules and of the introduction
constexpr int kTopSkillLevel = 40;
constexpr const char* kShineFile = "headanim.ExportJson";

void openLegendStory() {
  if (!isOpen(Feature::LegendStory)) return void(CommonTip::show(texts::story("not_open_tip")));
  LayerController::getInstance()->pushSubLayer(make<LegendStoryLayer>());
}

// Returns true if a failure has been shown, and the callers then stop before they read the model's
// data. Two codes get popups of their own: a lack of coins, and a lack of props, whose popup leads
// to openLegendStory. The rest is left to CommonTip::showFailure.
bool showPurchaseFailure(const ClubSkillModel& model) {
  constexpr int kNoProps = 9076;
  if (model.getCode() == code::kNoCoins)
    OutOfMoneyPop::show(code::kNoCoins, model.getMsg(), OutOfMoneyPop::Grounds);
  else if (model.getCode() == kNoProps && !isUnderReview())
    CsCommonPop::show({}, texts::stadium("signlack"), &openLegendStory);
  else
    return CommonTip::showFailure(model);
  return true;
}

// The same-club skill needs no status of 1: it also shines once it has a level and getMaxNumClub()
// is at least 6.
bool shines(const ClubSkillVo& skill) {
  return skill.getStatus() == 1 ||
         (skill.getSkillId() == ClubSkillTables::kSameClubSkill && skill.getLevel() > 0 && user().getMaxNumClub() > 5);
}

const Door clubSkillDoor{"StadiumClubSkillLayer", [](int) { return make<StadiumClubSkillLayer>(); }};

}  // namespace

// Pairs with the addFile in init. The file stays loaded as long as the screen, because updateSkill
// can make a new shine after any response.
StadiumClubSkillLayer::~StadiumClubSkillLayer() { Armature::removeFile(kShineFile); }

bool StadiumClubSkillLayer::init() {
  Armature::addFile(kShineFile);
  tables_ = make<ClubSkillTables>();
  root_ = addLayout("ClubSkillPanel.json", size().middle());
  setUp("cs_bg.jpg", "jlbmq");
  addHeader();
  props_ =
      add(make<LabelCoin>(texts::stadium("legendsign", 0), 20.0f, Currency::ClubSkill), Vec{10, bottom() + 15}, 11);
  props_->setName("props");
  props_->setColor(colors::yellow);
  breakButton_ =
      add(GmControl::createTextButton("jixian", {this, &StadiumClubSkillLayer::breakBtnCb}, 1), 320, bottom() - 48);
  add(GmControl::createImageButton("btn_text_gzjs.png", {this, &StadiumClubSkillLayer::ruleBtnCb}), 560, bottom() - 48);
  return true;
}

void StadiumClubSkillLayer::addHeader() {
  const float y = top() - 26;
  add(make<Sprite>("cs_text1.png"), 89, y);
  level_ = add(make<PictureTextView>("0", "cs_num.png", 19.0f, 22.0f, '0'), 159, y);
  level_->setName("skill level");
  level_->setAnchor(0, 0.5f);
  timeCaption_ = add(make<ImageView>("cs_text2.png"), 465, y);
  timeCaption_->setVisible(false);
  timeCaption_->add(make<Sprite>("cs_time_mask.png"), 0, -28);
  // The countdown is a child of the caption, so updateBreakBtn shows or hides both by switching
  // the caption alone.
  timer_ = timeCaption_->add(make<CommonTimer>(), 0, -28);
  timer_->setName("countdown");
  timer_->setColor(colors::yellow);
  timer_->onEnd({this, &StadiumClubSkillLayer::updateBreakBtn});
  // The end of the limit break may change which skills shine.
  timer_->thenAsk({this, &StadiumClubSkillLayer::requestInfo});
  breakMark_ = add(make<ImageView>("cs_prop.png"), 575, y - 14);
  breakMark_->setScale(0.65f);
  breakMark_->setVisible(false);
}

void StadiumClubSkillLayer::onEnter() {
  SubLayer::onEnter();
  // The button has to be checked again without a response, because the passing of time alone can
  // make room for another day.
  scheduleUntilExit(10, &StadiumClubSkillLayer::updateBreakBtn);
  requestInfo();
}

// ---- the state

void StadiumClubSkillLayer::requestInfo() { request_.ask(this, &StadiumClubSkillLayer::onInfo, &ClubSkillModel::info); }

void StadiumClubSkillLayer::onInfo(ClubSkillModel& model) {
  // Set before takeSkills, which ends up in updateBreakBtn, where an empty price keeps the button
  // grey.
  dayPrice_ = model.getSkillProp();
  takeSkills(model);
  if (model.getGuideStatus() == 0) NewbieHelperEnterPop::show(kClubSkillFeature);
}

// The order matters. The levels are stored before takeBreak, because updateBreakBtn compares them,
// and takeBreak stores propNum_ before an open popup is refreshed with it.
void StadiumClubSkillLayer::takeSkills(const ClubSkillModel& model) {
  skillLevel_ = model.getSkillLevel();
  openLevel_ = model.getOpenLevel();
  skills_ = model.skillDic;
  level_->setText(skillLevel_);
  takeBreak(model);
  for (auto [id, skill] : skills_) updateSkill(skill);
  // The weak pointer is null once the popup has gone. While it is open, it gets the new state of
  // the skill that it shows.
  if (const ClubSkillVo* shown = upgradePop_ ? skills_.at(upgradePop_->skillId()) : nullptr)
    upgradePop_->updateInfo(propNum_, *shown);
  tables_->updateClubSkillAdd(skills_);
}

void StadiumClubSkillLayer::takeBreak(const ClubSkillModel& model) {
  propNum_ = model.getPropNum();
  props_->setText(texts::stadium("legendsign", propNum_));
  // The response gives the seconds left, which are kept as a moment on the server clock. With the
  // clock at 1000 and 500 seconds left, the end is 1500; at 1200, secondsLeft returns 300, and
  // after 1500 it stays at 0.
  breakEnds_ = SchedulerUtil::getInstance()->serverTime + model.getSkillTime();
  timer_->setFinishTime(breakEnds_);
  updateBreakBtn();
}

// Runs for each skill on every full response, so it must bear repetition: a shine is added only if
// the icon has none yet. A skill without an icon in the layout still gets its line updated.
void StadiumClubSkillLayer::updateSkill(const ClubSkillVo& skill) {
  constexpr int kShineTag = 9999;
  const int id = skill.getSkillId();
  const bool open = skill.getOpenStatus() == 1;
  if (auto* icon = root_->find<ImageView>(formatted("skill%d", id))) {
    if (!shines(skill))
      icon->removeByTag(kShineTag);
    else if (!icon->child(kShineTag))
      icon->addNode(make<Armature>("headanim"), 0, 0, 0, kShineTag)->play("light");
    // skillCb receives only the tapped widget, so the icon carries the skill's id with it.
    icon->setUserObject(make<Box<int>>(id));
    icon->onTap(this, &StadiumClubSkillLayer::skillCb);
    // The picture number is the icon's own tag, not the skill's id.
    if (open) icon->load(formatted("%d_1t.png", icon->tag()));
    auto* level = icon->get<TextView>("level");
    if (skill.getLevel() > 0) level->setText(formatted("%d/5", skill.getLevel()));
    if (open || skill.getLevel() > 0) level->setColor(colors::yellow);
  }
  const ClubSkillDataVo* row = tables_->skill(id);
  if (!row || !open) return;
  // The line is named after the skill and its first predecessor: skill 5 after skill 2 looks for
  // "line_5_2".
  if (auto* line = root_->find<ImageView>(formatted("line_%d_%d", id, row->getPreId1()))) line->load("cs_line1.png");
}

long long StadiumClubSkillLayer::secondsLeft() const {
  return std::max(0LL, breakEnds_ - SchedulerUtil::getInstance()->serverTime);
}

// A grey button still takes taps, so that it can explain why it is grey.
void StadiumClubSkillLayer::updateBreakBtn() {
  const bool reached = dayPrice_ && skillLevel_ >= openLevel_;
  GmControl::grayButton(breakButton_, !reached);
  // Below the required level the button stays enabled for the explanation. Once the level is
  // reached, at least one whole day must fit into the week: with 6.5 days left none fits and the
  // button is disabled, with 5.5 days left one fits.
  breakButton_->setEnabled(!reached || ClubSkillBreakPop::daysThatFit(secondsLeft()) > 0);
  timeCaption_->setVisible(secondsLeft() > 0);
  breakMark_->setVisible(secondsLeft() > 0);
}

// ---- raising a skill

void StadiumClubSkillLayer::skillCb(Widget* icon) {
  // The state is looked up at the moment of the tap, so the popup gets the latest response and not
  // what was current when the icon was drawn.
  const ClubSkillVo* skill = skills_.at(numberIn(icon->userObject()));
  if (!skill) return;
  upgradePop_ = Pop::overScreen(
      this, make<ClubSkillUpgradePop>(tables_, Call<int>(this, &StadiumClubSkillLayer::requestUpgrade)));
  upgradePop_->updateInfo(propNum_, *skill);
}

void StadiumClubSkillLayer::requestUpgrade(int skill) {
  request_.send(this, &StadiumClubSkillLayer::upgradeCb, &ClubSkillModel::upgrade, skill);
}

void StadiumClubSkillLayer::upgradeCb(ClubSkillModel& model) {
  if (showPurchaseFailure(model)) return;
  // Comes before clubChanged, so that the new bonuses are already in the user state when the
  // change is announced.
  takeSkills(model);
  clubChanged();
  if (skillLevel_ == kTopSkillLevel) CommonTip::show(texts::stadium("breaklevel"));
}

// ---- the limit break

void StadiumClubSkillLayer::breakBtnCb() {
  // Without a price the popup cannot be built, so a tap asks for the state again. This branch also
  // guards the *dayPrice_ below.
  if (!dayPrice_)
    requestInfo();
  else if (skillLevel_ < openLevel_)
    CommonTip::show(texts::stadium("opencondition", openLevel_));
  else if (ClubSkillBreakPop::daysThatFit(secondsLeft()) < 1)
    CommonTip::show(texts::stadium("timecondition", openLevel_));
  else
    breakPop_ = Pop::overScreen(this, make<ClubSkillBreakPop>(secondsLeft(), *dayPrice_,
                                                              Call<int>(this, &StadiumClubSkillLayer::requestBreak)));
}

void StadiumClubSkillLayer::requestBreak(int days) {
  request_.send(this, &StadiumClubSkillLayer::breakCb, &ClubSkillModel::limitBreak, days);
}

// Only the props and the remaining time are taken from this response; skills_ and the levels stay.
// After a failure the popup remains open, so the player can choose again.
void StadiumClubSkillLayer::breakCb(ClubSkillModel& model) {
  if (showPurchaseFailure(model)) return;
  takeBreak(model);
  if (breakPop_) breakPop_->close();
}

// ---- other screens

void StadiumClubSkillLayer::ruleBtnCb() { CommonRulePop::show(kClubSkillFeature); }
