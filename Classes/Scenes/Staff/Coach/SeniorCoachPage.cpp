/*
 * Lists the coaches of top quality three to a row, with fillRow called by the list to fill a row.
 * init loads the catalogue once and makes the list and the voucher label, both of which
 * showVouchers needs. The catalogue is only the base: fillItem lays the club's current data over a
 * copy of each entry, so a refresh of the list is enough to show a coach just gained.
 */
#include "Scenes/Staff/Coach/SeniorCoachPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/Frame.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachOfferPage.h"
#include "Scenes/Staff/Coach/CoachPage.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

constexpr size_t kSeniorsAcross = 3;

}  // namespace

bool SeniorCoachPage::init() {
  CoachData::getInstance()->getCoachesWithType(kCoachTopQuality, catalogue_);
  const float tall = staffAreaTop() - staffAreaBottom() - 187;
  auto* frame = add(makeFrame({600, tall}), 320, staffAreaTop() - 110 - tall / 2);
  list_ = frame->add(make<MixedRowList>(Size{600, tall - 40}, MixedRowList::Fill(this, &SeniorCoachPage::fillRow)),
                     -300, -5 - (tall - 40) / 2);
  list_->setName("senior coaches");
  // Rounds up so that a last, partly filled row counts: seven coaches give (7 + 2) / 3 = 3 rows.
  list_->setRows((catalogue_.keys().size() + kSeniorsAcross - 1) / kSeniorsAcross, 345);
  add(make<ImageView>("cx_bottom.png"), 320, staffAreaBottom() + 14);
  vouchers_ = add(make<LabelCoin>("", 20.0f, Currency::CoachTicket), 10, staffAreaBottom() + 14);
  vouchers_->setColor(colors::orange);
  vouchers_->setName("vouchers");
  // Zeros stand in until the first call with real figures.
  showVouchers(0, 0);
  return true;
}

void SeniorCoachPage::showVouchers(int owned, int price) {
  vouchers_->setText(texts::stadium("coach_voucher", owned));
  // Has to be set before the refresh, because fillItem reads the price from here.
  price_ = price;
  list_->refresh();
}

void SeniorCoachPage::fillRow(Widget& row, size_t index) {
  const auto ids = catalogue_.keys();
  // Row 2 begins at entry 6. With seven coaches it gets a single item, and the second condition
  // ends the loop.
  for (size_t column = 0, at = index * kSeniorsAcross; column < kSeniorsAcross && at < ids.size(); ++column, ++at)
    fillItem(*row.add(loadLayout("CoachRecruitItem.json"), static_cast<float>(column) * 195 + 5, 0),
             *catalogue_.at(ids[at]));
}

// The coach is passed by value, so the changes below do not touch catalogue_. A coach the club
// does not have keeps the status, star and number of the catalogue.
void SeniorCoachPage::fillItem(Widget& item, CoachInstanceVo coach) {
  const int id = coach.getCoachId();
  coach.setLevel(0);
  if (const CoachInstanceVo* owned = user().coachDic.at(id)) {
    coach.setStatus(kCoachOwned);
    coach.setStar(owned->getStar());
    coach.setNum(owned->getNum());
    coach.setAwakeLevel(owned->getAwakeLevel());
  }
  item.setName(formatted("senior %d", id));
  Widget* head = item.get("btn_head");
  head->setTag(id);
  head->onTap(this, &SeniorCoachPage::panelClicked);
  addCoachHead(*head, {0, 18})->setConfigData(coachItemOf(coach), true);
  item.addNode(make<LabelAtlasCoin>(std::to_string(price_), Currency::Chip, false), 145, 88, 1);
  item.get<TextView>("name")->setText(coach.getName());
  item.get<TextView>("lab_type")->setText(coachTypeLine(coach));
  item.get<TextView>("tac")->setText(texts::stadium("coachzhanshu") + coachTacticName(coach));
  // A coach at the top awakening level has nothing more to gain here, so he gets the "max" mark
  // and his sign button is disabled.
  const bool complete = coach.getAwakeLevel() >= kCoachTopAwakening;
  item.get("max")->setVisible(complete);
  item.get("new")->setVisible(coach.getStatus() == kCoachNotOwned);
  Widget* sign = item.get("sign");
  sign->setTag(id);
  sign->onTap(this, &SeniorCoachPage::seniorSignBtnCallback);
  sign->setEnabled(!complete);
}

void SeniorCoachPage::panelClicked(Widget* head) { openCatalogueCoach(head->tag()); }
