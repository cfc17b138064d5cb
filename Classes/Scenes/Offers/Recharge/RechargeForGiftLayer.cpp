// Goods that the club gets for the points from recharging.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Recharge/RechargeForGiftModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/UserData.h"

namespace {

// Lists goods that can be exchanged for points, under a countdown and the player's score. enterCb
// stores the info and sets the rows, and showGift builds a row with a button that carries its
// gift. A tap goes through the checks in exchangeCb to a pop-up for the count, then to the request
// in duihuanAwardCb. The answer to an exchange also goes through enterCb, so points and counts are
// renewed without another request.
class RechargeForGiftLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    const float middle = width() / 2;
    addGround("rfg_bg.jpg");
    const auto* title = add(make<ImageView>("rfg_title.png"), middle, top() - 132);
    const float timeY = title->position().y - 78;
    timeCaption_ = addText(*this, texts::activity("downCount1"), {middle - 139, timeY}, {.size = 18});
    timer_ = addLeftTimer(*this, behind(*timeCaption_, 1));
    addRechargeButton();
    addBarStrip(*this);
    score_ = addText(*this, "", {10, barLineY()});
    score_->setName("points");

    constexpr float kUnderTitle = 20;
    // The list hangs from the title: its upper edge is 20 below the title's lower edge.
    const float listTop = title->position().y - title->height() / 2 - kUnderTitle;
    const float length = areaHeight() - 320;
    auto* board = add(make<ImageView>("rfg_list_bg.png"), middle, listTop - length / 2);
    // The slices are cut from the picture's own size, so this has to come before setSize.
    board->setNineSlice({50, 50, board->width() - 100, board->height() - 100});
    board->setSize(585, length);
    // The lower left corner of the board, whose width is 585 by now. The list is 550 wide and
    // starts 20 in, which leaves 15 on the right; of the 60 in height, 25 are below and 35 above.
    const Vec corner{middle - board->width() / 2, listTop - length};
    list_ = add(make<MixedRowList>(Size{550, length - 60}, MixedRowList::Fill{this, &RechargeForGiftLayer::showGift}),
                corner + Vec{20, 25});
    return true;
  }

 private:
  void requestInfo() override {
    model_.ask(this, &RechargeForGiftLayer::enterCb, &RechargeForGiftModel::getMainInfo, activityId());
  }

  void enterCb(RechargeForGiftModel& model) {
    // An answer without info keeps the former list and score.
    if (!model.mainInfo) return;
    info_ = model.mainInfo;
    showCountdown(*timeCaption_, *timer_, info_->getCountDown());
    score_->setText(texts::activity("rfg_my_score", info_->getUserScore()));
    list_->setRows(static_cast<size_t>(info_->goodsDic.count()), 134);
  }

  void showGift(Node& row, size_t index) {
    RFGGoodsVo& gift = *info_->goodsDic.at(static_cast<int>(index));
    for (TapItem* icon : showGoods(row, gift.prop, {.first = {67, 67}, .width = 70, .origin = "2"}))
      if (gift.getVip() > 0) icon->add(make<ImageView>(formatted("rfg_vip%d.png", gift.getVip())), 20, 84);

    // A gift is open until its count reaches the limit: 3 of 5 is green with an enabled button, 5
    // of 5 is white with a disabled one.
    const bool open = gift.getNum() < gift.getMaxNum();
    const Node* name = addText(row, gift.getPropName(), {126, 90}, {.size = 18});
    addText(row, formatted("(%d/%d)", gift.getNum(), gift.getMaxNum()), behind(*name, 1),
            {.size = 18, .color = open ? colors::green : colors::white});
    const Node* caption = addText(row, texts::activity("rfg_need_score"), {126, 43}, {.size = 18});
    addText(row, std::to_string(gift.getDemand()), behind(*caption, 1), {.size = 18, .color = colors::green});
    auto* button = row.add(GmControl::createButton("duihuan2_1t.png", "duihuan2_2t.png", "duihuan2_3t.png",
                                                   {this, &RechargeForGiftLayer::exchangeCb}),
                           470, 68);
    // Scales the button to a width of 80, so a picture 160 wide gets 0.5. The lower bound of 1
    // avoids a division by zero if the button has no width.
    button->setScale(80 / std::max(button->width(), 1.0f));
    button->setName(formatted("exchange %d", gift.getGoodsId()));
    // exchangeCb reads the gift from the button, so it needs no row index.
    button->setUserObject(Ref(&gift));
    button->setEnabled(open);
    row.add(make<ImageView>("acf_line.png"), 275, 1)->setScale(0.8f);
  }

  // Checks time, VIP level and points in this order, and the first that fails shows its message
  // and ends the call. The void casts allow a return in a function without a result.
  void exchangeCb(Control* button) {
    const auto* gift = as<RFGGoodsVo>(button->userObject());
    if (timer_->leftTime() <= 0) return void(CommonTip::show(texts::activity("facupend")));
    if (user().teamInfo.getVip() < gift->getVip()) return void(CommonTip::show(texts::activity("rfg_no_vip")));
    const int price = gift->getDemand(), points = info_->getUserScore();
    if (points < price) return void(CommonTip::show(texts::activity("rfg_no_score")));
    // The pop-up hands back only a count, so the id is kept here for duihuanAwardCb.
    wanted_ = gift->getGoodsId();
    // The most that can be taken is the smaller of what is left and what the points pay for. With
    // 7 of 10 taken, 250 points and a price of 60 it is min(3, 4) = 3. A price of 0 gives 0 and no
    // division.
    const int most = std::min(gift->getMaxNum() - gift->getNum(), price > 0 ? points / price : 0);
    keepPop(ActivityComForGiftPop::show({this, &RechargeForGiftLayer::duihuanAwardCb}, most,
                                        {.price = price, .text = {texts::activity, "cost_jifen"}, .buys = false},
                                        parent()));
  }

  void duihuanAwardCb(int count) {
    model_.ask(this, &RechargeForGiftLayer::duihuanCb, &RechargeForGiftModel::duihuan, activityId(), wanted_, count);
  }

  void duihuanCb(RechargeForGiftModel& model) {
    gainGoods(model.awardDic);
    enterCb(model);
    CommonTip::show(texts::activity("commonexchangesuccess"));
  }

  // Starts as a blank object and is replaced only by one that isn't null, so it can be used
  // without a check.
  Ref<RechargeForGiftVo> info_ = make<RechargeForGiftVo>();
  int wanted_ = 0;
  Label *timeCaption_ = nullptr, *score_ = nullptr;
  CommonTimer* timer_ = nullptr;
  MixedRowList* list_ = nullptr;
  Pending<RechargeForGiftModel> model_;
};

const Door pointsDoor{"RechargeForGiftLayer", [](int id) { return make<RechargeForGiftLayer>(id); }};

}  // namespace
