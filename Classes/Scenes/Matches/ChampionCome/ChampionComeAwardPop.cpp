/*
 * Shows two sets of rewards and lets the user claim them: gifts on a bar and awards in a list.
 * Entering asks the model for both, and enterCb() keeps them in countAwards_ and teamAwards_, from
 * which the bar and the list are built. Both ways of claiming meet in requestLingqu(). Its answer
 * marks the award as taken here, rebuilds both views and posts how things stand to the layer
 * below.
 */
#include "Scenes/Matches/ChampionCome/ChampionComeAwardPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/PropertyPop.h"

namespace {

constexpr int kChampionGifts = 7;
constexpr ClaimNumbers kChampionAwards{.locked = 1, .ready = 0, .taken = 2};

}  // namespace

ChampionComeAwardPop::ChampionComeAwardPop(int activityId)
    : ClaimPop({.layout = "ChampionComeAwardPop.json",
                .rows = kGiftRows,
                .close = "btn_confirm",
                .light = "img_light",
                .well = "gl_panel3.png"}),
      activityId_(activityId) {}

// The base class has to be set up first, because the bar is built from its layout.
bool ChampionComeAwardPop::init() {
  if (!ClaimPop::init()) return false;
  bar_ = add(make<GiftBar>(layout(), GiftBar::Kind{.count = kChampionGifts, .takenOpens = true}));
  bar_->onGift = {this, &ChampionComeAwardPop::openGift};
  return true;
}

void ChampionComeAwardPop::onEnter() {
  ClaimPop::onEnter();
  request_.ask(this, &ChampionComeAwardPop::enterCb, &ChampionComeModel::getAwardInfo, activityId_);
}

void ChampionComeAwardPop::enterCb(ChampionComeModel& model) {
  countAwards_ = model.countAwardDic;
  teamAwards_ = model.teamAwardDic;
  layout().get<TextView>("lab_des_0")->setText(texts::championCome("cc_tiaozhan_count", model.getTiaozhanNum()));
  updateAwardPer();
  updateListView();
}

// The bar shows the progress of the last award. If there are more awards than gifts, the bar stays empty.
void ChampionComeAwardPop::updateAwardPer() {
  std::vector<Chest> gifts;
  int done = 0;
  for (auto [id, award] : countAwards_) {
    if (gifts.size() == kChampionGifts) break;
    // Gifts are numbered from 1 in the order of the dictionary. openGift() and countReady() count
    // the same way, so the order must stay the same in all three.
    const int number = static_cast<int>(gifts.size()) + 1;
    gifts.push_back(
        {.number = number, .need = award.getDemand(), .state = kChampionAwards.stateOf(award.getAwardStatus())});
    if (number == countAwards_.count()) done = award.getNum();
  }
  bar_->show(gifts, done < 1 ? 0 : std::floor(chestPercent(ChestRule::Straight, gifts, done)));
}

void ChampionComeAwardPop::updateListView() {
  std::vector<Claim> claims;
  // claim() looks the award up in teamAwards_ by this id, so the dictionary must be keyed by the
  // award id.
  for (auto [id, award] : teamAwards_)
    claims.push_back({.id = award.getAwardId(),
                      .state = kChampionAwards.stateOf(award.getAwardStatus()),
                      .text = award.getDesc(),
                      .goods = award.propList,
                      .have = award.getNum(),
                      .need = award.getDemand()});
  list().show(std::move(claims));
}

int ChampionComeAwardPop::countReady() const {
  int ready = list().countReady(), gifts = 0;
  // Awards after the seventh have no gift on the bar and are not counted, even if they are ready.
  for (auto [id, award] : countAwards_)
    if (++gifts <= kChampionGifts && award.getAwardStatus() == kChampionAwards.ready) ++ready;
  return ready;
}

// A gift that is ready is claimed at once; a locked or taken one just shows its goods. A number
// with no award does nothing.
void ChampionComeAwardPop::openGift(int number) {
  int place = 0;
  for (auto [id, award] : countAwards_) {
    if (++place != number) continue;
    const ClaimState state = kChampionAwards.stateOf(award.getAwardStatus());
    if (state == ClaimState::Ready) requestLingqu(&award);
    if (state == ClaimState::Locked)
      PropertyPop::showProperty(texts::championCome("cc_need_count", award.getDemand()), award.propList);
    if (state == ClaimState::Taken) PropertyPop::showProperty(texts::championCome("cc_yilingqu"), award.propList);
    return;
  }
}

void ChampionComeAwardPop::requestLingqu(ChanpionAwardVo* award) {
  // claimed_ changes only if ask() accepts the request, so onLignquCb() marks the award that was
  // asked for.
  if (award && request_.ask(this, &ChampionComeAwardPop::onLignquCb, &ChampionComeModel::lingquAward, activityId_,
                            award->getAwardId()))
    claimed_ = Ref(award);
}

void ChampionComeAwardPop::onLignquCb(ChampionComeModel& model) {
  claimed_->setAwardStatus(kChampionAwards.taken);
  updateAwardPer();
  updateListView();
  gainAndShow(model.awardPropDic);
  // countReady() also reads the list, so the list must be rebuilt before this.
  notifications::post(kClaimed, countReady() > 0 ? 1 : 0);
}
