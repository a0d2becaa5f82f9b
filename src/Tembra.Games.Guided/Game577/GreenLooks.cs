using Tembra.Games.Guided.Framed;
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game577;

internal static class GreenLooks
{
    /// <summary>Stages options that are one picture each, holder and all, and gives the game each right one on green.</summary>
    public static void WholeOptions(
        this Stage stage,
        Override_GP_Game_577_ChallengeController game,
        Func<Hue, Holder> shape,
        OptionStyle style
    )
    {
        var green = new Frames(
            stage,
            shape,
            style with
            {
                RightAt = Frames.HintAt(game.HintedOption!.Value),
            },
            OptionPart.Mark
        ).Green;
        game.GreenSprites = stage.Each(round =>
            Mounting.Compose(green, round.Right.Look!.Bare, scale: 1, round.Right.Look.Bare.Bounds.Center)
        );
        stage.PointsOutAfterHint(game.WiggleOption);
    }
}
