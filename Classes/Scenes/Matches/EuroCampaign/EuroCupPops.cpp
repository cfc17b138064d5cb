/*
 * Builds the three pops of the campaign: one to choose between playing and sweeping, one to buy
 * another campaign and one to tell a result. They decide nothing themselves. What they show comes
 * in through the constructor, and a tap runs a callback of the layer that opened them.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupPops.h"

#include "Base/Texts.h"
#include "Data/Campaigns/EuroCupPvePlayer.h"
#include "Data/Club/UserVip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

bool EuroCupPlayerPop::init() {
  setUp({.board = "ec_team3.png"});
  EuroCupPvePlayerVo country;
  EuroCupPvePlayer::getInstance()->getCountryInfoWithType(difficulty_, countryId_, country);
  const auto [width, height] = board()->size();
  const float middle = width / 2;
  // The flag is left out if the lookup finds no picture; the rest of the board does not depend on
  // it.
  if (const std::string flag = GmControl::getImageNameOrDefault(formatted("%d.png", country.getIcon()), "");
      !flag.empty()) {
    auto* picture = board()->add(make<Sprite>(flag), middle - 57, height - 95);
    // Brings the flag to a width of 55 whatever its picture measures: one that is 110 wide gets
    // the scale 0.5.
    picture->setScale(55 / picture->width());
  }
  addText(*board(), country.getName(), {middle, height - 95}, {.size = 30});
  addText(country.getTitle(), 20, middle - 180, height - 155, 360, Align::Left)->setAnchor(0, 1);
  addText(country.getDesc(), 20, middle - 180, height - 205, 360, Align::Left)->setAnchor(0, 1);
  addButton("ec_tz_1t.png", "ec_tz_2t.png", middle - 90, 85, {this, &EuroCupPlayerPop::tiaozhanBtnCallback})
      ->setName("challenge");
  addButton("ec_sd_1t.png", "ec_sd_2t.png", middle + 90, 85, {this, &EuroCupPlayerPop::saodangBtnCallback})
      ->setName("sweep");
  auto* price = board()->add(make<LabelCoin>(std::to_string(price_), 20.0f, Currency::Diamond));
  // Moved left by half its own width, which depends on the digits of the price, to sit below the
  // sweep button.
  price->setPosition(middle + 90 - price->width() / 2, 50);
  addButton("signinclose.png", "signinclose.png", middle + 210, height - 38, {this, &EuroCupPlayerPop::close})
      ->setName("close");
  return true;
}

// The callback is a member of the pop, so it runs before close(), which may release the pop.
void EuroCupPlayerPop::tiaozhanBtnCallback() {
  challenge_();
  close();
}

void EuroCupPlayerPop::saodangBtnCallback() {
  sweep_();
  close();
}

// The depth counts down from the top edge of the board, and the text hangs from that point.
void EuroCupResetPop::addLine(const std::string& text, float depth) {
  addText(text, 22, board()->width() / 2, board()->height() - depth)->setAnchor(0.5f, 1);
}

bool EuroCupResetPop::init() {
  setUp({});
  if (resetsLeft_ >= 1) {
    addLine(texts::popup("eurocupreset0", price_), 80);
    addLine(texts::popup("eurocupreset1", resetsLeft_), 110);
    addOkAndCancel({this, &EuroCupResetPop::okBtnCallback}, {this, &EuroCupResetPop::close});
    return true;
  }
  addLine(texts::popup("eurocupreset2"), 80);
  // The additional line appears only below the highest VIP level.
  if (user().teamInfo.getVip() < UserVip::getInstance()->getMaxVip()) addLine(texts::popup("eurocupreset3"), 110);
  addOk({this, &EuroCupResetPop::close});
  return true;
}

void EuroCupResetPop::okBtnCallback() {
  reset_();
  close();
}

bool EuroCupAnimation::init() {
  setUp({.board = "ec_bkg4.jpg"});
  const auto [width, height] = board()->size();
  // Has to follow the order of the enum Result. Champion has the value 3, so it gets the number 5
  // and with it ec_anim5.png, eurotitle5 and eurodesc5.
  static constexpr int kNumbers[] = {2, 1, 3, 5, 4};  // by result: its number in the names of pictures and texts
  const int number = kNumbers[result_];
  board()->add(make<Sprite>(formatted("ec_anim%d.png", number)), width / 2, height / 2 - 40);
  const auto words = [&](const char* key) {
    const std::string name = formatted(key, number);
    // The texts for OutInFinals are fetched without the name of the country.
    return result_ == OutInFinals ? texts::worldcup(name) : texts::worldcup(name, country_);
  };
  addText(words("eurotitle%d"), 22, width / 2, height / 2 + 257, 450)->setColor(colors::red);
  auto* text = addText(words("eurodesc%d"), 20, width / 2, height / 2 + 236, 450, Align::Left);
  text->setAnchor(0.5f, 1);
  text->setColor(colors::black);
  // Added to the pop and not to its board, hence this->width(): the plain name width is that of
  // the board here.
  auto* ok = add(GmControl::createButton("ms_btn1_1t.png", "ms_btn1_2t.png", "",
                                         {this, &EuroCupAnimation::okBtnCallback}, buttonPriority()),
                 Vec{this->width() / 2, LayoutHelp::getInstance()->getOffsetBottom() + 32}, 10);
  ok->setName("ok");
  return true;
}

void EuroCupAnimation::okBtnCallback() {
  // close() may drop the last reference to the pop. This one keeps read_ alive until it has run.
  // Closing comes first because read_ may open the next pop.
  const Ref<EuroCupAnimation> alive(this);
  close();
  read_();
}
