// The snatch mall: goods that are sold in numbered shares until one of the numbers wins them. Some can be bought whole.
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/ActivityLotteryPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/Snatch/ActivityMySnatchLayer.h"
#include "Scenes/Draws/Snatch/ActivitySnatchLegendLayer.h"
#include "Scenes/Draws/Snatch/SnatchNames.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/RichStringParser.h"
#include "Util/Team/UserData.h"

namespace {

// The price of buying goods whole is worked out from this: 300 shares cost 3000 diamonds.
constexpr int kShareOfPrice = 10;  // diamonds per share
constexpr Size kSnatchRow{640, 250};

// Loads the goods and the latest winners together, and builds a row for each of the goods by its
// status: offers while on sale, a countdown while waiting for the draw, a mark when finished. Both
// purchases run the same way: the tapped goods go into chosen_, a pop asks the player, the request
// is sent, and its answer leads to requestInfo. The end of a countdown leads there too, so the
// list is renewed by this one path.
class ActivitySnatchLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;
  using Goods = ActivitySnatchGoodsVo;

  bool init() override {
    empty_ = addGround("snatch_emptylist.jpg");
    empty_->setVisible(false);
    auto* banner = add(make<Sprite>("duobao_top.png"), width() / 2, 0);
    banner->setY(top() - banner->height() / 2);
    notice_ = add(make<Panel>(640.0f, 70.0f), 0, top() - 3);
    notice_->setAnchor(0, 1);
    notice_->setName("notice");
    addButton(GmControl::createButton("duobao_showmore.png", "duobao_showmore.png",
                                      {this, &ActivitySnatchLayer::showmoreCallback}),
              {580, banner->position().y - 20}, "legends");
    addButton(GmControl::createTextButton("duobao", {this, &ActivitySnatchLayer::mysnachCallback}), inBar(320),
              "duobao");
    addButton(GmControl::createImageButton("btn_text_sm.png", {this, &ActivitySnatchLayer::explainCallback}),
              inBar(560), "rules");
    list_ = add(make<MixedRowList>(Size{kSnatchRow.width, areaHeight() - banner->height()},
                                   MixedRowList::Fill(this, &ActivitySnatchLayer::showGoodsRow)),
                0, areaBottom());
    list_->setName("snatches");
    return true;
  }

  // Makes wantsInfo true, so that goods from an earlier visit don't count as current.
  void opened() override { isOld_ = true; }

  void onEnter() override {
    BackfroundController::getInstance()->switchByTag(1);
    ActivityPanel::onEnter();
  }

 private:
  void addButton(const Ref<ControlButton>& button, Vec place, const char* name) {
    button->setName(name);
    add(button, place, 2);
  }

  // An empty list counts as not loaded, so it is wanted again even if the last answer brought no
  // goods.
  bool wantsInfo() const override { return isOld_ || goods_.empty(); }
  void requestInfo() override {
    // Stays set until an answer arrives. If the request fails, the list still counts as old and is
    // wanted again.
    isOld_ = true;
    model_.ask(this, &ActivitySnatchLayer::onGetGoodsListCb, &ActivitySnatchModel::getSnatchMallInfo, activityId());
  }
  void onGetGoodsListCb(ActivitySnatchModel& model) {
    noteLoaded();
    isOld_ = false;
    goods_.clear();
    // The layer holds its own references: the rows and the pops go on using these goods after the
    // answer was handled. The list must be complete before setRows, because showGoodsRow reads it
    // by index.
    for (auto [id, goods] : model.mallDic) goods_.emplace_back(&goods);
    setWinnersInfo(model.winnerDic);
    empty_->setVisible(goods_.empty());
    list_->setRows(goods_.size(), kSnatchRow.height);
  }

