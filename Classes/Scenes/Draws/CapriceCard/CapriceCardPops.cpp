/*
 * Holds two popups, one for claiming awards and one for the ranking, which both ask for their data
 * on entering. The award popup splits the reply into gifts on a progress bar and awards in a list.
 * Both kinds are claimed through one request that remembers the award, and the reply changes that
 * award in place before the bar or list is drawn again. The ranking popup keeps the places of the
 * reply and fills its rows from them.
 */
#include "Scenes/Draws/CapriceCard/CapriceCardPops.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Draws/CapriceCard/CapriceRanks.h"

namespace {

constexpr int kCapriceGifts = 5;
constexpr ClaimNumbers kCapriceAwards{.locked = 0, .ready = 1, .taken = 2};
// Here 0 is ready and 1 is locked, the reverse of kCapriceAwards. A number from this response has
// to pass through stateOf and numberOf before it is stored in an award.
constexpr ClaimNumbers kAfterClaim{.locked = 1, .ready = 0, .taken = 2};  // numbers in the response to a claim

// An unknown state would come out as locked, so onLignquCb filters it out before.
int numberOf(ClaimState state) {
  return state == ClaimState::Ready   ? kCapriceAwards.ready
         : state == ClaimState::Taken ? kCapriceAwards.taken
                                      : kCapriceAwards.locked;
}

}  // namespace

// Each gift takes an equal share of 20 percent, however far apart the demands are, and the share
// is filled evenly in between. With demands of 10 and 30 and 20 collected, the first gift gives 20
// and half of the second 10, so 30. The gifts have to be in rising order of demand.
float capricePercent(std::span<const Chest> gifts, int collected, int most) {
  constexpr long long kShare = 100 / kCapriceGifts;
  if (collected <= 0) return 0;
  if (collected >= most) return 100;
  long long before = 0, passed = 0;
  for (const Chest& gift : gifts) {
    // Both conditions together imply that the demand is greater than before, so the divisor is not
    // zero.
    if (collected >= before && collected < gift.need)
      return static_cast<float>(passed + kShare * (collected - before) / (gift.need - before));
    before = gift.need;
    passed += kShare;
  }
  return 0;
}

CapriceCardAwardPop::CapriceCardAwardPop(int activityId)
    : ClaimPop({.layout = "CapriceCardAwardPop.json", .rows = kGiftRows, .close = "btn_confirm", .light = "img_light"}),
      activityId_(activityId) {}

bool CapriceCardAwardPop::init() {
  if (!ClaimPop::init()) return false;
  bar_ = add(make<GiftBar>(layout(), GiftBar::Kind{.count = kCapriceGifts, .firstLabel = 2}));
  bar_->onGift = {this, &CapriceCardAwardPop::openGift};
  return true;
}

void CapriceCardAwardPop::onEnter() {
  ClaimPop::onEnter();
  request_.ask(this, &CapriceCardAwardPop::enterCb, &ActivityCapriceCardModel::getRewardInfo, activityId_);
}

void CapriceCardAwardPop::enterCb(ActivityCapriceCardModel& model) {
  collected_ = model.getFinishPer();
  most_ = model.getTotlePer();
  gifts_.clear();
  awards_.clear();
  for (auto [index, award] : model.rewardDic)
    (award.getType() == CapriceCardAwardVo::kGift ? gifts_ : awards_).emplace_back(&award);
  // The bar is built for kCapriceGifts gifts, so further ones are dropped.
  if (gifts_.size() > kCapriceGifts) gifts_.resize(kCapriceGifts);
  updateAwardPer();
  updateListView();
}

// Gifts are numbered from 1 in the order of the reply. openGift uses the same numbering to find
// the gift again.
void CapriceCardAwardPop::updateAwardPer() {
  std::vector<Chest> gifts;
  for (const auto& gift : gifts_) {
    const int number = static_cast<int>(gifts.size()) + 1;
    gifts.push_back(
        {.number = number, .need = gift->getDemand(), .state = kCapriceAwards.stateOf(gift->getPackageStatus())});
    if (Widget* mark = layout().find<Widget>(formatted("img_per%d", number))) mark->setVisible(true);
  }
  bar_->show(gifts, capricePercent(gifts, collected_, most_));
}

void CapriceCardAwardPop::updateListView() {
  std::vector<Claim> claims;
  for (const auto& award : awards_)
    claims.push_back({.id = award->getId(),
                      .state = kCapriceAwards.stateOf(award->getPackageStatus()),
                      .text = award->getDesc(),
                      .goods = award->propDic,
                      .have = award->getNum(),
                      .need = award->getDemand()});
  list().show(std::move(claims));
}

