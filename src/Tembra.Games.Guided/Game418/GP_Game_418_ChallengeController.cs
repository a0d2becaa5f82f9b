namespace Tembra.Games.Guided.Game418;

/// <summary>The plainest guided game: a right answer sparkles and a wrong one wiggles.</summary>
public sealed class GP_Game_418_ChallengeController : GuidedTapController
{
    protected override Reset Reset => Reset.BlankFadingSprites;
    protected override WrongWiggle WrongWiggle => WrongWiggle.AtOnce;
}
