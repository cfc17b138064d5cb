#include "tests/driver/purses.h"

#include <algorithm>
#include <cmath>
#include <set>
#include <span>

#include "Data/Names/Currency.h"
#include "Util/Team/UserData.h"
#include "engine/draw/sprite.h"
#include "engine/ui/widgets.h"
#include "tests/driver/holdings.h"

namespace {

struct Thing {
  std::string what;  // the text, or the picture's name
  Rect area;
  float distanceTo(const Thing& other) const {
    const float gap = std::max({area.x - other.area.x - other.area.width, other.area.x - area.x - area.width, 0.0f});
    return gap + std::abs(area.middle().y - other.area.middle().y);
  }
};

// The texts and pictures on the screen, also those that a list hides at its edge.
struct Screenful {
  Screenful() { add(*stage::running()); }
  void add(const Node& node) {
    if (!node.isVisible()) return;
    const Rect area = node.toWorld().box({0, 0, node.width(), node.height()});
    const auto* image = as<ImageView>(&node);
    const auto* sprite = as<Sprite>(&node);
    if (std::string text = node.shownText(); !text.empty()) texts.push_back({std::move(text), area});
    if (image) pictures.push_back({image->pictureName(), area});
    if (sprite && sprite->hasPicture()) pictures.push_back({sprite->picture()->name(), area});
    for (const Ref<Node>& child : node.children()) add(*child);
  }
  std::vector<Thing> texts, pictures;
};

std::vector<long long> numbersIn(const std::string& text) {
  constexpr const char* kDigits = "0123456789";
  std::vector<long long> numbers;
  for (size_t at = text.find_first_of(kDigits), end; at != std::string::npos; at = text.find_first_of(kDigits, end)) {
    end = std::min(text.find_first_not_of(kDigits, at), text.size());
    numbers.push_back(toLong(text.substr(at, end - at)));
  }
  return numbers;
}

// Returns the possible prices in diamonds of a tap at this position: the nearest numbers that are beside the picture of
// diamonds, or in a text that names them. There are several, since a struck-out price or the club's balance may be
// nearer than the price.
std::set<long long> pricesNear(Vec place) {
  constexpr size_t kNearest = 3;
  constexpr float kBeside = 60;
  Screenful screen;
  std::erase_if(screen.pictures,
                [](const Thing& picture) { return picture.what != "diamond.png" && picture.what != "714.png"; });
  std::multimap<float, std::vector<long long>> all;
  for (const Thing& text : screen.texts)
    if (text.what.find("钻石") != std::string::npos ||
        std::ranges::any_of(screen.pictures, [&](const Thing& icon) { return text.distanceTo(icon) < kBeside; }))
      all.emplace(text.distanceTo({"", {place.x, place.y, 0, 0}}), numbersIn(text.what));
  std::set<std::vector<long long>> nearest;  // a label and its child have the same text
  for (const auto& [distance, numbers] : all)
    if (nearest.size() < kNearest && !numbers.empty()) nearest.insert(numbers);
  std::set<long long> prices;
  for (const std::vector<long long>& numbers : nearest) prices.insert(numbers.begin(), numbers.end());
  return prices;
}

constexpr Currency kPurses[] = {Currency::Coin, Currency::Diamond, Currency::Stamina, Currency::Energy,
                                Currency::Score};

// The club's money of each kind, on the server and in the game, and the diamonds that it has spent.
struct Books {
  explicit Books(GameTest& game) {
    const Json::Value values =
        game.onServer("{club.coin, club.diamond, club.tili, club.jingli, club.score, club.deeds[DIAMOND] or 0}");
    Json::ArrayIndex at = 0;
    for (const Currency purse : kPurses) {
      onServer.push_back(values[at++].asInt64());
      inGame.push_back(heldOf(purse, user().teamInfo).value());
    }
    spent = values[at].asInt64();
  }
  std::vector<long long> onServer, inGame;
  long long spent;
};

// The game only learns with its next request what these commands have brought.
constexpr std::string_view kBookedLater[] = {"paid", "1028"};
// The diamonds beside the first two prices are part of a larger picture. The third price is on the page below the
// question.
constexpr std::string_view kPricesElsewhere[] = {"1080", "1296", "1268"};

}  // namespace

void tapAsBuyer(GameTest& game, Vec place) {
  const std::set<long long> prices = pricesNear(place);
  const Books before(game);
  const size_t first = game.net().sent().size();
  const auto wasSent = [&](std::string_view command) {
    return std::ranges::count(std::span(game.net().sent()).subspan(first), command, &TestNet::Request::name) > 0;
  };
  game.tapAt(place);
  const long long paid = game.net().sent().size() > first ? Books(game).spent - before.spent : 0;
  if (paid > 0) {
    if (std::ranges::none_of(kPricesElsewhere, wasSent))
      EXPECT_TRUE(prices.contains(paid)) << "the tap has cost " << paid << ", not " << testing::PrintToString(prices);
    game.step(0.1f);
    game.tapAt(place);
    EXPECT_EQ(Books(game).spent - before.spent, paid) << "a second tap pays, too";
  }
  game.step(1);
  const std::string commands = changingCommands(game.net(), first);
  if (commands.empty() || std::ranges::any_of(kBookedLater, wasSent) || before.inGame != before.onServer) return;
  const Books now(game);
  EXPECT_EQ(now.inGame, now.onServer) << "after" << commands;
}

std::map<int, int> countsOfItems() {
  constexpr float kFarthest = 40, kLargestIcon = 90;
  Screenful screen;
  std::erase_if(screen.pictures, [](const Thing& picture) {
    return picture.what.empty() || std::max(picture.area.width, picture.area.height) > kLargestIcon;
  });
  std::map<int, int> counts;
  for (const Thing& text : screen.texts) {
    const auto nearest =
        std::ranges::min_element(screen.pictures, {}, [&](const Thing& picture) { return text.distanceTo(picture); });
    if (nearest == screen.pictures.end() || text.distanceTo(*nearest) > kFarthest) continue;
    const int item = toInt(nearest->what);
    if (nearest->what != formatted("%d.png", item)) continue;
    for (const long long number : numbersIn(text.what))
      if (number >= kManyItems && number < 10000) counts[item] = static_cast<int>(number);
  }
  return counts;
}
