// Hands a player's relation over to another player.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Labels/BashenTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Trades/PlayerTransfer/ActivityTransferListLayer.h"
#include "Scenes/Trades/PlayerTransfer/TransferActivity.h"
#include "Scenes/Trades/PlayerTransfer/TransferredPlayer.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/SelfPlayerRelationUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kMembers = 6;

// Positions on the board for both stages; stage 1 is at index 0. The heads run clockwise from the
// top, in the order of membersOf(). The places of stage 2 are those of stage 1 moved 306 to the
// right.
constexpr struct {
  const char* caption;
  float captionEnd;
  Vec button, heads[kMembers];
} kStages[] = {
    {"relation1", -228, {-153, 0}, {{-153, 110}, {-49, 48}, {-49, -56}, {-153, -113}, {-257, -56}, {-257, 48}}},
    {"relation2", 90, {153, 0}, {{153, 110}, {257, 48}, {257, -56}, {153, -113}, {49, -56}, {49, 48}}}};

// Puts the six separate ids into an array, so that they can be looped over and searched. Their
// order decides which place on the board a member gets.
std::array<int, kMembers> membersOf(const SelfRelationListVo& group) {
  return {group.getPlayerId1(), group.getPlayerId2(), group.getPlayerId3(),
          group.getPlayerId4(), group.getPlayerId5(), group.getPlayerId6()};
}

// Returns the id of a player's relation at a stage, 1 or 2; 0: none.
int relationOf(int playerId, int stage) {
  // The key joins player and stage, as a player can hold one relation at each. No record and a
  // negative id both come out as 0, so callers need only test for above 0.
  const SelfPlayerRelationVo* held = user().playerRelationDic.at(pairKey(playerId, stage));
  return held ? std::max(held->getRelationId(), 0) : 0;
}

// Null if the player has no relation at this stage or its group isn't known. Callers have to
// check.
const SelfRelationListVo* groupOf(int playerId, int stage) {
  return user().relationDic.at(relationOf(playerId, stage));
}

// A choice in TransferRelationListLayer comes to updateCard(), which shows both players and the
// relations of the first at both stages. A stage's button leads through a question to
// notificationCallback(), which checks the target and sends the request. The answer replaces the
// relation data in user(). Players are named here by their id in the player table, not by the id
// of an owned card.
class ActivityTransferRelationLayer : public TransferActivity {
 public:
  using TransferActivity::TransferActivity;

  bool init() override {
    constexpr float kDepth = 880;
    constexpr Vec kFrom{-174, 176}, kTo{174, 176};
    addGround("sr_bg.jpg");
    auto* frame = addFitting(kDepth, 0)->add(make<ImageView>("trans_frame.png"), 320, kDepth / 2);
    timer_ = frame->addNode(make<BashenTimer>(), 0, 359);
    timer_->setName("countdown");
    timer_->setColor(colors::yellow);
    frame->add(make<ImageView>("trans_title1.png"), 0, 407);
    frame->add(make<ImageView>("trans_title2.png"), 0, -31);
    from_ = frame->addNode(
        make<CardSlot<CardItem>>(TapItem::Handler(this, &ActivityTransferRelationLayer::carditemCallback),
                                 CardSlotLook{.figure = ""}),
        kFrom.x, kFrom.y);
    to_ = frame->addNode(
        make<CardSlot<CardItem>>(TapItem::Handler(),
                                 CardSlotLook{.sign = "", .figure = "trans_pimg.png", .figureScale = 0.9f}),
        kTo.x, kTo.y);
    to_->card().setName("other player");
    to_->card().refuseTouches();
    for (CardItem* card : {&from_->card(), &to_->card()}) card->setScale(184 / card->width());
    frame->add(make<ImageView>("zh_arrow_1t.png"), 0, kTo.y);
    auto* board = frame->add(make<ImageView>("trans_relabg.png"), 0, -247);
    // Needs the board, whose middle is the origin of the positions in kStages.
    for (int stage : {1, 2}) addStage(*board, stage);
    addRuleButton({this, &ActivityTransferRelationLayer::ruleCallback});
    addListButton();
    return true;
  }

 private:
  struct Stage {
    TextView* name = nullptr;
    Button* button = nullptr;
    CardSmallItem* heads[kMembers]{};
    ImageView* vacancies[kMembers]{};
  };
  // Stages count from 1, the array from 0.
  Stage& stageAt(int stage) { return stages_[stage - 1]; }

  // Puts a vacancy picture and a small card at each of the six places. setPlayerRelationInfo()
  // later decides which of them shows.
  void addStage(Widget& board, int number) {
    const auto& places = kStages[number - 1];
    Stage& stage = stageAt(number);
    const TextLook look{.size = 18, .anchor = 1};
    addText<TextView>(board, texts::activity(places.caption), {places.captionEnd, 171}, look);
    stage.name = addText<TextView>(board, "", {places.captionEnd + 4, 171}, {.size = 18});
    stage.name->setName(formatted("relation %d", number));
    for (int i = 0; i < kMembers; ++i) {
      const Vec place = places.heads[i];
      stage.vacancies[i] = board.add(make<ImageView>("re_head.png"), place);
      stage.vacancies[i]->setScale(0.75f);
      stage.heads[i] = board.addNode(make<CardSmallItem>(), place.x, place.y);
      stage.heads[i]->setScale(0.6f);
      stage.heads[i]->refuseTouches();
    }
    // The stage number becomes the button's tag, from which transBtnEvent() learns which stage was
    // tapped.
    stage.button =
        board.add(make<Button>("trans_bt_1t.png", "trans_bt_2t.png", "trans_bt_5t.png"), places.button, 0, number);
    stage.button->setName(formatted("move %d", number));
    stage.button->onTap(this, &ActivityTransferRelationLayer::transBtnEvent);
    // Nothing can be moved until a player with a relation at this stage is chosen.
    stage.button->setEnabled(false);
  }

