/*
 * Fills five slots with honour players of one club and raises them to one star in a single
 * request. mains_ holds the choice, and showPlan derives plan_ from it; the demand cells, the
 * coins, the detail page and the request all read plan_. A change of star or club empties the
 * slots, because the players in them were listed for the former star and club. The reply is
 * handled with sent_, the plan as it was when the request went out.
 */
#include "Scenes/Cards/HonourGrowth/HorBatchStarUpLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Cards/HonourGrowth/GrowthPops.h"
#include "Scenes/Cards/HonourGrowth/HorReinforceList.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

using namespace honourGrowth;

namespace {

constexpr int kBatchRule = 143;

Ref<Widget> blankRow(Size size) {
  const auto row = make<Widget>();
  row->setAnchor(0, 0);
  row->setSize(size);
  return row;
}

// A demand for the same player shows that player's head from the player table, even if no copy was
// found. Other kinds show the first card found, or two placeholder pictures if there is none.
void addDemandCell(Node& row, float x, const BatchPlan::Demand& demand, int star) {
  if (demand.kind == kSamePlayer) {
    PlayerInstanceVo player;
    PlayerData::getInstance()->getPlayerInfoById(demand.playerId, player);
    addHead(row, player, {x, 120}, kHeadScale);
  } else if (!demand.found.empty()) {
    addHead(row, *cardOf(demand.found.front()), {x, 120}, kHeadScale);
  } else {
    for (const char* picture : {"re_head.png", "add.png"}) row.add(make<Sprite>(picture), x, 120);
  }
  addText(row, formatted(numberedText("hp_ref_chooseDesc%d", demand.kind), star), {x, 60},
          {.size = 18, .anchor = 0.5f});
  showHeld(*addText(row, "", {x, 40}, {.size = 18, .anchor = 0.5f}), std::ssize(demand.found), demand.count);
}

Ref<Widget> shareRow(const PlayerInstanceVo& main, const Ids& materials) {
  constexpr int kAcross = 4;
  const auto starText = [](const PlayerInstanceVo& card) { return texts::guide("glory_qualityShow", card.getStar()); };
  // The plate grows by 120 for each further line of four: 4 materials give 3 / 4 = 0, and 5 give 4
  // / 4 = 1 line more. ssize is signed, so an empty list gives -1 / 4 = 0 and not a huge height.
  const float grown = 120 * static_cast<float>((std::ssize(materials) - 1) / kAcross);
  const auto row = blankRow({604, 310 + grown});
  auto* plate = row->add(make<ImageView>("awaed_pop2.png"), row->size().middle());
  plate->setNineSlice({20, 20, 437, 538});
  plate->setSize(604, 294 + grown);
  row->add(make<Sprite>("batchup_zhuSp.png"), 50, 260 + grown);
  addHead(*row, main, {302, 225 + grown}, kHeadScale);
  addText(*row, starText(main), {302, 160 + grown}, {.anchor = 0.5f});
  row->add(make<Sprite>("batchup_xiaoSp.png"), 58, 100 + grown);
  // Counts only the cards that still exist, so a missing one leaves no gap. The sixth card shown
  // has i = 5 and stands in the second line at x = 170 + 95 = 265.
  int i = 0;
  for (const long long id : materials) {
    const PlayerInstanceVo* card = cardOf(id);
    if (!card) continue;
    const Vec place{170 + 95 * static_cast<float>(i % kAcross), 80 + grown - 120 * static_cast<float>(i / kAcross)};
    addHead(*row, *card, place, 0.64f);
    addText(*row, starText(*card), place - Vec{0, 50}, {.size = 16, .anchor = 0.5f});
    ++i;
  }
  return row;
}

}  // namespace

bool HorBatchShowLayer::init() {
  setUp("hp_ref_bg.jpg", "xhxq", {.strip = true});
  ListView* list = addList();
  list->setX(18);
  auto shares = plan_.shares();
  for (const long long id : plan_.mains)
    if (const PlayerInstanceVo* card = cardOf(id)) list->append(shareRow(*card, shares[id]));
  if (plan_.mains.empty())
    addText(*this, texts::reinforce("hp_ref_noplayer"), {width() / 2, height() * 0.6f}, {.size = 26, .anchor = 0.5f});
  return true;
}

