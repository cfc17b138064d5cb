/*
 * Sells single and tenfold draws from two pools, plus a free single draw from the normal pool
 * whenever its countdown is over. The buttons carry their pool as a tag, so onOne and onTen serve
 * both pools and lead to requestRecruit, which checks tickets, sends the order and remembers it
 * for drawAgain. Both kinds of reply go through takeHome, which renews home_, the timer and the
 * labels. After a draw, onRecruitCb also books the pieces won and shows them as cards.
 */
#include "Scenes/Collections/Poster/PosterRecruitLayer.h"

#include "Base/Texts.h"
#include "Scenes/Collections/Poster/PosterState.h"
#include "Scenes/Common/Cards/PosterItems.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Helpers/LayoutHelp.h"

namespace {

// The comparison at the end turns into a number: 1 for a single draw and 0 for a free one.
int ticketsFor(PosterModel::Draw draw) { return draw == PosterModel::kTen ? 10 : draw == PosterModel::kSingle; }

Node* addTicketCost(Widget& panel, const Widget& button, PosterModel::Draw draw, Currency ticket) {
  auto* cost = panel.addNode(make<LabelCoin>(std::to_string(ticketsFor(draw)), 22.0f, ticket), button.position().x,
                             button.position().y - 45, 2);
  cost->setColor(colors::white);
  cost->setAnchor(0.5f, 0);
  return cost;
}

TipItem* addDrawDot(Widget& button) { return button.addNode(make<TipItem>(1), 95, 27, 2); }

}  // namespace

bool PosterRecruitLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  setUp("", "hbxp");
  Widget* root = addLayout("PosterRecruitLayer.json",
                           {width() / 2, (layout.getMidLayoutTop() - layout.getMidLayoutBottom()) / 2 + 50});
  // The pools come first, because the free dot and the timer below are attached to the panel and
  // the cost label that addPool returns for the normal pool.
  normal_ = addPool(*root->get("normal"), PosterModel::kNormal, 90);
  special_ = addPool(*root->get("special"), PosterModel::kSpecial, 220);
  freeTip_ = addDrawDot(*normal_.panel->get("btn_one"));
  const Vec cost = normal_.singleCost->position();
  timer_ = normal_.panel->addNode(make<CommonTimer>(), cost.x, cost.y - 26, 2);
  timer_->setName("free in");
  timer_->onEnd({this, &PosterRecruitLayer::freeTimerCb});
  return true;
}

// Wires up one pool and returns pointers to the parts that change later. The price of the tenfold
// draw is not among them, since it is never hidden. The ticket counter is added to the layer
// itself rather than to the panel, which is why it needs countX to keep the two pools apart.
PosterRecruitLayer::PoolView PosterRecruitLayer::addPool(Widget& panel, PosterModel::Pool pool, float countX) {
  const Currency ticket = pool == PosterModel::kNormal ? Currency::PosterTicket : Currency::SeniorPosterTicket;
  Widget &one = *panel.get("btn_one"), &ten = *panel.get("btn_ten");
  one.setTag(pool);
  ten.setTag(pool);
  one.onTap(this, &PosterRecruitLayer::onOne);
  ten.onTap(this, &PosterRecruitLayer::onTen);
  // Hidden until a reply tells whether the draw is free.
  panel.get("txt_free")->setVisible(false);
  addTicketCost(panel, ten, PosterModel::kTen, ticket);

  const float line = LayoutHelp::getInstance()->getMidLayoutBottom() + 25;
  add(make<Sprite>("hp_re_numBox2.png"), countX, line);
  add(make<Sprite>(formatted("%d.png", ticket)), countX - 55, line)->setScale(0.3f);
  Label* count = add(make<Label>("0", 20.0f, Color{0, 255, 0}), countX + 45, line);
  count->setAnchor(1, 0.5f);
  count->setName(formatted("tickets %d", pool));
  return {&panel, addTicketCost(panel, one, PosterModel::kSingle, ticket), count, addDrawDot(ten)};
}

