using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game590;

/// <summary>The demonstration answers the second option, and everything fades at the game's own pace.</summary>
public sealed class Override_GP_Game_590_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = QuietRules with { DemoOption = 1, SkipFadeTime = null };

    protected override bool PassesOverFirstHint => false;
}
