// The growth fund: one of three kinds is bought, and pays diamonds as the team grows.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Funds/ActivityJijingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

struct GrowthFund {
  int vip, price, gives;  // vip: the level that the fund needs; price and gives: diamonds
};
// One row for each kind, in order, with kind 1 at index 0. Kind 2 needs VIP 4, costs 1000 diamonds
// and gives 4400.
constexpr GrowthFund kGrowthFunds[ActivityJijingModel::kKinds] = {{2, 300, 1320}, {4, 1000, 4400}, {6, 2000, 8800}};

// signType_ is the fund that was bought and selected_ the one on view; the two differ while the
// player is still looking around. select() redraws what belongs to the chosen kind, and
// updateBtStatus() redraws the buttons, so a change of either value needs both calls. Claims and
// purchases are entered into the local data when their answers arrive, without loading the list
// again.
class ActivityJijing : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    ground_ = add(make<ImageView>("jijing_bkg.png"));
    ground_->setPosition(width() / 2, top() - ground_->height() / 2 - 20);
    ground_->add(make<ImageView>("jijing_titleimg.png"), 0, 311);
    timer_ = addLeftTimer(*ground_, {114, 311}, {.size = 18, .color = colors::white});
    timer_->setCustomFormat(texts::activity("huodongtime1"), CommonTimer::Days);
    // When the time runs out, isOpen() turns false, and the buttons have to follow.
    timer_->onRunOut({this, &ActivityJijing::updateBtStatus});
    picture_ = ground_->add(make<ImageView>(), 0, 190);
    for (int kind = 1; kind <= kKinds; ++kind) addKind(kind);
    choice_ = addText<TextView>(*ground_, "", {-272, -32});
    info_ = addText<TextView>(*ground_, "", {-272, -59});
    note_ = addText<TextView>(*ground_, "", {-272, -86}, {.color = {255, 180, 1}});
    awardIcons_ = ground_->add(make<Widget>());
    sign_ = addBarButton("qianyue", {this, &ActivityJijing::qianyueCallback});
    return true;
  }

 private:
  static constexpr int kKinds = ActivityJijingModel::kKinds;
  enum AwardStatus { Locked = 0, Ready = 1, Taken = 2 };

  // Kinds count from 1 and the arrays from 0. There is no range check here, so a number from the
  // server has to pass isKind() first.
  static const GrowthFund& fundOf(int kind) { return kGrowthFunds[kind - 1]; }
  static bool isKind(int number) { return number >= 1 && number <= kKinds; }
  Button* buttonOf(int kind) const { return buttons_[kind - 1]; }
  Dictionary<ActivityJijingVo>& awardsOf(int kind) { return awards_[kind - 1]; }
  // Values of signType_ above kKinds also close the sale, although they name no fund on this
  // panel.
  bool isOpen() const { return signType_ < 1 && timer_->leftTime() > 0; }

  // Adds a corner with a slanted text.
  static ImageView* addCorner(Widget& on, Vec place, const std::string& text, float size) {
    auto* corner = on.add(make<ImageView>("jijingjiao1.png"), place);
    corner->add(make<TextView>(text, size), -10, 10)->setRotation(-45);
    return corner;
  }

  void addKind(int kind) {
    const AuditUtil& pictures = *AuditUtil::getInstance();
    auto* button =
        ground_->add(make<Button>(pictures.getSmallJijingByType(kind, 1), pictures.getSmallJijingByType(kind, 2),
                                  pictures.getSmallJijingByType(kind, 3)),
                     Vec{static_cast<float>(197 * (kind - 2)), 56}, 0, kind);
    button->setName(formatted("fund %d", kind));
    button->onTap(this, &ActivityJijing::selectTypeCallback);
    // Buttons and prices stay hidden until initLabels() runs after the first successful answer.
    button->setVisible(false);
    buttons_[kind - 1] = button;
    corners_[kind - 1] = addCorner(*button, {kind == 1 ? -44.0f : -45.0f, 5}, formatted("VIP%d", fundOf(kind).vip), 22);
    constexpr float kPriceX[] = {-240, -42, 152};
    auto* price = ground_->addNode(make<LabelCoin>("", 20.0f, Currency::Diamond), kPriceX[kind - 1], 6);
    price->setColor(colors::white);
    price->setVisible(false);
    prices_[kind - 1] = price;
  }

  void requestInfo() override {
    model_.send(this, &ActivityJijing::onActivityInfoCb, &ActivityJijingModel::getJijingList);
  }

  // signType_, the awards and the timer must be set before select() and updateBtStatus(), which
  // read them. After a failure the old data stays, and only the buttons are brought up to date.
  void onActivityInfoCb(ActivityJijingModel& model) {
    if (CommonTip::showFailure(model)) return updateBtStatus();
    signType_ = model.getSignType();
    for (int kind = 1; kind <= kKinds; ++kind) awardsOf(kind) = model.awards[kind - 1];
    timer_->setLeftTime(model.getRemainTime());
    initLabels();
    // A new visit starts at kind 1; later answers keep the player's choice. A fund that is already
    // bought goes before both.
    if (takeNewVisit()) selected_ = 1;
    select(isKind(signType_) ? signType_ : selected_);
    updateBtStatus();
  }

  void initLabels() {
    note_->setText(texts::activity("jijinglabel1"));
    choice_->setText(texts::activity("jijinglabel3"));
    for (int kind = 1; kind <= kKinds; ++kind) {
      prices_[kind - 1]->setText(texts::activity("jijinglabel2", fundOf(kind).price));
      prices_[kind - 1]->setVisible(true);
      buttonOf(kind)->setVisible(true);
    }
  }

  // Needs a kind from 1 to kKinds. It does not stop when the kind is already selected, so callers
  // also use it to redraw after the data has changed.
  void select(int kind) {
    selected_ = kind;
    const GrowthFund& fund = fundOf(kind);
    // The text for a signType_ above kKinds leaves out the fund's name.
    info_->setText(signType_ > kKinds ? texts::activity("jijinginfo2", fund.price, fund.gives)
                                      : texts::activity("jijinginfo1", nameOf(kind), fund.price, fund.gives));
    picture_->load(AuditUtil::getInstance()->getBigJijingByType(kind));
    showAwards();
  }

  static std::string nameOf(int kind) { return texts::activity(formatted("jijingtype%d", kind).c_str()); }

  void selectTypeCallback(Widget* button) {
    takeNewVisit();  // the player has chosen, so the panel no longer chooses for him
    if (button->tag() == selected_) return;
    select(button->tag());
    updateBtStatus();
  }

  // While a fund can still be bought, all kinds can be chosen. Afterwards only the bought one keeps its colours.
  void updateBtStatus() {
    const AuditUtil& pictures = *AuditUtil::getInstance();
    const bool open = isOpen();
    for (int kind = 1; kind <= kKinds; ++kind) {
      // After kind 2 is bought, open is false: kind 2 stays bright, kinds 1 and 3 turn grey, and
      // none can be tapped. If the time ends with nothing bought, signType_ matches no kind and
      // all three are grey.
      const bool bright = open || kind == signType_, chosen = bright && kind == selected_;
      buttonOf(kind)->load(pictures.getSmallJijingByType(kind, chosen ? 2 : 1), pictures.getSmallJijingByType(kind, 2),
                           pictures.getSmallJijingByType(kind, 3));
      buttonOf(kind)->setTouchable(open);
      buttonOf(kind)->setBright(bright);
      corners_[kind - 1]->load(bright ? "jijingjiao1.png" : "jijingjiao2.png");
    }
    sign_->setEnabled(open);
  }

  // ---- the payments of the chosen kind
  static bool isReady(const ActivityJijingVo& award) {
    // The status alone is not enough; the team must also have reached the payment's level.
    return award.getAwardStatus() == Ready && user().teamInfo.getLevel() >= award.getLevel();
  }

  // Removes the old icons and builds new ones, so it can be called after each change of an award.
  // The tip status follows the payments of the selected kind and is set when at least one is
  // ready.
  void showAwards() {
    awardIcons_->removeAll();
    int place = 0, ready = 0;
    for (auto [id, award] : awardsOf(selected_)) {
      addAward(award, place++);
      ready += isReady(award);
    }
    TipUtil::getInstance()->setJijingAwardStatus(ready);
  }

  void addAward(ActivityJijingVo& award, int place) {
    constexpr int kAcross = 5;
    constexpr float kScale = 0.8f;
    // Five icons to a row: place 7 is column 2 of row 1, so x is 2 * 114 - 228 = 0 and y is -112 -
    // 160 = -272.
    auto* icon = awardIcons_->add(make<ImageView>("714.png"), static_cast<float>(place % kAcross * 114 - 228),
                                  static_cast<float>(-112 * (place / kAcross) - 160));
    icon->setName(formatted("award %d", award.getId()));
    icon->setScale(kScale);
    // getAward() finds the payment through this reference. It points to the entry in awards_, not
    // to a copy, so a later change of status shows up in showAwards().
    icon->setUserObject(Ref(&award));
    addCorner(*icon, {-18, 18}, texts::activity("ji1", award.getLevel()), 24);
    addText<TextView>(*icon, formatted("X%d", award.getDiamond()), {44, -34}, {.color = colors::yellow, .anchor = 1});
    if (award.getAwardStatus() == Taken)
      icon->add(make<ImageView>("signinmask2.png"))->add(make<ImageView>("signinok.png"));
    // Payments that are not ready neither pulse nor react to a tap.
    if (!isReady(award)) return;
    pulse(*icon, true, 1.1f, 0.5f, kScale);
    icon->onTap(this, &ActivityJijing::getAward);
  }

  void getAward(Widget* icon) {
    const Ref<ActivityJijingVo> award(as<ActivityJijingVo>(icon->userObject()));
    // claimed_ changes only when ask() reports success, so a refused request does not replace the
    // payment that an earlier one is waiting for.
    if (award->getId() > 0 &&
        model_.ask(this, &ActivityJijing::onGetAwardCb, &ActivityJijingModel::getJijingAward, award->getId()))
      claimed_ = award;
  }

  void onGetAwardCb() {
    // The status must change before showAwards(), which then draws the payment as taken and counts
    // the ready ones anew.
    claimed_->setAwardStatus(Taken);
    showAwards();
    CommonTip::show(texts::activity("lingqu"));
  }

  // ---- buying a fund
  void qianyueCallback() {
    constexpr int kLeastLevel = 10;
    const TeamInfoVo& team = user().teamInfo;
    // The kind is fixed now, so the later request buys the fund that the question named, even if
    // selected_ has changed by then.
    const GrowthFund& fund = fundOf(signing_ = selected_);
    // The checks run from level to VIP to diamonds, and the first that fails decides the message.
    // With VIP 5, kind 3 leads to recharging however many diamonds there are, because it needs VIP
    // 6.
    if (team.getLevel() < kLeastLevel) return void(CommonTip::show(texts::activity("qianyuetip1")));
    if (team.getVip() < fund.vip)
      CsCommonPop::show({}, texts::activity("qianyuetip2"), {this, &ActivityJijing::goToRecharge});
    else if (team.getDiamond() < fund.price)
      CsCommonPop::show({}, texts::activity("qianyuetip3"), {this, &ActivityJijing::goToRecharge});
    else
      CsCommonPop::show({}, texts::activity("qianyuetip4", nameOf(selected_)), {this, &ActivityJijing::requestQianyue});
  }

  void requestQianyue() { model_.ask(this, &ActivityJijing::onQianyueCb, &ActivityJijingModel::signJijing, signing_); }

  void onQianyueCb() {
    // From here on isOpen() is false, which is what makes updateBtStatus() below lock the kinds
    // and the sign button.
    signType_ = signing_;
    timer_->reset();
    // Payments whose level is already reached become ready at once. For a team of level 30, those
    // for levels 20 and 30 open, and one for level 40 stays locked.
    for (auto [id, award] : awardsOf(signing_))
      if (award.getAwardStatus() == Locked && award.getLevel() <= user().teamInfo.getLevel())
        award.setAwardStatus(Ready);
    // signing_ may be selected already, but the payments have to be redrawn with their new status.
    select(signing_);
    updateBtStatus();
  }

  // signType_ is below 1 while nothing is bought. selected_ is always a valid kind, since select()
  // uses it as an index.
  int signType_ = 0, selected_ = 1;
  int signing_ = 0;  // kind in the open question, or in the open request
  Dictionary<ActivityJijingVo> awards_[kKinds];
  Ref<ActivityJijingVo> claimed_;
  ImageView *ground_ = nullptr, *picture_ = nullptr, *corners_[kKinds]{};
  Button* buttons_[kKinds]{};
  LabelCoin* prices_[kKinds]{};
  TextView *choice_ = nullptr, *info_ = nullptr, *note_ = nullptr;
  Widget* awardIcons_ = nullptr;
  CommonTimer* timer_ = nullptr;
  ControlButton* sign_ = nullptr;
  Pending<ActivityJijingModel> model_;
};

const Door growthFundDoor{"ActivityJijing", [](int id) { return make<ActivityJijing>(id); }};

}  // namespace
