namespace Tembra.Games.Guided.Game221;

/// <summary>The demonstration sparkles at a place of its own.</summary>
public sealed class GP_Game_221_ChallengeController : GuidedController
{
    /// <summary>Where the demonstration sparkles.</summary>
    public Vector2 opp1transform;

    public override PlayRules PlayRules { get; } = PlayRules.GuidedJump with { Mouths = Mouths.SecondAfterIntro };

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    protected override void SparkleFor(Answer answer) =>
        SparkleAt(IsDemonstrating ? opp1transform : answer.Object.Position);
}
