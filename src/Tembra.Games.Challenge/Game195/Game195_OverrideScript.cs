namespace Tembra.Games.Challenge.Game195;

/// <summary>
/// Every right tap is marked. The last one dims the wrong options, which come back when it has been praised.
/// </summary>
public sealed class Game195_OverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Returning with { Cheer = Cheer.Plain | Cheer.Mark };

    /// <summary>A marked option takes no second tap, which would count as another right answer.</summary>
    protected override void OnCorrect(Answer answer) => answer.Object.Require<Collider>().Enabled = false;
}
