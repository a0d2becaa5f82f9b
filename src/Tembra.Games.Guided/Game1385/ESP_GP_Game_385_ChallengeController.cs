/*
 * Gives this game a controller type that adds nothing to TwoCardsController.
 */
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game1385;

public sealed class ESP_GP_Game_385_ChallengeController : TwoCardsController;
