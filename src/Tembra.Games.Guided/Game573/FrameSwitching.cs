using Tembra.Games.Guided.Framed;

namespace Tembra.Games.Guided.Game573;

internal static class FrameSwitching
{
    /// <summary>Stages a game's options in frames of one shape, gives it their colours, and raises its usual signals.</summary>
    public static void SwitchesFrames(
        this Stage stage,
        Override_GP_Game_573_ChallengeController game,
        Func<Hue, Holder> shape,
        OptionStyle style
    )
    {
        var frames = new Frames(stage, shape, style);
        (game.GreenSprite, game.YellowSprite) = (frames.Green, frames.In(Hue.Yellow));
        (game.PurpleSprite, game.RedSprite) = (frames.In(Hue.Purple), frames.In(Hue.Red));
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);
    }
}
