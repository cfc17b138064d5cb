// The capricious cards. While the event runs, cards are drawn with tickets or diamonds; afterwards the final ranking is
// shown.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/CapriceCard/CapriceCardMapLayer.h"
#include "Scenes/Draws/CapriceCard/CapriceCardPops.h"
#include "Scenes/Draws/CapriceCard/CapriceCardShow.h"
#include "Scenes/Draws/CapriceCard/CapriceRanks.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/rows.h"

namespace {

using CapriceModel = ActivityCapriceCardModel;
using CapriceInfo = ActiveCapriceCardVo;

constexpr int kCapriceRule = 84;
constexpr float kLayoutDepth = 166;  // distance from the hub's icons down to the layouts

// What the buttons "btn1" to "btn4" draw.
struct CapriceDraw {
  CapriceModel::Pays pays;
  int cards;
  // A pointer to the field, so that the price is read from the latest reply at each draw.
  int CapriceInfo::*price;
  float labelX;
};
// The order is fixed: entry i belongs to "btn(i+1)" and to costs_[i], and drawCards reads entry
// number - 1.
constexpr CapriceDraw kCapriceDraws[] = {{CapriceModel::Tickets, 1, &CapriceInfo::mTicketOne, 100},
                                         {CapriceModel::Tickets, 10, &CapriceInfo::mTicketTen, 201},
                                         {CapriceModel::Diamonds, 1, &CapriceInfo::mDiamondOne, 390},
                                         {CapriceModel::Diamonds, 10, &CapriceInfo::mDiamondTen, 493}};

// The ground, the time plate and the balances are built once in init. The middle page depends on
// the phase, so it is built by enterCb when the first reply arrives, and again when the phase
// changes. Until then page_ and the pointers to its parts are null, and code that uses them has to
// run after a reply.
class CapriceCardLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    addStandingGround("cc_bg.jpg");
    auto* title = add(make<Sprite>("cc_title1.png"));
    title->setPosition(320, top() - title->height() / 2 - 20);
    addTime({width() / 2, title->position().y - 86});
    auto* rules = add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &CapriceCardLayer::showRules}),
                      Vec{570, top() - 30}, 2);
    rules->setName("rules");
    addBarButton("kace", {this, &CapriceCardLayer::cardMapBtCallback});
    add(GmControl::createImageButton("btn_text_jl.png", {this, &CapriceCardLayer::awardBtCallback}), inBar(560))
        ->setName("awards");
    addBalances();
    return true;
  }

 private:
  void addTime(Vec place) {
    auto* plate = add(make<ImageView>("cr_time_bg.png"), place);
    caption_ = plate->add(make<TextView>(texts::activity("downCount1"), 20.0f), -20, 0);
    caption_->setAnchor(1, 0.5f);
    timer_ = addLeftTimer(*plate, {-20, 0}, {.inDays = true});
    timer_->setEndText(texts::activity("cc_show_time_0"));
  }

  void addBalances() {
    addBarStrip(*this);
    const Node* caption = addText(*this, texts::activity("cc_diamond"), {5, barLineY()}, {.size = 18});
    LabelCoin* diamonds = add(make<BalanceLabel>("%d", 18.0f, Currency::Diamond), behind(*caption, 2));
    diamonds->setName("diamonds");
    tickets_ = add(make<LabelCoin>("0", 18.0f, Currency::CapriceTicket, false), Vec{width() - 5, barLineY()});
    tickets_->setName("tickets");
    for (LabelCoin* amount : {diamonds, tickets_}) amount->setColor(colors::white);
    ticketCaption_ = addText(*this, texts::activity("cc_ticket"), {0, barLineY()},
                             {.size = 18, .color = colors::yellow, .anchor = 1});
    // This runs before any reply, which works because info_ starts as a default object and not as
    // null.
    updateBottomInfo();
  }

  // ---- the phases
  void requestInfo() override {
    request_.ask(this, &CapriceCardLayer::enterCb, &CapriceModel::getMainInfo, activityId());
  }
  // Replies within the same phase only refresh the texts. The page is built anew just for the
  // first reply or when the event passes from drawing to ranking or back, and the build has to
  // come before the update that fills it.
  void enterCb(CapriceModel& model) {
    info_ = model.activeVo;
    const bool over = info_->getShowStatus() != 0;
    if (!page_ || over != isOver_) {
      if (page_) page_->remove();
      // The ranking button hangs on this layer and not on page_, so removing the page does not
      // take it along. The pointer is cleared because the final ranking has no such button.
      if (rankButton_) rankButton_->remove();
      rankButton_ = nullptr;
      isOver_ = over;
      over ? initShowLayer() : initMainLayer();
    }
    over ? updateShowInfo() : updateMainInfo();
    updateTimeLab();
    updateBottomInfo();
  }
  // A status of 0 shows the countdown caption and 1 the caption of the final display. With another
  // status the caption stays as it was, while the time is set in every case.
  void updateTimeLab() {
    constexpr int kShown = 1;
    if (!isOver_) caption_->setText(texts::activity("downCount1"));
    if (info_->getShowStatus() == kShown) caption_->setText(texts::activity("cc_show_time"));
    timer_->setLeftTime(info_->getCountDown());
  }
  void updateBottomInfo() {
    tickets_->setText(std::to_string(info_->getTicketNum()));
    // The caption ends 2 left of the number, so it has to move whenever the number's width
    // changes. With the tickets at x 635 and 40 wide, it ends at 593.
    ticketCaption_->setX(tickets_->position().x - tickets_->width() - 2);
  }

  // ---- the draws
  void initMainLayer() {
    constexpr float kCosts = 44;
    page_ = addLayout("CapriceCardLayer.json", {width() / 2, top() - kLayoutDepth}, {0.5f, 1});
    int number = 0;
    for (const CapriceDraw& draw : kCapriceDraws) {
      const Currency currency = draw.pays == CapriceModel::Tickets ? Currency::CapriceTicket : Currency::Diamond;
      costs_[number] = page_->addNode(make<LabelCoin>("0", 18.0f, currency), draw.labelX, kCosts);
      costs_[number]->setColor(colors::yellow);
      // The increment turns the index in costs_ into the number used for the button's name and
      // tag: costs_[0] goes with "btn1" and tag 1.
      Widget* button = page_->get(formatted("btn%d", ++number));
      button->setTag(number);
      button->onTap(this, &CapriceCardLayer::choukaBtCallback);
    }
    for (const int tip : {1, 2}) {
      Widget* question = page_->get(formatted("btn_wenhao%d", tip));
      question->setTag(tip);
      question->onTap(this, &CapriceCardLayer::infoBtnCallback);
    }
    // tip_ may still hold a tip opened on an earlier page, so the new page starts with a reset.
    showTip(0);
    rankButton_ = add(GmControl::createButton("ad_btn_1t.png", "ad_btn_2t.png", "ad_btn_3t.png",
                                              {this, &CapriceCardLayer::rankBtnCallback}),
                      Vec{width() / 2, barLineY() + 65});
    rankButton_->setName("ranking");
    addText(*rankButton_, texts::activity("cc_rank"), rankButton_->size().middle() - Vec{0, 2},
            {.size = 24, .anchor = 0.5f});
  }
  void updateMainInfo() {
    for (size_t i = 0; i < std::size(kCapriceDraws); ++i)
      costs_[i]->setText(std::to_string((*info_).*kCapriceDraws[i].price));
  }

  // Tip 0 hides the board. Other values have to be 1 or 2, as they index kPlaces at tip - 1.
  void showTip(int tip) {
    constexpr float kPlaces[] = {168, 462};
    tip_ = tip;
    Widget* board = page_->get("img_tip");
    board->setVisible(tip > 0);
    if (tip == 0) return;
    board->setX(kPlaces[tip - 1]);
    board->get<TextView>("lab_tip")->setText(texts::activity(formatted("cc_tip_%d", tip)));
  }
  // A second tap on the question whose tip is open closes it, and a tap on the other one switches
  // the tip.
  void infoBtnCallback(Widget* question) { showTip(question->tag() == tip_ ? 0 : question->tag()); }

  void choukaBtCallback(Widget* button) { drawCards(button->tag()); }
  void drawAgain() { drawCards(last_); }
  // Takes the number of a button, either from its tag or from last_ for a repeat. The check
  // rejects 0, which last_ holds before the first draw, and draws asked for after the page has
  // changed to the ranking.
  void drawCards(int number) {
    // If the player's diamonds are in this range, he has to confirm a draw of ten.
    constexpr int kLeast = 450, kMost = 5000;
    if (number < 1 || isOver_) return;
    const CapriceDraw& chosen = kCapriceDraws[number - 1];
    const long long price = (*info_).*chosen.price, diamonds = user().teamInfo.getDiamond();
    if (chosen.pays == CapriceModel::Tickets) {
      // Having exactly the price is enough: with a price of 10, 10 tickets go on and 9 end here
      // with a tip.
      if (info_->getTicketNum() < price) return void(CommonTip::show(texts::activity("cc_tip_no_ticket")));
    } else if (!affords(price)) {
      return;
    }
    // Stored after the price check but before the confirmation, so a draw that the player then
    // declines is remembered too.
    last_ = number;
    // Both limits belong to the range: 450 and 5000 diamonds ask first, 449 and 5001 send the
    // request at once. Single draws and ticket draws do not ask.
    if (chosen.pays == CapriceModel::Diamonds && chosen.cards > 1 && diamonds >= kLeast && diamonds <= kMost)
      CsCommonPop::show("", texts::activity("cc_combine_confirm"), {this, &CapriceCardLayer::buyCardCallback});
    else
      requestChouaka(chosen.pays, chosen.cards);
  }
  // The values can be fixed because the only entry that leads to the confirmation is the one for
  // ten cards paid with diamonds.
  void buyCardCallback() { requestChouaka(CapriceModel::Diamonds, 10); }
  void requestChouaka(CapriceModel::Pays pays, int cards) {
    request_.ask(this, &CapriceCardLayer::chouKaCb, &CapriceModel::getChouka, activityId(), static_cast<int>(pays),
                 cards);
  }
  // A negative ticket count in the reply keeps the known one. The balance is updated before the
  // check for an empty list, so it is right even when there are no cards to show.
  void chouKaCb(CapriceModel& model) {
    if (model.getTicket() >= 0) info_->setTicketNum(model.getTicket());
    updateBottomInfo();
    CapriceCardShow::Cards cards;
    for (const auto& card : model.drawnCards) cards.push_back(CapriceCardShow::cardOf(*card));
    if (cards.empty()) return;
    // The parent is passed only while this layer is on the stage, since the reply can come after
    // it has left. drawAgain lets the show repeat the draw with last_.
    CapriceCardShow::show(isOnStage() ? parent() : nullptr, cards, model.souls.get(),
                          {this, &CapriceCardLayer::drawAgain});
  }

  // ---- the final ranking
  void initShowLayer() {
    page_ = addLayout("CapriceCardShowLayer.json", {width() / 2, top() - kLayoutDepth}, {0.5f, 1});
    page_->get<ImageView>("img_bottom")->load("awaed_pop1.png");
    page_->get<ImageView>("img_list")->load("awaed_pop2.png");
    // The list view of the layout serves only as a placeholder: it is hidden, and the row list
    // takes over its place, size and depth.
    Widget& place = *page_->get("listView");
    place.setVisible(false);
    ranks_ = place.parent()->add(make<RowList>("capriceFinal.json", RowList::Fill(this, &CapriceCardLayer::showRow)),
                                 Vec{place.box().x, place.box().y}, place.z());
    ranks_->setName("final ranking");
    ranks_->setSize(place.size());
    // Has to come last, because it enlarges the list created above. It runs once for each page
    // built, so the extra height is not added twice.
    lengthenList();
  }
  // In a tall window the list is made longer, down to the balances.
  void lengthenList() {
    constexpr float kGap = 20;
    // The page is anchored at its top, so its lower edge is its position minus its height,
    // corrected by the shown box.
    const float lowest = page_->position().y - page_->height() + page_->shownBox().y;
    const float more = std::max(0.0f, lowest - barLineY() - kGap);
    for (const char* ground : {"img_bottom", "img_list"}) {
      Widget* board = page_->get(ground);
      board->setSize(board->width(), board->height() + more);
      // The boards grow around their middle and move down by half the gain, the list grows from
      // its lower edge and moves by all of it, so the upper edges stay. If the page ends at 200
      // and the bar line is at 60, the gain is 120: boards move by 60, the list by 120.
      board->setY(board->position().y - more / 2);
    }
    ranks_->setSize(ranks_->width(), ranks_->height() + more);
    ranks_->setY(ranks_->position().y - more);
  }
  // Ranks from 1 to kCapriceRanked show the award panel. Other values, such as 0, show the
  // "lab_out" text and pass an empty list of goods.
  void updateShowInfo() {
    constexpr float kLeast = 80;
    const int rank = info_->getMyRanking();
    const bool won = rank >= 1 && rank <= kCapriceRanked;
    page_->get("panel_award")->setVisible(won);
    page_->get("lab_out")->setVisible(!won);
    auto* place = page_->get<PictureTextView>("lab_rank");
    place->setText(rank);
    const Widget* before = page_->get("lab_des1");
    // The three parts stand in a row, each placed from the width of the one before, so the rank
    // has to be set first.
    place->setX(before->position().x + before->width() + 2);
    page_->get("lab_des2")->setX(place->position().x + 0.6f * place->width() + 2);
    Widget& goods = *page_->get("node_award");
    // More goods stand closer together, but not closer than 80: 3 goods give a step of 120, 7 give
    // 80, and 9 stay at 80 instead of 60.
    const float step = std::max(kLeast, 150 - 10 * static_cast<float>(info_->propDic.count()));
    showGoods(goods, won ? GoodsList(info_->propDic) : GoodsList(),
              {.first = {width() / 2, 51}, .step = step, .centred = true, .origin = "2"});
    // Filled before the count is set, because showRow reads places_ by row index.
    places_.clear();
    for (auto [index, club] : info_->rankDic) places_.emplace_back(&club);
    ranks_->setCount(places_.size());
  }
  void showRow(Widget& row, size_t index) {
    showCapriceRank(row, *places_[index]);
    row.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(places_[index]->getIcon()));
  }

  // ---- buttons
  void showRules() { CommonRulePop::show(kCapriceRule); }
  void cardMapBtCallback() { LayerController::getInstance()->pushSubLayer(make<CapriceCardMapLayer>(activityId())); }
  void awardBtCallback() { Pop::show<CapriceCardAwardPop>(activityId()); }
  void rankBtnCallback() { Pop::overScreen(parent(), make<CapriceCardRankPop>(activityId())); }

  Ref<CapriceInfo> info_ = make<CapriceInfo>();
  // The phase for which page_ was built. enterCb compares it with the new status.
  bool isOver_ = false;
  int last_ = 0, tip_ = 0;  // last_: number of the last draw's button; tip_: the open tip, 0: none
  Widget* page_ = nullptr;
  ControlButton* rankButton_ = nullptr;
  // These labels belong to the drawing page and must not be used after it is removed.
  // updateMainInfo is called only while the event is not over.
  LabelCoin* costs_[std::size(kCapriceDraws)] = {};
  RowList* ranks_ = nullptr;
  std::vector<Ref<CapriceCardRankVo>> places_;
  TextView* caption_ = nullptr;
  CommonTimer* timer_ = nullptr;
  LabelCoin* tickets_ = nullptr;
  Label* ticketCaption_ = nullptr;
  Pending<CapriceModel> request_;
};

const Door capriceDoor{"CapriceCardLayer", [](int id) { return make<CapriceCardLayer>(id); }};

}  // namespace
