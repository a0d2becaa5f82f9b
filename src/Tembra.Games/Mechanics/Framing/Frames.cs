namespace Tembra.Games.Mechanics;

/// <summary>
/// Stages a game's options on a holder that comes in colours, and gives the controller that holder in each.
/// </summary>
public sealed class Frames
{
    private const float TickPixels = 54;

    /// <summary>Green is kept for the right answer.</summary>
    private static readonly Hue[] RoundHues = [Hue.Yellow, Hue.Purple, Hue.Pink, Hue.Blue, Hue.Orange];

    private readonly Func<Hue, Holder> shape;
    private readonly Vector2 size;

    /// <param name="children">
    /// What an option's children show, if not just its frame; its own renderer shows the rest.
    /// </param>
    public Frames(Stage stage, Func<Hue, Holder> shape, OptionStyle style, params OptionPart[] children)
    {
        stage.Options(style with { On = shape(Hue.Blue), Children = children is [] ? [OptionPart.Holder] : children });
        Fixtures.SharedRewards();
        (this.shape, size) = (shape, stage.Rounds[0].Options[0].Look!.Whole.Size);
        ByRound = stage.Each(round => In(HueOf(stage, round)));
        KeepGreen(stage);
    }

    public Sprite[] ByRound { get; }

    /// <summary>It bears a tick, so that its colour is not the only sign.</summary>
    public Sprite Green
    {
        get
        {
            var (holder, tick) = (shape(Hue.Green), new Vector2(TickPixels / Screen.PixelsPerUnit));
            var corner = Vector2.Min(
                holder.FaceCenter + holder.FaceSize / 2 + tick / 4,
                (holder.Sprite.Size - tick) / 2
            );
            return Mounting
                .Compose(holder, Controls.Tick, TickPixels / Controls.Tick.PixelSize.X, corner)
                .Fitted(size.X, size.Y);
        }
    }

    /// <summary>Puts the right answer where a controller rocks its hint.</summary>
    public static Func<int, int?> HintAt(int place) =>
        round => round == GuidedController.HintedChallenge ? place : null;

    public static Hue HueOf(Stage stage, StagedRound round) =>
        RoundHues[(stage.Scene.Number + round.Index) % RoundHues.Length];

    public Sprite In(Hue hue) => shape(hue).Sprite.Fitted(size.X, size.Y);

    /// <summary>For the ending, what the child has found keeps the colour in which it was found.</summary>
    private void KeepGreen(Stage stage)
    {
        var green = In(Hue.Green);
        foreach (var option in stage.Rounds.SelectMany(round => round.Options).Where(option => option.IsRight))
        {
            var look = option.Look!;
            option.Look = look with { Whole = Draw(look.Drawn.Scale), AtScale = Draw };

            Sprite Draw(float scale) =>
                Mounting.Compose(green, look.Bare, scale / look.Drawn.Scale, look.Bare.Bounds.Center);
        }
    }
}
