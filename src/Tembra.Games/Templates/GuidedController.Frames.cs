namespace Tembra.Games.Templates;

// Options in frames, which change colour with each challenge, and turn green round the right answer.
public partial class GuidedController
{
    /// <summary>By challenge; empty where the options have no frames, or keep them.</summary>
    public IReadOnlyList<Sprite> frameSprites = [];
    public Sprite? greenFrame;

    /// <summary>Null in a game that marks the right answer in another way.</summary>
    protected virtual Sprite? RightFrame => greenFrame;

    protected IEnumerable<OptionDataContainer> FramedOptions => Options;

    /// <summary>Puts the same frame round every option of this challenge.</summary>
    public void SwitchFrames(Sprite frame)
    {
        foreach (var option in FramedOptions)
            FrameOf(option).Sprite = frame;
    }

    protected virtual SpriteRenderer FrameOf(OptionDataContainer option) =>
        (option.interactionObject.Child(nameof(OptionPart.Holder)) ?? option.interactionObject).Picture();

    protected void FadeEverySprite(IEnumerable<OptionDataContainer> options, float alpha, double seconds)
    {
        foreach (var picture in options.SelectMany(option => option.FadingSprites()))
            Fade(picture, alpha, seconds);
    }

    protected override void DressCorrect(Answer answer)
    {
        if (RightFrame is { } frame)
            FrameOf(answer.Option).Sprite = frame;
        if (PlayRules.GrowTime is not null)
            Enlarge(GrowTarget(answer));
    }
}
