using Tembra.Games.Guided.Game547;

namespace Tembra.Games.Guided.Game545;

/// <summary>Yellow, purple and pink frames, and big options that a signal of their own reveals.</summary>
public class Override_GP_Game_545_ChallengeController : Override_GP_Game_547_ChallengeController
{
    protected override bool AnswerStopsWiggle => false;
}
