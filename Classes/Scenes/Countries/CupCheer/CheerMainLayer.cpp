/*
 * Shows the matches of one day and lets the player pick a country, change the day or enter a
 * match. Entering the screen sends a request, and onInfoCb stores the response in day_ and fills
 * the panel and the list from it. Rows, buttons and the countdown then read day_ without a null
 * check, so the panel stays hidden until the first response has set it. A confirmed choice goes to
 * the server and the same day is loaded again, so the screen changes through responses and not
 * through the tap itself.
 */
#include "Scenes/Countries/CupCheer/CheerMainLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr Color kCheerBlue{0, 252, 255}, kCheerOrange{255, 127, 0}, kCheerYellow{255, 255, 0};
constexpr int kChoosingPhase = 1;

const Door euroCheerDoor{"CsCheerMainLayer", [](int) { return make<CsCheerMainLayer>(); }};
const Door starsCheerDoor{"StarsCheerMainLayer", [](int) { return make<StarsCheerMainLayer>(); }};

}  // namespace

// One side of a match, built just for a call of showCountry. The name is only a reference, so a
// Country must not be kept after that call.
struct CheerMainLayer::Country {
  int id, icon, level, count;
  const std::string& name;
  float direction;  // -1: on the left side, 1: on the right
};

bool CheerMainLayer::init() {
  add(make<Sprite>("cseu_bkg5.jpg"), size().middle(), -2);
  addBackBar(*this);
  panel_ = add(make<Widget>(), size().middle());
  panel_->setVisible(false);
  panel_->add(make<ImageView>("cseu_cheer_title.png"), 0, 402);
  panel_->add(make<ImageView>("cseu_cheer_bkg1.png"), 0, 342);
  // The panel sits in the middle of the window, so this keeps the button 76 below the top edge at
  // any window height.
  auto* rules = panel_->add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 268, height() / 2 - 76);
  rules->setName("rules");
  rules->onTap(this, &CheerMainLayer::guizeCallback);
  title_ = panel_->add(make<TextView>("", 24.0f, kCheerBlue), 0, 342);
  title_->setName("match day");
  before_ = panel_->add(make<Button>("cseu_final_btn1_1t.png", "cseu_final_btn1_2t.png", "cseu_final_btn1_3t.png"),
                        -192, 281);
  before_->setName("day before");
  before_->onTap(this, &CheerMainLayer::dayBefore);
  after_ =
      panel_->add(make<Button>("cseu_final_btn2_1t.png", "cseu_final_btn2_2t.png", "cseu_final_btn2_3t.png"), 192, 281);
  after_->setName("day after");
  after_->onTap(this, &CheerMainLayer::dayAfter);
  panel_->add(make<ImageView>("cseu_cheer_bkg2.png"), 0, -54);
  phase_ = panel_->addNode(make<CommonTimer>(), 0, 217);
  phase_->setName("phase");
  phase_->setTimeFontSize(24);
  phase_->setColor(kCheerOrange);
  phase_->thenAsk({this, &CheerMainLayer::phaseOver});
  list_ =
      panel_->add(make<MixedRowList>(Size{607, 532}, MixedRowList::Fill(this, &CheerMainLayer::showMatch)), -303, -338);
  list_->setName("matches");
  list_->setBounces(false);
  panel_->add(make<TextView>(texts::cseurocup("cheerTip1"), 24.0f, kCheerOrange), 0, -366);
  return true;
}

void CheerMainLayer::onEnter() {
  SubLayer::onEnter();
  // On a later entry the player returns to the day last shown, with fresh data. If the server's
  // day has changed since that response, the request names no day and the server picks it.
  if (day_ && loadedDay_ == serverDay())
    requestGetInfoByDay(day_->getMatchDay());
  else
    requestInfo();
}

void CheerMainLayer::onInfoCb(CsCheerModel& model) {
  constexpr int kThereIs = 1;
  // Compared before day_ is replaced, since afterwards both would be the same response. The list
  // keeps its scroll position when the same day is reloaded, for example after a choice.
  const bool sameDay = day_ && day_->getMatchDay() == model.getMatchDay();
  day_ = Ref<CsCheerModel>(&model);
  loadedDay_ = serverDay();
  panel_->setVisible(true);
  const int day = model.getMatchDay();
  title_->setText(day < 1 ? "" : texts::cseurocup("cheerMatchDay", kind_.dayCaption(day), day));
  before_->setEnabled(model.getTopStatus() == kThereIs);
  after_->setEnabled(model.getLastStatus() == kThereIs);
  showPhase(*phase_, model.getCheerStatus(), model.getRemainTime());
  list_->setRows(static_cast<size_t>(model.preMatchDic.count()), 230);
  if (!sameDay) list_->scrollToTop();
}

// Only the server knows the next phase, so the data is loaded again.
void CheerMainLayer::phaseOver() {
  // The label also counts down in phase 2, but the end of that phase sends no request from here.
  if (day_->getCheerStatus() == kChoosingPhase) requestInfo();
}

// ---- the matches

