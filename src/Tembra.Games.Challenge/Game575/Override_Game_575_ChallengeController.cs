using Tembra.Games.Challenge.Sets.Lifts;

namespace Tembra.Games.Challenge.Game575;

/// <summary>The options fade in as they regain their size.</summary>
public sealed class Override_Game_575_ChallengeController : LiftController
{
    protected override void RevealOptions()
    {
        base.RevealOptions();
        ResizeOptions(1, FadeSpeed);
    }
}
