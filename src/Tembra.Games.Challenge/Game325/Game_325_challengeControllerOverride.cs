using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game325;

/// <summary>A story told tap by tap, and then questions whose markers go as the answers fade.</summary>
public sealed class Game_325_challengeControllerOverride : StoryIntroController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { ClearsMarks = true };
}

public sealed class Game_325_IntroScript : StoryTap;
