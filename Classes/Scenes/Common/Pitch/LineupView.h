#pragma once
#include <map>

#include "Control/GmControl.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/SetBonus.h"
#include "engine/draw/sprite.h"

class CardSmallItem;
class FormationStrip;
class NewZongHeItem;
class SubstituteItem;
struct SubPosVo;

// Argument for opening "ClothNumberPop".
struct NumberedCards {
  std::vector<Ref<CardSmallItem>> cards;  // on the pitch and the bench; empty cards get no number
  int squad;                              // the squad to which the cards belong
};

// What a LineupView shows of its players, and what can be done with them.
struct LineupLook {
  bool moves = true;    // cards can be dragged
  float dragFrom = 10;  // distance that a finger can slip during a tap
  bool stamina = false;
  bool wounds = true;      // false: shows only the condition
  bool rents = false;      // marks players on loan
  bool byCountry = false;  // the bonus belongs to a country, not to a club
  bool benchFits = false;  // the bench has only as many pages as it needs, and is hidden without players

  bool opensCards = true;                       // a tap opens the player's card
  const char* cardScreen = "NewCardInfoLayer";  // door of the card's screen; it gets a ShownCard
  bool manages = true;                          // false: nothing can be changed on the card's screen
  bool equipment = true;                        // the card's screen can open the slots for equipment
  bool ownCards = true;                         // the card's screen offers stamina
  bool skins = true;
  int numbers = 1;  // the squad whose shirt numbers are shown, see ClothNumberPop
};

// Shows a team on the pitch: the eleven starters in their formation, and below them the bench on two pages, or the
// choice of formations. Two cards change places if one is dragged onto the other. onChange() reports this, and the
// screen has to save it.
//   view->setDataWithArrayAndFormationId(players, formationId);
//   view->setDataTibu(places, players);
class LineupView : public Node {
 public:
  using Players = Dictionary<PlayerInstanceVo>;  // by position
  explicit LineupView(const LineupLook& look = {}) : look_(look) {}
  bool init() override;

  const LineupLook& look() const { return look_; }
  void setLook(const LineupLook& look) { look_ = look; }  // applies to cards that are added later

  FIELD(bool, LineupState)  // true: no starter is sent off

  // Shows the players at the positions 1 to 11. "bookings" is the style of the marks for yellow and red cards, see
  // CardSmallItem::setCardType.
  void setDataWithArrayAndFormationId(const Players& players, int formationId, int bookings = 0);
  void setDataTibu(const Dictionary<SubPosVo>& places, const Players& players, int bookings = 0);
  // Returns an open place for each player who does not start.
  static Dictionary<SubPosVo> benchPlacesOf(const Players& players);
  void updateItem(const PlayerInstanceVo& player);  // updates the card of a player who is already shown
  void changeFormationById(int formationId);
  int getFormationId() const { return formationId_; }
  CardSmallItem* cardAt(int position) const;
  // Posts "deltaZhanli" with the power that the team would gain if these two players changed places.
  void handleZhanli(const CardSmallItem& first, const CardSmallItem& second, bool atEuroCup = false) const;
  // The id of the player at each position, with the changes that the user has made.
  std::map<int, long long> getPositions() const;

  Arrangement arrangement() const;  // the same positions, with the cards' copies of the players
  Vec placeOf(int position) const;
  float benchTop() const;
  void showBonus(const SetBonus& bonus);  // players who bring the bonus glow, and their cards include it

  // Shows the ratings above the bench. The screen has to fill them in.
  void showZongHeItem(bool shown);
  NewZongHeItem& zongHeItem();

  // Called with this view when two players have changed places, or when another formation was chosen.
  void onChange(const Call<LineupView*>& call) { changed_ = call; }

  void setTibuStatus(bool bench);  // true: shows the bench; false: shows the choice of formations
  void setTibuHide(bool hidden);   // hides the bench and the choice of formations
  void adjustPosition(float dx);   // moves the bench sideways, if it is wider than the window
  int getClothStatus() const { return clothStatus_; }
  void setClothStatus(int status);                       // 1: shirts instead of heads
  void setClothClub(int clubId);                         // shows the kit of this club
  void setClothIcon(int clubId, int clothId);            // shows a kit from the table of kits
  void setAdvanceClothIcon(const std::string& picture);  // shows this picture as the kit
  void flyIn(bool fromRight);                            // the cards fly in, and disappear after five seconds
  void putInPlace();                                     // moves all cards to their positions at once
  void showPitchOnly();                                  // no bench, no formations, no touches

  // For the tutorial: only the card at position 12 can be moved, and only to "toPosition".
  void setNewHelper(bool on, int toPosition);
  void onHelper(const Call<LineupView*>& began, const Call<LineupView*>& ended) {
    helper_[0] = began, helper_[1] = ended;
  }

  void setTouchEnabled(bool enabled);
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  void touchCancelled(const Touch& touch) override;
  bool isDragging() const override { return dragged_ != nullptr; }

 private:
  struct Seat {  // a place on the bench
    SubstituteItem* item;
    int page;
  };
  void putCard(int position, const PlayerInstanceVo& player);
  void mark(CardSmallItem& card);
  void moveTo(CardSmallItem& card, float seconds);
  void swap(CardSmallItem& first, CardSmallItem& second);
  CardSmallItem* cardUnder(Vec place) const;
  bool isInside(Vec place) const;
  void showMasks(int selfPosition);
  bool showsBench() const { return showsBench_ || clothStatus_ == 1; }
  void showBench();
  void tibuBtnCallback(Control* button);
  void chooseFormation(int formationId);
  void showCardInfo(Node* card);
  template <class F>
  void dress(F&& kit);

  LineupLook look_;
  Sprite *pitch_ = nullptr, *bench_ = nullptr;
  NewZongHeItem* ratings_ = nullptr;
  FormationStrip* strip_ = nullptr;
  ControlButton* pages_[2] = {};
  std::map<int, CardSmallItem*> cards_;  // by position, which is also their tag
  std::map<int, Seat> seats_;
  int formationId_ = 0, page_ = 0, clothStatus_ = 0, helperTarget_ = 0, bookings_ = 0;
  SetBonus bonus_;
  bool showsBench_ = true, hidesBench_ = false, moved_ = false, inTutorial_ = false;
  CardSmallItem* dragged_ = nullptr;
  Vec grip_;
  float benchOffset_ = 0;
  Call<LineupView*> changed_, helper_[2];
};
