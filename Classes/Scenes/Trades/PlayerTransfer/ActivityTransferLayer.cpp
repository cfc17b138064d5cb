// An owned player becomes another one, and keeps his training.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Trades/PlayerTransfer/ActivityTransferListLayer.h"
#include "Scenes/Trades/PlayerTransfer/TransferActivity.h"
#include "Scenes/Trades/PlayerTransfer/TransferredPlayer.h"
#include "Util/Team/UserData.h"

namespace {

// Tells whether a player has any remoulding, for which signBtnEvent() asks first. The senior value
// is compared with that of a fresh record, so the check doesn't assume that it starts at 0.
bool isRemoulded(const PlayerInstanceVo& player) {
  static const PlayerInstanceVo untouched;
  return player.getReformCount() > 0 || player.getReformLevel() > 0 ||
         player.getReformSenior() != untouched.getReformSenior();
}

// The player picks a card in ActivityTransferListLayer, which reports its id to updateCard(); this
// shows the card and a grey preview of the player he would become. signBtnEvent() checks the
// choice and sends the request, if need be after a question. The answer clears the choice and
// shows the result in colour.
class ActivityTransferLayer : public TransferActivity {
 public:
  using TransferActivity::TransferActivity;

  bool init() override {
    constexpr float kDepth = 625, kCard = 184;
    addGround("sr_bg.jpg");
    auto* frame = add(make<ImageView>("jx_frame.png"), width() / 2, top() - areaHeight() / 2);
    frame->setNineSlice({9, 350, 610, 338});
    frame->setSize(626, areaHeight());
    // The rules come first, because their height depends on how the texts wrap. addFitting() needs
    // it to place the rest.
    const float rules = addRules();
    Panel& area = *addFitting(kDepth, rules);
    // Turns a distance from the middle and one from the top into a position in the area: at(-174,
    // 245) is (146, 380).
    const auto at = [&](float x, float down) { return Vec{320 + x, kDepth - down}; };
    area.add(make<ImageView>("zh_title.png"), at(0, 40));
    timer_ = area.add(make<BashenTimer>(), at(0, 90));
    timer_->setName("countdown");
    timer_->setColor(colors::red);
    description_ = area.add(make<TextView>("", 18.0f), at(-270, 118));
    description_->setName("description");
    description_->setArea({540, 0});
    description_->setAnchor(0, 1);
    area.add(make<ImageView>("zh_title_out.png"), at(-174, 245));
    area.add(make<ImageView>("zh_title_in.png"), at(174, 245));
    from_ = area.addNode(make<CardSlot<CardItem>>(TapItem::Handler(this, &ActivityTransferLayer::carditemCallback),
                                                  CardSlotLook{.figure = ""}),
                         at(-174, 409).x, at(-174, 409).y);
    area.add(make<ImageView>("zh_arrow_1t.png"), at(0, 409));
    to_ = area.addNode(make<CardItem>(), at(174, 409).x, at(174, 409).y);
    to_->setName("other player");
    // This card only shows the result and can't be chosen.
    to_->refuseTouches();
    // Brings both cards to a width of 184: one that is 230 wide gets the scale 0.8.
    for (CardItem* card : {&from_->card(), to_}) card->setScale(kCard / card->width());
    auto* sign = area.add(make<Button>("btn_qzzh_1t.png", "btn_qzzh_2t.png"), at(0, 590));
    sign->setName("transfer");
    sign->onTap(this, &ActivityTransferLayer::signBtnEvent);
    addListButton();
    return true;
  }

 private:
  // Adds the rules from the lower edge upwards. Returns their height, with the gap below them.
  float addRules() {
    constexpr int kLines = 5;
    constexpr float kFoot = 20;
    float y = areaBottom() + kFoot;
    // Starts with the last rule, at the bottom. The height of a rule is known once its text has a
    // width to wrap in, and the next one is put on top of it.
    for (int line = kLines; line >= 1; --line) {
      auto* rule = add(make<TextView>(texts::activity(formatted("transfertext%d", line)), 18.0f), 30, y);
      rule->setArea({580, 0});
      rule->setAnchor(0, 0);
      y += rule->height();
    }
    return y - areaBottom();
  }

  void showDescription(const std::string& text) override { description_->setText(text); }

  // Passes the current choice along, so that the list opens with it ticked.
  void carditemCallback() {
    LayerController::getInstance()->pushSubLayer(make<ActivityTransferListLayer>(
        transferDic_, chosen_, Call<long long>(this, &ActivityTransferLayer::updateCard)));
  }

  // Looks the card up again by its id, as it may no longer be among the owned ones; then the slot
  // is emptied.
  void updateCard(long long id) {
    chosen_ = id;
    const PlayerInstanceVo* owned = user().playerDic.at(id);
    if (!owned) return from_->clear();
    from_->show(make<ConfigCardItem>(*owned));
    if (const int other = targetOf(owned->getPlayerId()); other > 0) showOther(*previewAs(*owned, other), true);
  }

  // Grey marks a player who is only a preview; after the transfer he is shown in normal colours.
  void showOther(const PlayerInstanceVo& player, bool preview) {
    to_->setConfigData(make<ConfigCardItem>(player));
    to_->setGrayEnabled(preview);
  }

  void signBtnEvent() {
    if (chosen_ <= 0) return void(CommonTip::show(texts::activity("transfertext")));
    const PlayerInstanceVo* owned = user().playerDic.at(chosen_);
    if (!owned) return;
    // Only a remoulded player needs the question first. For others the request goes out at once.
    if (!isRemoulded(*owned)) return requestTransferSignture();
    CsCommonPop::show("", texts::reinforce("transfer_tip"), {this, &ActivityTransferLayer::requestTransferSignture});
  }

  void requestTransferSignture() {
    // The callback resets chosen_ before it looks up the card, so it needs the id that was sent.
    if (request_.send(this, &ActivityTransferLayer::onTransferSigntureCb, &ActivityTransferModel::signture, chosen_))
      sent_ = chosen_;
  }

  // If the response is lost, the player may already have become the other one, who may be in the list, too. So the
  // player has to be chosen again.
  void onTransferSigntureCb(ActivityTransferModel& model) {
    // A code below 1 counts as a lost response. A failure that the server did report leaves the
    // choice as it is, so the player can try again.
    const bool isLost = model.getCode() < 1;
    if (CommonTip::showFailure(model) && !isLost) return;
    from_->clear();
    chosen_ = 0;
    if (isLost) return to_->setConfigData({});
    PlayerInstanceVo* owned = user().playerDic.at(sent_);
    if (!owned || model.getPlayerId() < 1) return;
    // Changes the owned record itself, so the card below is built from the new player.
    becomeOther(*owned, model);
    showOther(*owned, false);
  }

  long long chosen_ = 0, sent_ = 0;  // ids of owned cards
  TextView* description_ = nullptr;
  CardSlot<CardItem>* from_ = nullptr;
  CardItem* to_ = nullptr;
};

const Door transferDoor{"ActivityTransferLayer", [](int id) { return make<ActivityTransferLayer>(id); }};

}  // namespace
