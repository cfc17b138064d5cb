/*
 * Shows the two formations of a coach with their levels, bonuses and costs, and sends the requests
 * that choose, study or exchange one. kStudySlots ties each slot to its page and to its fields in
 * the coach's record, so the same code serves both. A tapped button sets slot_ through workOn, and
 * the pops and answers that follow work on that slot. The answers carry neither slot nor formation
 * into the callbacks, which therefore rely on slot_, formation_ and coachId_. Each answer changes
 * the local record and then redraws the page with show.
 */
#include "Scenes/Staff/CoachCard/CoachStudyLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Coaches/CoachStudy.h"
#include "Scenes/Common/Effects/AnimateCommon.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"
#include "Scenes/Staff/CoachCard/CoachItemIcon.h"
#include "Scenes/Staff/CoachCard/CoachSelectPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"

namespace {

// The number passed to the door is not used, so the page starts without a coach here.
const Door coachStudyDoor{"CoachStudyLayer", [](int) { return Ref<Layer>(make<CoachStudyLayer>()); }};

constexpr int kTopStudy = 40, kStudyRule = 86, kFirstIcon = 101;
constexpr int kMaterials[] = {1065, 1066};
// The position in this list is the formation's id minus one, so the order must not change and the
// length must match CoachSelectPop::kFormations.
constexpr const char* kFormationNames[] = {"352",  "343", "433",  "424",  "361", "4321",
                                           "4132", "442", "4231", "5311", "541", "532"};

// The pointers to members let the same code read and write either formation; inPercent decides
// which value of a study row is the bonus.
struct StudySlot {
  const char *page, *emptyHint;
  int CoachInstanceVo::*formation, CoachInstanceVo::*level;
  bool inPercent;
};
// The index here is also the index in pages_ and the value of slot_. The requests send it plus
// one, so slot 0 goes out as 1.
constexpr StudySlot kStudySlots[] = {
    {"panel_zjzx", "zhuanjin_tip1", &CoachInstanceVo::mFormatId1, &CoachInstanceVo::mFormatLevel1, true},
    {"panel_sczx", "shanchang_tip1", &CoachInstanceVo::mFormatId2, &CoachInstanceVo::mFormatLevel2, false}};

// Id 8 reads index 7 and gives "442"; an id outside 1 to 12, such as 0 for an empty slot, gives an
// empty text.
std::string formationName(int id) {
  return id >= 1 && id <= CoachSelectPop::kFormations ? kFormationNames[id - 1] : "";
}

CoachStudyVo studyRow(int level) {
  CoachStudyVo row;
  CoachStudy::getInstance()->getCoachStudyInfoByLevel(level, row);
  return row;
}

// The percentage is stored in hundredths: 250 becomes "+2.5%", while an added value of 30 is shown
// unchanged as "+30".
std::string bonusOf(const StudySlot& slot, const CoachStudyVo& row) {
  return slot.inPercent ? formatted("+%g%%", row.getPerValue() * 0.01) : formatted("+%d", row.getAddValue());
}

}  // namespace

bool CoachStudyLayer::init() {
  setUp("coach_bkg1.jpg", "zxyj");
  Widget* root = addSheetWith(*this, "CoachStudyLayer.json", {width() / 2, top()});
  head_ = root->get("img_top_bg");
  head_->get<ImageView>("img_coach")->load("coach_head_add.png");
  head_->get("img_coach")->onTap(this, &CoachStudyLayer::chooseCoach);
  for (size_t slot = 0; slot < pages_.size(); ++slot) {
    pages_[slot] = root->get(kStudySlots[slot].page);
    // Both pages share these handlers; workOn tells from the tapped button which page is meant.
    for (const auto& [name, tapped] : {std::pair("btn_select", &CoachStudyLayer::onSelect),
                                       {"btn_study", &CoachStudyLayer::onStudy},
                                       {"btn_reset", &CoachStudyLayer::onReset}})
      pages_[slot]->get(name)->onTap(this, tapped);
  }
  add(CommonRulePop::button(kStudyRule), Vec{560, barButtonY()}, 2);
  show();
  return true;
}

void CoachStudyLayer::onEnter() {
  SubLayer::onEnter();
  // exchangeCallback just stores the id of the chosen coach, so he is drawn here when the page is
  // entered again. The request below then draws the page once more with the current numbers of
  // materials.
  show();
  held_.ask({std::begin(kMaterials), std::end(kMaterials)}, {this, &CoachStudyLayer::show});
}

