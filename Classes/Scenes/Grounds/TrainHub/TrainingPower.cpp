/*
 * Adds up both bonuses before announcing the change, then leaves a flag for
 * TrainMainLayer::onEnter.
 */
#include "Scenes/Grounds/TrainHub/TrainingPower.h"

#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

void trainingRaised() {
  user().caleFitnessCenterAddZhanli();
  user().caleCulturalTourismAddZhanli();
  clubChanged();
  user().setTrainingRaised(true);
}
