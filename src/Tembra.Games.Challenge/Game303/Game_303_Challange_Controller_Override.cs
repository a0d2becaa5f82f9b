using Tembra.Games.Challenge.Sets.Stories;

namespace Tembra.Games.Challenge.Game303;

/// <summary>The story of a treasure hunt, and questions that are answered without its book.</summary>
public sealed class Game_303_Challange_Controller_Override : StoryIntroController
{
    public override PlayRules PlayRules { get; } = PlayRules.Marked with { ClearsMarks = true };
}

/// <summary>A press on the book turns the page, wherever it is let go.</summary>
public sealed class Game_303_Interaction_manager_Override : StoryTap
{
    protected override void OnRelease() => Tap();
}
