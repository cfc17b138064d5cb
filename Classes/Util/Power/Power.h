#pragma once
#include <algorithm>
#include <array>
#include <string_view>

#include "engine/base/text.h"

struct CoachInfoVo;
struct CoachAddValueVo;
struct PlayerCoachInfoVo;
struct PlayerInstanceVo;

// Rules for computing power, shared by the club and the modes that have a lineup of their own.
namespace power {

// One value for each attribute kind from 5 to 16, in the order of a card's attributes. Other kinds read as 0, and
// values that are added to them are ignored.
template <class T>
struct Kinds : std::array<T, 12> {
  static constexpr bool has(int kind) { return kind >= 5 && kind <= 16; }
  T of(int kind) const { return has(kind) ? (*this)[static_cast<size_t>(kind - 5)] : T(); }
  void add(int kind, T value) {
    if (has(kind)) (*this)[static_cast<size_t>(kind - 5)] += value;
  }
};

// The attribute kinds that make up a player's power: shooting, dribbling, passing; clearance, marking, tackling; saves,
// one-on-one.
inline constexpr int kKinds[] = {5, 6, 7, 8, 9, 10, 14, 15};
// The kinds of kKinds in the order of the collections and badges, which show passing before dribbling, and tackling
// before marking.
inline constexpr int kShownKinds[] = {5, 7, 6, 8, 10, 9, 14, 15};
inline constexpr int kAllKinds = 20;  // stands for all of these kinds

Kinds<int> attributesOf(const PlayerInstanceVo& card);  // the values of kKinds
Kinds<int> additionsOf(const PlayerInstanceVo& card);   // from training, or from the growth of an honour player

// What the sublimation of a card adds to each attribute kind.
struct Sublimation {
  Kinds<int> points{}, rate{};  // the rate is in tenths of a percent
};
Sublimation sublimationOf(const PlayerInstanceVo& card);

// The bonus of a player's favour: points for every attribute, and more for the one that the skill prefers.
struct Bond {
  int all = 0, single = 0;
  int kind = 0;  // the preferred attribute; 0: none
};
Bond bondOf(int favourLevel, int skillId);

// Returns the sum of the attributes, additions, sublimation and favour of an ordinary card.
Kinds<int> developedOf(const PlayerInstanceVo& card, const Sublimation& sublimation, const Bond& bond);

int rating(int power);  // the rating that is shown for a power

// The number of players in each line of a formation. Position 1 is the goalkeeper's; the defence begins with 2.
struct Lines {
  int defenders = 0, midfielders = 0, forwards = 0;
  int at(int position) const;  // 8 goalkeeper, 4 defence, 2 midfield, 1 forwards; 0 for other positions
};
Lines digitsOf(std::string_view formation);  // reads "442" without checking the sum
Lines linesOf(std::string_view formation);   // all 0 unless the sum is ten players
constexpr int indexOf(int line) { return line == 1 ? 0 : line == 2 ? 1 : line == 4 ? 2 : line == 8 ? 3 : -1; }

// Returns the percent that an injury leaves. "treated": the share of the loss that the staff prevents.
int woundRate(int wound, double treated = 0);
// Returns the percentage of his power that a player shows at a position. "suits": the sum of the lines that suit him,
// coded as in Lines::at().
int positionRate(int suits, int position, std::string_view formation);

// The average ratings of a lineup and of its lines. The goalkeeper counts three times in the defence, and a missing
// starter as 0.
class Averages {
 public:
  explicit Averages(const Lines& lines) : lines_(lines) {}
  void add(int position, int rating);
  int all() const { return sum_ / 11; }
  int forwards() const { return share(forward_, lines_.forwards); }
  int midfielders() const { return share(midfield_, lines_.midfielders); }
  int defenders() const { return share(defence_, lines_.defenders + 3); }

 private:
  static int share(int sum, int count) { return count ? sum / count : 0; }
  Lines lines_;
  int sum_ = 0, forward_ = 0, midfield_ = 0, defence_ = 0;
};

// Returns what the coaches' attributes add at a position.
Kinds<double> coachShares(const CoachInfoVo& coaches, int attackTactic, int defenceTactic,
                          const CoachAddValueVo& rates);
// Cuts the parts to whole numbers, and returns their sum.
int wholeCoachShares(const Kinds<double>& parts, PlayerCoachInfoVo* shares = nullptr);

// Calls take(a, b, c) for each entry of a list such as "5-1-120|7-2-300" that has three numbers.
template <class F>
void eachThree(std::string_view list, char separator, F&& take) {
  for (size_t from = 0; from < list.size();) {
    const size_t end = std::min(list.find(separator, from), list.size());
    int numbers[3] = {}, count = 0;
    for (size_t at = from; at < end; ++count) {
      const size_t stop = std::min(list.find('-', at), end);
      if (count < 3) numbers[count] = toInt(list.substr(at, stop - at));
      at = std::min(list.find_first_not_of('-', stop), end);
    }
    if (count == 3) take(numbers[0], numbers[1], numbers[2]);
    from = end + 1;
  }
}

}  // namespace power
