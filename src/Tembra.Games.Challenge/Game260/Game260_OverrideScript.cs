/*
 * Plays the two figures at the table through animator triggers: idle from the start, the avatar's
 * joy at a right answer, and both cheering at the end. The scene supplies the objects and calls
 * the public methods by timeline signals or as the way to reveal options.
 */
namespace Tembra.Games.Challenge.Game260;

/// <summary>Sovi and the avatar sit at a table, and each challenge has an outline of its own.</summary>
public sealed class Game260_OverrideScript : ChallengeController
{
    private const double OptionFadeTime = 0.5;
    private const double HandsRiseAfter = 0.1;
    private const double CheerTime = 1.8;

    public required SceneObject sovi;
    public required SceneObject avatar;

    /// <summary>Sovi's hands as they lie on the table.</summary>
    public required SceneObject[] soviHand;

    /// <summary>By challenge.</summary>
    public required SceneObject[] outline;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void OnCreate()
    {
        base.OnCreate();
        Fire(sovi, "Table_Idle");
        Fire(avatar, "Table_Idle");
    }

    public override void Celebrate() => ShowFrontAvatar();

    public void FadeOptionsInOpportunity() =>
        FadeEach(Options.Select(option => option.interactionObject), 1, OptionFadeTime);

    /// <summary>
    /// The hands on the table are separate props, so they vanish 0.1 seconds into the cheer and
    /// return 1.8 seconds later. Zero seconds makes each change immediate.
    /// </summary>
    public void EndGame() =>
        Run(async () =>
        {
            Fire(sovi, "Table_Cheers");
            Fire(avatar, "Table_Correct");
            await WaitForSecondAsync(HandsRiseAfter);
            FadeEach(soviHand, 0, seconds: 0);
            await WaitForSecondAsync(CheerTime);
            FadeEach(soviHand, 1, seconds: 0);
        });

    /// <summary>
    /// ChallengeId counts from 1 and the array from 0: challenge 1 hides outline[0]. With fewer
    /// outlines than challenges, the index would run out of range.
    /// </summary>
    public void OutlineOFF() => outline[ChallengeId - 1].Active = false;

    protected override void OnCorrect(Answer answer) => Fire(avatar, "Table_Correct");

    private static void Fire(SceneObject figure, string trigger) => figure.Require<Animator>().SetTrigger(trigger);
}
