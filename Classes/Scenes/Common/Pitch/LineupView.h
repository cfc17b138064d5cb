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

// What "ClothNumberPop" is opened with.
struct NumberedCards {
  std::vector<Ref<CardSmallItem>> cards;  // of the pitch and the bench; empty ones get no number
  int squad;                              // whose they are
};

// What a pitch shows of its players, and what can be done with them.
struct LineupLook {
  bool moves = true;    // cards can be dragged
  float dragFrom = 10;  // that far a finger may slip and still tap
  bool stamina = false;
  bool wounds = true;      // else only the condition
  bool rents = false;      // who is lent
  bool byCountry = false;  // the bonus is a country's
  bool benchFits = false;  // the bench has only the pages that its players need; without any it is hidden

  bool opensCards = true;                       // a tap shows the player
  const char* cardScreen = "NewCardInfoLayer";  // a door that gets a ShownCard
  bool manages = true;                          // else that screen is only to look at
  bool equipment = true;                        // it opens the slots
  bool ownCards = true;                         // it offers stamina
  bool skins = true;
  int numbers = 1;  // whose shirt numbers they are, see ClothNumberPop
};

// A team on the pitch: the eleven in their formation, the bench below on two pages, and in its place, on demand, the
// choice of formations. Cards change places when one is dragged onto another; the screen is told and saves.
//   view->setDataWithArrayAndFormationId(players, formationId);
//   view->setDataTibu(places, players);
class LineupView : public Node {
 public:
  using Players = Dictionary<PlayerInstanceVo>;  // by position
  explicit LineupView(const LineupLook& look = {}) : look_(look) {}
  bool init() override;

  const LineupLook& look() const { return look_; }
  void setLook(const LineupLook& look) { look_ = look; }  // for cards that are put there from now on

  FIELD(bool, LineupState)  // nobody of the eleven is sent off

  // Positions 1 to 11. "bookings": how the cards mark them, see CardSmallItem::setCardType.
  void setDataWithArrayAndFormationId(const Players& players, int formationId, int bookings = 0);
  void setDataTibu(const Dictionary<SubPosVo>& places, const Players& players, int bookings = 0);
  static Dictionary<SubPosVo> benchPlacesOf(const Players& players);  // an open one for everybody who does not start
  void updateItem(const PlayerInstanceVo& player);                    // the one who is there already
  void changeFormationById(int formationId);
  int getFormationId() const { return formationId_; }
  CardSmallItem* cardAt(int position) const;
  // Tells by "deltaZhanli" what the team's power would gain if these two changed places.
  void handleZhanli(const CardSmallItem& first, const CardSmallItem& second, bool atEuroCup = false) const;
  std::map<int, long long> getPositions() const;  // who stands where, after a change

  Arrangement arrangement() const;  // the same with the cards' copies of the players
  Vec placeOf(int position) const;
  float benchTop() const;
  void showBonus(const SetBonus& bonus);  // those who bring it glow, and their cards count it

  // The ratings, above the bench; the screen fills them.
  void showZongHeItem(bool shown);
  NewZongHeItem& zongHeItem();

  // With the view, after two players have changed places or another formation was chosen.
  void onChange(const Call<LineupView*>& call) { changed_ = call; }

  void setTibuStatus(bool bench);  // else the choice of formations
  void setTibuHide(bool hidden);   // with it the formations
  void adjustPosition(float dx);   // shifts the bench sideways, as far as it is wider than the window
  int getClothStatus() const { return clothStatus_; }
  void setClothStatus(int status);                       // 1: kits in place of heads
  void setClothClub(int clubId);                         // which kit: a club's,
  void setClothIcon(int clubId, int clothId);            // one of the table,
  void setAdvanceClothIcon(const std::string& picture);  // or a picture
  void flyIn(bool fromRight);                            // and they go again after five seconds
  void putInPlace();                                     // at once
  void showPitchOnly();                                  // to look at: no bench, no formations, no touches

  // The tutorial: only the card at position 12 moves, and only to one place.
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
  struct Seat {  // on the bench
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
