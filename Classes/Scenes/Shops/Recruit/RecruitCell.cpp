/*
 * Builds the poster of one kind of draw from a table of looks, and later fills in what the server
 * says about it. The constructor creates only the parts that have a position in the table, so the
 * other methods check for a missing part before they use it. showStatus() brings price, free time,
 * title and gift up to date and can be called again at any time. The timer decides whether the
 * price or the word "free" is visible.
 */
#include "Scenes/Shops/Recruit/RecruitCell.h"

#include <optional>

#include "Base/Texts.h"
#include "Model/Shops/Recruit/RecruitModel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Shops/Recruit/RecruitTexts.h"
#include "Scenes/Shops/Recruit/RecruitTimer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"

// Positions count from the middle of the poster. A part without a position is left out.
struct RecruitCell::Look {
  using Place = std::optional<Vec>;
  // The title picture is only the first one; showTitle() can replace it.
  const char *questionKey = "", *titlePicture = "zm_text0.png";
  const char* price = "";
  Currency currency{};
  Vec priceEnd{};
  // A look with a timer must also have a position for "free", because the constructor reads it
  // without a check.
  Place title{}, free{}, timer{}, gift{}, counter{}, touch{};
  float giftText = 0;  // -1: left of the gift, 1: right of it
};

// The entries stand in the order of Kind, which begins with Star = 1, so Top = 2 reads entry 1. A
// new kind needs its entry at the matching place.
const RecruitCell::Look& RecruitCell::kindLook() const {
  static const Look kLooks[] = {{.questionKey = "Type_Recruit_Star",
                                 .price = "1",
                                 .currency = Currency::RecruitTicket,
                                 .priceEnd = {295, -120},
                                 .title = Vec{80, -40},
                                 .free = Vec{250, -110},
                                 .timer = Vec{-200, -120},
                                 .counter = Vec{0, -122},
                                 .touch = Vec{27, -38}},
                                {.questionKey = "Type_Recruit_Top",
                                 .price = "1",
                                 .currency = Currency::SeniorRecruitTicket,
                                 .priceEnd = {-200, -120},
                                 .title = Vec{-74, -20},
                                 .free = Vec{-230, -110},
                                 .timer = Vec{230, -120},
                                 .gift = Vec{44, -72},
                                 .counter = Vec{-120, -122},
                                 .touch = Vec{-4, -38},
                                 .giftText = -1},
                                {.questionKey = "Type_Recruit_Ten",
                                 .price = "10",
                                 .currency = Currency::SeniorRecruitTicket,
                                 .priceEnd = {295, -120},
                                 .gift = Vec{-60, -75},
                                 .counter = Vec{-20, -122},
                                 .touch = Vec{27, -38},
                                 .giftText = 1},
                                {.questionKey = "Type_Recruit_Club",
                                 .titlePicture = "zm_text4_1t.png",
                                 .currency = Currency::Diamond,
                                 .priceEnd = {290, -75},
                                 .title = Vec{66, 10},
                                 .gift = Vec{-43, -45}}};
  return kLooks[kind_ - Star];
}

RecruitCell::RecruitCell(Kind kind)
    : ImageView(kind == Club ? formatted("zm_club%d.png", user().teamInfo.getClub())
                             : AuditUtil::getInstance()->getRecruitImage(kind)),
      kind_(kind) {
  const Look& own = kindLook();
  // Without a position for the touch picture, as with Club, touchArea_ keeps its default and the
  // poster itself takes the taps.
  if (own.touch) touchArea_ = add(make<ImageView>("zm_touch.png"), *own.touch);
  // StoreRecruitPanel uses this tag to find the cell that was tapped.
  touchArea_->setTag(kind);
  touchArea_->setName(formatted("draw %d", int{kind}));
  if (own.title) title_ = add(make<ImageView>(own.titlePicture), *own.title);
  price_ = add(make<LabelCoin>(own.price, 20.0f, own.currency, false), own.priceEnd);
  price_->setColor({0, 255, 246});
  taps::markPrice(*price_);  // Tickets count as a price, too. The label is hidden while the draw is free.
  // The timer keeps references to the price and the word "free", so both must exist before it.
  if (own.timer) timer_ = add(make<RecruitTimer>(*price_, *add(make<Sprite>("free.png"), *own.free)), *own.timer);
  if (own.gift) gift_ = add(make<Node>(), *own.gift);
  if (own.counter) counter_ = add(make<Node>(), *own.counter);
}

const char* RecruitCell::questionKey() const { return kindLook().questionKey; }

// A kind without a timer is never free. The time left is also 0 before the first setFreeIn(), so
// the answer has a meaning only once the status is there.
bool RecruitCell::isFree() const { return timer_ && timer_->leftTime() == 0; }

void RecruitCell::setFreeIn(long long seconds) {
  if (timer_) timer_->setLeftTime(seconds);
}

void RecruitCell::showStatus(const RecruitVo& status) {
  hasStatus_ = true;
  cost_ = status.getDiamond();
  // The other kinds keep the number of tickets from the table as their label, while cost_ still
  // holds the diamonds.
  if (kind_ == Club) price_->setText(std::to_string(cost_));
  setFreeIn(status.getRemainingTime());
  // Kinds without a timer get variant 1. For the others, a status other than 0 or 1 leaves the
  // title as it is.
  if (!timer_ || status.getOneStatus() == 0)
    showTitle(1);
  else if (status.getOneStatus() == 1)
    showPaidTitle();
  if (gift_) showGift(status);
}

void RecruitCell::showPaidTitle() {
  if (timer_) showTitle(2);
}

// Kind Top with variant 2 loads "zm_text2_2t.png".
void RecruitCell::showTitle(int variant) {
  if (title_) title_->load(formatted("zm_text%d_%dt.png", int{kind_}, variant));
}

// Empties the node first, since each new status comes through here. A type or id below 1 means no
// gift, and the node stays empty.
void RecruitCell::showGift(const RecruitVo& status) {
  gift_->removeAll();
  if (status.getPropType() < 1 || status.getPropId() < 1) return;
  // The side serves as a sign. For Top it is -1: the picture is at x = -30 and the text at x =
  // -40, both anchored at their right edge, so they extend to the left, away from the gift. With 0
  // there is only the icon.
  if (const float side = kindLook().giftText; side != 0) {
    const Vec anchor{side < 0 ? 1.0f : 0.0f, 0.5f};
    gift_->add(make<Sprite>(side < 0 ? "zm_prop_di1.png" : "zm_prop_di2.png"), 30 * side, 0)->setAnchor(anchor);
    const auto text = make<Label>(status.getPropDesc(), 20.0f, Size{230, 0}, side < 0 ? Align::Right : Align::Left);
    gift_->add(text, 40 * side, 0)->setAnchor(anchor);
  }
  showGoods(*gift_, make<GoodsVo>(status.getPropType(), status.getPropId(), 1),
            {.width = 65, .tappable = false, .counts = false});
}

// Lays three labels end to end, each starting where the one before ends. With widths of 50 and 20
// for the first two, the third starts at x = 70, so the row fits a count of any length.
void RecruitCell::showDayCount(int count) {
  if (!counter_) return;
  counter_->removeAll();
  float x = 0;
  for (const Ref<Label>& part :
       {make<Label>(texts::recruit("tip1"), 20.0f), make<Label>(std::to_string(count), 20.0f, Color{255, 255, 0}),
        make<Label>(texts::recruit("tip2"), 20.0f)}) {
    counter_->add(part, x, 0)->setAnchor(0, 0.5f);
    x += part->width();
  }
}
