namespace Tembra.Games.Guided.Framed;

/// <summary>Each option stands on a background that changes with the challenge, and turns green behind the right one.</summary>
public abstract class BackgroundController<TBackground> : ObjectGivenController
    where TBackground : BackGroundSprite
{
    public required Sprite greenBackground;

    /// <summary>By challenge.</summary>
    public required TBackground[] backGroundColor;

    protected override Sprite RightFrame => greenBackground;

    protected override void Conceal(OptionDataContainer option)
    {
        var background = FrameOf(option);
        Blank(option.interactionObject.Picture());
        Blank(background);
        background.Sprite = backGroundColor[ChallengeId - 1].backgroudimg;
    }
}

/// <summary>What the options of one challenge stand on.</summary>
public abstract class BackGroundSprite
{
    public required Sprite backgroudimg;
}
