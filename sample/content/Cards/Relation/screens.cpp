// The relations of the sample's club.
#include "Control/Hubs.h"
#include "Scenes/Cards/Relation/RelationCombinePanel.h"
#include "Scenes/Cards/Relation/RelationLayer.h"
#include "Scenes/Cards/Relation/RelationModifyNamePop.h"
#include "Scenes/Cards/Relation/RelationPlayerListLayer.h"
#include "Scenes/Cards/Relation/RelationRules.h"
#include "Scenes/Cards/Relation/RelationWashPop.h"
#include "sample/world/screen.h"

namespace {

constexpr long long kStriker = 9000000010;
// kStriker is the id handed to the layers, kStrikerId the one by which memberships are looked up;
// the two can't be swapped.
constexpr int kStrikerId = 10030110, kStrikersGroup = 11;

// With the tab as a template argument, each tab gives a function without parameters that a screen
// can hold.
template <int tab>
Ref<RelationLayer> withStriker() {
  return make<RelationLayer>(RelationLayer::Wish{tab, kStriker});
}

const Screen combine{"relation combine", +[] {
                       auto layer = make<RelationLayer>(RelationLayer::Wish{});
                       // The page is asked for by its tab once the layer is made, and then
                       // receives the four players directly.
                       layer->page<RelationCombinePanel>(RelationLayer::Combine)
                           ->updateSmallCard({9000000001, 9000000003, 9000000008, 9000000011});
                       return layer;
                     }};
const Screen wash{"relation wash", &withStriker<RelationLayer::Wash>};
const Screen recombine{"relation recombine", &withStriker<RelationLayer::ReCombine>};
const Screen washed{"relation washed", +[] {
                      // The striker must have a membership under 1, because the result is
                      // dereferenced.
                      const relation::Membership& stored = *relation::membershipOf(kStrikerId, 1);
                      // This is a copy, so the two values set below leave the stored membership as
                      // it is, and the pop-up gets both the old and the proposed one.
                      relation::Membership proposed = stored;
                      proposed.setAddValue1(200);
                      proposed.setAddValue2(5);
                      auto pop = make<RelationWashPop>(Call<>());
                      pop->setContent(stored, proposed, "星河双星", 2);
                      return pop;
                    }};
const Screen renaming{"relation rename", +[] { return make<RelationModifyNamePop>(kStrikersGroup); }};
// Of the relation screens here, this one alone names the manager's account.
const Screen candidates{"relation candidates",
                        +[] {
                          auto list = make<RelationPlayerListLayer>();
                          list->setCombineArr({9000000001}, {});
                          return list;
                        },
                        sample::Account::Manager};
const Screen members{"relation members", +[] {
                       auto list = make<RelationPlayerListLayer>();
                       // The same list class serves candidates and members; the setter called
                       // before it is returned tells it which to show.
                       list->setRemove(kStriker, {});
                       return list;
                     }};
const Screen rules{"relation rules", +[] { return make<RelationRules>(); }};
const Screen specials{"relation specials", +[] {
                        auto pop = make<RelationRules>();
                        // The jump to tag 1 is all that sets this screen apart from the rules,
                        // which use the same pop-up.
                        pop->jumpByTag(1);
                        return pop;
                      }};
const Screen store{"relation store", +[] { return makeInHub("RelationStoreLayer"); }};

}  // namespace
