namespace Tembra.Games.Challenge.Sets.Lifts;

/// <summary>
/// The games in which a handle is dragged up or down before each question. The right option is enlarged, and the
/// third wrong one fades and shrinks them all away.
/// </summary>
public abstract class LiftController : ChallengeTapController
{
    private const double QuickWiggle = 0.3;

    public required SpriteRenderer frontFrame;
    public required SpriteRenderer backFrame;

    /// <summary>By intro step.</summary>
    public required IntroSprite[] introSprites;

    private LiftHandle handle = null!;

    /// <summary>How often this challenge has had to remind an idle child.</summary>
    public int IdlePrompts { get; private set; }

    protected static readonly PlayRules LiftRules = PlayRules.Tapped with
    {
        Cheer = Cheer.Sparkle | Cheer.Reward,
        CorrectHold = PlayRules.UsualHold,
        ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
    };

    public override PlayRules PlayRules => LiftRules;

    public void SetIntroSprites() => (frontFrame.Sprite, backFrame.Sprite) = introSprites[handle.IntroOppNo - 1];

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickWiggle);

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        IdlePrompts = 0;
    }

    protected override void PlayIdlePrompt()
    {
        IdlePrompts++;
        base.PlayIdlePrompt();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        handle = World.Find<LiftHandle>(includeInactive: true)!;
    }

    protected override void OnCorrect(Answer answer) =>
        answer.Object.Scale = answer.Object.Require<InteractionManager>().RestingScale * Grown;

    protected override void OnChallengeEnding(int challenge) => ResizeOptions(0, FadeSpeed);

    protected override void FadeCorrectOptions()
    {
        base.FadeCorrectOptions();
        foreach (var option in Options.Where(option => !option.IsCorrect))
            option.interactionObject.Scale = Vector2.Zero;
    }

    public sealed record IntroSprite(Sprite frontSprite, Sprite backSprite);
}
