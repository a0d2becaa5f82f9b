using Tembra.Games.Guided.Sets.TwoSides;

namespace Tembra.Games.Guided.Game095;

/// <summary>
/// A card game between two things that change. Its holder takes the picture of every answer, right or wrong.
/// </summary>
public sealed class GP_Game_095_ChallengeController : GuidedController
{
    public required SceneObject leftOption;
    public required SceneObject rightOption;

    public override PlayRules PlayRules { get; } = PlayRules.SameCards with { DemoOption = 1 };

    protected override void OnAnswer(Answer answer) => birdOption?.Sprite = answer.Data.optionSprite;

    protected override void OnChallengeStarting(int challenge) => SideFrames.Turn(challenge, leftOption, rightOption);
}
