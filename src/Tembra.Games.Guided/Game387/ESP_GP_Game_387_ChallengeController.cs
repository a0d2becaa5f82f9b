/*
 * Takes its whole behaviour from TwoCardsController and adds nothing.
 */
using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game387;

public sealed class ESP_GP_Game_387_ChallengeController : TwoCardsController;
