// The words of a slogan: drawn for diamonds, traded with other clubs, and handed in for goods or for other words.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Trades/Slogan/LegendSloganChoosePop.h"
#include "Scenes/Trades/Slogan/SloganCardPop.h"
#include "Scenes/Trades/Words/WordAwardPop.h"
#include "Scenes/Trades/Words/WordMarket.h"
#include "Scenes/Trades/Words/WordPage.h"
#include "Scenes/Trades/Words/WordPieces.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"
#include "engine/base/whole.h"

namespace {

constexpr WordMarket kSloganMarket{.commands = kSloganCommands,
                                   .ground = "ls_bg.jpg",
                                   .formFrom = 2,
                                   .elseOwnOffers = true,
                                   .asksAnewWhenGone = true,
                                   .published = "ls_fabu_tip"};
constexpr const char* kRepeat = "legendSloganDuihuan1";

// Answers to enter, and to claims that bring a WordInfoVo, go through onEnterCb, which stores the
// balance, redraws and updates the prices. Exchanges run from a mission button through a pop to
// award or award2; chosen_ holds the mission meanwhile, because the callbacks get only words or
// numbers. Draws run from getCardBtnCallback through getCardCb, and drawn_ holds the result until
// it is shown.
class LegendSloganLayer : public WordPage {
  using Model = WordMarketModel;
  using Mission = AsianCupBusMissionVo;
  enum MissionType { WordsForWords = 1, Task = 2 };  // any other type: words for goods
  // The values serve as button tags and as the draw sent to the model; minus One they index
  // prices_, so Ten uses slot 1.
  enum Draw { One = 1, Ten = 2 };

 public:
  explicit LegendSloganLayer(int id) : WordPage(id, kSloganMarket, "ls_bg.jpg", "LegendSlogan.json") {}

  bool init() override {
    WordPage::init();
    free_ = layout_->get("lab_free");
    free_->setVisible(false);
    for (const auto& [name, draw] : {std::pair{"btn1", One}, {"btn2", Ten}}) {
      layout_->get(name)->onTap(this, &LegendSloganLayer::getCardBtnCallback);
      layout_->get(name)->setTag(draw);
      prices_[draw - One] = layout_->addNode(make<LabelCoin>("", 20.0f, Currency::Diamond), 0, 360);
      prices_[draw - One]->setVisible(false);
    }
    return true;
  }

  void onEnter() override {
    WordPage::onEnter();
    observe(kRepeat, &LegendSloganLayer::duihuanCb1);
  }

  void onExit() override {
    // The quantity pop was opened on parent() and not on this panel, so it is closed here; the
    // weak pointer is null if it has gone already.
    if (quantity_) quantity_->close();
    WordPage::onExit();
  }

 private:
  // If the panel was left while a drawn card turned over, the drawn words are shown now.
  void requestInfo() override {
    // The request is only put off: showDrawn hands this method to its pop as the callback.
    if (!drawn_.empty()) return showDrawn();
    model_.ask(this, &LegendSloganLayer::onEnterCb, &Model::enter, kSloganCommands, activityId());
  }

  void onEnterCb(Model& model) {
    storeDiamonds(model.info->getDiamond());
    info_ = model.info;
    showInfo(*info_);
    updateCost();
  }

  // The balance in the response to a claim already includes the award.
  void book(Model& model) {
    // Has to come before the balance is stored: the other way round, diamonds among the goods
    // could be counted twice.
    gainGoods(model.propList);
    if (!model.info) return requestInfo();
    onEnterCb(model);
  }

  Ref<Node> wordIcon(const GoodsVo& word) const override { return wordCard(word); }