bool CheerMainLayer::mayChoose() const {
  // The conditions belong to the whole day and not to one match: once a country is chosen, every
  // row shows counts in place of its choose buttons.
  return day_->getCheerCountryId() < 1 && day_->getIsMatchTeam() == 0 && day_->getCheerStatus() == kChoosingPhase;
}

void CheerMainLayer::showMatch(Widget& row, size_t index) {
  const CsCheerPreMatchVo& match = *day_->preMatchDic.at(static_cast<long long>(index));
  // The middle of a row, which is 607 wide and 230 high.
  auto* card = row.add(make<ImageView>("cseu_cheer_bkg3.png"), 303.5f, 115);
  card->add(make<TextView>(match.getMatchTime(), 24.0f, kCheerBlue), 0, 31);
  showCountry(*card, index,
              {match.getCountryId1(), match.getIcon1(), match.getCheerLevel1(), match.getCount1(),
               match.getCountryName1(), -1});
  showCountry(
      *card, index,
      {match.getCountryId2(), match.getIcon2(), match.getCheerLevel2(), match.getCount2(), match.getCountryName2(), 1});
  // The tag holds the row's index in preMatchDic, by which the tap handler finds the match again.
  auto* enter = card->add(make<Button>("cseu_enter_1t.png", "cseu_enter_2t.png", "cseu_enter_1t.png"), Vec{0, -77}, 0,
                          static_cast<int>(index));
  enter->setName("enter");
  enter->onTap(this, &CheerMainLayer::enter);
}

void CheerMainLayer::showCountry(Widget& card, size_t index, const Country& country) {
  const float x = 203 * country.direction;
  // Without a valid id there is only a placeholder picture. The level and the count or button
  // below are still added, but cheer() sends nothing for such an id.
  if (country.id > 0) {
    card.add(make<ImageView>(AuditUtil::getInstance()->getClubIcon(country.icon, "")), x, 67)->setScale(0.5f);
    card.add(make<TextView>(country.name, 24.0f), x, 10);
    if (country.id == day_->getCheerCountryId())
      card.add(make<ImageView>("cseu_cheer_bkg4.png"), 257 * country.direction, 64)->setName("chosen");
  } else {
    card.add(make<ImageView>("zx_kong.png"), x, 20)->setScale(1.2f);
  }
  card.add(make<TextView>(texts::cseurocup("cheerLevel", country.level), 20.0f, kCheerYellow), x, -31);
  if (!mayChoose()) {
    card.add(make<TextView>(texts::cseurocup("cheer1", country.count), 20.0f, kCheerYellow), x, -72)->setName("count");
    return;
  }
  auto* choose = card.add(make<Button>("cseu_choose001_1t.png", "cseu_choose001_2t.png", "cseu_choose001_1t.png"),
                          Vec{x, -77}, 0, static_cast<int>(index));
  choose->setName("choose");
  // The tag has room for the row only, so the side is told by which of the two callbacks is set.
  choose->onTap(this, country.direction < 0 ? &CheerMainLayer::choose1 : &CheerMainLayer::choose2);
}

void CheerMainLayer::dayBefore() {
  if (day_->getMatchDay() > 1) requestGetInfoByDay(day_->getMatchDay() - 1);
}

void CheerMainLayer::dayAfter() {
  // Day 0 or less has no neighbour to ask for. The upper end is not checked here; it is the
  // response that disables the button.
  if (day_->getMatchDay() > 0) requestGetInfoByDay(day_->getMatchDay() + 1);
}

void CheerMainLayer::choose(int index, bool second) {
  const CsCheerPreMatchVo* match = day_->preMatchDic.at(index);
  if (!match) return;
  // Holds all that cheer() needs, so the confirmed request does not depend on day_, which another
  // response may have replaced while the question was open. For the second country of a match 11
  // against 12 on day 4, matchDay is 4 and cheerCountryId is 12.
  const CheerMatch chosen{match->getType(), day_->getMatchDay(),
                          second ? match->getCountryId2() : match->getCountryId1()};
  CsCommonPop::show(texts::cseurocup("cheerTip2", second ? match->getCountryName2() : match->getCountryName1()),
                    texts::cseurocup("cheerTip1"), {this, &CheerMainLayer::cheer, chosen});
}

void CheerMainLayer::cheer(const CheerMatch& match) {
  if (match.type > 0 && match.cheerCountryId > 0)
    request_.ask(this, &CheerMainLayer::onChooseCountry, &CsCheerModel::chooseCountry, kind_.commands, match.type,
                 match.cheerCountryId, match.matchDay);
}

void CheerMainLayer::enter(Widget* button) {
  const CsCheerPreMatchVo* match = day_->preMatchDic.at(button->tag());
  if (!match) return;
  const int country = day_->getCheerCountryId();
  // The chosen country counts for the next screen only if it plays in this match. With 7 chosen, 7
  // against 9 passes on 7, while 3 against 9 passes on 0, which means no country.
  const bool plays = country == match->getCountryId1() || country == match->getCountryId2();
  LayerController::getInstance()->pushSubLayer(
      kind_.match({match->getType(), day_->getMatchDay(), plays ? country : 0}));
}
