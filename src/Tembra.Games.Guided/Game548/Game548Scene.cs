using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game548;

/// <summary>The child compares two jars of fallen stars, and each right answer sends a star back to the sky.</summary>
public sealed class Game548Scene()
    : GuidedScene(548, Setting.NightSky, new MostAndFewest(level: 3, Pictures.Star, isPair: true))
{
    public override Sprite Icon => Pictures.Star;

    protected override Line Story =>
        new("Some stars fell down. Let's send them home!", "Se cayeron unas estrellas. ¡Vamos a devolverlas al cielo!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var frames = new Frames(
            stage,
            FrameShapes.Jar,
            new()
            {
                Count = 2,
                Size = new(3.4f, 4),
                Layout = Layout.Ground(-3.5f),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_548_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = frames.ByRound,
                firstOppWiggleDuration = 1.2f,
                secondOppWiggleDuration = 1.5f,
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        var first = stage.Rounds[0];
        first
            .Question.Before.Wait(0.5)
            .Signal(() => game.WiggleObjectInOppOneLeft(first.Options[0].Object), "wiggle the left jar")
            .Say(new Line("Here is one jar.", "Aquí hay un frasco."))
            .Signal(() => game.WiggleObjectInOppOneRight(first.Options[1].Object), "wiggle the right jar")
            .Say(new Line("And here is another.", "Y aquí hay otro."));
        // So small up there that nobody takes them for a third group.
        stage.Gathers(
            round =>
                stage
                    .Prop(
                        Pictures.Star,
                        new Vector2(stage.InRow(round, step: 1.7f), 2.4f + round.Index % 2),
                        size: 0.5f,
                        order: 30
                    )
                    .Animated(Motions.Sway),
            Sounds.Magic
        );
    }
}
