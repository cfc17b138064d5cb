/*
 * Lists the contract options for one youth player and carries out the chosen one. A tap stores the
 * option in chosen_, then send goes out directly for a renewal or after a question for the other
 * two types. onChooseTreatyCb closes the pop and posts a notification that depends on the type and
 * on whether players remain. The pop works on its own copy of the player, so its checks use the
 * values he had when it was opened.
 */
#include "Scenes/Staff/Teens/TeensTreatyPop.h"

#include <cmath>

#include "Base/Texts.h"
#include "Model/Readers/AcademyReader.h"
#include "Model/Staff/Teens/TeensRules.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/HelpCareerInfoPop.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Util/Team/UserData.h"

namespace {

void showFees(Widget& row, const TeensContractVo& contract) {
  TextView& caption = *row.get<TextView>("fee");
  caption.setText(texts::teens(contract.getCoin() != 0 ? "contractFees" : "rescissionFees"));
  Widget& prices = *row.get("prices");
  putBehind(prices, caption);
  float x = 0;
  // Price labels stand side by side, and a zero amount takes no room: with 0 coins and 50 diamonds
  // the diamond label starts at x 0. Old labels are removed even for a zero amount, as the row may
  // have shown another contract before. Widths are cut to whole numbers, so after a label 61.7
  // wide the next one starts at 61.
  for (const auto& [currency, amount] :
       {std::pair{Currency::Coin, contract.getCoin()}, {Currency::Diamond, contract.getDiamond()}}) {
    const int tag = static_cast<int>(currency);
    prices.removeByTag(tag);
    if (amount == 0) continue;
    x += std::trunc(prices.add(make<LabelCoin>(std::to_string(amount), 22.0f, currency), Vec{x, 0}, 0, tag)->width());
  }
}

}  // namespace

bool TeensTreatyPop::init() {
  setUp("teensTreatyRow.json", {this, &TeensTreatyPop::showRow});
  root_->get<ImageView>("sp")->load("t_heyue_title.png");
  root_->get("tipLa")->setVisible(false);
  root_->get("closeBtn")->setY(135);
  rows_->onButton("info", this, &TeensTreatyPop::guizeCb);
  rows_->onButton("act", this, &TeensTreatyPop::chooseTreatyBtnCallback);

  Dictionary<TeensContractVo> table;
  TeensData::getInstance()->getTeensContract(table);
  // Keeps a Ref to each contract, because the table itself ends with init.
  for (auto [id, contract] : table) contracts_.emplace_back(&contract);
  rows_->setCount(contracts_.size());
  return true;
}

void TeensTreatyPop::showRow(Widget& row, size_t index) {
  constexpr const char* kButtons[] = {"t_xuyue%d.png", "t_jieyue%d.png", "t_tuiyi%d.png"};
  const TeensContractVo& contract = *contracts_[index];
  const int type = contract.getType();
  row.get<ImageView>("icon")->load(formatted("treaty_%d.png", contract.getIcon()));
  row.get<TextView>("title")->setText(contract.getTitle());
  row.get<TextView>("about")->setText(contract.getText());
  row.get("info")->setVisible(type == kRetirement);
  putBehind(*row.get("info"), *row.get("title"), 20);
  showFees(row, contract);

  Button& button = *row.get<Button>("act");
  for (Button* flat : {&button, row.get<Button>("info")}) flat->setZooms(false);
  button.setVisible(type >= kRenewal && type <= kRetirement);
  // The type is an index into kButtons only after the range check above has made the button
  // visible. Type 2 loads t_jieyue1.png and t_jieyue2.png.
  if (button.isVisible()) button.load(formatted(kButtons[type - 1], 1), formatted(kButtons[type - 1], 2));
}

void TeensTreatyPop::guizeCb(size_t index) {
  Widget& row = *rows_->row(index);
  HelpCareerInfoPop::show(row.toWorld(row.get("info")->position()) - Vec{30, 0}, HelpCareerInfoPop::kYouthRetirement);
}

void TeensTreatyPop::chooseTreatyBtnCallback(size_t index) {
  constexpr int kMostYearsToRenew = 3;
  // chosen_ must not change while a request is pending, since onChooseTreatyCb reads it to decide
  // how to treat the response.
  if (request_.waiting()) return;
  chosen_ = contracts_[index];
  if (chosen_->getType() == kTermination) return teens::ask("jieyuetitle", {this, &TeensTreatyPop::send});
  if (chosen_->getType() == kRetirement) return teens::ask("tuiyiDesc", {this, &TeensTreatyPop::tuiyiSureRefresh});
  // A contract of 3 years can still be renewed; one of 4 is refused.
  if (youth_.getContract() > kMostYearsToRenew) return teens::tell("noxuyue");
  send();
}

// Runs after the question is confirmed and stops at the first condition that fails, so the user
// sees one reason at a time: retirement rules, promotion, then diamonds.
void TeensTreatyPop::tuiyiSureRefresh() {
  if (!chosen_) return;
  if (!teens::mayRetire(youth_)) return teens::tell("tuiyi_tip1");
  if (youth_.isPromoted()) return teens::tell("tuiyi_tip2");
  if (user().teamInfo.getDiamond() < chosen_->getDiamond()) return teens::tell("tuiyi_tip3");
  send();
}

void TeensTreatyPop::send() {
  if (chosen_)
    request_.ask(this, &TeensTreatyPop::onChooseTreatyCb, &TeensModel::chooseContract, youth_.id(), chosen_->getId());
}

void TeensTreatyPop::onChooseTreatyCb(TeensModel& model) {
  // close() may drop the last other reference to this pop, while chosen_ and youth_ are still
  // needed below.
  const Ref<TeensTreatyPop> held(this);
  close();
  if (chosen_->getType() == kRenewal) {
    TeensPlayerVo* renewed = nullptr;
    for (auto [index, youth] : model.playerDic)
      if (youth.id() == youth_.id()) renewed = &youth;
    return notifications::post(kRenewed, renewed);
  }
  if (chosen_->getType() == kRetirement) {
    ownAcademySkins(model.getSkinStr(), youth_.playerInstance.getPlayerId());
    user().setPlayerSyncFlag(1);
    teens::tell("tuiyi_tip4");
  }
  // With nobody left there is no squad to show, so a separate notification without a dictionary is
  // posted.
  if (model.playerDic.empty()) return notifications::post(kLastLeft);
  notifications::post(kLeft, make<Dictionary<TeensPlayerVo>>(model.playerDic));
}
