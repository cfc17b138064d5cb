/*
 * Runs special training in two requests. A button sends the first; its response fills trial_ and
 * opens a pop with the result. If the user keeps it, the second request is sent, and only its
 * response writes the changes into the player. trial_.cardId names the trained player through both
 * steps, because another card may be chosen meanwhile. The number of items left goes to the label,
 * the team's data and, after a trial, the other page.
 */
#include "Scenes/Cards/Develop/DevelopPanel.h"

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/Develop/DevelopPop.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"

namespace {

constexpr int kOrdinary = 1, kWithDiamonds = 2;
// The position in this table ties everything together: button tag, name, picture and request. The
// costs here are only displayed; the request sends just type and rounds. Zero diamonds means that
// no diamond label is added.
constexpr struct DevelopKind {
  int type;
  int rounds;  // each round takes one item
  int diamonds;
  Vec place;
} kDevelopKinds[] = {{kOrdinary, 1, 0, {177, 350}},
                     {kOrdinary, 10, 0, {177, 225}},
                     {kWithDiamonds, 1, 3, {463, 350}},
                     {kWithDiamonds, 10, 30, {463, 225}}};

constexpr int kFirstKindTag = 900;

Ref<LabelCoin> amountLabel(int amount, Currency icon) {
  auto label = make<LabelCoin>(std::to_string(amount), 24.0f, icon);
  label->setColor({0, 255, 156});
  return label;
}

}  // namespace

bool DevelopPanel::init() {
  sheet_ = addSheet(*this, 990);
  addSlot({145, develop::screenTop() - 278});
  addInfoBoard();
  addCostBoard();
  return true;
}

void DevelopPanel::addInfoBoard() {
  constexpr AttributeGains::Places kPlaces{
      {{72, 211}, {245, 211}, {72, 175}, {245, 175}, {72, 137}, {245, 137}, {72, 100}, {245, 100}}};
  const Vec place{454, develop::screenTop() - 278};
  auto* board = sheet_->add(make<Sprite>("re_panel9.png"), place);
  sheet_->add(make<Sprite>("re_panel11.png"), place);
  attributes_ = board->add(make<AttributeGains>(kPlaces));
  attributes_->setAdditions({});
  potential_ = board->add(make<Label>("0", 24.0f, Color{3, 222, 255}), 169, 22);
  potential_->setName("potential");
}

void DevelopPanel::addCostBoard() {
  const Vec place{320, develop::screenTop() - 730};
  auto* board = sheet_->add(make<Sprite>("re_panel8.png"), place);
  sheet_->add(make<Sprite>("re_panel12.png"), place);
  items_ = board->add(amountLabel(0, Currency::Potential), 117, 481);
  items_->setName("items");
  // The tag is taken before i is raised, name and picture after it: the first button has tag 900,
  // the name "develop 1" and the picture texun_zi1.png.
  for (int i = 0; const DevelopKind& kind : kDevelopKinds) {
    auto* button = board->add(GmControl::createButton("rl_btn_1t.png", "rl_btn_2t.png", "rl_btn_3t.png",
                                                      {this, &DevelopPanel::xuanzeBtnCallback}),
                              kind.place, 0, kFirstKindTag + i);
    button->setName(formatted("develop %d", ++i));
    // There is no player to train yet; updateInfo enables the buttons once one is shown.
    button->setEnabled(false);
    button->add(make<Sprite>(formatted("texun_zi%d.png", i)), button->size().middle());
    button->add(amountLabel(kind.rounds, Currency::Potential), kind.diamonds ? 50 : 70, -15);
    if (kind.diamonds) button->add(amountLabel(kind.diamonds, Currency::Diamond), 110, -15);
    buttons_.push_back(button);
  }
  auto* diamonds = board->add(make<BalanceLabel>("%d", 20.0f, Currency::Diamond), 86, 28);
  diamonds->setColor(colors::white);
  diamonds->setName("diamonds");
}