void PosterRecruitLayer::onEnter() {
  SubLayer::onEnter();
  request_.ask(this, &PosterRecruitLayer::onInfoCb, &PosterModel::getRecruitInfo);
}

int PosterRecruitLayer::tickets(PosterModel::Pool pool) const {
  return pool == PosterModel::kNormal ? home_.getPropNum1() : home_.getPropNum2();
}

void PosterRecruitLayer::onInfoCb(PosterModel& model) { takeHome(model); }

void PosterRecruitLayer::takeHome(const PosterModel& model) {
  // A reply without recruit data leaves the counts and the running timer as they are.
  if (!model.recruitHomeVo) return;
  home_ = *model.recruitHomeVo;
  home_.getRemainingTime() > 0 ? timer_->setLeftTime(home_.getRemainingTime()) : timer_->reset();
  updateInfo();
}

void PosterRecruitLayer::updateInfo() {
  // The views are copied into this list, which does no harm because they hold only pointers to the
  // widgets.
  for (const auto& [view, held] : {std::pair{normal_, home_.getPropNum1()}, {special_, home_.getPropNum2()}}) {
    view.tickets->setText(std::to_string(held));
    view.tenTip->setShown(held >= kPosterTicketsForDot);
  }
  // The free label takes the place of the price and the countdown, so exactly one of the two sets
  // is visible.
  const bool free = home_.getRemainingTime() < 1;
  normal_.panel->get("txt_free")->setVisible(free);
  normal_.singleCost->setVisible(!free);
  timer_->setVisible(!free);
  freeTip_->setShown(free);
}

void PosterRecruitLayer::freeTimerCb() {
  // Setting the time to 0 locally is enough for updateInfo to show the free draw and for onOne to
  // order it, without another request for the recruit data.
  home_.setRemainingTime(0);
  updateInfo();
}

void PosterRecruitLayer::onOne(Widget* button) {
  const auto pool = static_cast<PosterModel::Pool>(button->tag());
  // A free draw takes precedence over a ticket, but only in the normal pool.
  const bool free = pool == PosterModel::kNormal && home_.getRemainingTime() < 1;
  requestRecruit({pool, free ? PosterModel::kFree : PosterModel::kSingle});
}

void PosterRecruitLayer::onTen(Widget* button) {
  requestRecruit({static_cast<PosterModel::Pool>(button->tag()), PosterModel::kTen});
}

void PosterRecruitLayer::drawAgain() { requestRecruit(last_); }

void PosterRecruitLayer::requestRecruit(Order order) {
  // A free draw skips the ticket check. A tenfold draw with 9 tickets stops here with the tip for
  // its pool.
  if (order.draw != PosterModel::kFree && tickets(order.pool) < ticketsFor(order.draw))
    return void(CommonTip::show(texts::reinforce(order.pool == PosterModel::kNormal ? "poster_tip1" : "poster_tip2")));
  // If the request is not accepted, last_ keeps the earlier order, so drawAgain still repeats a
  // draw that was really sent.
  if (!request_.ask(this, &PosterRecruitLayer::onRecruitCb, &PosterModel::recruit, order.pool, order.draw)) return;
  last_ = {order.pool, order.draw == PosterModel::kFree ? PosterModel::kSingle : order.draw};
}

void PosterRecruitLayer::onRecruitCb(PosterModel& model) {
  // Comes before the cards, so that drawAgain checks the ticket counts left after this draw.
  takeHome(model);
  RecruitShow::Cards cards;
  for (auto [place, goods] : model.awardDic) {
    const bool isNew = PosterData::getInstance()->addPropNum(goods.getGoodsId(), goods.getGoodsNum());
    // This continues instead of breaking off, because pieces beyond the card limit must still be
    // added to the counts above.
    if (cards.size() == RecruitShow::kMostCards) continue;
    const auto piece = make<PosterRecruitItem>();
    piece->setGoodsVo(&goods);
    piece->setNew(isNew);
    cards.push_back(piece);
  }
  if (!cards.empty()) RecruitShow::show(this, cards, {this, &PosterRecruitLayer::drawAgain});
}
