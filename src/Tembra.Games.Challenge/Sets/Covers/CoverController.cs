namespace Tembra.Games.Challenge.Sets.Covers;

/// <summary>
/// A game that opens with a wiggling book, whose story a tap on the cover starts. The watch for an absent child rests
/// while a question is being asked.
/// </summary>
/// <param name="storyTime">Where the story starts.</param>
public abstract class CoverController(double storyTime) : ChallengeTapController
{
    public const string Cover = "Book_Cover";

    private const double BeckonTime = 0.5;
    private const double RewardFadeTime = 0.35;

    public required SceneObject introBookTransform;

    protected GameInactivityController gameInactivityController = null!;

    /// <summary>The option that the timeline has wiggled last.</summary>
    private SceneObject? pointedOut;

    public double StoryTime => storyTime;

    protected static readonly PlayRules CoverRules = PlayRules.RewardAndSound with { WrongWiggle = WiggleMoment.Never };

    public override PlayRules PlayRules => CoverRules;

    public virtual void IntroBookChallenge()
    {
        Wiggles.Rock(introBookTransform, BeckonTime);
        WaitForAnswer();
    }

    public void IntroGamePlay() => timeLineControllerInstance.JumpToSpecificTime(storyTime);

    public void StopBookWiggle()
    {
        Wiggles.Stop(introBookTransform);
        (introBookTransform.Require<Collider>().Enabled, introBookTransform.Rotation) = (false, 0);
        IntroFinished();
    }

    protected override void OnQuestionAsked(int challenge) => gameInactivityController.ShouldTimerWork(true);

    public override void Celebrate()
    {
        ShowSideAvatar();
        PlayAvatarAnimation("S_Celebration");
    }

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(pointedOut = objToWiggle);

    public void StopOptionWiggle(SceneObject option)
    {
        if (pointedOut is not null)
            Wiggles.Stop(pointedOut);
        option.Rotation = 0;
    }

    public void FaceOutReward(SpriteRenderer reward) => Fade(reward, 0, RewardFadeTime);

    protected override void OnCreate()
    {
        base.OnCreate();
        gameInactivityController = World.Find<GameInactivityController>()!;
    }

    protected override void OnChallengeStarting(int challenge) => gameInactivityController.ShouldTimerWork(false);

    protected override void OnWrong(Answer answer) => WiggleAsWrong(answer.Object);
}