bool HorBatchStarUpLayer::init() {
  setUp("hp_ref_bg.jpg", "plsx", {.strip = true});
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  root_ =
      addSheetWith(*this, "BatchStarUp.json", {width() / 2, layout.getMidLayoutTop() - 60}, {.head = 60, .foot = 110});
  for (int choice = 0; choice < kStarChoices; ++choice) {
    // selectedStateEvent gets only the box, so the tag has to carry the choice.
    starBox(choice)->setTag(choice);
    starBox(choice)->onChange(this, &HorBatchStarUpLayer::selectedStateEvent);
  }
  root_->get("chooseBtn")->onTap(this, &HorBatchStarUpLayer::chooseBtnCallBack);
  root_->get("xqBtn")->onTap(this, &HorBatchStarUpLayer::xqBtnCallBack);
  // The slots are centred on 0, at x = -230, -115, 0, 115 and 230. The index comes back as the tag
  // in newCardBtnCallback.
  for (size_t i = 0; i < kSlots; ++i)
    slots_[i] = addSlot(*root_->get("bg3"), static_cast<int>(i), {115 * static_cast<float>(i) - 230, -20}, 0.88f,
                        {this, &HorBatchStarUpLayer::newCardBtnCallback});
  coins_ = addText(*this, "", {10, layout.getOffsetBottom() + 95}, {.size = 18});
  addBarButtons(*this, GmControl::createTextButton("shengxin", {this, &HorBatchStarUpLayer::startupCallback}),
                kBatchRule);
  // Starts with a target of 3 stars and no club. Until a club is chosen, a tap on a slot only
  // shows a tip.
  setCheckBtnState(0);
  chooseClub(0, "");
  return true;
}

void HorBatchStarUpLayer::onEnter() {
  SubLayer::onEnter();
  for (long long& id : mains_)  // removes players whom a request has raised although its response was lost
    if (const PlayerInstanceVo* card = cardOf(id); card && card->getStar() >= targetStar()) id = 0;
  showPlan();
}

CheckBox* HorBatchStarUpLayer::starBox(int choice) const {
  return root_->get("bg1")->get<CheckBox>(formatted("CheckBox_%d", choice + 1));
}

// Makes the boxes one radio group. The selected box can't be touched, so a tap can't leave the
// group without a selection.
void HorBatchStarUpLayer::setCheckBtnState(int choice) {
  starIndex_ = choice;
  root_->get<TextView>("tipLa")->setText(numberedText("hp_batch_starTip%d", choice));
  for (int box = 0; box < kStarChoices; ++box) {
    starBox(box)->setSelected(box == choice);
    starBox(box)->setTouchable(box != choice);
  }
}

// With players in the slots the new star waits in requestedStarIndex_ until the user confirms,
// since it costs him his choice. Cancelling sets the boxes again from starIndex_, which has not
// changed.
void HorBatchStarUpLayer::selectedStateEvent(Widget* box) {
  if (plan_.mains.empty()) return setCheckBtnState(box->tag());
  requestedStarIndex_ = box->tag();
  CsCommonPop::show("", texts::reinforce("hp_batch_tip2"), {this, &HorBatchStarUpLayer::sureChooseStarCallBack},
                    {this, &HorBatchStarUpLayer::cancelChooseStarCallBack});
}

void HorBatchStarUpLayer::sureChooseStarCallBack() {
  // Has to come first: clearDataAndView makes the new plan with targetStar(), which depends on
  // this choice.
  setCheckBtnState(requestedStarIndex_);
  clearDataAndView();
}

void HorBatchStarUpLayer::chooseBtnCallBack() {
  if (plan_.mains.empty()) return sureChooseClubCallBack();
  CsCommonPop::show("", texts::reinforce("hp_batch_tip1"), {this, &HorBatchStarUpLayer::sureChooseClubCallBack});
}

