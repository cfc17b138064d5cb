// The bus of a cup: words are won by missions, traded with other clubs, and exchanged for goods.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Balances.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Trades/Words/AsianCupBusChoosePop.h"
#include "Scenes/Trades/Words/WordAwardPop.h"
#include "Scenes/Trades/Words/WordMarket.h"
#include "Scenes/Trades/Words/WordPage.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/whole.h"

namespace {

// Commands and ground picture handed to WordPage. The same kBusCommands go into the enter request
// below, so both have to name the same set.
constexpr WordMarket kBusMarket{.commands = kBusCommands, .ground = "abus_bg2.jpg"};

// Each reply of the model, whether to entering, an award or an exchange, goes through onEnterCb
// first, which stores the balance and redraws the page. Goods that were won are shown after that.
class AsianCupBus : public WordPage {
  using Model = WordMarketModel;
  using Mission = AsianCupBusMissionVo;
  // The type decides where a mission is shown and which button it gets while its status is 1.
  // Status 0 gives the same collecting button for any type.
  enum MissionType { Task = 2, Viewable = 3, WordForGoods = 4 };

 public:
  explicit AsianCupBus(int id) : WordPage(id, kBusMarket, "abus_bg1.jpg", "AsionCupBus.json") {}

  bool init() override {
    WordPage::init();
    diamonds_->setColor(colors::yellow);
    return true;
  }

 private:
  void requestInfo() override { model_.ask(this, &AsianCupBus::onEnterCb, &Model::enter, kBusCommands, activityId()); }

  // A reply without info draws nothing and asks again. It also serves as the first step of
  // onAwardCb and duihuanCb.
  void onEnterCb(Model& model) {
    if (!model.info) return requestInfo();
    storeDiamonds(model.info->getDiamond());
    showInfo(*model.info);
    TipUtil::getInstance()->setAsianCupBusStatus(model.info->getAwardStatus());
  }

  Ref<Node> wordIcon(const GoodsVo& word) const override { return goodsIcon(word, {.counts = true, .over = "2"}); }

  // ---- missions
  void createPanel(const Ref<Mission>& mission) override {
    const int type = mission->getType(), status = mission->getStatus();
    // The task has a fixed panel in the layout, so the old content is removed before it is filled.
    // Other missions are appended to the list as new rows.
    if (type == Task) {
      Widget* task = layout_->get("panel_task");
      task->removeAll();
      return fillRow(*task, mission, plain(mission->getDesc()) + progress(*mission, status == 0));
    }
    auto* row = list_->append(make<Panel>(554.0f, 82.0f));
    row->add(make<ImageView>("acf_line.png"), 277, 1);
    // An exchange of words is reached by its numbers, for example 3 of 3, and not by its status,
    // because at status 1 it is still waiting to be exchanged.
    const bool reached = type == WordForGoods ? mission->getCurNum() >= mission->getMaxNum() : status == 0;
    fillRow(*row, mission,
            (type == Viewable ? mission->getDesc() : plain(mission->getDesc())) + progress(*mission, reached));
  }

  void fillRow(Widget& row, const Ref<Mission>& mission, const std::string& text) {
    constexpr Vec kAction{465, 41};
    const int type = mission->getType(), status = mission->getStatus();
    addMarkUp(row, text, {22, 41}, 1.2f);
    if (status == 0)
      addAction(row, kAction, mission, "lingqu001_%dt.png", &AsianCupBus::getBtnCallback, this);
    else if (status == 1 && type == Viewable)
      addAction(row, kAction, mission, "chakan002_%dt.png", &AsianCupBus::viewBtnCallback, this);
    else if (status == 1 && type == WordForGoods)
      addAction(row, kAction, mission, "duihuan2_%dt.png", &AsianCupBus::duihuanWordBtnCallback, this);
    else
      addDone(row, kAction);
  }

  // The button carries its mission as user object, so a callback needs no index into a list that
  // may have been rebuilt since.
  static Ref<Mission> missionOf(Widget* button) { return Ref<Mission>(as<Mission>(button->userObject())); }

  void getBtnCallback(Widget* button) {
    // The cast picks the overload of award that takes two numbers, here the activity and the
    // mission.
    model_.ask(this, &AsianCupBus::onAwardCb, static_cast<bool (Model::*)(int, int, Call<>)>(&Model::award),
               activityId(), missionOf(button)->getMissionId());
  }
  void viewBtnCallback(Widget* button) {
    const Ref<Mission> mission = missionOf(button);
    WordAwardPop::show(mission->propDic, mission->getRemainNum());
  }

  // The balance in the response does not include the goods yet.
  void onAwardCb(Model& model) {
    // So the order matters: if the balance were stored after gain(), it would overwrite the
    // diamonds just added.
    onEnterCb(model);
    gain(model.propList);
  }

  // ---- the exchange of all copies of a word for goods
  void duihuanWordBtnCallback(Widget* button) {
    // The mission is kept because the choice of a word, the confirmation and the request come
    // later. chooseNext offers the next word for this same mission.
    exchanged_ = missionOf(button);
    chooseWord();
  }
  // Passed to gain() as callback after an exchange. The round of choosing ends when the club has
  // no words left.
  void chooseNext() {
    if (!words_->words.empty()) chooseWord();
  }
  void chooseWord() {
    auto* pop = Pop::show<AsianCupBusChoosePop>(*words_, AsianCupBusChoosePop::kNone);
    if (pop) pop->onChosen = {this, &AsianCupBus::selectWorldCb};
  }

  // Offers the whole stock of the word at once. With 3 copies and 5 goods for each copy, the pop
  // shows 3 words against 15 goods. The factor 1.0 makes the product a floating-point number
  // before toWhole() turns it back. The amount is set on a new GoodsVo, so the mission keeps its
  // amount for one copy.
  void selectWorldCb(int id) {
    const GoodsExVo* each = exchanged_->propDic.at(0);
    if (!each) return;
    const auto word = make<GoodsVo>(goods::kItem, id, words_->countOf(id)), goods = make<GoodsVo>(*each);
    goods->setGoodsNum(toWhole(1.0 * word->getGoodsNum() * each->getGoodsNum()));
    WordTradePop::show(word, goods, {this, &AsianCupBus::notifySelectWorldCb, id});
  }

  void notifySelectWorldCb(int word) {
    model_.ask(this, &AsianCupBus::duihuanCb, &Model::exchangeWorld, activityId(), word, exchanged_->getMissionId());
  }

  // Same order as in onAwardCb: page and balance first, then the goods, then the next choice.
  void duihuanCb(Model& model) {
    onEnterCb(model);
    gain(model.propList, {this, &AsianCupBus::chooseNext});
  }

  Ref<Mission> exchanged_;
  Pending<Model> model_;
};

const Door busDoor{"AsianCupBus", [](int id) { return make<AsianCupBus>(id); }};

}  // namespace
