/*
 * Shows one match: its phase, the player's list of matches, the bracket, and the cheering for both
 * countries, with a button to whoop. Entering the screen requests the match; take() stores the
 * response in info_, turns its remaining time into finishTime_ and refreshes the labels, after
 * which the countdown and the polling start. Each handled poll passes through take() again and
 * schedules the next one. Taps use request_ and polls use polling_, so either can be dropped
 * without the other. The button handlers read info_ unchecked, which is why the panel is hidden
 * until the first response.
 */
#include "Scenes/Countries/CupCheer/CheerMatchLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Countries/CupCheer/CsCheerEightToOneView.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr Color kMatchBlue{0, 252, 255}, kMatchOrange{255, 127, 0};
// Counted from the handling of a response and not from the sending of a request, so slow answers
// do not pile up.
constexpr float kPollSeconds = 300;
constexpr int kNotOpen = 0, kBeforeMatch = 2, kLastWhoops = 3, kBracketFrom = 4, kBracketTo = 5;  // stages of a match

}  // namespace

bool CheerMatchLayer::init() {
  add(make<Sprite>("cseu_bkg5.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  panel_ = add(make<Widget>(), size().middle());
  panel_->setVisible(false);
  panel_->add(make<ImageView>("cseu_cheer_title.png"), 0, 402);
  if (kind_.titleAroundVs) {
    panel_->add(make<TextView>("vs", 22.0f, kMatchBlue), 0, 352);
    for (const int side : {0, 1}) {
      titles_[side] = panel_->add(make<TextView>("", 22.0f, kMatchBlue), side ? 15 : -15, 352);
      // The left name ends at -15 and the right one starts at 15, so names of any length grow away
      // from the "vs".
      titles_[side]->setAnchor(side ? 0 : 1, 0.5f);
    }
  } else {
    // titles_[1] is not created for this kind; refresh() tests the same flag before it uses it.
    titles_[0] = panel_->add(make<TextView>("", 22.0f, kMatchBlue), 0, 352);
  }
  stage_ = panel_->addNode(make<CommonTimer>(), 0, 321);
  stage_->setName("stage");
  stage_->setColor(kMatchOrange);
  panel_->add(make<ImageView>("cseu_cheer_bkg5.png"), 0, 81);
  for (const int tab : {0, 1}) {
    const std::string off = formatted("cseu_cheer_jd%d_1t.png", tab + 1),
                      on = formatted("cseu_cheer_jd%d_2t.png", tab + 1);
    tabs_[tab] = panel_->add(make<CheckBox>(), tab ? 154 : -154, 268);
    tabs_[tab]->load(off, off, on, on, on);
    tabs_[tab]->setName(tab ? "bracket" : "matches");
    tabs_[tab]->onChange(this, &CheerMatchLayer::matchBtnCheckCallback);
    pages_[tab] = panel_->add(make<Widget>(), 0, 81);
  }
  bracket_ = pages_[1]->add(make<CsCheerEightToOneView>());
  bonus_ = panel_->add(make<TextView>("", 20.0f, kMatchOrange), 0, -114);
  whoop_ = panel_->add(make<Button>("cseu_whoop_1t.png", "cseu_whoop_2t.png", "cseu_whoop_3t.png"), 0, -190);
  whoop_->setName("whoop");
  whoop_->onTap(this, &CheerMatchLayer::whoopBtnCallback);
  whoops_ = panel_->add(make<TextView>("", 20.0f, kMatchOrange), 0, -240);
  whoops_->setName("whoops");
  addCountry(-289, first_);
  addCountry(-349, second_);
  auto* awards =
      panel_->add(make<Button>("cseu_zwts_1t.png", "cseu_zwts_2t.png", "cseu_zwts_1t.png"), 0, 47 - height() / 2);
  awards->setName("awards");
  awards->onTap(this, &CheerMatchLayer::cheerAwardBtnCallback);
  showTab(0);
  // A poll started by this clock also ends in startPolling(), so the scheduled one is then put off
  // by the full interval.
  add(make<NewsClock>(Call<>(this, &CheerMatchLayer::getPollingMatchInfo)));
  return true;
}

// The reference to an array of four keeps the size known, so the loop and kColumns must agree on
// four columns.
void CheerMatchLayer::addCountry(float y, TextView* (&labels)[4]) {
  constexpr float kColumns[] = {-283, -178, -28, 93};
  panel_->add(make<ImageView>("cseu_cheer_bkg6.png"), 0, y);
  for (size_t column = 0; column < std::size(labels); ++column) {
    labels[column] = panel_->add(make<TextView>(), kColumns[column], y);
    labels[column]->setAnchor(0, 0.5f);
  }
}

void CheerMatchLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &CheerMatchLayer::onEnterMatch, &CsCheerModel::enterMatch, kind_.commands, match_.type,
               match_.matchDay, true);
}

