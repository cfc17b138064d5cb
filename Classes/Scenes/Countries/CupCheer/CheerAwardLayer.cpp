/*
 * Shows two tabs, the cheer levels of two countries and the awards by rank. Each tab has a page
 * with a list, and its response is requested when the tab is shown without one. levels_ and
 * awards_ keep the responses, because the lists' rows are filled from them. Buying a level drops
 * levels_ and requests it again, so that states and prices are current.
 */
#include "Scenes/Countries/CupCheer/CheerAwardLayer.h"

#include "Base/Page.h"
#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/taps.h"

namespace {

constexpr Color kChosenCountry{0, 252, 255}, kCurrentLevel{255, 127, 0};

// A tab that can be tapped even while the shown page has no response yet.
struct CheerTab : CheckBox, WayOut {};

// Shows a cup and the rank for the first two ranks, and a picture for the next two bands.
void addPlace(Widget& row, int lastRank) {
  // Rank 4 gives picture 1 and rank 8 picture 2. Ranks other than 1, 2, 4 and 8 add nothing to the
  // row.
  if (lastRank == 4 || lastRank == 8)
    row.add(make<ImageView>(formatted("cseu_cheer_award%d.png", lastRank / 4)), 81, 60);
  if (lastRank != 1 && lastRank != 2) return;
  row.add(make<ImageView>(formatted("ls_cup%d.png", lastRank)), 36, 60)->setScale(0.5f);
  float x = 56;
  // Places each part at the right end of the one before, so the last picture follows the number
  // whatever its width.
  const auto append = [&](const Ref<Widget>& part) {
    row.add(part, x, 60)->setAnchor(0, 0.5f);
    x += part->width();
  };
  append(make<ImageView>("rank_di01.png"));
  append(make<PictureTextView>(std::to_string(lastRank), "rank_num1.png", 16, 23, '/'));
  append(make<ImageView>("rank_min01.png"));
}

}  // namespace

bool CheerAwardLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float head = layout.getMidLayoutTop(), foot = layout.getMidLayoutBottom(), middle = height() / 2;
  add(make<Sprite>("cseu_bkg5.jpg"), Vec{width() / 2, height()}, -2)->setAnchor(0.5f, 1);
  addBackBar(*this);
  for (const Tab tab : {Levels, Awards}) {
    const std::string off = formatted("cseu_cheer_award%d_1t.png", tab + 1),
                      on = formatted("cseu_cheer_award%d_2t.png", tab + 1);
    tabs_[tab] = add(make<CheerTab>(), tab == Levels ? 160 : 480, head - 33);
    tabs_[tab]->load(off, off, on, on, on);
    tabs_[tab]->setName(tab == Levels ? "levels" : "awards");
    tabs_[tab]->onChange(this, &CheerAwardLayer::awardBtnCheckCallback);
    // The pages sit at the middle of the layer, so positions inside them count from there.
    pages_[tab] = add(make<Widget>(), size().middle());
    // The list of levels is 69 lower than the other, which leaves room for the bar with the two
    // countries.
    const float height = head - (tab == Levels ? 135 : 66) - foot;
    const auto fill = tab == Levels ? MixedRowList::Fill(this, &CheerAwardLayer::showLevel)
                                    : MixedRowList::Fill(this, &CheerAwardLayer::showAward);
    // -320 is the left edge of a list 640 wide, and foot - middle turns the layer's lower limit
    // into the page's coordinates.
    lists_[tab] = pages_[tab]->add(make<MixedRowList>(Size{640, height}, fill), -320, foot - middle);
    lists_[tab]->setBounces(false);
  }
  addLevels();
  return true;
}

void CheerAwardLayer::addLevels() {
  const float y = LayoutHelp::getInstance()->getMidLayoutTop() - 100.5f - height() / 2;
  auto* bar = pages_[Levels]->add(make<Widget>());
  bar->add(make<ImageView>("cup_main_panel1.png"), 0, y);
  for (const int country : {0, 1}) {
    // The tag is the key of the country in cheerLevelDic, 0 or 1, and cheerTypeTouchEvent makes it
    // country_.
    auto* tab = bar->add(make<ImageView>("cup_main_panel2.png"), Vec{country ? 151.0f : -151, y}, 0, country);
    tab->setName(formatted("country %d", country + 1));
    tab->onTap(this, &CheerAwardLayer::cheerTypeTouchEvent);
    countries_[country] = tab->add(make<TextView>());
  }
  // Hidden until a response has come, as there is nothing to fill it with.
  pages_[Levels]->setVisible(false);
}