// The record is looked up at each use and not kept, so the callbacks have to test for null again.
CoachInstanceVo* CoachStudyLayer::coach() const { return user().coachDic.at(coachId_); }
int CoachStudyLayer::formationOf(size_t slot) const { return coach() ? coach()->*kStudySlots[slot].formation : 0; }

// ---- showing the coach and his formations

void CoachStudyLayer::show() {
  // Without a coach the head stays as it is, and both pages offer the choice of a formation, since
  // formationOf then returns 0.
  if (coach()) showCoach(*coach());
  for (size_t slot = 0; slot < pages_.size(); ++slot) showPage(slot);
}

void CoachStudyLayer::showCoach(const CoachInstanceVo& coach) {
  auto* picture = head_->get<ImageView>("img_coach");
  picture->load(AuditUtil::getInstance()->getHeadCoach(coach.getImage()));
  picture->setScale(1.6f);
  head_->get<TextView>("lab_name")->setText(coach.getName());
  int number = 0;
  for (const StudySlot& slot : kStudySlots) {
    const bool chosen = coach.*slot.formation > 0;
    const CoachStudyVo row = studyRow(coach.*slot.level);
    // The labels count from 1, so slot 0 fills "lab_title_format_1" and "lab_des1".
    head_->get<TextView>(formatted("lab_title_format_%d", ++number))
        ->setText(chosen ? formationName(coach.*slot.formation) : texts::coach("no_format"));
    const std::string bonus = slot.inPercent ? texts::coach("add_per", row.getPerValue() * 0.01)
                                             : texts::coach("add_value", row.getAddValue());
    head_->get<TextView>(formatted("lab_des%d", number))->setText(chosen ? bonus : texts::coach(slot.emptyHint));
  }
}

void CoachStudyLayer::showPage(size_t slot) {
  Widget& page = *pages_[slot];
  // True only if there is a coach, which is why coach() can be dereferenced below without another
  // test.
  const bool chosen = formationOf(slot) > 0;
  for (const char* name : {"lab_tip", "btn_select"}) page.get(name)->setVisible(!chosen);
  for (const char* name : {"panel_pro", "img_lv"}) page.get(name)->setVisible(chosen);
  page.get<PictureTextView>("lab_level")->setText(chosen ? std::to_string(coach()->*kStudySlots[slot].level) : "");
  if (chosen) showStudy(*page.get("panel_pro"), slot, *coach());
}

void CoachStudyLayer::showStudy(Widget& panel, size_t index, const CoachInstanceVo& coach) {
  const StudySlot& slot = kStudySlots[index];
  const bool isTop = coach.*slot.level >= kTopStudy;
  // The cost stands in the row of the level to be reached: at level 7 the materials come from row
  // 8. At level 40 the current row takes its place, so that row 41 is not read.
  const CoachStudyVo now = studyRow(coach.*slot.level), next = isTop ? now : studyRow(coach.*slot.level + 1);
  panel.get<TextView>("lab_zx_id")->setText(formationName(coach.*slot.formation));
  panel.get<TextView>("lab_cur_add_num")->setText(bonusOf(slot, now));
  panel.get("lab_next_add")->setVisible(!isTop);
  panel.get<TextView>("lab_next_add_num")->setText(isTop ? "" : bonusOf(slot, next));
  const Cost costs[] = {{next.getPropId1(), next.getPropNum1()}, {next.getPropId2(), next.getPropNum2()}};
  for (int i = 0; i < 2; ++i) {
    auto* count = panel.get<TextView>(formatted("lab_prop%d", i + 1));
    showCount(*count, held_[kMaterials[i]], isTop ? 0 : costs[i].need);
    // Has to come after showCount, so that this text is the one that stays in the label.
    if (isTop) count->setText("MAX/MAX");
    // show runs again after an answer, so the icon is looked up by its tag, 101 or 102, and made
    // just once for each panel.
    if (!panel.child(kFirstIcon + i))
      panel.addNode(coachItemIcon(costs[i].item, 72), i == 0 ? 450 : 552, 140, 0, kFirstIcon + i);
  }
}

// ---- the player's actions