// ---- responses

void CheerMatchLayer::onEnterMatch(CsCheerModel& model) {
  // Must come first, as startTimer() reads info_.
  take(model);
  startTimer();
  startPolling();
}

void CheerMatchLayer::startPolling() {
  polling_.drop();  // its response would be older than the data on the screen
  // Removes a call that is still scheduled, so that at most one is outstanding.
  unschedule(&CheerMatchLayer::getPollingMatchInfo);
  scheduleOnce(&CheerMatchLayer::getPollingMatchInfo, kPollSeconds);
}

void CheerMatchLayer::getPollingMatchInfo() {
  if (!info_) return;  // the first response is not there yet
  polling_.send(this, &CheerMatchLayer::onPollingMatchCb, &CsCheerModel::enterMatch, kind_.commands, match_.type,
                match_.matchDay, false);
}

void CheerMatchLayer::onPollingMatchCb(CsCheerModel& model) {
  if (!CommonTip::showFailure(model)) {
    // Must be read before take() overwrites finishTime_. With an end at 1000, a response at 990
    // restarts the countdown for both kinds; at 1001 it does so only if pollRestarts is set.
    const bool runs = serverNow() <= finishTime_;
    // take() replaces info_ as a whole, so the maximum from the entry response is carried over
    // from poll to poll.
    model.setWhoopMaxCount(info_->getWhoopMaxCount());
    take(model);
    if (runs || kind_.pollRestarts) startTimer();
  }
  startPolling();
}

void CheerMatchLayer::take(CsCheerModel& model) {
  const bool first = !info_;
  info_ = Ref<CsCheerModel>(&model);
  // An absolute time stays usable long after the response: 120 seconds left at 5000 gives 5120,
  // from which 70 are left at 5050.
  finishTime_ = serverNow() + model.getRemainTime();
  if (first) createOneMatchPanel();
  panel_->setVisible(true);
  refresh();
}

// Uses the remaining time as it was in the response, so it is correct only right after take().
void CheerMatchLayer::startTimer() { showPhase(*stage_, info_->getMatchStage(), info_->getRemainTime()); }

// Fills the first page with a note or with the list of matches. The first response decides which.
void CheerMatchLayer::createOneMatchPanel() {
  std::string note;
  // The order is a ranking: a match that is not open shows its note even if the player's own team
  // plays. With any note list_ stays null, and refresh() then skips the list.
  if (info_->getMatchStage() == kNotOpen)
    note = texts::cseurocup("cheer7");
  else if (info_->getIsMatchTeam() != 0)
    note = texts::cseurocup(kind_.ownTeam, info_->getMatchTeamName(), info_->getMatchTeamName());
  else if (match_.cheerCountryId < 1)
    note = texts::cseurocup("cheer6");
  if (!note.empty()) {
    auto* text = pages_[0]->add(make<TextView>(note, 24.0f));
    text->setArea({482, 0});
    text->setAlign(Align::Center);
    text->setName("note");
    return;
  }
  list_ = pages_[0]->add(make<MixedRowList>(Size{614, 295}, MixedRowList::Fill(this, &CheerMatchLayer::showMatch)),
                         -310, -143);
  list_->setBounces(false);
}

void CheerMatchLayer::refresh() {
  const CsCheerModel& info = *info_;
  if (kind_.titleAroundVs) {
    titles_[0]->setText(info.getCountryName1());
    titles_[1]->setText(info.getCountryName2());
  } else {
    titles_[0]->setText(texts::cseurocup("cheer2", info.getCountryName1(), info.getCountryName2()));
  }
  if (list_ && info.getIsMatchTeam() == 0) {
    // A response may hold only some of the places: those present replace their entry and the
    // others keep the older one. With three entries, place 1 replaces the second and place 3 adds
    // a fourth. New places must follow without a gap, since only one entry is added at a time.
    for (auto [place, match] : info.mineMatchDic) {
      if (place >= std::ssize(matches_)) matches_.emplace_back();
      matches_[static_cast<size_t>(place)] = Ref<CsCheerMatchVo>(&match);
    }
    list_->setRows(matches_.size(), 70);
  }
  // In other stages the bracket keeps what it showed before.
  if (info.getMatchStage() >= kBracketFrom && info.getMatchStage() <= kBracketTo)
    bracket_->updateData(info.eightMatchDic);
  const bool cheers = !info.getCheerCountryName().empty() && info.getIsMatchTeam() == 0;
  bonus_->setText(cheers ? texts::cseurocup("cheer3", info.getCheerCountryName(), info.getCurCheerLevel(),
                                            info.getCurCheerAddValue())
                         : "");
  updateWhoops();
  showCountry(first_, info.getCountryName1(), info.getCheerCount1(), info.getCheerLevel1(), info.getCheerValue1());
  showCountry(second_, info.getCountryName2(), info.getCheerCount2(), info.getCheerLevel2(), info.getCheerValue2());
}