  void ruleCallback() {
    constexpr int kRelationRule = 57;
    CommonRulePop::show(kRelationRule);
  }

  void carditemCallback() {
    LayerController::getInstance()->pushSubLayer(make<TransferRelationListLayer>(
        transferDic_, chosen_, Call<long long>(this, &ActivityTransferRelationLayer::updateCard)));
  }

  void updateCard(long long playerId) {
    // The callback takes a long long because it is shared with the list of owned cards. The ids
    // here are keys of the pairs and are kept as int.
    chosen_ = static_cast<int>(playerId);
    const Ref<ConfigCardItem> from = playerOfTable(chosen_);
    from_->show(from);
    if (const int other = targetOf(chosen_); other > 0) showOther(from->playerVo, other);
    // chosen_ must be set by now, as the groups are looked up by it.
    for (int stage : {1, 2}) setPlayerRelationInfo(stage);
  }

  // Shows the second player as he would be with the training carried over. His data and then his
  // rating are worked out before the card is built from them.
  void showOther(const PlayerInstanceVo& from, int playerId) {
    const Ref<PlayerInstanceVo> other = carriedOver(from, playerId);
    PlayerUtil::getInstance()->calcPlayerDataItem(*other);
    user().calcPlayerZhanliNoFetter(*other, true);
    to_->show(make<ConfigCardItem>(*other));
  }

  void setPlayerRelationInfo(int number) {
    Stage& stage = stageAt(number);
    const SelfRelationListVo* group = groupOf(chosen_, number);
    // Without a group all ids are 0. The test for above 0 below then fails first, and the null
    // group is not touched.
    const auto members = group ? membersOf(*group) : std::array<int, kMembers>{};
    for (size_t i = 0; i < kMembers; ++i) {
      const bool holds = members[i] > 0 && SelfPlayerRelationUtil::getInstance()->getPlayerRelationWithPlayerId(
                                               members[i], group->getRelationId());
      stage.heads[i]->setConfigData(holds ? playerOfTable(members[i]) : Ref<ConfigCardItem>());
      stage.vacancies[i]->setVisible(!holds);
    }
    stage.name->setText(group ? group->getName() : "");
    // Loads the usual pictures again, because onTransRelationCb() may have put another one in for
    // the disabled state.
    stage.button->load("trans_bt_1t.png", "trans_bt_2t.png", "trans_bt_5t.png");
    stage.button->setEnabled(group);
  }

  void transBtnEvent(Widget* button) {
    // Remembered for notificationCallback(), which gets no button when the question is answered.
    stage_ = button->tag();
    if (relationOf(chosen_, stage_) > 0)
      CsCommonPop::show({}, texts::activity("transTip1"), {this, &ActivityTransferRelationLayer::notificationCallback});
  }

  void notificationCallback() {
    const int other = targetOf(chosen_);
    // The second player can't take a relation if he has one at both stages already.
    if (other > 0 && groupOf(other, 1) && groupOf(other, 2)) return void(CommonTip::show(texts::activity("transTip2")));
    const SelfRelationListVo* group = groupOf(chosen_, stage_);
    // Nor can he take over a relation in which he is a member himself.
    if (other > 0 && group && std::ranges::count(membersOf(*group), other) > 0)
      return void(CommonTip::show(texts::activity("transTip3")));
    if (request_.ask(this, &ActivityTransferRelationLayer::onTransRelationCb,
                     &ActivityTransferModel::transferPlayerRela, activityId(), chosen_, relationOf(chosen_, stage_)))
      sent_ = {chosen_, stage_};
  }

  void onTransRelationCb(ActivityTransferModel& model) {
    // Replace both together: relationOf() reads one to get an id, and groupOf() looks that id up
    // in the other.
    user().relationDic = model.relationDic;
    user().playerRelationDic = model.playerRelationDic;
    clubChanged();
    const auto [playerId, stage] = sent_;
    // The player may have chosen someone else before the answer came. The button then belongs to
    // another player and must stay as it is. Otherwise it gets its own picture for a relation that
    // was moved; the heads and the name stay until the next choice.
    if (playerId == chosen_) {
      stageAt(stage).button->load("trans_bt_1t.png", "trans_bt_2t.png", "trans_bt_4t.png");
      stageAt(stage).button->setEnabled(false);
    }
    CommonTip::show(texts::activity("transTip4"));
  }

  struct Move {
    int playerId = 0, stage = 0;
  } sent_;
  // chosen_ is the player whose relations are shown, 0 before the first choice; stage_ is the
  // stage tapped last.
  int chosen_ = 0, stage_ = 0;
  CardSlot<CardItem>*from_ = nullptr, *to_ = nullptr;
  Stage stages_[2];
};

const Door transferRelationDoor{"ActivityTransferRelationLayer",
                                [](int id) { return make<ActivityTransferRelationLayer>(id); }};

}  // namespace