  // Shows the first two winners, or a single standing text if there are none. The old lines are
  // removed first, since this runs with each new list.
  void setWinnersInfo(const Dictionary<ActivitySnatchWinnerVo>& winners) {
    constexpr int kSeen = 2;
    // Names may contain characters that the parser would read as tags, so texts are escaped before
    // they are put between the tags.
    const auto escape = &RichStringParser::escape;
    notice_->removeAll();
    int line = 0;
    if (winners.empty()) addNotice(line, formatted("<t>%s</t>", escape(texts::snatch("winnerDes"))));
    for (auto [place, winner] : winners) {
      if (line == kSeen) break;
      constexpr float kNameRoom = 200;
      const std::string name = oneLine(
          nameWithServer(winner.getTeamName(), winner.getChannel(), winner.getSid(), texts::snatch), 20, kNameRoom);
      const char* what = winner.getType() == ActivitySnatchWinnerVo::kWon ? "win_prize" : "buy_goods";
      addNotice(line++, formatted("<c1>%s</c1><t>%s</t><c1>%s</c1>", escape(name), escape(texts::snatch(what)),
                                  escape(winner.getName())));
    }
  }
  void addNotice(int line, const std::string& text) {
    constexpr float kLine = 35;
    auto* notice = notice_->add(RichStringParser::parseRichString(text, {600, 0}, false, false), 20,
                                notice_->height() - kLine * static_cast<float>(line + 1) + 15);
    notice->setAnchor(0, 0.5f);
    notice->setScale(0.95f);
  }

  // ---- a row

  void showGoodsRow(Widget& row, size_t index) {
    const Ref<Goods>& goods = goods_[index];
    row.add(make<ImageView>("duobao_cellbg.png"), 320, 125);
    showGoods(row, goods->prop, {.first = {100, 120}, .width = 0, .origin = "2"});
    addText<TextView>(row, goods->getName(), {50, 210}, {.size = 30, .color = {255, 184, 48}});
    addText<TextView>(row, texts::snatch("snatch_rate"), {180, 160});
    addText<TextView>(row, texts::snatch("join_times", goods->getMyCount()), {570, 160}, {.anchor = 1});
    const int shares = goods->getMallCount(), sold = goods->getBuyCount();
    row.add(make<ImageView>("duobao_progress_bg.png"), 370, 120);
    row.add(make<LoadingBar>("duobao_progress.png"), 370, 120)
        ->setPercent(shares > 0 ? 100 * static_cast<float>(sold) / static_cast<float>(shares) : 0);
    addText<TextView>(row, texts::snatch("allCountRate", sold, shares), {370, 120}, {.anchor = 0.5f});
    const int status = goods->getMallStatus();
    // Waiting goods have no text here, because addDrawTime gives them a countdown.
    if (status != Goods::Waiting)
      addText<TextView>(
          row, status == Goods::Finished ? texts::snatch("snatch_end") : texts::snatch("end_time", goods->getEndTime()),
          {585, 210}, {.anchor = 1});
    if (status == Goods::Finished) row.add(make<ImageView>("duobao_nobalance.png"), 550, 60);
    if (status == Goods::Waiting) addDrawTime(row, *goods);
    if (status == Goods::OnSale) addOffers(row, *goods);
  }
  void addDrawTime(Widget& row, const Goods& goods) {
    auto* time = row.addNode(make<CommonTimer>(), 370, 75);
    time->setColor(colors::yellow);
    time->setTimeFontSize(25);
    time->setCustomFormat(texts::snatch("start_time"), CommonTimer::HoursMinutesSeconds);
    time->thenAsk({this, &ActivitySnatchLayer::requestInfo});
    // The draw may be due already, because the row was out of view, or because the server is still drawing. Then the
    // data is requested again after some seconds.
    const int soon = goods.getRemainTime() > 0 ? 1 : 8;
    // The later time counts. If the draw was due 3 seconds ago and no time remains, the timer runs
    // for 8 seconds, so the requests don't follow each other without a break.
    time->setFinishTime(std::max(goods.getDrawTime(), serverNow() + soon));
  }
  // The two offers have separate limits: buying whole ends when whole reaches most, and snatching
  // ends when the shares are sold out.
  void addOffers(Widget& row, Goods& goods) {
    const int whole = goods.getBuyAllCount(), most = goods.getAllCount();
    addText<TextView>(row, texts::snatch("allBuyRate", whole, most), {240, 30}, {.anchor = 0.5f});
    addOffer(row, "duobao_qjg_bt%d.png", {240, 65}, "buy", goods, &ActivitySnatchLayer::BuySnatchCallback)
        ->setEnabled(whole < most);
    addOffer(row, "duobao_db_bt%d.png", {500, 65}, "snatch", goods, &ActivitySnatchLayer::PlayerSnatchCallback)
        ->setEnabled(goods.getBuyCount() < goods.getMallCount());
  }
  // The picture pattern takes the numbers 1 to 3 for the button's three states. The button holds a
  // reference to its goods, from which the callbacks learn what was tapped; the row index could
  // mean other goods after a reload.
  Button* addOffer(Widget& row, const char* pictures, Vec place, const char* name, Goods& goods,
                   void (ActivitySnatchLayer::*tapped)(Widget*)) {
    auto* button = row.add(make<Button>(formatted(pictures, 1), formatted(pictures, 2), formatted(pictures, 3)), place);
    button->setName(formatted("%s %lld", name, goods.getId()));
    button->setUserObject(Ref<Object>(&goods));
    button->onTap(this, tapped);
    return button;
  }