void CheerMatchLayer::showCountry(TextView* const (&labels)[4], const std::string& name, int count, int level,
                                  int value) {
  putName(*labels[0], name);
  labels[1]->setText(texts::cseurocup("cheerNum", count));
  labels[2]->setText(texts::cseurocup("cheerLevel", level));
  labels[3]->setText(texts::cseurocup("cheerValue", value));
}

void CheerMatchLayer::updateWhoops() {
  const bool team = info_->getIsMatchTeam() == 1;
  const int stage = info_->getMatchStage();
  const bool may = !team && stage > kNotOpen && stage <= kLastWhoops && match_.cheerCountryId > 0 &&
                   info_->getWhoopCount() < info_->getWhoopMaxCount();
  whoop_->setEnabled(may);
  // Looks at the state of the button, so it has to follow setEnabled().
  limitQuestion();
  whoops_->setText(team && !kind_.ownTeamWhoops
                       ? ""
                       : texts::cseurocup("cheer4", info_->getWhoopCount(), info_->getWhoopAddValue()));
}

void CheerMatchLayer::showMatch(Widget& row, size_t index) {
  const CsCheerMatchVo& match = *matches_[index];
  row.add(make<ImageView>("cseu_cheer_bkg8.png"), 307, 2);
  const auto addClub = [&](int icon, const std::string& name, float iconX, float nameX) {
    row.add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(icon, "")), iconX, 35)->setScale(0.4f);
    keepClear(row.add(make<TextView>(name), nameX, 35));
  };
  addClub(match.getHomeIcon(), match.getHomeName(), 34, 149);
  addClub(match.getVisitingIcon(), match.getVisitingName(), 580, 465);
  // Without a match id there is no score yet, so a "vs" picture takes its place.
  if (match.getMatchId() < 1) return void(row.add(make<ImageView>("cseu_vs.png"), 307, 35)->setScale(0.5f));
  row.add(make<PictureTextView>(formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()), "cseu_num1.png", 45,
                                62, '0'),
          307, 35)
      ->setScale(0.5f);
}

// ---- taps

void CheerMatchLayer::showTab(int tab) {
  for (const int other : {0, 1}) {
    tabs_[other]->setSelected(other == tab);
    // A tap on the selected tab would otherwise clear its check mark.
    tabs_[other]->setTouchable(other != tab);
    pages_[other]->setVisible(other == tab);
  }
}

void CheerMatchLayer::whoopBtnCallback() {
  question_ = CsCommonPop::show({}, texts::cseurocup("cheerTip3", info_->getWhoopDiamond()),
                                {this, &CheerMatchLayer::requestWhoopMatch});
  limitQuestion();
}

// Runs when the question opens and after each refresh, so an open question follows the match. If
// whooping is no longer possible it ends at once; in the last whoop stage it ends with the stage,
// for example after 70 seconds when finishTime_ is 5120 and the time is 5050. In earlier stages no
// limit is set.
void CheerMatchLayer::limitQuestion() {
  if (!question_) return;
  if (!whoop_->isTouchable())
    question_->endsIn(0);
  else if (info_->getMatchStage() == kLastWhoops && info_->getRemainTime() > 0)
    question_->endsIn(finishTime_ - serverNow());
}

void CheerMatchLayer::requestWhoopMatch() {
  request_.send(this, &CheerMatchLayer::onWhoopMatchCb, &CsCheerModel::whoopMatch, kind_.commands, match_.matchDay);
}

void CheerMatchLayer::onWhoopMatchCb(CsCheerModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) return;
  if (polling_.waiting()) {  // its response may lack this whoop
    polling_.drop();
    getPollingMatchInfo();
  }
  // Only the whoop values are taken over. The bonus line and the figures of both countries wait
  // for the next poll.
  info_->setWhoopCount(model.getWhoopCount());
  info_->setWhoopAddValue(model.getWhoopAddValue());
  info_->setWhoopDiamond(model.getWhoopDiamond());
  updateWhoops();
}

void CheerMatchLayer::cheerAwardBtnCallback() {
  CheerMatch match = match_;
  match.matchStage = info_->getMatchStage();
  // Only before the match does the end of the countdown mean its start. In other stages begin
  // keeps the value from match_, where 0 stands for unknown.
  if (match.matchStage == kBeforeMatch && info_->getRemainTime() > 0) match.begin = finishTime_;
  LayerController::getInstance()->pushSubLayer(kind_.awards(match));
}
