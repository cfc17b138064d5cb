// Players rise to new levels with experience books.
#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Data/Items/Property.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerLevel.h"
#include "Model/Package/PropertyModel.h"
#include "Model/Reinforce/ReinforceModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Reinforce/ReinforceListLayer.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

using Card = PlayerInstanceVo;

constexpr int kLesson = 9, kBooks[] = {981, 982}, kLevelsPerStar = 10;
// The index is the number of stars, so a book costs 500 for a player with three stars.
constexpr int kPrices[] = {0, 150, 350, 500, 800, 1500, 2000, 3000, 10000};  // of a book, by the player's stars

// One list drives both the copying in grownTo and the adding in rise; an attribute that is not in
// it does not grow.
constexpr int Card::*kAttributes[] = {&Card::mSheMen,  &Card::mDaiQiu,    &Card::mChuanQiu, &Card::mJieWei,
                                      &Card::mDingRen, &Card::mQiangDuan, &Card::mLiLiang,  &Card::mJiShu,
                                      &Card::mSuDu,    &Card::mPuJiu,     &Card::m1VS1,     &Card::mZhiKong};

std::string word(const char* key) { return StringHelp::get("reinforce.xml", key); }

// The card as the tables have it at a level.
Ref<Card> grownTo(const Card& card, int level) {
  Card base;
  PlayerData::getInstance()->getPlayerInfoById(card.getPlayerId(), base);
  auto grown = make<Card>(card);
  // The copy may carry gains of its own, so the tables' values replace them first. The level must
  // be set before the calculation that follows.
  for (const auto attribute : kAttributes) (*grown).*attribute = base.*attribute;
  grown->setLevel(level);
  PlayerUtil::getInstance()->calcPlayerDataItem(*grown);
  return grown;
}

// Keeps the level between the present one and ten per star: three stars stop at 30 however much
// experience comes. The inner max keeps the limits in order, which clamp requires: a player at
// level 32 with three stars stays at 32.
int levelFor(const Card& card, int experience) {
  return std::clamp(PlayerLevel::getInstance()->getLevelByExp(experience), card.getLevel(),
                    std::max(card.getLevel(), card.getStar() * kLevelsPerStar));
}

// Feeds experience books to one chosen player. player_ and books_ hold the whole state; the
// methods that change the choice or the counts end in show, which redraws everything from them.
// Book counts come from the server on each entry and after each success. levelupCallback sends the
// chosen books, and only the answer changes the player: rise writes the new level and attributes,
// then clearBooks empties the choice and redraws.
class NewReinforceLayer : public SubLayer {
 public:
  bool init() override {
    setUp("rl_bkg.jpg", "qysj");
    root_ = addLayout("upgreade.json", {width() / 2, bottom()}, {0.5f, 0});
    const float space = top() - bottom() - root_->height();
    big_ = add(make<CardItem>(), width() / 2, top() - space / 2);
    // Leaves 20 units of air above the layout and never enlarges the card beyond 1.3.
    big_->setScale(std::min(1.3f, (space - 20) / big_->height()));
    big_->onTap(this, &NewReinforceLayer::bigCardCallback);
    hint_ = add(make<TextView>(word("choosePlayer"), 24.0f, colors::yellow), big_->position());
    levelUp_ = add(GmControl::createTextButton("shengji", {this, &NewReinforceLayer::levelupCallback}),
                   Vec{width() / 2, NewbieHelper::backButton().y}, 1);
    for (size_t i = 0; i < std::size(kBooks); ++i) {
      PropertyVo book;
      Property::getInstance()->getPropertyByType(kBooks[i], book);
      // The price in the item table serves as the experience that a book gives. The count stays 0
      // until the server answers.
      books_[i] = {0, 0, book.getPrice()};
      Widget* shown = bookView(i);
      // addBook finds the book again by this tag.
      shown->setTag(static_cast<int>(i));
      shown->get<ImageView>("icon")->load(std::to_string(book.getIcon()) + ".png");
      shown->get<TextView>("name")->setText(book.getName());
      shown->onTap(this, &NewReinforceLayer::addBook);
    }
    root_->get("clear")->onTap(this, &NewReinforceLayer::clearBooks);
    show();
    return true;
  }

