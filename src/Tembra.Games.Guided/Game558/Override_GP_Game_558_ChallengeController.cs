namespace Tembra.Games.Guided.Game558;

/// <summary>Of two options, the right one gets a thumbs-up and the other dims. Between challenges both stay dim.</summary>
public sealed class Override_GP_Game_558_ChallengeController : GuidedController
{
    private const float Dim = 0.4f;
    private const double DimTime = 0.25;
    private const double FadeTime = 0.5;

    /// <summary>By option.</summary>
    public required SceneObject[] thumbOptions;

    public override PlayRules PlayRules { get; } = PlayRules.PassedByTap with { HintedOption = 1 };

    public void FadeInFrame(int index) => FadeInFrom(0, FramesOf(index));

    public void FadeOutFrames(int index)
    {
        foreach (var frame in FramesOf(index))
            Fade(frame, 0, FadeTime);
    }

    public void FadeInAnswers() => FadeInFrom(0, Answers);

    public void FadeInOptionsAfterSetup() => FadeInFrom(Dim, Answers);

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        ClearThumbs();
    }

    public override void SkipAnimFinished()
    {
        base.SkipAnimFinished();
        ClearThumbs();
    }

    protected override void OnCorrect(Answer answer)
    {
        thumbOptions[answer.Index].Active = true;
        Fade(OptionObject(answer.Index == 1 ? 0 : 1), Dim, DimTime);
    }

    private IEnumerable<SpriteRenderer> Answers => Options.Select(option => option.interactionObject.Picture());

    /// <summary>The frames of both options are listed with the first.</summary>
    private IEnumerable<SpriteRenderer> FramesOf(int index) =>
        challengeInfoHolder[index].optionInfoHolder[0].FadingSprites();

    private void FadeInFrom(float alpha, IEnumerable<SpriteRenderer> pictures)
    {
        foreach (var picture in pictures)
        {
            picture.Color = Color.White.WithAlpha(alpha);
            Fade(picture, 1, FadeTime);
        }
    }

    private void ClearThumbs()
    {
        Array.ForEach(thumbOptions, thumb => thumb.Active = false);
        foreach (var option in challengeInfoHolder[0].optionInfoHolder)
            Fade(option.interactionObject, Dim, DimTime);
    }
}
