/*
 * Gives this game its own type of ChosenHintController, with nothing added.
 */
using Tembra.Games.Guided.Sets.ChosenHints;

namespace Tembra.Games.Guided.Game552;

public sealed class Override_GP_Game_552_ChallengeController : ChosenHintController;