void DevelopPanel::onEnter() {
  DevelopPage::onEnter();
  observe("SN_TEXUN_3", &DevelopPanel::bigCardCallback);
  observe("SN_TEXUN_7", &DevelopPanel::tapFirstKind);
  NewbieHelper::getInstance()->checkHelpStep(lesson::kDevelop, 2, slot_->toWorld(Vec{}));
  // Asked on each entry, as the items may have changed elsewhere.
  count_.ask(this, &DevelopPanel::onGetPropertyNum, &PropertyModel::getTexunPropNum, item::kPotential);
  if (player() && user().getPlayerSyncFlag())
    squad_.need(this, &DevelopPanel::showAgain);  // the response to a trial may have been lost
}

void DevelopPanel::onGetPropertyNum(PropertyModel& model) { setPotentialItems(model.getPropNum()); }

// Also stores the count in the team's data, so that label and data agree.
void DevelopPanel::setPotentialItems(int count) {
  items_->setText(std::to_string(count));
  user().teamInfo.setQianliProp(count);
}

void DevelopPanel::updateInfo(PlayerInstanceVo& player) {
  attributes_->setValues(sublimedValues(player));
  attributes_->setAdditions(inShownOrder(power::additionsOf(player)));
  potential_->setText(player.getQianli());
  for (ControlButton* button : buttons_) button->setEnabled(true);
  user().calcPlayerZhanli(player, true);
}

// ---- a trial

void DevelopPanel::tapFirstKind() {
  // A direct call goes past the button's own state, so it is checked here; otherwise a trial could
  // be started while the button is disabled.
  if (buttons_.front()->isEnabled()) xuanzeBtnCallback(buttons_.front());
}

void DevelopPanel::xuanzeBtnCallback(Control* button) {
  if (PlayerUtil::getInstance()->getHelpTexun() == 1) return void(CommonTip::show(texts::newhelp("tip6")));
  if (!player()) return develop::toast("bigcard");
  // The same request also serves for keeping a result, so no new trial can overwrite trial_ while
  // one is being saved.
  if (request_.waiting()) return;
  // Tag 903 gives index 3: training with diamonds, ten rounds.
  const DevelopKind& kind = kDevelopKinds[button->tag() - kFirstKindTag];
  // Noted before sending, because bigCardId_ may be another player when the response comes.
  trial_.cardId = bigCardId_;
  request_.send(this, &DevelopPanel::onDevelopCb, &ReinforceModel::developPlayer, bigCardId_, kind.type, kind.rounds);
}

void DevelopPanel::onDevelopCb(ReinforceModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  // Takes the changes from the response and carries the player's id over into the new trial.
  trial_ = DevelopTrial(trial_.cardId, model.developDic);
  setPotentialItems(model.getProp());
  // Tells the host of the pages, which hands the count to the other page when that is entered.
  notifications::post(kItemsCounted, model.getProp());
  // Without the player there is nothing to compare with, so no pop is shown.
  if (const PlayerInstanceVo* trained = user().playerDic.at(trial_.cardId))
    result_ = DevelopPop::show(*trained, trial_, {this, &DevelopPanel::requestDevelopSave});
}

void DevelopPanel::requestDevelopSave() {
  request_.send(this, &DevelopPanel::onDevelopSaveCb, &ReinforceModel::developSave, trial_.cardId);
}

void DevelopPanel::onDevelopSaveCb(ReinforceModel& model) {
  // The pop stays open after a failure, so the result can still be kept or given up.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  if (result_) result_->close();
  if (PlayerInstanceVo* trained = user().playerDic.at(trial_.cardId)) {
    // The changes come from the trial, the remaining potential from the response. Both are set
    // before the player is announced as changed.
    trial_.applyTo(*trained);
    trained->setQianli(model.getQianli());
    playerChanged(*trained);
    // The board is redrawn only if the trained player is still the one shown.
    if (trained == player()) updateInfo(*trained);
    develop::showCard(*slot_, player());
  }
  NewbieHelper::getInstance()->checkHelpStep(lesson::kDevelop, 9, {});
}
