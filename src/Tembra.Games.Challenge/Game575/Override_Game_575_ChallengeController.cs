using Tembra.Games.Sets.Lifts;

namespace Tembra.Games.Challenge.Game575;

/// <summary>The options regain their size only in a scene that fades them in.</summary>
public sealed class Override_Game_575_ChallengeController : LiftController
{
    protected override void RevealOptions()
    {
        base.RevealOptions();
        if (effectManagerInstance.shouldOptionsFadeInOnStart)
            ResizeOptions(1, FadeSpeed);
    }
}
