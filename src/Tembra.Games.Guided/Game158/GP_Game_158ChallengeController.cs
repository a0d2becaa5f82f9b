namespace Tembra.Games.Guided.Game158;

/// <summary>The right option gets its mark, and a skip plays its section.</summary>
public sealed class GP_Game_158ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.FirstAtEnd,
            Cheer = Cheer.Plain | Cheer.Mark,
            SkipFadeTime = null,
        };
}
