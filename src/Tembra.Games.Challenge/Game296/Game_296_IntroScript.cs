using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game296;

/// <summary>The story of a snail's journey, and questions that are answered without its book.</summary>
public sealed class Game_296_IntroScript : StoryIntroController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { ClearsMarks = true };
}

public sealed class Game_296_InteractionManager : StoryTap;
