namespace Tembra.Games.Guided.Framed;

/// <summary>A guided tap game whose options lie in frames: the right one's turns green, and a wrong one wiggles.</summary>
public abstract class FramedTapController : GuidedController
{
    /// <summary>The child's first challenge after the introductory one, in which many games rock the answer.</summary>
    public const int HintedChallenge = 2;

    /// <summary>Null in a game that marks the right answer in another way.</summary>
    protected abstract Sprite? RightFrame { get; }

    public override PlayRules PlayRules => PlayRules.Framed;

    /// <summary>Puts the same frame round every option of this challenge.</summary>
    public void SwitchFrames(Sprite frame)
    {
        foreach (var option in Options)
            FrameOf(option).Sprite = frame;
    }

    protected virtual SpriteRenderer FrameOf(OptionDataContainer option) =>
        option.interactionObject.Children[0].Picture();

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();

    protected override void OnCorrect(Answer answer)
    {
        if (RightFrame is { } frame)
            FrameOf(answer.Option).Sprite = frame;
    }

    protected void FadeEverySprite(IEnumerable<OptionDataContainer> options, float alpha, double seconds)
    {
        foreach (var picture in options.SelectMany(option => option.FadingSprites()))
            Fade(picture, alpha, seconds);
    }
}
