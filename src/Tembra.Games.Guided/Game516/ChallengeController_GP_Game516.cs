/*
 * Runs a choice between two framed pictures, with the first challenge played by the scene's
 * timeline. Every challenge starts by putting the options back to rest, fading them in and giving
 * them that challenge's frame. A tap stops whatever is moving and then leads to a shake or to
 * Honour, which the demonstration uses as well. The timeline calls DemoPlay, WiggleInfinite and
 * FadeOutOptions from outside.
 */
namespace Tembra.Games.Guided.Game516;

/// <summary>Two framed pictures. A skip counts as a success.</summary>
public sealed class ChallengeController_GP_Game516 : ChallengeController
{
    public const int LastChallenge = 3;
    public const float FrameScale = 1.16f;

    private const float ChosenPictureScale = 1.1f;
    private const float ChosenFrameScale = 1.26f;
    private const double GrowTime = 0.2;
    private const double FadeTime = 0.35;

    public required SceneObject demoAnswer;
    public required Sprite correctAnswerFrame;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Sprite> frame;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.Passed,
        };

    /// <summary>
    /// Honour leaves a larger picture and the frame of a right answer behind; the reset undoes the
    /// sizes and UpdateOptions the frame.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        ResetOption();
        FadeInOptions();
        UpdateOptions();
    }

    public void ResetOption()
    {
        // Wiggles stop before the scales are set, so that none goes on changing a part that was
        // just put to rest.
        Wiggles.StopAll();
        foreach (var option in Options.Select(option => option.interactionObject))
            (option.Part(OptionPart.Picture).Scale, option.Part(OptionPart.Holder).Scale) = (
                Vector2.One,
                new Vector2(FrameScale)
            );
    }

    public void FadeInOptions() => FadeChildren(Options, 1);

    /// <summary>
    /// Challenges count from 1, so the third reads frame[2], and the list needs an entry for each
    /// challenge.
    /// </summary>
    public void UpdateOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Part(OptionPart.Holder).Picture().Sprite = frame[ChallengeId - 1];
    }

    public void FadeOutOptions()
    {
        FadeChildren(Options, 0);
    }

    /// <summary>
    /// Shakes picture and frame as separate parts, so anything else attached to the option stands
    /// still, while WiggleInfinite rocks the option as a whole.
    /// </summary>
    public void Wiggle(SceneObject option)
    {
        ResetOption();
        Wiggles.Shake(option.Part(OptionPart.Picture));
        Wiggles.Shake(option.Part(OptionPart.Holder));
    }

    public void WiggleInfinite(SceneObject option)
    {
        ResetOption();
        Wiggles.Rock(option, Wiggler.ShakeTime);
    }

    /// <summary>
    /// Fades only the first option, so the demonstrated answer must not stand in first place.
    /// </summary>
    public void DemoPlay()
    {
        FadeChildren(Options.Take(1), 0);
        Honour(demoAnswer);
    }

    protected override void OnAnswer(Answer answer) => ResetOption();

    protected override void OnCorrect(Answer answer) => Honour(answer.Object);

    protected override void OnWrong(Answer answer) => Wiggle(answer.Object);

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeChildren(Options.Where(option => !option.IsCorrect), 0);
    }

    protected override void ClearOptions() => FadeOutOptions();

    /// <summary>
    /// The frame's new sprite outlasts ResetOption, which touches scales alone. The picture grows
    /// from 1 to 1.1 and the frame from 1.16 to 1.26.
    /// </summary>
    private void Honour(SceneObject option)
    {
        PlayRewardAt(option.Position);
        option.Part(OptionPart.Holder).Picture().Sprite = correctAnswerFrame;
        Grow(option.Part(OptionPart.Picture), ChosenPictureScale);
        Grow(option.Part(OptionPart.Holder), ChosenFrameScale);
    }

    private void Grow(SceneObject part, float scale) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(part, GrowTime, scale, scale));

    /// <summary>
    /// Takes whatever each option lists as fading, so parts that the scene adds to that list come
    /// and go with it.
    /// </summary>
    private void FadeChildren(IEnumerable<OptionDataContainer> options, float alpha) =>
        FadeEach(options.SelectMany(option => option.FadingSprites()), alpha, FadeTime);
}