  void onEnter() override {
    SubLayer::onEnter();
    observe("upgreade", &NewReinforceLayer::notificationCallback);
    requestPropertyNum();
    NewbieHelper& guide = *NewbieHelper::getInstance();
    guide.checkHelpStep(kLesson, 3, NewbieHelper::middleOf(*big_));
    guide.checkHelpStep(kLesson, 7, NewbieHelper::middleOf(*bookView(0)->get("icon")));
  }

 private:
  struct Book {
    int count = 0, chosen = 0, experience = 0;
  };

  Widget* bookView(size_t i) const { return root_->get(i ? "book2" : "book1"); }
  int provided() const { return books_[0].chosen * books_[0].experience + books_[1].chosen * books_[1].experience; }
  // Experience still missing to the first point of the highest level that the stars allow. It is 0
  // without a player, and 0 or less once that level is reached.
  int needed() const {
    return player_ ? PlayerLevel::getInstance()->getLevelMinExp(player_->getStar() * kLevelsPerStar) - player_->getExp()
                   : 0;
  }

  void requestPropertyNum() {
    counts_.send(this, &NewReinforceLayer::onPropertyNumCb, &PropertyModel::getSomePropertyNum,
                 format("%d-%d", kBooks[0], kBooks[1]));
  }
  void onPropertyNumCb(PropertyModel& model) {
    if (CommonTip::showFailure(model)) return;
    for (size_t i = 0; i < std::size(kBooks); ++i) {
      // A kind that is absent from the answer counts as none owned.
      const PropertyVo* counted = model.propNumDic.at(kBooks[i]);
      books_[i].count = counted ? counted->getPropNum() : 0;
    }
    show();
  }

  void bigCardCallback() {
    auto list = make<ReinforceListLayer>();
    list->setBigCardList(player_ ? player_->getId() : 0);
    list->chooseOne({this, &NewReinforceLayer::upDateBigCard});
  }
  void upDateBigCard(long long id) {
    player_ = Ref<Card>(user().playerDic.at(id));
    // Books chosen for the player before would not fit the new one's limit and price; this also
    // redraws the card.
    clearBooks();
  }

  void addBook(Widget* shown) {
    Book& book = books_[static_cast<size_t>(shown->tag())];
    if (!player_) return void(CommonTip::show(word("bigcard")));
    // Checked before the book is added, so the last one may overshoot: with 500 needed and books
    // of 300, the second is still taken at 300 and the third is refused at 600. levelFor then
    // holds the level at its limit.
    if (provided() >= needed()) return void(CommonTip::show(word("fulllevel")));
    if (book.chosen >= book.count) return void(CommonTip::show(word("noprop")));
    ++book.chosen;
    show();
  }
  void clearBooks() {
    for (Book& book : books_) book.chosen = 0;
    show();
  }

  void show() {
    hint_->setVisible(!player_);
    if (player_) big_->setConfigData(make<ConfigCardItem>(*player_));
    const int gained = provided(), level = player_ ? player_->getLevel() : 0;
    // A preview by the same rule that rise applies, so the level shown matches the result for the
    // same experience.
    const int next = player_ ? levelFor(*player_, player_->getExp() + gained) : 0;
    root_->get<TextView>("level")->setText(!player_       ? word("nobody")
                                           : next > level ? format("Lv%d → Lv%d", level, next)
                                                          : format("Lv%d", level));
    root_->get<TextView>("gained")->setText(format(word("gained"), gained));
    // The clamp keeps the index within the nine prices. Three stars and four chosen books make 4 *
    // 500 = 2000.
    const int price = player_ ? kPrices[std::clamp(player_->getStar(), 0, 8)] : 0;
    root_->get<TextView>("cost")->setText(format(word("cost"), price * (books_[0].chosen + books_[1].chosen)));
    showProgress(level);
    for (size_t i = 0; i < std::size(kBooks); ++i) {
      bookView(i)->get<TextView>("count")->setText(format("x%d", books_[i].count));
      bookView(i)->get<TextView>("chosen")->setText(books_[i].chosen ? std::to_string(books_[i].chosen) : "");
    }
    // Without chosen books there is nothing to send.
    levelUp_->setEnabled(gained > 0);
  }
  void showProgress(int level) {
    PlayerLevel& levels = *PlayerLevel::getInstance();
    const int from = level ? levels.getLevelMinExp(level) : 0, to = level ? levels.getLevelMaxExp(level) : 0;
    // Level 0 stands for no player: both limits are then 0, so the share is 0 and player_ is not
    // touched. With limits 200 and 300, 250 experience gives a half.
    const float share = to > from ? static_cast<float>(player_->getExp() - from) / static_cast<float>(to - from) : 0;
    root_->get<LoadingBar>("progress")->setPercent(100 * std::clamp(share, 0.0f, 1.0f));
  }

