/*
 * Plays a tapped challenge that rewards a right tap before counting it, and drives the moods of
 * four figures. CheckForCorrectAnswer holds back the base check until the reward has had its time.
 * The public animation methods are called from the scene's timeline, and turn numbers and moods
 * into trigger names that the supplied animators must know.
 */
namespace Tembra.Games.Challenge.Game571;

/// <summary>
/// Four friends watch the child's answers. A right tap has its reward first, and is only then counted.
/// </summary>
public sealed class Game_571_ChallengeController : ChallengeTapController
{
    public const int Idle = 1;
    public const int Running = 2;
    public const int Fun = 3;
    public const int Tray = 4;
    public const int Food = 5;
    public const int Concerned = 6;

    private const double FoodFadeTime = 0.25;

    public required ParticleEmitter opp4FoodSparkle;
    public required Animator tamselAnimator;
    public required Animator lazzyAnimator;
    public required Animator wrenliAnimator;
    public required Animator hippoAnimator;
    public required SceneObject opp4TrayFood;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            SkipFadeTime = 0.5,
            ThirdWrongAnswer = null,
        };

    /// <summary>
    /// A wrong tap goes straight to the base check. A right one pauses the timeline, plays the
    /// reward at the option and waits for UsualHold before the same check counts it.
    /// </summary>
    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
            {
                SetVariablesBeforeAnswerCheck();
                timeLineControllerInstance.Pause();
                PlayRewardAt(OptionObject(itemSeqId).Position);
                await WaitForSecondAsync(PlayRules.UsualHold);
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public void TurnOnHighLight()
    {
        tamselAnimator.SetTrigger("TamselHappy");
        opp4FoodSparkle.PlayAt(opp4TrayFood.Position);
        audioManagerInstance.PlaySfxAudios(true);
    }

    /// <summary>
    /// Food has no trigger of its own: it falls through to null and fades in the food on the table
    /// instead. A number without a constant, such as 7, does nothing.
    /// </summary>
    public void TamselAnimations(int animationPLay)
    {
        var trigger = animationPLay switch
        {
            Idle => "TamselIdle",
            Running => "TamselRun",
            Fun => "TamselFun",
            Tray => "TamselTray",
            Concerned => "TamselConcerned",
            _ => null,
        };
        if (trigger is not null)
            tamselAnimator.SetTrigger(trigger);
        else if (animationPLay == Food)
            Fade(opp4TrayFood, 1, FoodFadeTime);
    }

    public void CharactersConcernedAnimation() => ShowMood(Concerned, "Concerned");

    public void CharactersFunAnimation() => ShowMood(Fun, "Fun");

    public void FadeAllOptions(float fadeValue) =>
        FadeEach(Options.Select(option => option.interactionObject), fadeValue);

    /// <summary>
    /// Fades all the options and not just the right one. The scene's RevealOptions brings them
    /// back.
    /// </summary>
    public void FadeOutCorrectOption() => FadeAllOptions(fadeValue: 0);

    /// <summary>
    /// Stays silent, as CheckForCorrectAnswer has already played the reward by the time the answer
    /// is counted.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }

    /// <summary>
    /// The number and the string must name the same mood. Concerned with "Concerned" sends
    /// TamselConcerned, Concerned, WrenliConcerned and FrontHippoConcerned.
    /// </summary>
    private void ShowMood(int tamsel, string mood)
    {
        TamselAnimations(tamsel);
        lazzyAnimator.SetTrigger(mood);
        wrenliAnimator.SetTrigger($"Wrenli{mood}");
        hippoAnimator.SetTrigger($"FrontHippo{mood}");
    }
}