void CheerAwardLayer::onEnter() {
  SubLayer::onEnter();
  levels_ = {};  // the next level may have been bought, and then the price is higher
  // Only the levels were dropped, so awards that are already loaded are shown again without a
  // request.
  showTab(tab_);
}

void CheerAwardLayer::showTab(Tab tab) {
  tab_ = tab;
  for (const Tab other : {Levels, Awards}) {
    tabs_[other]->setSelected(other == tab);
    // The selected tab takes no taps, so it cannot be unticked.
    tabs_[other]->setTouchable(other != tab);
    // A page without its response stays hidden. This matters after levels_ was dropped, as the
    // list still has rows whose data is gone.
    pages_[other]->setVisible(other == tab && (other == Levels ? levels_ : awards_));
  }
  // It has to stand before both requests, since it works through its lifetime, which ends with
  // this method.
  const taps::CausedByTap byItself(false);  // the page needs these requests, so they do not count as caused by the tap
  if (tab == Levels && !levels_) requestCheerLevelInfo();
  if (tab == Awards && !awards_)
    request_.ask(this, &CheerAwardLayer::onCheerAwardInfoCb, &CsCheerModel::getCheerAwardList, kind_.commands);
}

// ---- levels

void CheerAwardLayer::onCheerLevelInfoCb(CsCheerModel& model) {
  // The reference keeps the model alive after the callback, as showLevel, addPrice and mayUpgrade
  // read it later.
  levels_ = Ref<CsCheerModel>(&model);
  // The player may have changed to the other tab while the request was under way.
  pages_[Levels]->setVisible(tab_ == Levels);
  for (const int country : {0, 1}) {
    // A country that the response lacks gets an empty caption.
    const CsCheerLevelVo* record = model.cheerLevelDic.at(country);
    countries_[country]->setText(
        record ? texts::cseurocup("cheerAward5", record->getCountryName(), record->getCurLevel()) : "");
  }
  updateCheerLevelPanel();
}

void CheerAwardLayer::cheerTypeTouchEvent(Widget* tab) {
  // A tap on the country already shown would only throw the list back to its top.
  if (tab->tag() == country_) return;
  country_ = tab->tag();
  updateCheerLevelPanel();
  lists_[Levels]->scrollToTop();
}

void CheerAwardLayer::updateCheerLevelPanel() {
  constexpr float kLevelStep = 104;
  for (const int country : {0, 1}) countries_[country]->setColor(country == country_ ? kChosenCountry : colors::white);
  const CsCheerLevelVo* record = levels_->cheerLevelDic.at(country_);
  // Without a record the list gets no rows, and showLevel relies on that.
  lists_[Levels]->setRows(record ? static_cast<size_t>(record->levelAwardDic.count()) : 0, kLevelStep);
}

void CheerAwardLayer::showLevel(Widget& row, size_t index) {
  // Neither lookup is checked: rows exist only if the country has a record, and the keys of
  // levelAwardDic must run from 0 without gaps.
  const CsCheerLevelVo& country = *levels_->cheerLevelDic.at(country_);
  const CsCheerLevelAwardVo& level = *country.levelAwardDic.at(static_cast<long long>(index));
  // Level 0 has a picture without a number, its own lines of text and no price.
  const bool first = level.getLevel() < 1;
  row.add(make<ImageView>("so_stadium_panel6.png"), 320, 50);
  row.add(make<ImageView>(first ? "cseu_cheer_level0.png" : "cseu_cheer_level1.png"), 85, 50);
  if (!first)
    row.add(make<PictureTextView>(std::to_string(level.getLevel()), "cseu_num2.png", 20, 35, '0'), 137, 50)
        ->setAnchor(0, 0.5f);

  // The current level stands out in orange, all others are green.
  const Color color = level.getStatus() == CsCheerLevelAwardVo::kCurrent ? kCurrentLevel : colors::green;
  // Lines go down in steps of 40, so the first is at 70 and the second at 30.
  float y = 70;
  for (const CheerKind::LevelLine& line : first ? kind_.firstLevelLines : kind_.levelLines) {
    auto* caption = row.add(make<TextView>(texts::cseurocup(line.caption), 20.0f, color), 160, y);
    caption->setAnchor(0, 0.5f);
    // A pointer to a member, through which the CheerKind decides which number of the level a line
    // shows.
    const auto number = line.number;
    row.add(make<TextView>(texts::cseurocup(line.value, level.*number), 20.0f, color), 160 + caption->width(), y)
        ->setAnchor(0, 0.5f);
    y -= 40;
  }
  if (!first) addPrice(row, index, level);
}