  // ---- missions
  void createPanel(const Ref<Mission>& mission) override {
    constexpr Vec kAction{490, 35};
    const int type = mission->getType();
    auto* row = list_->append(make<Panel>(554.0f, 70.0f));
    row->add(make<ImageView>("acf_line.png"), 277, 1);
    addMarkUp(*row,
              (type == Task ? mission->getDesc() : plain(mission->getDesc())) +
                  progress(*mission, mission->getCurNum() >= mission->getMaxNum()),
              {10, 35});
    // The type is tested before the status, as status 1 lets a task's award be viewed but marks an
    // exchange as done. A task with status 2 also ends in addDone.
    if (type == Task && mission->getStatus() == 0)
      addAction(*row, kAction, mission, "lingqu001_%dt.png", &LegendSloganLayer::getBtnCallback, this);
    else if (type == Task && mission->getStatus() == 1)
      addAction(*row, kAction, mission, "chakan002_%dt.png", &LegendSloganLayer::viewBtnCallback, this);
    else if (mission->getStatus() == 0)
      addAction(*row, kAction, mission, "duihuan2_%dt.png", &LegendSloganLayer::duihuanBtnCallback, this);
    else
      addDone(*row, kAction);
  }

  static Ref<Mission> missionOf(Widget* button) { return Ref<Mission>(as<Mission>(button->userObject())); }

  void getBtnCallback(Widget* button) {
    chosen_ = missionOf(button);
    award(1);
  }
  void viewBtnCallback(Widget* button) {
    const Ref<Mission> mission = missionOf(button);
    WordAwardPop::show(mission->propDic, mission->getRemainNum());
  }

  // Serves a task's button with 1 and the quantity pop with the number picked there. style_ is set
  // only if ask returns true, so a call that is turned down leaves the style for an answer still
  // awaited.
  void award(int times) {
    if (chosen_ && model_.ask(this, &LegendSloganLayer::onAwardCb,
                              static_cast<bool (Model::*)(int, int, int, Call<>)>(&Model::award), activityId(),
                              chosen_->getMissionId(), times))
      style_ = WordAwardPop::Goods;
  }

  void onAwardCb(Model& model) {
    book(model);
    WordAwardPop::show(model.propList, model.getRemainNum(), style_);
  }

  void duihuanBtnCallback(Widget* button) {
    chosen_ = missionOf(button);
    if (chosen_->getCurNum() < chosen_->getMaxNum()) return void(CommonTip::show(texts::activity("ls_duihuan_tip3")));
    const bool forWords = chosen_->getType() == WordsForWords;
    auto* pop = Pop::show<LegendSloganChoosePop>(
        forWords ? LegendSloganChoosePop::ForWords : LegendSloganChoosePop::ForGoods, *words_);
    // The handlers differ because words for words are sent at once, while words for goods first
    // show the player what he gains.
    if (pop) pop->onChosen = {this, forWords ? &LegendSloganLayer::selectWorldCb2 : &LegendSloganLayer::selectWorldCb};
  }

  void selectWorldCb2(long long, const std::string& words) {
    if (model_.ask(this, &LegendSloganLayer::onAwardCb, &Model::award2, activityId(), chosen_->getMissionId(), words))
      style_ = WordAwardPop::Cards;
  }

  void selectWorldCb(long long count, const std::string& words) {
    // The entry with key 0 sets the rate, and without it nothing is offered: 7 words at 2 goods
    // each give 14.
    const GoodsExVo* each = chosen_->propDic.at(0);
    if (!each) return;
    const int gained = toWhole(static_cast<double>(count) * each->getGoodsNum());
    // The chosen words are bound to the callback, so nothing is sent until the pop calls it.
    WordTradePop::show({}, make<GoodsVo>(each->getGoodsType(), each->getGoodsId(), gained),
                       {this, &LegendSloganLayer::notifySelectWorldCb, words});
  }

  void notifySelectWorldCb(const std::string& words) {
    model_.ask(this, &LegendSloganLayer::duihuanCb, &Model::award2, activityId(), chosen_->getMissionId(), words);
  }

  void duihuanCb(Model& model) {
    book(model);
    if (!model.propList.empty()) PropertyPop::show(model.propList);
  }

