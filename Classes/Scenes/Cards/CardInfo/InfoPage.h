#pragma once
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Scenes/Cards/CardInfo/CardScreen.h"
#include "Scenes/Cards/CardInfo/StatusRow.h"

class CardItem;
class PowerBar;
class ScrollView;
class SkillInfoItem;
class TiliBar;

// What the information pages of the modes differ in; the defaults are those of the club's players.
struct InfoLook {
  bool honourBlock = false;  // rating, type and honour level above the skill, and no favour
  bool honourSkill = false;  // the skill has its highest value, and whoever has none shows that of the honour players
  bool skins = true;         // where the card allows them
  bool skinScreen = true;    // else there is only the pop of the skin that he wears
  bool clanRating = false;   // the honour block and that pop show getZonghe3()
  bool skillBreak = true;    // where the card can be managed
  bool bindMark = true;      // in the honour block of the user's own player
  bool allBound = false;     // there everybody has the mark of who is bound
  bool fullFavour = true;    // see PlayerFetterItem
  bool flag = false;         // the player's country on the big card, in place of his club's badge
  bool clubStamina = true;   // a refill is the club's player's; else that of the squad's record
  StatusRow::Look status{};
  int (*favourLevel)(const ShownCard&) = nullptr;            // none: the user's
  int (*skillOf)(const PlayerInstanceVo&) = nullptr;         // none: his first
  std::string (*typeOf)(const PlayerInstanceVo&) = nullptr;  // none: the name of his player type
  void (*openSkins)(CardScreen&) = nullptr;                  // skins of another kind, which only the button opens
};

// Big card, eight bars, condition and stamina, skill, favour or honour, and the description. In its place the screen
// may show a row of buttons. Where the window is too low for all that, the page scrolls.
class InfoPage : public CardPage {
 public:
  InfoPage(CardScreen& screen, const InfoLook& look) : CardPage(screen), look_(look) {}
  bool init() override;
  void refresh() override;
  void showValues() override;

  template <class T>
  T* addActions(const Ref<T>& row) {  // its children stand at y 0
    actions_ = sheet_->add(row, 0, actionsY_);
    actions_->setVisible(false);
    return row.get();
  }
  void showActions(bool actions);  // else the description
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
