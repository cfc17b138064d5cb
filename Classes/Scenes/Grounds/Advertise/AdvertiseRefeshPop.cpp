/*
 * Offers two kinds of search and passes the chosen one, with the ticked awards, to the callback
 * given by the page that opened the popup. boxes_ holds just the check boxes in use for this kind,
 * in the order of the id tables, and both the surcharge and the list of awards are derived from
 * it. The popup only compares the price with the player's diamonds; it deducts nothing itself.
 */
#include "Scenes/Grounds/Advertise/AdvertiseRefeshPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Currency.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kSearchTag = 200;  // a search button's tag is this plus its operation

// Ids of the goods, in the order of the check boxes.
constexpr int kMarketingAwards[] = {1030, 701, 717, 778}, kLeagueAwards[] = {713, 714, 778};

}  // namespace

// The order of the searches is their operation number: search() finds operation 1 at index 0 and
// operation 2 at index 1.
AdvertiseRefeshPop::AdvertiseRefeshPop(int kind, const AdBusinessInfoVo& counts, const Searched& searched)
    : kind_(kind),
      searched_(searched),
      searches_{{"btn_xxyw", counts.getBrandFreeCount(), counts.getBrandDiamond()},
                {"btn_xxds", counts.getOpponentFreeCount(), counts.getOpponentDiamond()}} {}

bool AdvertiseRefeshPop::init() {
  setUp({.board = ""});
  Widget* root = addLayout("AdRefeshPop.json");
  root->get<ImageView>("img_bg1")->load("emailpop001.png");
  root->get<ImageView>("img_bg2")->load("emailpop001.png");
  root->get<Button>("btn_close")->load("fl_close_btn_1t.png", "fl_close_btn_2t.png", "fl_close_btn_1t.png");
  root->get("btn_close")->onTap(this, &Pop::close);
  const int boxes = kind_ == AdBrandVo::kMarketing ? 4 : 3;
  for (int i = 1; i <= 4; ++i) {
    auto* box = root->get<CheckBox>(formatted("checkbox%d", i));
    box->setSelected(true);
    box->onChange(this, &AdvertiseRefeshPop::checkBoxCallback);
    // The fourth box is ticked too, but a league doesn't use it. Left out of boxes_, it can't
    // count as a choice or affect the surcharge.
    if (i <= boxes) boxes_.push_back(box);
  }
  if (kind_ == AdBrandVo::kLeague) {
    constexpr const char* kNames[] = {"ad_ouyuan", "ad_zuanshi", "ad_drums"};
    for (int i = 0; i < 3; ++i) boxes_[i]->get<TextView>("lab")->setText(texts::advertise(kNames[i]));
    root->get("checkbox4")->setVisible(false);
    root->get("checkbox4")->setTouchable(false);
    auto* board = root->get<ImageView>("img_bg2");
    board->setKeepsSize(true);
    board->setSize(478, 120);
  }
  int operation = 0;
  for (Search& search : searches_) {
    search.widget = root->get(search.button);
    // Gives the tags 201 and 202, from which search() recovers the operation.
    search.widget->setTag(kSearchTag + ++operation);
    search.widget->onTap(this, &AdvertiseRefeshPop::search);
    search.price = search.widget->addNode(make<LabelCoin>("0", 20.0f, Currency::Diamond), -25, -44);
    search.price->setColor(colors::white);
  }
  showPrices();
  return true;
}

// Keeps at least one box ticked.
void AdvertiseRefeshPop::checkBoxCallback(Widget* box) {
  if (std::ranges::none_of(boxes_, &CheckBox::isSelected)) static_cast<CheckBox*>(box)->setSelected(true);
  showPrices();
}

// In diamonds, added once however many boxes are unticked.
int AdvertiseRefeshPop::surcharge() const { return std::ranges::all_of(boxes_, &CheckBox::isSelected) ? 0 : 20; }

// Runs after each change of a box, since one unticked award turns a price of 50 into 70. While
// free searches remain, their number is shown in place of the price.
void AdvertiseRefeshPop::showPrices() {
  for (const Search& search : searches_) {
    auto* free = search.widget->get<TextView>("lab_free");
    free->setVisible(search.freeCount > 0);
    free->setText(texts::advertise("ad_free_count", search.freeCount));
    search.price->setVisible(search.freeCount <= 0);
    search.price->setText(std::to_string(search.diamonds + surcharge()));
  }
}

void AdvertiseRefeshPop::search(Widget* button) {
  const int operation = button->tag() - kSearchTag, diamonds = user().teamInfo.getDiamond();
  const Search& search = searches_[operation - 1];
  // A free search needs no diamonds, even with awards left out. A paid one needs the full price
  // and at least one diamond, even if the price were 0.
  if (search.freeCount > 0 || (diamonds > 0 && diamonds >= search.diamonds + surcharge())) {
    const int* ids = kind_ == AdBrandVo::kMarketing ? kMarketingAwards : kLeagueAwards;
    std::string awards;
    // For marketing with the first and third boxes ticked, this builds "1030-717". The ids are
    // matched by index, so the tables must keep the order of the boxes.
    for (size_t i = 0; i < boxes_.size(); ++i)
      if (boxes_[i]->isSelected()) awards += (awards.empty() ? "" : "-") + std::to_string(ids[i]);
    searched_(operation, awards);
  } else {
    OutOfMoneyPop::show(code::kNoDiamonds, "", OutOfMoneyPop::Advertising);
  }
  // Closes after a search and after a shortage alike.
  close();
}