  void levelupCallback() {
    // The lesson's notice also calls this, past the disabled button, so the conditions are checked
    // here again.
    if (!player_ || provided() == 0) return;
    // Two books of the first kind and one of the second are sent as "981-2|982-1".
    reinforce_.send(this, &NewReinforceLayer::onReinforceCb, &ReinforceModel::reinforcePlayer, player_->getId(), "",
                    format("%d-%d|%d-%d", kBooks[0], books_[0].chosen, kBooks[1], books_[1].chosen));
  }
  void onReinforceCb(ReinforceModel& model) {
    if (OutOfMoneyPop::showFailure(model, 3)) return;
    user().teamInfo.setCoin(model.getCoin());
    notifications::post("teaminfo");
    // Must come before clearBooks, whose redraw reads the player's new level and experience.
    rise(model.getExp());
    clearBooks();
    // The second factor undoes the first, so the card ends at the scale that init gave it.
    big_->run(act::sequence({act::scaleBy(0.15f, 1.1f), act::scaleBy(0.2f, 1 / 1.1f)}));
    requestPropertyNum();
    NewbieHelper::getInstance()->checkHelpStep(kLesson, 13, NewbieHelper::backButton());
  }
  void rise(int experience) {
    Card& player = *player_;
    const int level = levelFor(player, experience);
    // Both cards are built while the player still has the old level, which the first one needs.
    const Ref<Card> before = grownTo(player, player.getLevel()), after = grownTo(player, level);
    // Adds only the growth between the two levels, so that gains from elsewhere survive: if the
    // tables say 70 before and 74 after, a player with 75 gets 79.
    for (const auto attribute : kAttributes) player.*attribute += (*after).*attribute - (*before).*attribute;
    player.setExp(experience);
    player.setLevel(level);
    // The ratings are calculated after attributes and level are final, and the notice goes out
    // last, so listeners find a finished player.
    user().calcPlayerZhanli(player, true);
    PlayerUtil::calcLineRatings(player);
    user().setPlayerBattleSyncFlag(1);
    notifications::post("updatePlayer", player_);
  }

  void notificationCallback(int lesson) {
    constexpr int kChoosePlayer = 904, kAddBook = 908, kLevelUp = 912;
    if (lesson == kChoosePlayer) bigCardCallback();
    if (lesson == kLevelUp) levelupCallback();
    // Only the notice for adding a book goes on from here, to point the lesson at the level-up
    // button.
    if (lesson != kAddBook) return;
    addBook(bookView(0));
    NewbieHelper::getInstance()->setSubHelpStep(10);
    NewbieHelper::getInstance()->checkHelpStep(kLesson, 11, NewbieHelper::middleOf(*levelUp_));
  }

  Widget* root_ = nullptr;
  CardItem* big_ = nullptr;
  TextView* hint_ = nullptr;
  ControlButton* levelUp_ = nullptr;
  Ref<Card> player_;
  Book books_[2];
  Pending<PropertyModel> counts_;
  Pending<ReinforceModel> reinforce_;
};

// Other kinds of training have a number above 0.
const Door newReinforceDoor{"NewReinforceLayer", [](int) { return make<NewReinforceLayer>(); },
                            [](int kind) { return kind == 0; }};

}  // namespace
