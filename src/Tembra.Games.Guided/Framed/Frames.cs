namespace Tembra.Games.Guided.Framed;

/// <summary>Stages a game's options on a holder that comes in colours, and gives the controller that holder in each.</summary>
internal sealed class Frames
{
    private const float TickPixels = 54;

    /// <summary>Green is kept for the right answer.</summary>
    private static readonly Hue[] RoundHues = [Hue.Yellow, Hue.Purple, Hue.Pink, Hue.Blue, Hue.Orange];

    private readonly Func<Hue, Holder> shape;
    private readonly Vector2 size;

    /// <param name="child">What an option's child shows; its own renderer shows the rest.</param>
    public Frames(Stage stage, Func<Hue, Holder> shape, OptionStyle style, OptionPart child = OptionPart.Holder)
    {
        stage.Options(style with { On = shape(Hue.Blue), Children = [child] });
        Fixtures.SharedRewards();
        (this.shape, size) = (shape, stage.Rounds[0].Options[0].Look!.Whole.Size);
        ByRound = stage.Each(round => In(RoundHues[round.Index % RoundHues.Length]));
    }

    public Sprite[] ByRound { get; }

    /// <summary>It bears a tick, so that its colour is not the only sign.</summary>
    public Sprite Green
    {
        get
        {
            var holder = shape(Hue.Green).Sprite;
            var corner = (holder.Size - new Vector2(TickPixels / Screen.PixelsPerUnit)) / 2;
            return Mounting
                .Compose(holder, Controls.Tick, TickPixels / Controls.Tick.PixelSize.X, corner)
                .Fitted(size.X, size.Y);
        }
    }

    /// <summary>Puts the right answer where a controller rocks its hint.</summary>
    public static Func<int, int?> HintAt(int place) =>
        round => round == FramedTapController.HintedChallenge ? place : null;

    public Sprite In(Hue hue) => shape(hue).Sprite.Fitted(size.X, size.Y);
}
