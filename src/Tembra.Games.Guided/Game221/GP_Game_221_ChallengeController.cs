namespace Tembra.Games.Guided.Game221;

/// <summary>The options fade after every right answer, and a tree makes way for the ending.</summary>
public sealed class GP_Game_221_ChallengeController : GuidedController
{
    private const double OptionFadeTime = 0.4;
    private const double TreeFadeTime = 0.5;

    /// <summary>Where the demonstration sparkles.</summary>
    public Vector2 opp1transform;

    public required SceneObject tree;

    public override PlayRules PlayRules { get; } = PlayRules.GuidedJump with { Mouths = Mouths.SecondAfterIntro };

    public void FadeOutAnsOptions() => FadeAllOptions(OptionFadeTime);

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    public override void StartEndGameAnimation()
    {
        Fade(tree, 0, TreeFadeTime);
        base.StartEndGameAnimation();
    }

    protected override void OnFeedbackOver(int challenge) => FadeOutAnsOptions();

    protected override void SparkleFor(Answer answer) =>
        SparkleAt(IsDemonstrating ? opp1transform : answer.Object.Position);
}
