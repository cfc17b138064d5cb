// The poker of the Rio games: five cards with sports win medals, and score for the shop.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Events/RioGoldPop.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/RioGoldItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/RulePagesPop.h"
#include "Scenes/Draws/Rio/RioPokerPop.h"
#include "Scenes/Draws/Shared/DealPanel.h"
#include "Util/Helpers/RichStringParser.h"

namespace {

const RulePagesKind kRioRules{.pages = {{"rio_gz_img3.png", "rio_gz3_1t.png", "rio_gz3_2t.png", "des_bkg001.png"},
                                        {"rio_gz_img1.png", "rio_gz1_1t.png", "rio_gz1_2t.png", "des_bkg001.png"},
                                        {"rio_gz_img2.png", "rio_gz2_1t.png", "rio_gz2_2t.png", "des_bkg001.png"}},
                              .spreadsTabs = true};
struct RioRulePop : RulePagesPop {
  RioRulePop() : RulePagesPop(kRioRules) {}
};

// One card of the hand. Its pictures are made once and hidden, and showFace, setSame and
// showTouchable load or reveal them later.
class RioPokerItem : public DealtCard {
 public:
  explicit RioPokerItem(int place) : DealtCard(place, "rio_img3.png", "rio_img4.png") {
    constexpr int kInUpperRow = 3;
    add(make<ImageView>(formatted("rio_type%d.png", place)), place <= kInUpperRow ? Vec{2, 27} : Vec{0, -29}, -1);
    sport_ = front()->add(make<ImageView>());
    same_ = front()->add(make<ImageView>(), 0, 52);
    marks_[0] = back()->add(make<ImageView>("rio_img13.png"), 0, -52);
    marks_[1] = front()->add(make<ImageView>("rio_img6.png"), 0, -52);
    for (ImageView* part : {sport_, same_, marks_[0], marks_[1]}) part->setVisible(false);
  }
  // Without a face above 0 the label is hidden and nothing is loaded, because the face is part of
  // the file name: face 3 gives rio_text2_3.png if same is true, otherwise rio_text1_3.png.
  void setSame(bool same) override {
    same_->setVisible(face() > 0);
    if (face() > 0) same_->load(formatted(same ? "rio_text2_%d.png" : "rio_text1_%d.png", face()));
  }

 private:
  void showFace(int sport) override {
    sport_->setVisible(sport > 0);
    if (sport < 1) return;
    sport_->load(formatted("rio_icon%d.png", sport));
    sport_->setScale(1.3f);
  }
  // One mark is on the back and one on the front, so switching both works whichever side is up.
  void showTouchable(bool can) override {
    for (ImageView* mark : marks_) mark->setVisible(can);
  }

  ImageView *sport_, *same_, *marks_[2];
};

void showRioTickets(Widget& slot, bool exchange, int tickets) {
  constexpr Color kGold{255, 210, 0};
  slot.add(make<TextView>(texts::activity(exchange ? "jiaohuan" : "jingji", tickets), 20.0f, kGold));
}

const HandLook kRioHand{.upperRow = 25,
                        .card = [](int place) { return Ref<DealtCard>(make<RioPokerItem>(place)); },
                        .showPrice = showRioTickets};

// Connects the deal in DealPanel with the server. The request functions send through model_, the
// callbacks store the medals and ranks or pass the deal on, and the page functions draw from what
// was stored.
class RioPokerLayer : public DealPanel {
 public:
  using DealPanel::DealPanel;

  bool init() override {
    add(GmControl::createImageButton("btn_text_aysc.png", {this, &RioPokerLayer::storeCallback}), inBar(560));
    addBarButton("rio_rank", {this, &RioPokerLayer::paihangCallback});
    float x = 320;
    // The order is gold, silver, bronze, score, and updateNum relies on it. The x given here is
    // provisional, since updateNum spaces the counters again.
    for (const char* icon : {"rio_img7.png", "rio_img8.png", "rio_img9.png", "rio_img2.png"}) {
      counters_.push_back(add(make<RioGoldItem>(icon), x, barLineY()));
      x += kStep;
    }
    counters_.back()->setName("score");
    return true;
  }

 private:
  static constexpr float kStep = 80;

  // ---- requests
  void requestInfo() override { model_.ask(this, &RioPokerLayer::infoCb, &RioModel::pokerInfo, activityId()); }
  void requestStart(int deals) override {
    model_.ask(this, &RioPokerLayer::startCb, &RioModel::pokerStart, activityId(), deals);
  }
  void requestExchange(const std::string& places) override {
    model_.ask(this, &RioPokerLayer::startCb, &RioModel::pokerExchange, activityId(), places);
  }
  void requestComplete() override { model_.ask(this, &RioPokerLayer::completeCb, &RioModel::complete, activityId()); }

  // The medals and ranks are stored first, so that updateNum and the result page find the new
  // values if showInfo leads to them.
  void infoCb(RioModel& model) {
    medals_ = {model.getJin(), model.getYin(), model.getTong()};
    ranks_ = model.rankDic;
    showInfo(model.deal);
  }
  void startCb(RioModel& model) { showDealt(model.deal); }
  // Here the medal getters hold what was won and go into the pop, whereas infoCb takes them as the
  // totals for the counters. So nothing is stored from this answer, and requestInfo fetches the
  // new totals.
  void completeCb(RioModel& model) {
    Pop::show<RioGoldPop>(
        RioGoldPop::Won{
            .gold = model.getJin(), .silver = model.getYin(), .bronze = model.getTong(), .score = model.getScore()},
        RioGoldPop::Rio);
    requestInfo();
  }

