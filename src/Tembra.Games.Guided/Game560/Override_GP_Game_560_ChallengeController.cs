/*
 * Takes its behaviour from ChosenHintController, including the answer fields the scene sets.
 */
using Tembra.Games.Guided.Sets.ChosenHints;

namespace Tembra.Games.Guided.Game560;

public sealed class Override_GP_Game_560_ChallengeController : ChosenHintController;