  // ---- purchases. A new list may arrive while the player is asked; the question still means the goods that he tapped.

  void BuySnatchCallback(Widget* button) {
    chosen_ = Ref(as<Goods>(button->userObject()));
    keepPop(CsCommonPop::showGoods(
        goodsIcon(*chosen_->prop, {.counts = true}),
        texts::snatch("buy_des", static_cast<long long>(chosen_->getMallCount()) * kShareOfPrice, chosen_->getName()),
        {this, &ActivitySnatchLayer::requestBuySnatchInfo}));
  }
  void requestBuySnatchInfo() {
    if (chosen_)
      model_.send(this, &ActivitySnatchLayer::onGetBuySnatchInfoCb, &ActivitySnatchModel::buySnatch,
                  static_cast<int>(chosen_->getId()), activityId());
  }
  void onGetBuySnatchInfoCb(ActivitySnatchModel& model) {
    if (!isRefused(model)) gain(model.propDic);
    // Also after a refusal, as the numbers on the screen may be out of date.
    requestInfo();
  }

  void PlayerSnatchCallback(Widget* button) {
    chosen_ = Ref(as<Goods>(button->userObject()));
    // The pop gets the number of shares that are left: with 37 of 100 sold, that is 63. It is
    // taken at the tap, and others may buy shares before the player confirms.
    keepPop(ActivityLotteryPop::showSnatch({this, &ActivitySnatchLayer::playerSnatch},
                                           chosen_->getMallCount() - chosen_->getBuyCount(),
                                           goodsIcon(*chosen_->prop, {.counts = true})));
  }
  void playerSnatch(int shares) {
    model_.send(this, &ActivitySnatchLayer::onGetPlayerSnatchInfoCb, &ActivitySnatchModel::playerSnatch,
                static_cast<int>(chosen_->getId()), shares, activityId());
  }
  void onGetPlayerSnatchInfoCb(ActivitySnatchModel& model) {
    // The bought shares are numbered in a row, so the first and the last number are enough to name
    // them.
    if (!isRefused(model))
      CsCommonPop::tell("", texts::snatch("snatch_success", model.getStartId(), model.getEndId()), {}, Align::Left);
    requestInfo();
  }

  // True means that the purchase failed and the player has been told, so the callers show nothing
  // more. The lack of diamonds is tested first because it offers the way to the recharge, where
  // showFailure would give its general tip.
  bool isRefused(const ActivitySnatchModel& model) {
    if (model.getCode() == code::kNoDiamonds) {
      CsCommonPop::show({}, texts::snatch("diamon_lack"), {this, &ActivitySnatchLayer::goToRecharge});
      return true;
    }
    return CommonTip::showFailure(model);
  }

  // ---- the other buttons

  void showmoreCallback() {
    LayerController::getInstance()->pushSubLayer(make<ActivitySnatchLegendLayer>(activityId()));
  }
  // Own is what makes the labels of that list react to taps.
  void mysnachCallback() { ActivityMySnatchLayer::open(activityId(), user().getUid(), ActivitySnatchModel::Own); }
  void explainCallback() {
    constexpr int kSnatchRule = 8;
    CommonRulePop::show(kSnatchRule);
  }

  std::vector<Ref<Goods>> goods_;
  // The goods that the open question is about. Being a reference of its own, it outlives a change
  // of goods_.
  Ref<Goods> chosen_;
  bool isOld_ = false;
  Sprite* empty_ = nullptr;
  Panel* notice_ = nullptr;
  MixedRowList* list_ = nullptr;
  Pending<ActivitySnatchModel> model_;
};

const Door snatchDoor{"ActivitySnatchLayer", [](int id) { return make<ActivitySnatchLayer>(id); }};

}  // namespace
