using Tembra.Games.Guided.Game545;

namespace Tembra.Games.Guided.Game540;

/// <summary>Small and big options that fade in slowly.</summary>
public sealed class Override_GP_Game_540_ChallengeController : Override_GP_Game_545_ChallengeController
{
    protected override bool AnswerStopsWiggle => true;
    protected override double RevealTime => 0.75;
}
