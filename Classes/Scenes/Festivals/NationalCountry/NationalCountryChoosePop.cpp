/*
 * Lets the player pick a country from a grid and passes his choice to a callback. refreshView
 * builds one item for each country that can be shown, and a tap moves the frame through
 * setSelected. btnCheerCallback decides by the week and the present country whether to close,
 * choose at once, ask about the price or refuse. Both ways to a choice end in requestChoose, which
 * calls chosen_ and closes the pop.
 */
#include "Scenes/Festivals/NationalCountry/NationalCountryChoosePop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Phone/AuditUtil.h"

namespace {

constexpr int kFrame = 1;  // tag of the frame
// The price of a change in week 1 and in week 2. The array needs as many entries as kWeeks.
constexpr int kPrices[] = {300, 1000};

// Shortens large scores and drops the remainder: 9999 stays as it is, 12345 becomes "1万", and
// 9999999 is still "999万". From 10000000 on the larger unit is used, so 25000000 gives "2千万".
std::string shortScore(int score) {
  if (score > 9999999) return formatted("%d千万", score / 10000000);
  return score > 9999 ? formatted("%d万", score / 10000) : std::to_string(score);
}

}  // namespace

bool NationalCountryChoosePop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  Widget* layout = addLayout("NationalCountryChoosePop.json");
  layout->get("btn_cheer")->onTap(this, &NationalCountryChoosePop::btnCheerCallback);
  layout->get("btn_cancel")->onTap(this, &Pop::close);
  refreshView(*layout->get<ListView>("ListView"));
  return true;
}

void NationalCountryChoosePop::refreshView(ListView& list) {
  constexpr int kAcross = 4;
  constexpr Size kItem{100, 120};
  Dictionary<PlayerCountryVo> rows;
  PlayerCountry::getInstance()->getAllPlayerCountryDic(rows);
  const auto& countries = info_->awardInfo.countryList;
  // Rounds up, so that a line that isn't full still gets its height: 9 countries need 3 lines.
  const int lines = (countries.count() + kAcross - 1) / kAcross;
  auto board = make<Panel>(kAcross * kItem.width, static_cast<float>(lines) * kItem.height);
  int place = 0;
  for (auto [id, country] : countries) {
    const PlayerCountryVo* row = rows.at(id);
    // A country without a row or an icon is left out. place isn't raised for it, so the grid has
    // no hole.
    if (!row || row->getIcon() <= 0) continue;
    items_.set(id, createItem(country, *row));
    board->add(Ref<Widget>(items_.at(id)), static_cast<float>(place % kAcross) * kItem.width,
               board->height() - static_cast<float>(place / kAcross + 1) * kItem.height);
    ++place;
  }
  list.append(board);
  // Must come after the loop, because setSelected finds the frame through items_.
  setSelected(info_->userInfo.getCountryId());
}

Ref<Widget> NationalCountryChoosePop::createItem(const ActivityNatianalCountryVo& country, const PlayerCountryVo& row) {
  const auto item = make<Panel>(100.0f, 120.0f);
  item->setTag(country.getCountryId());
  item->setName(formatted("country %d", country.getCountryId()));
  auto* frame = item->add(make<ImageView>("zw_select1.png"), Vec{50, 60}, 0, kFrame);
  frame->setScale(0.6f);
  frame->setVisible(false);
  item->add(make<ImageView>("zwgjd_lcon_rd.png"), 14, 13)->setScale(0.5f);
  item->add(make<ImageView>(AuditUtil::getInstance()->getCountryImage(row.getIcon())), 50, 61)->setScale(0.6f);
  item->add(make<TextView>(row.getCountryName(), 16.0f), 50, 108);
  addText<TextView>(*item, texts::activity("NationalCountry2") + shortScore(country.getScore()), {23, 14},
                    {.size = 16});
  item->onTap(this, &NationalCountryChoosePop::btnChooseCallback);
  return item;
}

void NationalCountryChoosePop::setSelected(int id) {
  const auto frame = [this](int country, bool shown) {
    Widget* item = items_.at(country);
    if (item) item->child(kFrame)->setVisible(shown);
    return item != nullptr;
  };
  if (id == selected_) return;
  frame(selected_, false);
  // selected_ takes an id only if there is an item for it, so an unknown country can't be chosen.
  if (frame(id, true)) selected_ = id;
}

void NationalCountryChoosePop::btnCheerCallback() {
  const int supported = info_->userInfo.getCountryId(), week = info_->getWeek();
  // Nothing to send: the choice is the present country, no week is running, or no country is
  // selected.
  if (selected_ == supported || week == 0 || selected_ <= 0) return close();
  const bool choosable = week >= 1 && week <= kWeeks;
  // The first choice is free, so it needs no question about the price.
  if (supported == 0 && choosable) return requestChoose();
  const std::string title = texts::activitytwo("national3");
  if (choosable)
    question_ = CsCommonPop::show(title, texts::activitytwo("national4", kPrices[week - 1]),
                                  {this, &NationalCountryChoosePop::requestChoose});
  else
    CsCommonPop::tell(title, texts::activitytwo("national5"), {this, &Pop::close});
}

void NationalCountryChoosePop::requestChoose() {
  // Keeps the pop alive until the end of this method, even if the callback or close gives up other
  // references to it.
  const Ref<Pop> held(this);
  const int week = info_->getWeek();
  // Tested again, because this may run from the answer to the question, some time after the test
  // in btnCheerCallback.
  if (week >= 1 && week <= kWeeks) chosen_(selected_);
  close();
}