void CheerAwardLayer::addPrice(Widget& row, size_t index, const CsCheerLevelAwardVo& level) {
  const int state = level.getStatus();
  // The current level gets a picture in place of button and price.
  if (state == CsCheerLevelAwardVo::kCurrent)
    return void(row.add(make<ImageView>("cseu_cheer_award_curImg.png"), 566, 50)->setName("current"));
  // A level in any state besides next and later has nothing to buy, so this part of its row stays
  // empty.
  if (state != CsCheerLevelAwardVo::kNext && state != CsCheerLevelAwardVo::kLater) return;
  // The row's index serves as the tag, by which upgradeCheerLevelCallback finds the level again.
  auto* upgrade = row.add(make<Button>("shengji002_1t.png", "shengji002_2t.png", "shengji002_3t.png"), Vec{566, 66}, 0,
                          static_cast<int>(index));
  upgrade->setName("upgrade");
  upgrade->onTap(this, &CheerAwardLayer::upgradeCheerLevelCallback);
  // Later levels show their button and price as well, but only the next one can be bought, and
  // only where mayUpgrade agrees.
  upgrade->setEnabled(state == CsCheerLevelAwardVo::kNext &&
                      mayUpgrade(levels_->cheerLevelDic.at(country_)->getCountryId()));
  auto* price = row.addNode(make<LabelCoin>(std::to_string(level.getNeedDiamond()), 20.0f, Currency::Diamond));
  price->setColor(kCurrentLevel);
  // Half the width is taken off so that the price is centred under the button at 566, however many
  // digits it has.
  price->setPosition(566 - price->width() / 2, 19);
}

// Returns whether a level of this country can be bought. It must be the country of the player's own team or, if that
// does not play, the one that he cheers for, and the match must not have begun.
bool CheerAwardLayer::mayUpgrade(int countryId) const {
  // Stages 0 to 2 still allow buying; a negative stage or one above 2 does not.
  constexpr int kLastStage = 2;
  const int own = levels_->getIsMatchTeam() == 1 ? levels_->getMatchTeamCountryId() : match_.cheerCountryId;
  // The check for own > 0 keeps a missing country, given as 0, from matching a record whose id is
  // 0 too.
  return own > 0 && own == countryId && match_.matchStage >= 0 && match_.matchStage <= kLastStage;
}

void CheerAwardLayer::upgradeCheerLevelCallback(Widget* button) {
  const CsCheerLevelVo* country = levels_->cheerLevelDic.at(country_);
  // A tag or country that the current response does not have leads to null, and then the tap is
  // ignored.
  const CsCheerLevelAwardVo* level = country ? country->levelAwardDic.at(button->tag()) : nullptr;
  if (!level) return;
  auto* question = CsCommonPop::show({}, texts::cseurocup("cheerTip4", level->getNeedDiamond(), level->getLevel()),
                                     {this, &CheerAwardLayer::upgrade, country->getCountryId()});
  // The question ends when the match begins, as no level can be bought after that. A begin of 0
  // sets no such limit.
  if (question && match_.begin > 0) question->endsIn(match_.begin - serverNow());
}

void CheerAwardLayer::upgrade(int countryId) {
  // The request names the match type and the country but not the level, so the level in the
  // question is only what the player was shown.
  request_.send(this, &CheerAwardLayer::onUpgradeCheerLevel, &CsCheerModel::upgradeCheerLevel, kind_.commands,
                match_.type, countryId);
}

void CheerAwardLayer::onUpgradeCheerLevel(CsCheerModel& model) {
  // On a failure the page and its prices stay as they are.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) return;
  pages_[Levels]->setVisible(false);  // the prices on the page are outdated
  // The page is hidden before this, because its rows read levels_ and must not be used while it is
  // empty.
  levels_ = {};
  requestCheerLevelInfo();
}

// ---- awards

void CheerAwardLayer::onCheerAwardInfoCb(CsCheerModel& model) {
  awards_ = Ref<CsCheerModel>(&model);
  // As with the levels, the response may arrive after the player has left this tab.
  pages_[Awards]->setVisible(tab_ == Awards);
  // Rows are 121 high, which is why showAward centres its panel at 60.5.
  lists_[Awards]->setRows(static_cast<size_t>(model.awardDic.count()), 121);
}

void CheerAwardLayer::showAward(Widget& row, size_t index) {
  // The rows run from 0 to count - 1, so awardDic must have each of these keys.
  const CseuAwardVo& award = *awards_->awardDic.at(static_cast<long long>(index));
  row.add(make<ImageView>("panel007.png"), 320, 60.5f);
  addPlace(row, award.getLastRank());
  showGoods(row, award.awardPackage.goods, {.first = {210, 60}, .width = 82, .step = 100});
}
