#pragma once
#include "Data/Record.h"
#include "engine/ui/widgets.h"

class ChampionLight;
struct CseuMatchVo;
struct TeamMatchVo;

// What differs between the cups that show a CsFourToOneView.
struct FourToOneKind {
  enum Winner { Named, Cup, Title } winner = Named;
  bool cheers = true;                                               // whether each side has a line with its cheers
  enum Decision { Whole, ResultOnly, SidesOnly } decision = Whole;  // the parts of the deciding match that are shown
  const char* opens = "";  // name of the screen that shows a match by its id; "": the match is replayed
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

// The knock-out bracket of four teams: two matches, the deciding match, and the winner. Its position is the middle. A
// tap on a result opens that match.
//   bracket_ = add(make<CsFourToOneView>(fourToOne::kEuroKnockOut), 287, top() - 196 - 248);
//   bracket_->updateData(model.semiMatchDic);  // 1 and 2, 3 the deciding one; the home side of 4 has won
// The widgets "tie 1" to "tie 4" hold a match each, with "home", "away", "result", "home goes on" and "away goes on".
class CsFourToOneView : public PointWidget {
 public:
  explicit CsFourToOneView(const FourToOneKind& kind);
  // A missing match is shown without clubs.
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
    int opens = 0;        // id of the match that a tap opens; 0: none
    bool replay = false;  // whether the result has the mark of a replay
    int lead = 0;         // above 0: the home side has won, below 0: the other side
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
