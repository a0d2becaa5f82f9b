/*
 * Runs a tapping game in which all the clouds under an option's parent count as one answer.
 * OnCorrect gives the reward and enlarges the group, FadeOutAndPoof makes the same group vanish,
 * and the next OnChallengeStarting sets the clouds back to oldScale. A wiggle goes to the parent,
 * so that the group moves as a whole.
 */
namespace Tembra.Games.Challenge.Game532;

/// <summary>Each option is a cloud in a group of clouds. Those of the right one grow, and go in a poof.</summary>
public sealed class Game_532_ChallangeController : ChallengeTapController
{
    private const double GrowTime = 0.4;
    private const double VanishTime = 0.35;

    public required Poof poof;
    public Vector2 oldScale = Vector2.One;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            ExtraCorrectDelay = 1,
            WrongWiggle = WiggleMoment.BeforeJump,
            CelebrationTrigger = "S_Celebration",
            ThirdWrongAnswer = null,
        };

    public void FadeOutAndPoof()
    {
        poof.PlayAt(OptionObject(ansId).Position);
        FadeEach(CloudsOf(OptionObject(ansId)), 0, VanishTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var cloud in Options.SelectMany(option => CloudsOf(option.interactionObject)))
            cloud.Scale = oldScale;
    }

    protected override void OnCorrect(Answer answer)
    {
        PlayRewardAt(answer.Object.Position);
        foreach (var cloud in CloudsOf(answer.Object))
            Enlarge(cloud);
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    /// <summary>
    /// The option is itself a child of that parent, so the result includes it. An option without a
    /// parent would fail here.
    /// </summary>
    private static IEnumerable<SceneObject> CloudsOf(SceneObject option) => option.Parent!.Children;

    private static void Enlarge(SceneObject cloud) => cloud.ScaleTo(Grown, GrowTime).Ease(Ease.Linear);
}
