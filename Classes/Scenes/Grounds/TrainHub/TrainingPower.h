#pragma once

// Has to be called when a feature of the training hub has raised a bonus. The game updates the team's power at once;
// the server does so when the player next enters the hub.
void trainingRaised();
