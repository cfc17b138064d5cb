/*
 * Draws a player's state as a row from left to right, with x_ as the running left end for the next
 * part. show() clears the row and rebuilds it, so it can be called again for any player. The order
 * of its calls is the order on the screen. Taps use what show() left behind: the booking text, and
 * the player's id for the infirmary.
 */
#include "Scenes/Cards/CardInfo/StatusRow.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Common/Goods/CardPackageInfo.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Players/Injury.h"
#include "Util/Team/UserData.h"

namespace {

constexpr float kStatusY = 42, kStatusFont = 18;
constexpr Color kInjuredRed{255, 130, 120};
constexpr int kYellowCard = 1, kRedCard = 2, kBestCondition = 6;

}  // namespace

std::string healingTime(long long seconds) { return waitText({texts::cardinfo, "tian"}, seconds); }

void StatusRow::show(const PlayerInstanceVo& player) {
  removeAll();
  id_ = player.getId();
  x_ = 0;
  const int condition = player.getZhuangTai();
  // An injury takes the place of the condition. If there is neither an injury nor a condition from
  // 1 to 6, the caption is left out too and the next part starts at 0.
  const bool injured = look_.troubles && isInjured(player);
  if (injured || (condition >= 1 && condition <= kBestCondition)) {
    addText(*this, texts::cardinfo("zi_zt"), {-5, kStatusY}, {.size = kStatusFont, .color = kCaption});
    injured ? addInjury(player) : addCondition(condition);
  }
  if (look_.troubles && look_.bookings) addBooking(player);
  // At the best condition, 6, the cards are not shown at all.
  if (look_.clubCards && condition != kBestCondition) addClubCards(player);
}

void StatusRow::addInjury(const PlayerInstanceVo& player) {
  const std::string picture = formatted("zti_w_%d.png", player.getWound());
  auto* button = add(GmControl::createButton(picture, picture, {this, &StatusRow::woundBtnCallback}), 65, kStatusY);
  button->setName("injury");
  const long long left = player.getInjuryTime() - SchedulerUtil::getInstance()->serverTime;
  // Outside campaign matches the injury ends by the server's clock, and a player whose time is up
  // gets the healed text without a time. In matches the time is a fixed text chosen by the kind of
  // wound.
  const bool healed = !look_.inMatches && left <= 0;
  const Label* last = addText(*this, texts::cardinfo(healed ? "yihuifu" : "huifuxu"),
                              {65 + button->width() / 2 + 8, kStatusY}, {.size = kStatusFont});
  if (!healed) {
    const std::string time =
        look_.inMatches ? texts::cardinfo(formatted("huifu_tactical_%d", player.getWound())) : healingTime(left);
    last = addText(*this, time, {rightOf(*last), kStatusY}, {.size = kStatusFont, .color = kInjuredRed});
  }
  x_ = rightOf(*last) + 20;
}

void StatusRow::addCondition(int condition) {
  // The picture is centred on 70, so half its width is added: one 40 wide gives 70 + 20 + 20 =
  // 110.
  x_ = 70 + add(make<Sprite>(formatted("zti_%d.png", condition)), 70, kStatusY)->width() / 2 + 20;
}

void StatusRow::addBooking(const PlayerInstanceVo& player) {
  const bool yellow = player.getCardType() == kYellowCard;
  if (!yellow && player.getCardType() != kRedCard) return;
  const std::string name = yellow ? "yellow_card" : "red_card", picture = name + "_2.png";
  // Kept in a member because the tap shows it later. For a yellow card this text is a format that
  // takes the number of cards below.
  booking_ = texts::cardinfo(look_.inMatches ? name + "_tactical" : name);
  auto* button = add(GmControl::createButton(picture, picture, {this, &StatusRow::cardBtnCallback}), x_, 38);
  button->setName("booking");
  if (yellow) {
    booking_ = formatted(booking_, player.getCardNum());
    auto* count = button->add(make<Label>(std::to_string(player.getCardNum()), 16.0f), 13, 20);
    count->setAnchor(0.5f, 0.5f);
    count->setOutline(colors::black, 1);
  }
  x_ += button->width() + 10;
}

// While a card for the whole eleven is active, the player's own card is not shown.
void StatusRow::addClubCards(const PlayerInstanceVo& player) {
  const auto mark = [&](const std::string& teamEnd, const Box<std::string>* ownEnd, const char* own, const char* team) {
    // checkTimeStatus() is true once the time is over. While the team's card runs, only starters
    // get a mark; otherwise the player's own card must exist and still be running.
    const bool teamRuns = !Util::checkTimeStatus(teamEnd);
    if (teamRuns ? !isStarter(player) : !ownEnd || Util::checkTimeStatus(ownEnd->value)) return;
    Sprite* sprite = add(make<Sprite>(teamRuns ? team : own), x_, kStatusY);
    sprite->setName(teamRuns ? team : own);
    sprite->setScale(0.3f);
    x_ += 35;
  };
  mark(user().getTeamStatusCardTime(), user().playerStatusCardDic.at(id_), "1120.png", "1121.png");
  mark(user().getTeamTiliCardTime(), user().playerTiliCardDic.at(id_), "1122.png", "1123.png");
}

void StatusRow::cardBtnCallback() { CardPackageInfo::show("", booking_, 3); }

void StatusRow::woundBtnCallback() {
  // The infirmary's state is asked for first, and the screen opens only from the reply in
  // onInfirmaryCb().
  if (!look_.inMatches && look_.infirmary) infirmary_.ask(this, &StatusRow::onInfirmaryCb, &InfirmaryModel::getInfo);
}

void StatusRow::onInfirmaryCb(InfirmaryModel& model) {
  if (model.state.level < 1) {
    CommonTip::show(texts::cardinfo("infirm_tip"));
    return;
  }
  user().teamInfo.setInfirmaryLevel(model.state.level);
  // The reply can arrive after the row has left the stage, and then no screen may open. id_ is the
  // player shown last.
  if (isOnStage()) openScreen("InfirmaryLayer", PlayerWish{.id = id_});
}
