/*
 * Chooses the keys of the texts for all kinds of talks, at random within the number of texts that
 * exist. What the manager says is drawn without repetition, using a record of drawn texts per row
 * of the stock table. Replies and the texts for groups and the squad are drawn independently each
 * time, so they may repeat.
 */
#include "Scenes/Staff/Talk/TalkLines.h"

#include <algorithm>

#include "engine/base/clock.h"
#include "engine/base/text.h"

namespace {

// The number of texts for one kind of talk.
struct TalkStock {
  int type, disposition;  // 0 for special talks, which are the same for every disposition
  int lines;
  int replies[3];  // for a condition whose number fell, stayed or rose
};
// A row's place is also its pool number in TalkLines::draw; the row {3, 1} is pool 3.
constexpr TalkStock kTalkStocks[] = {{2, 1, 6, {4, 3, 3}},   {2, 2, 5, {4, 3, 4}},   {2, 3, 6, {4, 4, 4}},
                                     {3, 1, 5, {3, 4, 4}},   {3, 2, 5, {4, 3, 3}},   {3, 3, 6, {3, 3, 4}},
                                     {100, 0, 5, {3, 2, 1}}, {200, 0, 4, {2, 2, 1}}, {300, 0, 3, {2, 1, 2}},
                                     {400, 0, 2, {1, 1, 1}}};

const TalkStock* talkStockOf(int type, int disposition) {
  const auto found = std::ranges::find_if(kTalkStocks, [&](const TalkStock& stock) {
    return stock.type == type && (isSpecialTalk(type) || stock.disposition == disposition);
  });
  return found == std::end(kTalkStocks) ? nullptr : found;
}

// Shifted by one because the numbers in the keys start at 1.
int oneOf(int count) { return randomNumber(count) + 1; }

}  // namespace

int TalkLines::drawIndex(int pool, int size) {
  auto& drawn = drawn_[pool];
  // Searches from a random start and wraps round: with size 5, start 3 and indexes 3 and 4 already
  // drawn, it takes index 0 and returns 1.
  const int start = randomNumber(size);
  for (int step = 0; step < size; ++step) {
    const int index = (start + step) % size;
    if (drawn[index]) continue;
    drawn.set(index);
    return index + 1;
  }
  // When all texts of the pool are drawn, the first one is used again.
  return 1;
}

std::string TalkLines::draw(int type, int disposition) {
  const TalkStock* stock = talkStockOf(type, disposition);
  // Without a matching row the key ends in 0 and no pool is touched.
  const int index = stock ? drawIndex(static_cast<int>(stock - kTalkStocks), stock->lines) : 0;
  return isSpecialTalk(type) ? formatted("coach_des%d_%d", type, index)
                             : formatted("coach_des%d_%d_%d", type, disposition, index);
}

std::string talkReplyKey(int type, int disposition, int before, int after) {
  // A fall from 4 to 2 gives 1; for type 2 and disposition 1 the key is then "player_des_2_1_1_"
  // with a number up to 4.
  const int change = after < before ? 1 : after == before ? 2 : 3;
  const TalkStock* stock = talkStockOf(type, disposition);
  const int index = stock ? oneOf(stock->replies[change - 1]) : 1;
  return isSpecialTalk(type) ? formatted("player_des_%d_%d_%d", type, change, index)
                             : formatted("player_des_%d_%d_%d_%d", type, disposition, change, index);
}

std::string groupTalkKey(TalkGroup group, int manner) {
  constexpr int kCommonTexts = 5;  // texts for all groups; each group also has one of its own
  // Six equally likely results: 1 to 5 pick a common text, 6 the group's own.
  const int drawn = oneOf(kCommonTexts + 1);
  if (drawn <= kCommonTexts) return formatted("talkpos%d%d", manner, drawn);
  return formatted("talkposex%d%d", group == TalkGroup::Defence ? 3 : static_cast<int>(group), manner);
}

std::string squadTalkKey(int manner) {
  constexpr int kTexts = 10;
  return formatted("talkall%d%d", manner, oneOf(kTexts));
}
