namespace Tembra.Games.Guided.Game385;

/// <summary>
/// A card game in which a wrong tap wiggles the left or the right side. Challenge 3 has no prompt after a mistake.
/// </summary>
public sealed class GP_Game_385_ChallangeController : GuidedController
{
    private const int UnpromptedChallenge = 3;

    public required SceneObject leftOption;
    public required SceneObject rightOption;

    public override PlayRules PlayRules { get; } = PlayRules.SpokenCards with { WrongWiggle = WiggleMoment.AfterScore };
    protected override bool PromptsAfterWrongAnswer =>
        base.PromptsAfterWrongAnswer && ChallengeId != UnpromptedChallenge;

    protected override SceneObject WiggleTarget(int option) => option == 0 ? leftOption : rightOption;
}