void CoachStudyLayer::chooseCoach() {
  if (request_.waiting()) return;
  StadiumCoachSelectLayer::open(
      {.purpose = CoachChoice::Exchange, .chosen = {this, &CoachStudyLayer::exchangeCallback}});
}

bool CoachStudyLayer::workOn(Widget* button) {
  // While a request is open slot_ must not change, because the answer is written to the slot it
  // names.
  if (request_.waiting()) return false;
  slot_ = button->isBelow(pages_[0]) ? 0 : 1;
  return true;
}

void CoachStudyLayer::onSelect(Widget* button) {
  if (!coach()) return void(CommonTip::show(texts::coach("no_caoch")));
  // 1 - slot_ is the other slot, whose formation is barred so that the coach cannot have the same
  // one twice. The last argument is 0 because this slot is still empty.
  if (workOn(button))
    Pop::show<CoachSelectPop>(Call<int>(this, &CoachStudyLayer::selectCallback), formationOf(1 - slot_), 0);
}

void CoachStudyLayer::selectCallback(int formation) {
  formation_ = formation;
  request_.ask(this, &CoachStudyLayer::selectCb, &CoachModel::coachForamtSelect, coachId_, static_cast<int>(slot_) + 1,
               formation_);
}

void CoachStudyLayer::selectCb() {
  if (!coach()) return;
  coach()->*kStudySlots[slot_].formation = formation_;
  // A newly chosen formation starts at level 0, unlike an exchanged one in resetCb.
  coach()->*kStudySlots[slot_].level = 0;
  coachesChanged();
  show();
}

void CoachStudyLayer::onStudy(Widget* button) {
  if (!coach() || !workOn(button)) return;
  const int level = coach()->*kStudySlots[slot_].level;
  const CoachStudyVo next = studyRow(level + 1);
  // The top level is tested first, so its tip wins over the one about materials. Both materials
  // must reach the number in the next row: with 5 held and 6 needed, no request goes out.
  if (level >= kTopStudy)
    CommonTip::show(texts::coach("max_level"));
  else if (held_[kMaterials[0]] < next.getPropNum1() || held_[kMaterials[1]] < next.getPropNum2())
    CommonTip::show(texts::coach("not_enougth_pro"));
  else
    request_.ask(this, &CoachStudyLayer::studyCb, &CoachModel::coachForamtStudy, coachId_, static_cast<int>(slot_) + 1);
}

void CoachStudyLayer::studyCb(CoachModel& model) {
  if (!coach()) return;
  // A number missing from the answer leaves the held number as it was. The level is not read from
  // the answer but raised by one below.
  if (model.formatPropNum1) held_.set(kMaterials[0], *model.formatPropNum1);
  if (model.formatPropNum2) held_.set(kMaterials[1], *model.formatPropNum2);
  ++(coach()->*kStudySlots[slot_].level);
  coachesChanged();
  show();
  AnimateCommon::show({"coach_yan.png", "coach_jiu.png", "skillBreak_cheng.png", "skillBreak_gong.png"});
}

// An exchange passes through three steps before the request: the player agrees to the price,
// resetCallback checks the diamonds, and the pop supplies the new formation to requestReset.
void CoachStudyLayer::onReset(Widget* button) {
  if (workOn(button))
    CsCommonPop::show("", texts::coach("reset_tip", CoachUtil::getInstance()->getStudyDiamond()),
                      {this, &CoachStudyLayer::resetCallback});
}

void CoachStudyLayer::resetCallback() {
  if (affordsDiamonds(CoachUtil::getInstance()->getStudyDiamond(), OutOfMoneyPop::Grounds))
    Pop::show<CoachSelectPop>(Call<int>(this, &CoachStudyLayer::requestReset), formationOf(1 - slot_),
                              formationOf(slot_));
}

void CoachStudyLayer::requestReset(int formation) {
  formation_ = formation;
  request_.ask(this, &CoachStudyLayer::resetCb, &CoachModel::coachForamtReset, coachId_, static_cast<int>(slot_) + 1,
               formation_);
}

void CoachStudyLayer::resetCb() {
  if (!coach()) return;
  // The level is left alone, so a formation exchanged at level 12 hands that level on to the new
  // one.
  coach()->*kStudySlots[slot_].formation = formation_;
  coachesChanged();
  show();
}
