/*
 * Draws one room and keeps it in step with the latest record. updateInfo stores the record, lets
 * lookOf turn its status into a plain description of buttons and texts, and applies that to the
 * widgets, while showPrice handles the cost separately. Because lookOf touches no widget, the
 * rules for a state can be changed in one place. A tap hands the stored record to onSignUp or
 * onEnterRoom, and the owner decides what follows.
 */
#include "Scenes/Countries/Fuzion/CsFuzionRoom.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/ui/layout.h"

namespace {

void show(Widget& button, CsFuzionRoom::Look::Button look) {
  button.setVisible(look != CsFuzionRoom::Look::Hidden);
  button.setEnabled(look == CsFuzionRoom::Look::Active);
}

// The scale belongs to the picture, so both are chosen together. An id that is not listed gets the
// vitality picture.
std::pair<const char*, float> iconOf(int propId) {
  switch (propId) {
    case item::kCoin:
      return {"coin.png", 0.8f};
    case item::kDiamond:
      return {"diamond.png", 0.8f};
    case FuzionRoomVo::kEuroCupScore:
      return {"cseu_store760.png", 0.8f};
    default:
      return {"vitality.png", 0.4f};
  }
}

}  // namespace

CsFuzionRoom::CsFuzionRoom(int kind) : kind_(kind) {
  board_ = add(loadLayout("fuzionRoom.json"));
  as<ImageView>(board_)->load(kind == kTop ? "csfu_bkg2.png" : "csfu_bkg1.png");
  auto *caption = board_->get<TextView>("awardCaption"), *award = board_->get<TextView>("award");
  award->setText(texts::cseurocup(formatted("fuzionRoomAward%d", kind)));
  award->setX(caption->position().x + caption->width() / 2 + 10);
  vitality_ = board_->addNode(make<LabelCoin>("", 20.0f, Currency::Stamina), -100, -97);
  vitality_->setColor(colors::white);
  vitality_->setVisible(false);
  seconds_ = board_->addNode(make<CommonTimer>(), 0, -50);
  seconds_->setTimeFontSize(22);
  seconds_->setColor(colors::white);
  seconds_->setCustomFormat("", CommonTimer::Seconds);
  seconds_->setEndText("0s");
  auto *signUp = board_->get<Button>("signUp"), *enter = board_->get<Button>("enter");
  if (kind == kTop) signUp->load("");
  signUp->onTap(this, &CsFuzionRoom::baomingCallback);
  enter->onTap(this, &CsFuzionRoom::enterCallback);
  // Until the first updateInfo the room offers nothing to tap: signing up is visible but disabled,
  // entering is hidden.
  seconds_->setVisible(false);
  show(*signUp, Look::Dimmed);
  show(*enter, Look::Hidden);
  showPrice({}, 0);
}

// Below 10000 the number is written out. Whole multiples lose the decimals, so 20000 becomes "2W",
// while 12345 becomes "1.23W" and 10001 becomes "1.00W".
std::string CsFuzionRoom::shortNumber(int number) {
  constexpr int kTenThousand = 10000;
  if (number < kTenThousand) return std::to_string(number);
  if (number % kTenThousand == 0) return formatted("%dW", number / kTenThousand);
  return formatted("%.2fW", static_cast<double>(static_cast<float>(number / static_cast<double>(kTenThousand))));
}

CsFuzionRoom::Look CsFuzionRoom::lookOf(int kind, const FuzionRoomVo& room) {
  using enum Look::Button;
  // User status 1 counts as being inside. While signing up is open, only status 0 can still sign
  // up, and other values get the dimmed button.
  const bool inside = room.getUserStatus() == 1, top = kind == kTop;
  switch (room.getStatus()) {
    case FuzionRoomVo::SignUp:
      if (inside) return {Hidden, Active, "fuzionRoomStatus4", true, true};
      return {room.getUserStatus() == 0 ? Active : Dimmed, Hidden, "fuzionRoomStatus1", true, true};
    case FuzionRoomVo::Playing:
      if (inside) return {Hidden, Active, "fuzionRoomStatus5", false, true};
      // The highest room can also be entered by players who are not inside, here and in the final.
      // In other rooms they see only the dimmed sign-up button.
      return {Dimmed, top ? Active : Hidden, "fuzionRoomStatus2", false, false};
    case FuzionRoomVo::Starting:
      return {Hidden, Hidden, "fuzionRoomStatus3", false, false};
    case FuzionRoomVo::Final:
      if (inside) return {Hidden, Active, "fuzionRoomStatus6", false, true};
      return {Dimmed, top ? Active : Hidden, "fuzionRoomStatus6", false, true};
    default: {
      // Only the highest room tells when it opens, and only if the record has a time. The null
      // text key then makes updateInfo print that time instead of a text.
      const bool tellsTime = room.getStatus() == FuzionRoomVo::Closed && top && !room.getOpenTime().empty();
      return {Dimmed, Hidden, tellsTime ? nullptr : "fuzionRoomStatus0", false, tellsTime};
    }
  }
}

void CsFuzionRoom::updateInfo(const FuzionRoomVo& room, int vitality) {
  constexpr int kPlaces = 8;
  // The button callbacks pass on this copy, so it has to be replaced with every update.
  room_ = room;
  board_->get<TextView>("name")->setText(
      texts::cseurocup(formatted("fuzionRoomName%d", room.getType() == 1 || room.getType() == 2 ? room.getType() : 3)));
  showPrice(room, vitality);
  const Look look = lookOf(kind_, room);
  std::string stage = look.stage ? texts::cseurocup(look.stage) : room.getOpenTime();
  // The count is kept within 0 to 8, so a record with 9 still shows "(8/8)".
  if (look.counts) stage += formatted("(%d/8)", std::clamp(room.getCount(), 0, kPlaces));
  auto* label = board_->get<TextView>("stage");
  label->setText(stage);
  label->setColor(look.orange ? Color{255, 170, 0} : Color{166, 166, 166});
  show(*board_->get("signUp"), look.signUp);
  show(*board_->get("enter"), look.enter);
  const bool starting = room.getStatus() == FuzionRoomVo::Starting;
  // The countdown runs only while the room is starting. In other states it is hidden and reset.
  seconds_->setVisible(starting);
  if (starting)
    seconds_->setLeftTime(room.getRemainTime());
  else
    seconds_->reset();
}

void CsFuzionRoom::showPrice(const FuzionRoomVo& room, int vitality) {
  constexpr float kIconGap = 20;
  const bool costs = room.getPropNum() >= 1;
  auto* price = board_->get<TextView>("price");
  auto* icon = board_->get<ImageView>("priceIcon");
  for (Node* part : {static_cast<Node*>(vitality_), static_cast<Node*>(price), static_cast<Node*>(icon)})
    part->setVisible(costs);
  // A price below 1 hides all three parts, and their old contents can stay because nobody sees
  // them.
  if (!costs) return;
  vitality_->setText(texts::cseurocup("fuzionRoomText1", vitality));
  price->setText(shortNumber(room.getPropNum()));
  // The row is built from left to right: each part is placed by the one before it, so the texts
  // must be set first.
  putBehind(*price, *vitality_);
  const auto [picture, scale] = iconOf(room.getPropId());
  icon->load(picture);
  icon->setScale(scale);
  putBehind(*icon, *price, kIconGap);
}