  // ---- pages
  const HandLook& look() const override { return kRioHand; }

  // The title and the period are centred between the cards and the upper edge.
  TextView* addHead(Widget& page) {
    // At a height of 960 the middle is 480 and the rise 0. At 1136 the middle is 568 and the rise
    // 99 - 55 = 44, which puts the title at 872.
    const float middle = height() / 2, rise = (middle - 370) / 2 - 55;
    page.add(make<ImageView>("rio_img1.png"), 320, middle + 260 + rise);
    return page.add(make<TextView>("", 20.0f, colors::yellow), 320, middle + 187 + rise);
  }

  void createGamePage(Widget& page) override {
    period_ = addHead(page);
    page.addNode(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &RioPokerLayer::guizeCallback}), 570,
                 height() - 195)
        ->setName("rules");
  }
  // Needs createGamePage to have run, since period_ is null until then.
  void updateGamePage() override { period_->setText(texts::activity("riotime1") + deal().getTime()); }

  void createResultPage(Widget& page) override {
    addHead(page)->setText(texts::activity("riotime2") + deal().getTime());
    auto* board = page.add(make<ImageView>("rio_img5.png"), 320, height() / 2 + 14);
    if (const RioRankVo* own = ranks_.at(RioRankVo::kOwn)) showOwn(*board, *own);
    showSecondAward(page);
    showLeaders(page);
  }

  void showOwn(Widget& board, const RioRankVo& own) {
    keepClear(addText<TextView>(board, own.getTeamName(), {-192, 106}, {.size = 28, .color = colors::yellow}));
    const std::string medals = texts::activity("rioaward7", own.getJin(), own.getYin(), own.getTong());
    addFromLeft(board, make<PictureTextView>(medals, "rio_text.fnt"), {-260, 50});
    showGoods(board, own.propDic, {.first = {-67, -80}, .width = 76, .step = 100});
  }

  void showSecondAward(Widget& page) {
    constexpr Size kBox{580, 70};
    const float middle = height() / 2;
    const Node* caption =
        addText<TextView>(page, texts::activity("rioaward3"), {30, middle - 335}, {.color = colors::orange});
    // The caption is added before this check, so it shows even when there is no second award to
    // list.
    const RioRankVo* second = ranks_.at(RioRankVo::kSecondAward);
    if (!second) return;
    showGoods(page, second->propDic, {.first = behind(*caption, 30), .width = 60, .step = 80});
    // The team name is escaped so that characters in it that look like tags are drawn as text.
    const std::string text =
        "<c1>" + RichStringParser::escape(second->getTeamName()) + "</c1><t>" + texts::activity("rioaward2") + "</t>";
    page.add(RichStringParser::parseRichString(text, kBox, true, true), 30, middle - 290)->setAnchor(0, 0.5f);
  }

  void showLeaders(Widget& page) {
    constexpr Size kBox{580, 100};
    std::string names;
    for (auto [type, rank] : ranks_) {
      // ranks_ is also read by the keys kOwn and kSecondAward, so this range decides which records
      // count as leaders.
      if (type < 1 || type > RioRankVo::kRankings) continue;
      names += (names.empty() ? "" : texts::activity("rioaward6")) + rank.getTeamName();
    }
    // The names are escaped after joining, so the separator from rioaward6 is plain text too and
    // cannot carry tags.
    const std::string text = "<t>" + texts::activity("rioaward4") + "</t><c1>" + RichStringParser::escape(names) +
                             "</c1><t>" + texts::activity("rioaward5") + "</t>";
    page.add(RichStringParser::parseRichString(text, kBox, true, false), width() / 2, height() / 2 - 200)
        ->setAnchor(0.5f, 0.5f);
  }

  // Updates the counters, and places them from right to left.
  void updateNum() override {
    // One count for each counter, in the order of the icons in init. A new icon needs an entry
    // here, or the loop reads past the array.
    const int counts[] = {medals_[0], medals_[1], medals_[2], deal().getPropScore()};
    for (size_t i = 0; i < counters_.size(); ++i) counters_[i]->setNum(counts[i], true);
    float x = 640;
    // The last counter, the score, goes furthest right. If it is 100 wide and the others are 60,
    // they step by kStep and the places are 540, 460, 380 and 300.
    for (size_t i = counters_.size(); i-- > 0;) {
      x -= std::max(kStep, counters_[i]->itemWidth());
      counters_[i]->setX(x);
    }
  }

  // ---- buttons
  void guizeCallback() { Pop::show<RioRulePop>(); }
  void paihangCallback() { Pop::over(parent(), make<RioPokerPop>(activityId()), 100); }
  // The name must match the door of the shop that uses kRioShop.
  void storeCallback() { openScreen("RioStoreLayer11"); }

  std::array<int, 3> medals_{};
  Dictionary<RioRankVo> ranks_;
  TextView* period_ = nullptr;
  std::vector<RioGoldItem*> counters_;  // for the medals and the score
  Pending<RioModel> model_;
};

const Door rioPokerDoor{"RioPokerLayer", [](int id) { return make<RioPokerLayer>(id); }};

}  // namespace
