// Part of MatchInfoLayer: how well the team is prepared for its next match, and what is left to do.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TabScreen.h"
#include "Data/Names/Tabs.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"
#include "Util/Players/Injury.h"
#include "Util/Team/Squad.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

namespace {

// The numbers are part of the keys of texts and the names of pictures, such as plan_Text_2 and
// plan_2t.png, and serve as tags of the buttons. Since issues_ is sorted, they also set the order
// of the rows.
enum Issue { NotSaved = 1, Wounded, Suspended, OutOfPosition, Tired, LowSpirits };
constexpr size_t kRows = 3;
constexpr int kPitchPage = 100;

}  // namespace

// Takes a cost off 100 for each finding. A cost can apply once per player, while issues_ holds the
// issue once: two injured players and a tired one give 100 - 20 - 20 - 2 = 58 and two issues.
int MatchInfoLayer::getPlanRate() {
  issues_.clear();
  int rate = 100, conditions = 0;
  const auto found = [&](Issue issue, int cost) {
    issues_.insert(issue);
    rate -= cost;
  };
  if (hub_->getPlayerStatus() == 1) found(NotSaved, 5);
  for (auto [place, player] : clubSquad().lineup()) {
    // Only places 1 to 11 count; findings about other players in the lineup cost nothing.
    if (player.getPosition() < 1 || player.getPosition() > 11) continue;
    if (isInjured(player)) found(Wounded, 20);
    if (player.getCardType() == 2 && player.getCardNum() > 0 && hub_->getCardStatus() == 1) found(Suspended, 20);
    if (user().getPoistionMark(player.getSelfPosition(), player.getPosition(), user().teamInfo.getformationId()) == 2)
      found(OutOfPosition, 10);
    if (player.getTili() <= 99) found(Tired, 2);
    conditions += player.getZhuangTai();
  }
  // The limits apply to the sum over the players: for eleven of them, an average above 1 or above
  // 3. With a sum of 34 and a talk count of 1, both lines apply and cost 20 together.
  if (conditions > 11 && hub_->getTalkCount() == 1) found(LowSpirits, 10);
  if (conditions > 33) found(LowSpirits, 10);
  // Six injured players alone would cost 120, so the rate is kept from going below 0.
  return std::max(rate, 0);
}

void MatchInfoLayer::showPreRate(Widget& page, int rate) {
  // Rounds up to steps of 20: 81 to 100 give level 5, 80 gives 4. A rate of 0 would give 0 and is
  // raised to 1.
  const int level = std::max(1, (rate + 19) / 20);
  page.get<TextView>("state")->setText(texts::main(formatted("plan_state_%d", level)));
  if (auto* percent = page.find<TextView>("rate")) percent->setText(formatted("%d%%", rate));
  auto* bar = page.get<LoadingBar>("pro");
  bar->load(formatted("match_zb_pro%d.png", level));
  bar->setPercent(static_cast<float>(rate));
  const char* button = rate == 100 ? "match_zb_btn1.png" : "match_zb_btn.png";
  page.get<Button>("zbBtn")->load(button, button, button);
}

void MatchInfoLayer::refreshPreRate() {
  const int rate = getPlanRate();
  // Does not stop at the first hit, because the page of the next match can exist a second time as
  // a copy at one end.
  for (int i = 0; i < pages_->count(); ++i)
    if (pages_->page(i)->tag() == 2) showPreRate(*pages_->page(i), rate);
}

void MatchInfoLayer::createPlanPop(Widget* button) {
  // Climbs from the button to its page, so the list opens on the page that was tapped, be it the
  // real one or the copy.
  Node* page = button;
  while (page && page->tag() != 2) page = page->parent();
  if (!page) return;
  if (plan_) plan_->remove();
  planOpen_ = true;
  plan_ = static_cast<Widget*>(page)->add(loadLayout("planPop.json"), Vec{}, 5);
  on(plan_.get(), &MatchInfoLayer::closePlanPop);
  refreshPlanPop();
}

void MatchInfoLayer::closePlanPop() {
  planOpen_ = false;
  if (plan_) plan_->remove();
  plan_ = {};
}

void MatchInfoLayer::refreshPlanPop() {
  if (!plan_) return;
  Widget* pop = plan_->get("pop");
  pop->get("desc1")->setVisible(issues_.empty());
  pop->get("desc2")->setVisible(!issues_.empty());
  auto* rows = pop->get<ListView>("listview");
  rows->removeAll();
  // Rows beyond kRows are dropped, and open issues come first. If Tired is the only one, it is
  // followed by Wounded and LowSpirits as done.
  const auto add = [&](int issue, bool done) {
    if (rows->count() < static_cast<int>(kRows)) rows->append(createPlanCell(issue, done));
  };
  for (int issue : issues_) add(issue, false);
  for (int issue : {Wounded, Tired, LowSpirits})
    if (!issues_.contains(issue)) add(issue, true);
}

Ref<Widget> MatchInfoLayer::createPlanCell(int issue, bool done) {
  auto cell = make<Panel>(365.0f, 48.0f);
  auto* dot = cell->add(make<ImageView>("tab_dot_d.png"), 2, 24);
  dot->setAnchor(0, 0.5f);
  dot->setScale(0.8f);
  const char* key = done ? "plan_def_%d" : "plan_Text_%d";
  cell->add(make<TextView>(texts::main(formatted(key, issue)), 20.0f), 24, 24)->setAnchor(0, 0.5f);
  if (done) {
    cell->add(make<ImageView>("plan_finish.png"), 308, 23);
    return cell;
  }
  auto* button = cell->add(make<Button>(formatted("plan_%dt.png", issue)), 308, 23);
  button->setTag(issue);
  button->setName(formatted("plan%d", issue));
  on(button, &MatchInfoLayer::jumpToPage);
  // Without the matching status from the hub, the row keeps its text but offers no button to the
  // infirmary or the manager's office.
  if ((issue == Wounded && !hub_->getMedicalStatus()) || (issue == LowSpirits && !hub_->getTalkStatus())) {
    button->setVisible(false);
    button->setTouchable(false);
  }
  return cell;
}

void MatchInfoLayer::jumpToPage(Widget* button) {
  switch (button->tag()) {
    case NotSaved:
      lineup_.ask(this, &MatchInfoLayer::lineupSaved, &MatchesLianSaiModel::getLianSaiLineupSave);
      break;
    case Wounded:
      openScreen("InfirmaryLayer");
      break;
    case LowSpirits:
      openScreen("StadiumNewManagerOffice");
      break;
    default:
      // Suspended, OutOfPosition and Tired end up here, as they are solved in the lineup. If that
      // tab has no TabScreen yet, only the tab is changed.
      if (auto* lineup = dynamic_cast<TabScreen*>(LayerController::getInstance()->getMainLayerByTag(tab::kLineup)))
        lineup->jumpToTag(kPitchPage);
      goToTab(tab::kLineup);
  }
}

void MatchInfoLayer::lineupSaved() {
  CommonTip::show(texts::lineup("saveOk"));
  // The order matters: clearing the status lets getPlanRate() drop NotSaved and its cost of 5, and
  // the list is then rebuilt from the new issues_.
  hub_->setPlayerStatus(0);
  refreshPreRate();
  refreshPlanPop();
}