  // ---- an award that is claimed several times at once. The first time a pop explains it
  void duihuanCb1() {
    // The key contains the user's id, so each user of the device gets the explanation once. It is
    // set before the pop opens, so leaving without confirming does not bring it up again.
    const std::string key = user().getUid() + "-legendSloganStatus2";
    if (settings::getBool(key)) return duihuanCb2();
    settings::setBool(key, true);
    CsCommonPop::show("", texts::activity("ls_duihuan_tip2"), {this, &LegendSloganLayer::duihuanCb2}, Align::Left);
  }
  void duihuanCb2() {
    constexpr int kWordsEach = 3;
    // The notification may arrive before a mission button was tapped.
    if (!chosen_) return;
    quantity_ = ActivityComForGiftPop::show(
        {this, &LegendSloganLayer::award}, chosen_->getRemainNum(),
        {.price = kWordsEach, .text = {texts::activity, "ls_cost_num"}, .buys = false}, parent());
  }

  // ---- draws
  int priceOf(int draw) const {
    // Only the single draw can be free; ten draws keep their price even then.
    if (draw == Ten) return info_->getTenDiamond();
    return info_->getFreeStatus() == 1 ? 0 : info_->getSingleDiamond();
  }

  void updateCost() {
    constexpr float kMiddles[] = {186, 450};
    const bool isFree = info_->getFreeStatus() == 1;
    free_->setVisible(isFree);
    for (const int draw : {One, Ten}) {
      LabelCoin* price = prices_[draw - One];
      price->setText(std::to_string(priceOf(draw)));
      // Has to follow setText, since it centres the new width on the middle: 50 wide, the single
      // price is placed at 186 - 25 = 161.
      price->setX(kMiddles[draw - One] - price->width() / 2);
      price->setVisible(draw == Ten || !isFree);
    }
  }

  void getCardBtnCallback(Widget* button) {
    // priceOf reads info_, which is null until the first answer.
    if (!info_) return;
    const int price = priceOf(button->tag());
    if (!affords(price)) return;
    // The price is remembered as of the request, since info_ may be replaced before the answer
    // comes.
    if (model_.ask(this, &LegendSloganLayer::getCardCb, &Model::getCard, activityId(), button->tag())) paid_ = price;
  }

  // The drawn words are added to the club at once, since the panel may be left while the card turns over.
  void getCardCb(Model& model) {
    spendDiamonds(paid_);
    // Zero means that the free draw was used; it is ended locally, as no new state has been
    // requested yet.
    if (paid_ == 0) {
      info_->setFreeStatus(0);
      updateCost();
    }
    gainGoods(model.propList);
    drawn_ = model.propList;
    // drawn_ stays filled here, and the next requestInfo shows it.
    if (!isOnStage()) return;
    const int word = drawn_.empty() ? 0 : drawn_.back()->getGoodsId();
    keepPop(Pop::show<SloganCardPop>(word, Call<>(this, &LegendSloganLayer::showDrawn)));
  }
  void showDrawn() {
    // drawn_ is emptied before the pop gets its callback, so requestInfo then sends a request and
    // does not come back here.
    WordAwardPop::show(std::exchange(drawn_, {}), 0, WordAwardPop::Cards, {this, &LegendSloganLayer::requestInfo});
  }

  Widget* free_ = nullptr;
  LabelCoin* prices_[2]{};
  Ref<WordInfoVo> info_;
  Ref<Mission> chosen_;  // the mission whose button was tapped last
  WordAwardPop::Style style_ = WordAwardPop::Goods;
  int paid_ = 0;
  GoodsList drawn_;  // drawn, but not shown yet
  Weak<Pop> quantity_;
  Pending<Model> model_;
};

const Door sloganDoor{"LegendSloganLayer", [](int id) { return make<LegendSloganLayer>(id); }};

}  // namespace
