#pragma once
#include "Data/Record.h"
#include "engine/ui/widgets.h"

class ChampionLight;
struct CseuMatchVo;
struct TeamMatchVo;

// The knock-out bracket of four teams, placed by its middle: two matches, the one that decides, and the winner. A tap
// on a result opens that match.
//   bracket_ = add(make<CsFourToOneView>(fourToOne::kEuroKnockOut), 287, top() - 196 - 248);
//   bracket_->updateData(model.semiMatchDic);  // 1 and 2, 3 the deciding one; the home side of 4 has won
// Its places are called "tie 1" to "tie 4"; they hold "home", "away", "result", "home goes on" and "away goes on".
struct FourToOneKind {
  enum Winner { Named, Cup, Title } winner = Named;
  bool cheers = true;                                               // a line of cheers below each side
  enum Decision { Whole, ResultOnly, SidesOnly } decision = Whole;  // of the deciding match
  const char* opens = "";  // the screen that shows a match, opened with its id; "": the match is replayed
};

namespace fourToOne {

inline constexpr FourToOneKind kEuroKnockOut, kEuroSemiFinal{.winner = FourToOneKind::Cup};
inline constexpr FourToOneKind kTeamKnockOut{
    .cheers = false, .decision = FourToOneKind::ResultOnly, .opens = "TeamMatchViewLayer"};
inline constexpr FourToOneKind kStarsSemiFinal{
    .winner = FourToOneKind::Cup, .decision = FourToOneKind::SidesOnly, .opens = "StarsMatchViewLayer"};
inline constexpr FourToOneKind kStarsKnockOut{
    .winner = FourToOneKind::Title, .decision = FourToOneKind::SidesOnly, .opens = "StarsMatchViewLayer"};

}  // namespace fourToOne

class CsFourToOneView : public PointWidget {
 public:
  explicit CsFourToOneView(const FourToOneKind& kind);
  // A place without a match is empty.
  void updateData(const Dictionary<CseuMatchVo>& matches);
  void updateData(const Dictionary<TeamMatchVo>& matches);
  void setAnima(bool anima);  // whether a light turns behind the winner

 private:
  struct Side {
    std::string name{}, uid{}, icon{"zx_un.png"}, cheers{};
  };
  struct Match {
    Side home{}, away{};
    std::string result{"00:00"};
    Color resultColor = colors::green, cheerColor{166, 166, 166};
    int opens = 0;        // its id, where a tap leads to it
    bool replay = false;  // with the mark of a replay
    int lead = 0;         // above 0 the home side has gone on, below the other
  };
  Match matchOf(const CseuMatchVo& match) const;
  static Match matchOf(const TeamMatchVo& match);
  template <class R>
  void show(const Dictionary<R>& matches);
  void showMatch(int number, const Match& match);
  void showWinner(const Side& winner);
  static void addSide(Widget& place, const Side& side, float y);
  void timeBkgTouch(Widget* result);

  FourToOneKind kind_;
  Widget* places_[4];
  ChampionLight* halo_ = nullptr;
  bool anima_ = false;
};
