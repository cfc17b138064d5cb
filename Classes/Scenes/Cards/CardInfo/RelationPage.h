#pragma once
#include "Scenes/Cards/CardInfo/CardScreen.h"

class CardSmallItem;
class ListView;
class RelationPanel;
struct SelfPlayerRelationVo;

// The player's relations with others: first those of the player table, then those that the user combines, stage by
// stage.
class RelationPage : public CardPage {
 public:
  // "honourPlayerId": 0 unless the card is an honour player's.
  RelationPage(CardScreen& screen, long long honourPlayerId) : CardPage(screen), honourPlayerId_(honourPlayerId) {}
  bool init() override;
  void refresh() override;

 private:
  void fill(PlayerInstanceVo& player, bool handbook);
  void addTableRelation(const PlayerInstanceVo& player, const PlayerRelationVo& relation);
  void addStage(const PlayerInstanceVo& player, int stage, const SelfPlayerRelationVo* record);
  void showGroup(RelationPanel& panel, const PlayerInstanceVo& player, int stage, const SelfPlayerRelationVo& record);
  RelationPanel& addPanel(const PlayerInstanceVo& player, long long id);
  CardSmallItem& addPartner(RelationPanel& panel, int playerId);
  Ref<CardSmallItem> createRelationId(int playerId, long long id) const;
  void addButton(RelationPanel& panel, int tab, int stage);
  void openRelations(Widget* button);
  void showCardInfo(Node* card);

  const long long honourPlayerId_;
  ListView* list_ = nullptr;
};