void HorBatchStarUpLayer::sureChooseClubCallBack() {
  // The slots are emptied before the pop opens, so no player of the former club can stay in them.
  // clubId_ itself changes only when chooseClub is called.
  clearDataAndView();
  Pop::overScreen(this,
                  make<HorChooseClubPop>(clubId_, HorChooseClubPop::Chosen(this, &HorBatchStarUpLayer::chooseClub)));
}

void HorBatchStarUpLayer::chooseClub(int club, std::string name) {
  clubId_ = club;
  auto* label = root_->get<TextView>("clubLa");
  label->setText(club != 0 ? name : texts::reinforce("hp_batch_nochoose"));
  label->setX(club != 0 ? -215 : -265);
  auto* icon = root_->get<ImageView>("clubIcon");
  icon->setVisible(club != 0);
  if (club != 0) icon->load(AuditUtil::getInstance()->getClubIcon(club));
}

void HorBatchStarUpLayer::newCardBtnCallback(Node* head) {
  if (clubId_ == 0) return reinforceTip("hp_batch_chooseTip");
  tappedSlot_ = static_cast<size_t>(head->tag());
  // Materials of the plan and the players in the other slots are left out, so that no card gets
  // two roles. The tapped slot's own player is not added here, because the list must be able to
  // show him ticked.
  Ids excluded = plan_.materials();
  for (size_t i = 0; i < kSlots; ++i)
    if (i != tappedSlot_) excluded.push_back(mains_[i]);
  HorReinforceList::chooseForBatch(clubId_, targetStar(), mains_[tappedSlot_], excluded,
                                   {this, &HorBatchStarUpLayer::upDateSmallCard});
}

void HorBatchStarUpLayer::upDateSmallCard(long long id) {
  mains_[tappedSlot_] = id;
  showPlan();
}

void HorBatchStarUpLayer::clearDataAndView() {
  mains_ = {};
  showPlan();
}

void HorBatchStarUpLayer::showPlan() {
  constexpr size_t kAcross = 3;
  // All five slots are passed, with 0 for an empty one. Whether anyone is chosen is therefore
  // tested on plan_.mains, as mains_ is never empty.
  plan_ = BatchPlan({mains_.begin(), mains_.end()}, clubId_, targetStar());
  for (size_t i = 0; i < kSlots; ++i) slots_[i]->show(cardOf(mains_[i]));
  auto* list = root_->get<ListView>("ListView");
  list->removeAll();
  Widget* row = nullptr;
  for (size_t i = 0; i < plan_.demands.size(); ++i) {
    // Every third demand opens a row: demand 3 starts the second row at x = 112, and demand 4
    // follows at 112 + 182 = 294.
    if (i % kAcross == 0) row = list->append(blankRow({600, 184}));
    addDemandCell(*row, 112 + 182 * static_cast<float>(i % kAcross), plan_.demands[i], plan_.materialStar());
  }
  coins_->setText(texts::reinforce("hp_batch_coins", plan_.coins));
}

void HorBatchStarUpLayer::xqBtnCallBack() {
  LayerController::getInstance()->pushSubLayer(make<HorBatchShowLayer>(plan_));
}

void HorBatchStarUpLayer::startupCallback() {
  if (plan_.mains.empty()) return reinforceTip("hp_ref_noplayer");
  if (!affordsCoins(plan_.coins, OutOfMoneyPop::Training)) return;
  if (!plan_.enough()) return reinforceTip("hp_ref_tjbz");
  // sent_ is set only if the request was accepted, so a refused tap doesn't replace the plan that
  // a reply will be applied to.
  if (request_.ask(this, &HorBatchStarUpLayer::onHorPlayerBatchStarUpCb, &ReinforceModel::horBatchStarUp,
                   joined(plan_.mains), plan_.star, joined(plan_.materials())))
    sent_ = plan_;
}

void HorBatchStarUpLayer::onHorPlayerBatchStarUpCb(ReinforceModel& model) {
  takeBalances(model);
  // Uses the star that was sent and not targetStar(), because the boxes may have been changed
  // since the request.
  for (const long long id : sent_.mains) raiseStar(id, sent_.star);
  playSuccess("equipUpgrade_shen.png", "hp_ref_xing.png", false);
  useUp(sent_.materials());
  clearDataAndView();
}
