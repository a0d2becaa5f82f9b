namespace Tembra.Games.Mechanics;

public static class GreenLooks
{
    /// <summary>
    /// Stages options that are one picture each, holder and all, and makes each round's right one on green.
    /// </summary>
    public static Sprite[] WholeOptions(this Stage stage, int hinted, Func<Hue, Holder> shape, OptionStyle style)
    {
        var green = new Frames(stage, shape, style with { RightAt = Frames.HintAt(hinted) }, OptionPart.Mark).Green;
        return stage.Each(round =>
            Mounting.Compose(green, round.Right.Look!.Bare, scale: 1, round.Right.Look.Bare.Bounds.Center)
        );
    }
}
