#pragma once
#include "Data/Competitions/CommonQualifyingData.h"
#include "Model/Leagues/Qualifying/QualifyingPollingVo.h"

class BottomPanel;
class Node;
class Widget;

// What the screens of the qualifying season share.
namespace qualifying {

constexpr int kTopGrade = 6;  // this grade has no levels, but a number of stars without limit
constexpr int kMostStars = 5;
constexpr int kPollSeconds = 5;  // from a response to the next poll

inline bool isTop(const QualifyingInfoVo& rank) { return rank.getDan1() >= kTopGrade; }
inline std::string badgePicture(const QualifyingInfoVo& rank) { return formatted("q_dan_%d.png", rank.getDan1()); }
inline std::string platePicture(const QualifyingInfoVo& rank) {
  return formatted("q_dan%d_%d.png", rank.getDan1(), isTop(rank) ? 0 : rank.getDan2());
}
inline std::string starCount(const QualifyingInfoVo& rank) { return formatted("x%d", rank.getStar()); }
// Returns the position of a star, counted from 1, relative to the middle of its row.
inline float starOffset(int star, int maxStar) { return static_cast<float>(40 * (2 * star - 1 - maxStar)); }
// Returns the letter before the number of a club's server. Here channel 1 has the "A", although other modes give it the
// "S" (Util/Helpers/ServerMark.h).
inline const char* serverMark(const QualifyingInfoVo& club) { return club.getChannel() == 1 ? "A" : "S"; }

void completeFromTable(QualifyingInfoVo& rank);  // adds name, stars and picture of the level

// Return the two clubs of a match.
QualifyingInfoVo ownSide(const QualifyingPollingVo& match);
QualifyingInfoVo otherSide(const QualifyingPollingVo& match);

// The widgets that present a club; stars are only shown at the top grade.
struct SideWidgets {
  const char *icon, *name, *dan, *star, *starNum;
};
void showSide(Widget& panel, const SideWidgets& widgets, const QualifyingInfoVo& club);

void relabel(BottomPanel& bar, const char* picture);  // changes the picture of the bar's left button

// Place labels that are anchored at their left end: chain() one behind the other, centre() all of them centred on x.
void chain(Node& first, Node& second, Node& third, float firstGap = 0, float secondGap = 2);
void centre(float x, Node& first, Node& second, Node& third, float gap);

}  // namespace qualifying
