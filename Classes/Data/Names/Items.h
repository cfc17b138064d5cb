#pragma once

// Ids of items that several features use. The items of a single feature are named in its code.
namespace item {

// Items whose numbers are fields of the team's record. All other items are in the bag.
inline constexpr int kGem = 701;        // raises a card's stars
inline constexpr int kPotential = 706;  // develops a card
inline constexpr int kStamina = 709;    // tili
inline constexpr int kEnergy = 710;     // jingli
inline constexpr int kScore = 712;
inline constexpr int kCoin = 713;
inline constexpr int kDiamond = 714;
inline constexpr int kPrestige = 718;
inline constexpr int kRiseGem = 992;  // sublimes a card
inline constexpr int kPlayerCollection = 1156;

inline constexpr int kEvolveStone = 717;
inline constexpr int kPromotion = 734;  // raises a card's grade
inline constexpr int kMedicine = 735;
inline constexpr int kSeniorMedicine = 736;
inline constexpr int kDrink = 742;  // gives a card its stamina back
inline constexpr int kRelationWash = 747;
inline constexpr int kSeniorRelationWash = 748;
inline constexpr int kRemouldMaterial = 754;  // for equipment
inline constexpr int kRemouldLock = 758;
inline constexpr int kCoachAwakening = 776;
inline constexpr int kCheerBreach = 780;
inline constexpr int kSuperDevelop = 784;
inline constexpr int kExperience = 981;
inline constexpr int kSeniorExperience = 982;
inline constexpr int kUniversalDebris = 1013;
inline constexpr int kSkillNotes = 1015;
inline constexpr int kSeniorSkillNotes = 1016;
inline constexpr int kRemouldBasic = 1031;  // the four items for remoulding players begin here
inline constexpr int kRemouldMiddle = 1032;
inline constexpr int kRemouldSenior = 1033;
inline constexpr int kRemouldDrawing = 1045;
inline constexpr int kPlayerRemould[] = {kRemouldBasic, kRemouldMiddle, kRemouldSenior, kRemouldDrawing};
inline constexpr int kAwakening = 1095;
inline constexpr int kTransfer = 1105;
inline constexpr int kTrainingCard = 1119;
inline constexpr int kTupo = 1124;  // breaks the limit of a piece of equipment
inline constexpr int kHonourScore = 1142;
inline constexpr int kHonourExperience = 1143;
inline constexpr int kFitness = 1555;
inline constexpr int kSouvenirMaterial = 1688;

}  // namespace item
