#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"
#include "Scenes/Cards/CardInfo/StatusRow.h"

class CardItem;
class PowerBar;
class ScrollView;
class SkillInfoItem;
class TiliBar;

// How the information pages of the different squads differ. The defaults are for the club's players.
struct InfoLook {
  bool honourBlock = false;  // shows rating, type and honour level above the skill, and no favour
  // Shows the skill at its highest value. A player without a skill shows the one that such honour players share.
  bool honourSkill = false;
  bool skins = true;        // offers skins, if the card allows them
  bool skinScreen = true;   // false: a tap on the card only shows the skin that he wears, in a pop
  bool clanRating = false;  // honour block and skin pop show getZonghe3() as the rating
  bool skillBreak = true;   // offers skill breakthroughs, if the card can be managed
  bool bindMark = true;     // shows in the honour block whether the user's own player is bound
  bool allBound = false;    // shows every player as bound
  bool fullFavour = true;   // "fullView" of PlayerFetterItem::setData()
  bool flag = false;        // the player's country on the big card, in place of his club's badge
  bool clubStamina = true;  // a stamina refill changes the club's record of the player; false: the squad's record
  StatusRow::Look status{};
  int (*favourLevel)(const ShownCard&) = nullptr;            // null: the level in the user's club
  int (*skillOf)(const PlayerInstanceVo&) = nullptr;         // null: his first skill
  std::string (*typeOf)(const PlayerInstanceVo&) = nullptr;  // null: the name of his player type
  void (*openSkins)(CardScreen&) = nullptr;                  // opens skins of another kind, by the skin button only
};

// Big card, eight bars, condition and stamina, skill, favour or honour, and the description, which a row of buttons can
// replace. If the window is too low for all that, the page scrolls.
class InfoPage : public CardPage {
 public:
  InfoPage(CardScreen& screen, const InfoLook& look) : CardPage(screen), look_(look) {}
  bool init() override;
  void refresh() override;
  void showValues() override;

  template <class T>
  T* addActions(const Ref<T>& row) {  // the row's children must be at y = 0
    actions_ = sheet_->add(row, 0, actionsY_);
    actions_->setVisible(false);
    return row.get();
  }
  void showActions(bool actions);  // false: shows the description
  void scrollToActions();
  void showBind(bool bound);
  void notifyUpdateTili(int stamina);

 private:
  const PlayerInstanceVo& shown() const;
  bool hasFavour() const;
  std::string typeName(const PlayerInstanceVo& player) const;
  Button* addButton(const char* name, const char* normal, const char* pressed, const char* off, Vec place);
  ImageView* addHeading(const char* picture, float y);

  void addSheet(float boardHeight);
  void addCardAndBars(float y);
  void addStatus(const Ref<Sprite>& board, float y);
  void addHonourBlock(float y);
  void addSkill(float y);
  void addFavour(float y);
  void addDescription(float y);

  void showBigCard(const Ref<ConfigCardItem>& card);
  void showBars(const CardBars& bars);
  bool showMoved();
  void showSkill(const PlayerInstanceVo& player);
  void showHonour(const PlayerInstanceVo& player, int honourLevel);
  void showStamina(int stamina);
  void updateSkinStatus();

  void cardTapped();
  void enterSkinLayer();
  void shuxinEvent();
  void chanchuEvent();
  void tiliHuifuEvent();
  void onGetAddTiliLimit();
  void skillBreakBtnCallBack();
  void fetterCallback();

  const InfoLook look_;
  Widget *sheet_ = nullptr, *actions_ = nullptr;
  float actionsY_ = 0;
  CardItem* bigCard_ = nullptr;
  std::array<PowerBar*, 8> bars_{};
  StatusRow* status_ = nullptr;
  Label *type_ = nullptr, *honourLines_[3] = {};
  TiliBar* tiliBar_ = nullptr;
  int stamina_ = 0;
  Button *skinBtn_ = nullptr, *tiliBtn_ = nullptr, *skillBreakBtn_ = nullptr;
  SkillInfoItem* skill_ = nullptr;
  ImageView *skillMax_ = nullptr, *bind_ = nullptr, *descTitle_ = nullptr;
  ScrollView *sheetView_ = nullptr, *descView_ = nullptr;
  Pending<StadiumModel> stadium_;
};