// claimed_ is replaced only if the request was sent, so it keeps matching the reply that is
// awaited. The reply handlers use it without a check and must be reached only through here.
bool CapriceCardAwardPop::requestLingqu(const Ref<CapriceCardAwardVo>& award,
                                        void (CapriceCardAwardPop::*then)(ActivityCapriceCardModel&)) {
  const bool sent = request_.ask(this, then, &ActivityCapriceCardModel::getLingquAward, activityId_, award->getId(),
                                 award->getType());
  if (sent) claimed_ = award;
  return sent;
}

// The range check covers places on the bar for which the reply had no gift. A locked gift shows
// its contents, a ready one is claimed, and a taken one does nothing.
void CapriceCardAwardPop::openGift(int number) {
  if (number < 1 || number > static_cast<int>(gifts_.size())) return;
  const auto& gift = gifts_[static_cast<size_t>(number) - 1];
  const ClaimState state = kCapriceAwards.stateOf(gift->getPackageStatus());
  if (state == ClaimState::Locked) PropertyPop::showProperty(texts::popup("libao"), gift->propDic);
  if (state == ClaimState::Ready) requestLingqu(gift, &CapriceCardAwardPop::onGiftCb);
}

// The list works with copies, so the award itself is looked up by its id. If it is no longer
// there, nothing is sent.
void CapriceCardAwardPop::claim(const Claim& award) {
  const auto found = std::ranges::find(awards_, award.id, [](const auto& one) { return one->getId(); });
  if (found != awards_.end()) requestLingqu(*found, &CapriceCardAwardPop::onLignquCb);
}

void CapriceCardAwardPop::onGiftCb(ActivityCapriceCardModel& model) {
  // A gift can be claimed once, so it is marked as taken without reading a status from the reply.
  claimed_->setPackageStatus(kCapriceAwards.taken);
  updateAwardPer();
  gainAndShow(model.awardDic);
}

void CapriceCardAwardPop::onLignquCb(ActivityCapriceCardModel& model) {
  // A claim uses up the demand and the rest counts towards the next one: with 7 of 3 reached, 4
  // remain, and the reply may then report the award as ready again.
  claimed_->setNum(claimed_->getNum() - claimed_->getDemand());
  const ClaimState state = kAfterClaim.stateOf(model.getAwardStatus());
  // A number that kAfterClaim does not know leaves the old status.
  if (state != ClaimState::Unknown) claimed_->setPackageStatus(numberOf(state));
  updateListView();
  gainGoods(model.awardDic);
  CommonTip::show(texts::activity("lingqu"));
}

bool CapriceCardRankPop::init() {
  static const RankKind kRanks{.tabs = {{0, "capriceRank.json"}}};
  if (!setUp({.board = ""})) return false;
  layout_ = addLayout("CapriceCardRankPop.json");
  for (const auto& [widget, picture] : {std::pair{"img_bg", "awaed_pop1.png"},
                                        {"img_light", "awaed_popTitle1.png"},
                                        {"img_listTitle", "awaed_popTitle.png"},
                                        {"img_list_bg", "awaed_pop2.png"}})
    layout_->get<ImageView>(widget)->load(picture);
  auto* close = layout_->get<Button>("btn_confirm");
  close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  // The board added below takes the place of the layout's own list.
  layout_->get("listView")->setVisible(false);
  board_ = layout_->get("img_bg")->add(
      make<RankBoard>(kRanks, Size{475, 530}, RankBoard::Fill(this, &CapriceCardRankPop::showRow)), Vec{-236, -230}, 1);
  return true;
}

void CapriceCardRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &CapriceCardRankPop::enterCb, &ActivityCapriceCardModel::getRankInfo, activityId_);
}

// places_ is filled before the board is told the count, because showRow reads it by index.
void CapriceCardRankPop::enterCb(ActivityCapriceCardModel& model) {
  places_.clear();
  for (auto [index, place] : model.rankListDic) places_.emplace_back(&place);
  board_->show(places_.size());
  layout_->get<TextView>("lab_finish")->setText(model.getFinishPer());
  const int rank = model.getMyRank();
  auto* own = layout_->get<TextView>("lab_rank");
  own->setText(rank >= 1 && rank <= kCapriceRanked ? std::to_string(rank) : texts::activity("not_in_rank"));
  // The own rank is a number or a longer text, so the caption is placed after it is set, from its
  // width.
  layout_->get("lab_rank_des")->setX(own->position().x - own->width());
}

// A place with an empty uid is not held by anyone: the "nobody" part replaces name and count,
// while the prizes are shown in both cases.
void CapriceCardRankPop::showRow(Widget& row, size_t index) {
  const CapriceCardRankVo& place = *places_[index];
  const bool held = !place.getUid().empty();
  showCapriceRank(row, place);
  row.get("nobody")->setVisible(!held);
  for (const char* part : {"name", "count"}) row.get(part)->setVisible(held);
  showGoods(row, place.propDic, {.first = {273, 60}, .width = 70, .origin = "2"});
}
